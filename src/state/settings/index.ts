import { sources } from '@/domain/sources';
import type { DarkMode, RootState, SettingsState } from '../types';

const initialSettings = (): SettingsState => ({ settingsId: sources.newId(), deviceId: sources.newId() });

export function settingsReducer(
  state: SettingsState = initialSettings(),
  action: { type: 'SET_DARK_MODE'; mode: DarkMode },
): SettingsState {
  return action.type === 'SET_DARK_MODE' ? { ...state, darkMode: action.mode } : state;
}

export const setDarkMode = (mode: DarkMode) => ({ type: 'SET_DARK_MODE', mode }) as const;

export const getDarkMode = (state: RootState): DarkMode => state.settings.darkMode ?? 'light';

import type { PresetAction, SharedAction } from '../actions';
import { mergeEntries } from '../mergeEntries';
import type { Preset, PresetsState, RootState } from '../types';

export const initialPresetsState: PresetsState = { presets: [] };

export const savePreset = (value: Preset): PresetAction => ({ type: 'SAVE_PRESET', value });
export const deletePreset = (id: string): PresetAction => ({ type: 'DELETE_PRESET', id });

export function presetsReducer(
  state: PresetsState = initialPresetsState,
  action: PresetAction | Extract<SharedAction, { type: 'LOGOUT' | 'APPLY_SYNC_RESULT' }>,
): PresetsState {
  switch (action.type) {
    case 'SAVE_PRESET':
      return { presets: [...state.presets.filter(({ id }) => id !== action.value.id), action.value] };
    case 'DELETE_PRESET':
      return { presets: state.presets.filter(({ id }) => id !== action.id) };
    case 'APPLY_SYNC_RESULT': {
      const server = action.result.settings?.presetsState?.presets;
      if (!server) return state;
      const read = action.read?.presets.presets;
      return { presets: mergeEntries({ server, local: state.presets, read }) };
    }
    case 'LOGOUT':
      return initialPresetsState;
    default:
      return state;
  }
}

export const getPresetsState = (state: RootState): PresetsState => state.presets;
export const getPresets = (state: RootState): Preset[] => state.presets.presets;

import type { PresetsState } from '../types';

export const presetsReducer = (state: PresetsState = { presets: [] }): PresetsState => state;

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export type DarkMode = 'light' | 'dark' | 'auto';

const settings = createSlice({
  name: 'settings',
  initialState: { darkMode: 'light' as DarkMode },
  reducers: {
    setDarkMode: (state, { payload }: PayloadAction<DarkMode>) => {
      state.darkMode = payload;
    },
  },
});

export const { setDarkMode } = settings.actions;
export const settingsReducer = settings.reducer;

import { configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { settingsReducer } from './settings';

export const store = configureStore({ reducer: { settings: settingsReducer } });

export type RootState = ReturnType<typeof store.getState>;
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();

export const getDarkMode = (state: RootState) => state.settings.darkMode;

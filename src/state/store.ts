/*
 * Creates the app's store once, when the module is first imported, and ties its persistence to the
 * app's state changes. Components reach it through the typed hooks.
 */
import { AppState } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { fileStore } from '@/platform/file-store';
import { openRecordStore } from '@/platform/record-store';
import { createStore } from './createStore';
import type { AppDispatch, RootState } from './types';

export { topLevelReducer } from './rootReducer';
export type { AppDispatch, AppThunk, RootState } from './types';

/** `persistor` reads the records back at start and writes what changes from then on. */
export const { store, persistor } = createStore(openRecordStore, fileStore);

// Passed as a bare function, so `hurry` can't rely on `this`. It runs on every change, whether the
// app leaves or returns.
AppState.addEventListener('change', persistor.hurry);

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

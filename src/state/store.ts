import { configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { createPersistor } from './persistence';
import { topLevelReducer } from './rootReducer';
import type { AppDispatch, RootState } from './types';

export { topLevelReducer } from './rootReducer';
export type { AppDispatch, AppThunk, RootState } from './types';

export const store = configureStore({
  reducer: topLevelReducer,
  // Both walk the whole tree at every action.
  middleware: (standard) => standard({ serializableCheck: false, immutableCheck: false }),
});

/** Reads the records back at start and writes what changes from then on. */
export const persistor = createPersistor();

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

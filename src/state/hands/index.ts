import type { Hand } from '@/domain/hand/types';

export * from './actions';

export const handsReducer = (state: Hand[] = []): Hand[] => state;

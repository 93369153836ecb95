import type { Hand } from '@/domain/hand/types';

export const handsReducer = (state: Hand[] = []): Hand[] => state;

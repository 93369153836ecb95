import type { Player } from '@/domain/player/types';

export const playersReducer = (state: Player[] = []): Player[] => state;

import type { HandRange } from '@/domain/ranges/types';

export const handRangesReducer = (state: HandRange[] = []): HandRange[] => state;

import { createJoining } from '../joining.ts';
import { isReadableHand } from '../readable.ts';
import type { Hand } from './types.ts';

export const { noteChange: noteHandChange, join: joinHands } = createJoining<Hand>({
  isReadable: isReadableHand,
  // Two halves make no hand.
  together: [['history', 'extendedData']],
});

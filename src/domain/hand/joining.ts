import { createJoining } from '../joining.ts';
import { isReadableHand } from '../readable.ts';
import type { Hand } from './types.ts';

export const { noteChange: noteHandChange, join: joinHands } = createJoining<Hand>({
  isReadable: isReadableHand,
  // The actions of one device and the summary of another would make no hand.
  together: [['history', 'extendedData']],
});

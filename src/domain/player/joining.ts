import { createJoining } from '../joining.ts';
import { isReadablePlayer } from '../readable.ts';
import type { Player } from './types.ts';

export const { noteChange: notePlayerChange, join: joinPlayers } = createJoining<Player>({
  isReadable: isReadablePlayer,
  references: ['hands'],
});

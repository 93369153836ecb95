import type { Hand, Position } from './types.ts';

const VOLUNTARY = ['BET', 'STRADDLE', 'ALLIN', 'RAISE', 'CALL'];

/** Where an opponent sat; nothing in hands without them. */
export const getPositionOfPlayer = ({ history }: Hand, playerId: string): Position | undefined =>
  Object.entries(history.seatInfo).find(([, { linkedPlayerId }]) => linkedPlayerId === playerId)?.[0];

/** Whether the position put chips in of its own will: a blind that was posted doesn't count. */
export function isVpip({ history }: Hand, position: Position): boolean {
  const bets = history.actions.filter(
    (action) => 'position' in action && action.position === position && VOLUNTARY.includes(action.type),
  );
  const isPostAlone = bets.length === 1 && (bets[0]!.type === 'BET' || bets[0]!.type === 'RAISE');
  return bets.length > 0 && !(isPostAlone && (position === 'SB' || position === 'BB'));
}

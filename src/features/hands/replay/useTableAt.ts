import { useMemo } from 'react';
import { getSeatedPositions, getTableStateProps, hasPosition } from '@/domain/hand';
import type { HandHistory } from '@/domain/hand/types';
import { getPlayers } from '@/state/players';
import { useAppSelector } from '@/state/store';

/** The table after so many actions, with who comes next marked, and the stored player of each seat. */
export function useTableAt(history: HandHistory, step: number) {
  const players = useAppSelector(getPlayers);
  const linkedPlayers = useMemo(
    () =>
      getSeatedPositions(history).map((position) => {
        const id = history.seatInfo[position]?.linkedPlayerId;
        return id ? players.find((player) => player.id === id) : undefined;
      }),
    [history, players],
  );
  const table = useMemo(() => {
    const { actions } = history;
    const next = actions[step];
    const position = next && hasPosition(next) ? next.position : undefined;
    const known = linkedPlayers.filter((player) => player !== undefined);
    // The strip's end counts as one more action.
    const state = getTableStateProps(history, Math.min(step, actions.length), known, true);
    const seats = state.players.map((seat) => ({ ...seat, active: seat.position === position }));
    return { ...state, players: seats };
  }, [history, step, linkedPlayers]);
  return { table, linkedPlayers };
}

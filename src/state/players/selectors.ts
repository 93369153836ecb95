import { createSelector } from '@reduxjs/toolkit';
import { none } from '@/domain/lists';
import type { Player } from '@/domain/player/types';
import { isReadablePlayer } from '@/domain/readable';
import { isVisible } from '../records';
import type { RootState } from '../types';

/** Deleted ones included. */
export const getPlayersRaw = (state: RootState): Player[] => state.players ?? none;
export const getPlayers = createSelector([getPlayersRaw], (players) =>
  players.filter((player) => isVisible(player) && isReadablePlayer(player)),
);
export const getPlayerById = createSelector(
  [getPlayers, (_: RootState, id: string | undefined) => id],
  (players, id) => players.find((player) => player.id === id),
);

import { updateId, updateWhere } from '@/domain/lists';
import { joinPlayers, notePlayerChange } from '@/domain/player/joining';
import type { Player } from '@/domain/player/types';
import type { SharedAction } from '../actions';
import { dummyPlayers } from '../fixtures';
import type { HandsAction } from '../hands/actions';
import {
  _setDeletedAt,
  _setUpdatedAt,
  addHand,
  applySafely,
  copyRecords,
  holdsHand,
  isNewToServer,
  mergeSynced,
  noteChanges,
  removeHand,
  restoreRecords,
  withFields,
} from '../records';
import type * as creators from './actions';

type PlayersAction = SharedAction | HandsAction | ReturnType<(typeof creators)[keyof typeof creators]>;

export const playersReducer = (players: Player[] = [], action: PlayersAction): Player[] =>
  noteChanges(action, players, reducePlayers(players, action), notePlayerChange);

function reducePlayers(players: Player[], action: PlayersAction): Player[] {
  switch (action.type) {
    case 'CREATE_PLAYER':
      return [...players, _setUpdatedAt<Player>(action.value)];
    case 'UPDATE_PLAYER':
      return updateId(players, action.value.id, (player) => _setUpdatedAt(withFields(player, action.value)));
    case 'SET_NOTE':
      return updateId(players, action.playerId, (player) => _setUpdatedAt({ ...player, note: action.value }));
    case 'DELETE_PLAYER':
      return updateId(players, action.id, _setDeletedAt);

    case 'LINK_PLAYER':
      return updateId(players, action.playerId, (player) => addHand(player, action.handId));
    case 'UNLINK_PLAYER':
      return updateId(players, action.playerId, (player) => removeHand(player, action.handId));
    case 'SAVE_HAND': {
      const linked = new Set(
        Object.values(action.hand.history?.seatInfo ?? {}).map((seat) => seat?.linkedPlayerId),
      );
      return updateWhere(
        players,
        ({ id }) => linked.has(id),
        (player) => addHand(player, action.hand.id),
      );
    }
    case 'DELETE_HAND':
      return updateWhere(players, holdsHand(action.handId), (player) => removeHand(player, action.handId));

    case 'RESET':
      return players.map(_setDeletedAt);
    case 'LOGOUT':
      return players.filter(isNewToServer);
    case 'RESTORE_FROM_BACKUP':
      return restoreRecords(players, action.payload.players);
    case 'LOAD_DUMMY':
      return [...players, ...copyRecords(dummyPlayers)];
    case 'APPLY_SYNC_RESULT': {
      const read = action.read?.players;
      return applySafely(players, () =>
        mergeSynced(players, action, { kind: 'players', read, join: joinPlayers }),
      );
    }
    default:
      return players;
  }
}

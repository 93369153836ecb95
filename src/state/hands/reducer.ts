import { joinHands, noteHandChange } from '@/domain/hand/joining';
import type { Hand } from '@/domain/hand/types';
import { updateId } from '@/domain/lists';
import type { SharedAction } from '../actions';
import { dummyHands } from '../fixtures';
import {
  _setDeletedAt,
  _setUpdatedAt,
  applySafely,
  copyRecords,
  isNewToServer,
  mergeSynced,
  noteChanges,
  putRecord,
  restoreRecords,
} from '../records';
import type { HandsAction } from './actions';

export const handsReducer = (hands: Hand[] = [], action: HandsAction | SharedAction): Hand[] =>
  noteChanges(action, hands, reduceHands(hands, action), noteHandChange);

function reduceHands(hands: Hand[], action: HandsAction | SharedAction): Hand[] {
  switch (action.type) {
    case 'CREATE_HAND':
      return [...hands, _setUpdatedAt(action.value)];
    case 'UPDATE_HAND': {
      const { value } = action;
      return value.id ? [...hands.filter(({ id }) => id !== value.id), _setUpdatedAt(value)] : hands;
    }
    case 'SAVE_HAND':
      return putRecord(hands, action.hand);
    case 'DELETE_HAND':
      return updateId(hands, action.handId, _setDeletedAt);
    case 'SET_UPLOADED_ID':
      return updateId(hands, action.handId, _setUpdatedAt);

    case 'RESET':
      return hands.map(_setDeletedAt);
    case 'LOGOUT':
      return hands.filter(isNewToServer);
    case 'RESTORE_FROM_BACKUP':
      return restoreRecords(hands, action.payload.hands);
    case 'LOAD_DUMMY':
      return [...hands, ...copyRecords(dummyHands)];
    case 'APPLY_SYNC_RESULT': {
      const read = action.read?.hands;
      return applySafely(hands, () => mergeSynced(hands, action, { kind: 'hands', read, join: joinHands }));
    }
    default:
      return hands;
  }
}

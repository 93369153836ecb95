import type { Hand, Position } from '@/domain/hand/types';
import { sources } from '@/domain/sources';
import type { SharedAction } from '../actions';

type SeatLink = { handId: string; playerId: string; seat: Position };

/** What is done to hands and to the opponents linked to them, beside saving and deleting. */
export type HandsAction =
  | { type: 'CREATE_HAND'; value: Hand; sessionId?: string }
  | { type: 'UPDATE_HAND'; value: Hand; id: string }
  | ({ type: 'LINK_PLAYER' | 'UNLINK_PLAYER' } & SeatLink)
  | { type: 'SET_UPLOADED_ID'; handId: string; uploadedId: string };

/** A hand that already has an id is updated instead. */
export const createHand = (hand: Omit<Hand, 'id'> & { id?: string }, sessionId?: string): HandsAction =>
  hand.id
    ? updateHand(hand.id, { ...hand, id: hand.id })
    : { type: 'CREATE_HAND', value: { ...hand, id: sources.newId() }, sessionId };

export const updateHand = (id: string, value: Hand): HandsAction => ({ type: 'UPDATE_HAND', value, id });

export const saveHand = (hand: Hand): SharedAction => ({ type: 'SAVE_HAND', hand });

export const deleteHand = (handId: string): SharedAction => ({ type: 'DELETE_HAND', handId });

export const linkPlayer = (handId: string, playerId: string, seat: Position): HandsAction => ({
  type: 'LINK_PLAYER',
  handId,
  playerId,
  seat,
});

export const unlinkPlayer = (handId: string, playerId: string, seat: Position): HandsAction => ({
  type: 'UNLINK_PLAYER',
  handId,
  playerId,
  seat,
});

export const setUploadedId = (handId: string, uploadedId: string): HandsAction => ({
  type: 'SET_UPLOADED_ID',
  handId,
  uploadedId,
});

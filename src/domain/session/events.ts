import { sources } from '../sources.ts';
import { toDate, toISO } from '../time/index.ts';
import type { BagEvent, BreakEvent, BustEvent, CashoutEvent, PostEvent, SessionEvent } from './types.ts';

type Fields<Event extends SessionEvent> = Partial<Omit<Event, 'id' | 'type'>>;

const atOrNow = (timestamp: SessionEvent['timestamp'] | undefined) => timestamp || new Date(sources.now());

export const createBustEvent = (fields: Fields<BustEvent>): BustEvent => ({
  ...fields,
  id: sources.newId(),
  type: 'BUSTED',
  timestamp: atOrNow(fields.timestamp),
});
export const createCashoutEvent = (fields: Fields<CashoutEvent>): CashoutEvent => ({
  ...fields,
  id: sources.newId(),
  type: 'CASHOUT',
  timestamp: fields.timestamp || toISO(sources.now()),
});
export const createBagEvent = (fields: Fields<BagEvent>): BagEvent => ({
  ...fields,
  id: sources.newId(),
  type: 'BAGGED',
  timestamp: atOrNow(fields.timestamp),
});
export const createBreakEvent = (fields: Fields<BreakEvent>): BreakEvent => ({
  ...fields,
  id: sources.newId(),
  type: 'BREAK',
  timestamp: atOrNow(fields.timestamp),
});
export const createPostEvent = (fields: Fields<PostEvent>): PostEvent => ({
  ...fields,
  id: sources.newId(),
  type: 'POST',
  timestamp: atOrNow(fields.timestamp),
});

export const isBustEvent = (event: SessionEvent): event is BustEvent => event.type === 'BUSTED';
export const isCashoutEvent = (event: SessionEvent): event is CashoutEvent => event.type === 'CASHOUT';
export const isBagEvent = (event: SessionEvent): event is BagEvent => event.type === 'BAGGED';
export const isBreakEvent = (event: SessionEvent): event is BreakEvent => event.type === 'BREAK';
export const isPostEvent = (event: SessionEvent): event is PostEvent => event.type === 'POST';

/** Play rests from a second after the bag, so that the rest follows it on the timeline. */
export const getRestStart = (bag: BagEvent): string => toISO(toDate(bag.timestamp).getTime() + 1000);

export const hasBigBlind = <Event extends object>(event: Event): event is Event & { bigBlind: number } =>
  'bigBlind' in event && Boolean(event.bigBlind);

export const getEventBigBlind = (event: object): number | undefined =>
  hasBigBlind(event) ? event.bigBlind : undefined;

export const getStakeFromBigBlind = (bigBlind: number): string => `${bigBlind / 2}/${bigBlind}`;

export const getEventStake = (event: object): string | undefined =>
  hasBigBlind(event) ? getStakeFromBigBlind(event.bigBlind) : undefined;

/** The chips that the player had at that moment, as far as the event tells. */
export function getStackSize(event: SessionEvent | undefined): number | undefined {
  if (event?.type === 'BAGGED') return event.chipsBagged;
  if (event?.type === 'BREAK' || event?.type === 'POST') return event.chipStack;
}

import {
  getBreakVisualizationMethod,
  getFirstBuyin,
  getTimelineElements,
  isBreakDrawn,
} from '../../src/domain/session/index.ts';
import type { Bounty, Expense, Session, SessionEvent } from '../../src/domain/session/types.ts';
import type * as api from '../schema.ts';
import { getUploads } from './files.ts';

type WithoutReactions<Event> = Event extends unknown
  ? Omit<Event, 'comments' | 'likes' | 'suggestedLikes'>
  : never;

/** One update of a public session, before anybody reacted. */
export type PublicEvent = WithoutReactions<api.SessionEvent>;

const kinds = {
  POST: 'PostEvent',
  BREAK: 'BreakEvent',
  BAGGED: 'BagEvent',
  BUSTED: 'BustEvent',
  CASHOUT: 'CashoutEvent',
} as const;

/**
 * A session's timeline as others may see it, newest first. Hands stay with the player, and so does what makes no sense:
 * it would take everybody's whole feed along.
 */
export function publicEvents(session: Session): PublicEvent[] {
  const timeline = getTimelineElements(session);
  const firstBuyin = getFirstBuyin(session);
  return timeline.flatMap(({ type, item, epoch }, index): PublicEvent | never[] => {
    if (!Number.isFinite(epoch) || (type === 'EVENT' && !Object.hasOwn(kinds, item.type))) return [];
    const { text, imgUris, imgAspectRatios, ...rest } = item as SessionEvent | Expense | Bounty;
    const entry = {
      ...rest,
      // Imported bounties have no id.
      id: String(rest.id || `${session.id}-${epoch}`),
      timestamp: epoch,
      text,
      ...getUploads({ imgUris, imgAspectRatios }),
    };
    if (type === 'EXPENSE') {
      const isInitialBuyin = item === firstBuyin;
      return { ...entry, __typename: 'ExpenseEvent', type, isInitialBuyin } as PublicEvent;
    }
    if (type === 'BOUNTY') return { ...entry, __typename: 'BountyEvent', type } as PublicEvent;
    const event = item as SessionEvent;
    return {
      ...entry,
      __typename: kinds[event.type],
      startingStack: session.startingStack,
      ...(event.type === 'BREAK' && { visualisationMethod: getBreakVisualizationMethod(timeline, index) }),
    } as PublicEvent;
  });
}

export const isDrawn = (event: PublicEvent) =>
  event.__typename !== 'BreakEvent' || isBreakDrawn(event.visualisationMethod);

/** Reactions that an update offers with one tap. */
export function suggestedLikesFor(event: PublicEvent): string[] {
  if (event.__typename === 'BustEvent')
    return event.amountCashed ? ['trophy', 'money', 'fire'] : ['sad', 'pray', 'strong'];
  if (event.__typename === 'BountyEvent' || event.__typename === 'CashoutEvent')
    return ['money', 'fire', 'like'];
  return ['like', 'fire', 'lucky'];
}

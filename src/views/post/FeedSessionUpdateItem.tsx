import type {
  PublicSessionFragmentFragment as PublicSession,
  SessionUpdateItemFragmentFragment as SessionUpdateItem,
} from '@/api/operations';
import { getSymbolForCurrency } from '@/domain/money';
import { isBreakDrawn } from '@/domain/session';
import { getShownName } from '@/domain/text';
import { toDate } from '@/domain/time';
import {
  getPostAttributesForBag,
  getPostAttributesForBounty,
  getPostAttributesForBreak,
  getPostAttributesForBust,
  getPostAttributesForCashout,
  getPostAttributesForPost,
  getSubtitleForPostOrBreakOrBag,
} from './attributes';
import { ExpenseTweet } from './ExpenseTweet';
import { bountyLook, getBagLook, getBreakLook, getBustLook, getCashoutLook } from './eventLooks';
import { Night } from './Night';
import { useStoryContext } from './story';
import { Tweet } from './Tweet';
import type { TweetProps } from './tweetProps';
import { SessionUpdateID } from './tweetRoot';
import { withIcon } from './withIcon';

type PublicEvent = SessionUpdateItem['session']['events'][number];
type EventOf<Kind extends PublicEvent['__typename']> = Extract<PublicEvent, { __typename: Kind }>;

interface FeedSessionUpdateItemProps {
  item: SessionUpdateItem;
  /** It stands among this player's alone. */
  disableProfileBadge?: boolean;
  /** As it stands above its own comments. */
  inline?: boolean;
  withoutEllipsize?: boolean;
}

/** An update in a feed. */
export function FeedSessionUpdateItem({ item: { session }, ...props }: FeedSessionUpdateItemProps) {
  const isInStory = useStoryContext() !== undefined;
  const [event] = session.events;
  if (!event) return null;
  // Told on one line it has no author above it, and would seem to be of whoever wrote the post before it.
  const isLine =
    event.__typename === 'ExpenseEvent' ||
    (event.__typename === 'BreakEvent' && event.visualisationMethod === 'night');
  const isAmongOthers = !props.disableProfileBadge && !isInStory;
  return (
    <SessionUpdate
      session={session}
      event={event}
      isCompany={session.playerIsCompany && !props.disableProfileBadge}
      suggestedLikes={event.suggestedLikes}
      expandable={props.inline}
      enableEllipsize={!props.withoutEllipsize}
      showStakingInfo
      subtitles={
        isLine && isAmongOthers ? [getShownName(session.playerName, session.playerHandle)] : undefined
      }
    />
  );
}

interface SessionUpdateProps extends Partial<TweetProps> {
  session: SessionUpdateItem['session'] | PublicSession;
  event: PublicEvent;
  /** Puts the sign of organisers beside the name. */
  isCompany?: boolean | null;
}

/** One event of a session that its player shares. */
export function SessionUpdate({ session, event, isCompany, ...look }: SessionUpdateProps) {
  const money = { symbol: getSymbolForCurrency(session.currency), type: session.type ?? '' };
  const post: TweetProps = {
    isPublic: true,
    root: SessionUpdateID(session.id, event.id, session.title ?? '', session),
    author: {
      avatarUrl: session.playerAvatarUrl,
      isCompany,
      name: session.playerName,
      handle: session.playerHandle ?? '',
    },
    createdAt: toDate(event.timestamp),
    text: event.text,
    mediaUrls: event.imgUris,
    mediaAspectRatios: event.imgAspectRatios,
    likes: event.likes,
    commentCount: event.comments.length,
    ...look,
  };
  switch (event.__typename) {
    case 'PostEvent':
      return (
        <Tweet
          {...post}
          statistics={getPostAttributesForPost(event, money)}
          subtitle={getSubtitleForPostOrBreakOrBag(event, event.startingStack)}
        />
      );
    case 'BountyEvent':
      return (
        <Tweet {...post} {...withIcon(bountyLook)} statistics={getPostAttributesForBounty(event, money)} />
      );
    case 'BagEvent':
      return (
        <Tweet
          {...post}
          {...withIcon(getBagLook(event.dayName))}
          statistics={getPostAttributesForBag(event, money)}
          subtitle={getSubtitleForPostOrBreakOrBag(event, event.startingStack)}
        />
      );
    case 'CashoutEvent':
      return (
        <Tweet
          {...post}
          {...withIcon(getCashoutLook())}
          statistics={getPostAttributesForCashout(event, money)}
        />
      );
    case 'BustEvent':
      return <Bust {...post} bustEvent={event} symbol={money.symbol} />;
    case 'BreakEvent':
      return <Break {...post} breakEvent={event} symbol={money.symbol} />;
    case 'ExpenseEvent':
      return (
        <ExpenseUpdateView
          {...post}
          expenseEvent={event}
          symbol={money.symbol}
          isTournament={money.type === 'Tournament'}
        />
      );
    default:
      // A newer server may tell of more.
      return null;
  }
}

export const Bust = ({ bustEvent, symbol, ...post }: BustProps) => (
  <Tweet
    {...post}
    {...withIcon(getBustLook(bustEvent))}
    statistics={getPostAttributesForBust(bustEvent, { symbol })}
  />
);
interface BustProps extends TweetProps {
  bustEvent: EventOf<'BustEvent'>;
  symbol: string;
}

interface BreakProps extends TweetProps {
  breakEvent: EventOf<'BreakEvent'>;
  symbol: string;
}

export function Break({ breakEvent, symbol, ...post }: BreakProps) {
  const { visualisationMethod, minutes, startingStack } = breakEvent;
  if (!isBreakDrawn(visualisationMethod)) return null;
  if (visualisationMethod === 'night')
    return <Night end={post.createdAt} minutes={minutes} subtitles={post.subtitles} />;
  return (
    <Tweet
      {...post}
      {...withIcon(getBreakLook())}
      statistics={getPostAttributesForBreak(breakEvent, { symbol, type: '' })}
      subtitle={getSubtitleForPostOrBreakOrBag(breakEvent, startingStack)}
    />
  );
}

interface ExpenseUpdateViewProps extends TweetProps {
  expenseEvent: EventOf<'ExpenseEvent'>;
  isTournament: boolean;
  symbol: string;
}

export const ExpenseUpdateView = ({ expenseEvent, isTournament, ...post }: ExpenseUpdateViewProps) => (
  <ExpenseTweet
    {...post}
    expense={{ ...expenseEvent, category: expenseEvent.category ?? 'other' }}
    isBuyin={Boolean(expenseEvent.isInitialBuyin)}
    type={isTournament ? 'Tournament' : 'Cashgame'}
  />
);

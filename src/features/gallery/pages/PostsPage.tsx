/*
 * Feeds the post and session cards with made-up data in the shape of the API's own types. One
 * whole post is written out, while session updates come from a builder that takes just the event
 * and supplies the session around it. Times are counted back from the moment of loading or
 * rendering, so the cards look recent whenever the page is opened.
 */
import type {
  PostItemFragmentFragment as PostItem,
  SessionUpdateItemFragmentFragment as SessionUpdateItem,
} from '@/api/operations';
import { sources } from '@/domain/sources';
import { FeedItem, FeedSessionUpdateItem } from '@/views/post';
import { TweetTable } from '@/views/post/TweetTable';
import { Specimen } from '../Specimen';

/**
 * Shaped as a like on a session event. The target '1' is the default id of the event built further
 * down.
 */
const like = (userId: string, type: string) => ({
  __typename: 'SessionLike' as const,
  userId,
  targetId: '1',
  type,
});
/**
 * Two of one type and one of another, so that there is something to group. A type can be a word or
 * an emoji itself.
 */
const likes = [like('bob', 'fire'), like('cleo', 'fire'), like('dan', '🦈')];

/**
 * The sentence repeated twenty times makes the text long enough to need shortening. In its like,
 * __typename comes after the spread, since it has to replace the 'SessionLike' set by the builder.
 * The post is dated three hours back.
 */
const post: PostItem = {
  __typename: 'PostItem',
  type: 'POST',
  referenceId: '1',
  post: {
    __typename: 'Post',
    id: '1',
    playerId: 'harbour',
    playerHandle: 'harbourpoker',
    playerName: 'Harbour Poker Series',
    playerAvatarUrl: null,
    playerIsCompany: true,
    tableJson: null,
    tournamentStop: null,
    playingDay: null,
    webLinks: [{ __typename: 'WebLink', url: 'https://example.org', label: 'All blinds and breaks' }],
    text: `The **main event** starts on Friday at noon. ${'Come early, the queue was long last year. '.repeat(20)}`,
    imgUris: [],
    imgAspectRatios: [],
    nrOfComments: 12,
    suggestedLikes: ['like', 'heart', 'eyes'],
    likes: [{ ...like('bob', 'like'), __typename: 'PostLike' }],
    createdAt: sources.now() - 3 * 3_600_000,
  },
};

/**
 * The values of a row match the headers by position, six of each. The missing avatars are replaced
 * with ??, which leaves zeros alone: with || the 0 chips and 0 progress of the last row would turn
 * into a picture path.
 */
const table = {
  headers: [
    { label: '', type: 'avatar' },
    { label: '', type: 'flag' },
    { label: 'Player', type: 'text', flex: 1, align: 'left' },
    { label: 'Chips', type: 'chips', align: 'right' },
    { label: '', type: 'chipsProgress' },
    { label: 'Prize', type: 'money', align: 'right', currency: 'EUR' },
  ],
  data: [
    [null, 'NL', 'Mila Moreau', 1_161_000, 3, 12_500],
    [null, 'FR', 'Maximiliane von Hohenstein-Oberhausen', 157_500, -2, 8_200],
    [null, 'DE', 'Petra Novak', 0, 0, 950.5],
  ].map((row) => row.map((value) => ({ value: value ?? '/default-avatar.jpg' }))),
};

type PublicEvent = SessionUpdateItem['session']['events'][number];

/**
 * The event is spread over the defaults, so passing an empty likes list drops the three likes that
 * it would otherwise get. The cast turns off type checking for the event, so a misspelt field goes
 * unnoticed. The event is dated twelve minutes back and the staked share of 0.125 is 12.5%.
 */
const update = (event: object): SessionUpdateItem => ({
  __typename: 'SessionUpdateItem',
  type: 'SESSION_UPDATE',
  referenceId: '1',
  session: {
    __typename: 'SingleEventPublicSession',
    id: 's1',
    playerId: 'bob',
    playerHandle: 'bob',
    playerName: 'Bob Baker',
    playerAvatarUrl: null,
    playerIsCompany: false,
    type: 'Tournament',
    start: null,
    end: null,
    pausedSince: null,
    cashout: null,
    title: '€550 Harbour Main Event',
    isWatching: false,
    currency: 'EUR',
    location: 'Harbour Casino',
    stakingInfo: { __typename: 'StakingInfo', percentage: 0.125, packageId: 'p1' },
    events: [
      {
        id: '1',
        timestamp: sources.now() - 12 * 60_000,
        text: null,
        imgUris: [],
        imgAspectRatios: [],
        comments: [],
        likes,
        suggestedLikes: [],
        ...event,
      } as unknown as PublicEvent,
    ],
  },
});

/**
 * The state of the tournament, shared by two events. With a big blind of 500, the 25_000 chips of
 * the first are 50 big blinds and the 61_000 of the other are 122; 120 entries of 20_000 spread
 * over 30 players average 80_000.
 */
const field = { bigBlind: 500, playersLeft: 30, totalEntries: 120, startingStack: 20_000 };

/**
 * TweetTable takes its table as JSON text, hence the stringify.
 */
export const PostsPage = () => (
  <>
    <Specimen title="FeedItem">
      <FeedItem item={post} />
      <FeedItem
        item={update({
          __typename: 'PostEvent',
          text: 'Doubled with [As][Ad]!',
          chipStack: 25_000,
          ...field,
        })}
      />
      <FeedItem item={update({ __typename: 'BustEvent', finishedPlace: 7, amountCashed: 1500, likes: [] })} />
      <FeedItem item={update({ __typename: 'BreakEvent', minutes: 600, visualisationMethod: 'night' })} />
      <FeedItem item={update({ __typename: 'ExpenseEvent', category: 'door_fee', amount: 20 })} />
      <FeedItem
        item={update({ __typename: 'ExpenseEvent', category: 'rebuy', amount: 550, rebuyStack: 20_000 })}
      />
    </Specimen>
    <Specimen title="TweetTable">
      <TweetTable tableJson={JSON.stringify(table)} />
    </Specimen>
    <Specimen title="FeedSessionUpdateItem inline">
      <FeedSessionUpdateItem
        inline
        item={update({ __typename: 'BagEvent', dayName: '2', chipsBagged: 61_000, ...field })}
      />
    </Specimen>
  </>
);

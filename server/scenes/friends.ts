import type { Session } from '../../src/domain/session/types.ts';
import { toISO } from '../../src/domain/time/index.ts';
import { type Context, HERE } from '../context.ts';
import { createPost } from '../features/posts.ts';
import { as, bring, DAY, HOUR, MINUTE } from './actor.ts';
import { ANN, BOB, CLEO, DAN, HARBOUR } from './players.ts';
import { entry, expense, session } from './sessions.ts';

const photo = (name: string) => ({ imgUris: [`${HERE}files/${name}.jpg`], imgAspectRatios: [4 / 3] });

/** Bob has been in the main event since this noon. */
export function runningTournament(now: number): Session {
  const start = now - 4 * HOUR;
  return session(start, {
    type: 'Tournament',
    mttName: 'Harbour Main Event',
    location: 'Harbour Hall, Rotterdam',
    currency: 'EUR',
    stake: '',
    tableSize: 8,
    isMultiDay: true,
    startingDay: '1B',
    startingStack: 50_000,
    tournamentStopReference: 'harbour-series',
    tournamentReference: 'harbour-series-2',
    bannerUrl: `${HERE}files/harbour.jpg`,
    public: true,
    showOnProfile: true,
    expenses: [expense('rebuy', 1100, start, { dayName: '1B' })],
    events: [
      entry('POST', start + 95 * MINUTE, {
        text: 'Flopped a set, got paid. [9s][9c] on [9h][Qd][2c]',
        chipStack: 71_500,
        bigBlind: 300,
        playersLeft: 118,
        totalEntries: 131,
      }),
      entry('BREAK', start + 2 * HOUR, { minutes: 20, chipStack: 68_000, bigBlind: 400 }),
      entry('POST', now - 25 * MINUTE, {
        text: 'Table of **death**, but the coffee is good.',
        chipStack: 84_000,
        bigBlind: 600,
        playersLeft: 96,
        totalEntries: 131,
        ...photo('chips'),
      }),
    ],
  });
}

/** What the friends did lately and shared with everybody, or with some. */
export function friendsScene(context: Context) {
  const now = context.now();
  const yesterday = now - 20 * HOUR;
  bring({ ...context, now: () => yesterday + 6 * HOUR }, CLEO, {
    sessions: [
      session(yesterday, {
        game: 'Pot Limit Omaha',
        stake: '2/5',
        currency: 'EUR',
        location: 'Canal Street Club, Ghent',
        end: toISO(yesterday + 6 * HOUR),
        public: true,
        showOnProfile: true,
        expenses: [
          expense('rebuy', 500, yesterday),
          expense('rebuy', 500, yesterday + HOUR, { text: 'Aces. Again.' }),
        ],
        events: [
          entry('POST', yesterday + 3 * HOUR, { text: 'Nearly even. Nobody is leaving.', chipStack: 980 }),
          entry('CASHOUT', yesterday + 6 * HOUR, { amount: 1720, text: 'Thank you, river.' }),
        ],
      }),
    ],
  });
  bring({ ...context, now: () => now - 5 * HOUR }, DAN, {
    sessions: [
      session(now - 6 * HOUR, {
        stake: '1/2',
        currency: 'EUR',
        location: 'Canal Street Club, Ghent',
        public: true,
        showOnProfile: false,
        followerWhitelist: [ANN],
        expenses: [expense('rebuy', 100, now - 6 * HOUR)],
        events: [
          entry('POST', now - 5 * HOUR, { text: 'Only telling you, @ann: wish me luck.', chipStack: 140 }),
        ],
      }),
    ],
  });

  const post = (author: string, time: number, text: string, more: object = {}) =>
    createPost(as(context, author, time).context, { text, imgUris: [], imgAspectRatios: [], ...more });
  const table = {
    headers: [
      { label: '', type: 'flag' },
      { label: 'Player', type: 'text', flex: 1, align: 'left' },
      { label: 'Chips', type: 'chips', align: 'right' },
    ],
    data: [
      [{ value: 'NL' }, { value: 'Mila Moreau' }, { value: 161_000 }],
      [{ value: 'FR' }, { value: 'Jonas Okoro' }, { value: 157_500 }],
      [{ value: 'DE' }, { value: 'Petra Novak' }, { value: 154_500 }],
    ],
  };
  post(ANN, now - 3 * DAY, 'Eight months of notes agree: I should leave before midnight.');
  post(HARBOUR, now - 2 * DAY, 'The Harbour Series is on. See you at the tables!', {
    tournamentStopReference: 'harbour-series',
    webLinks: [{ url: 'https://harbour-hall.example.org/series', label: 'All tournaments' }],
  });
  post(HARBOUR, now - 14 * HOUR, 'Day 1A is over. The three largest stacks:', {
    tableJson: JSON.stringify(table),
    playingDayReference: 'harbour-series-2-2',
  });
  const view = post(CLEO, now - 26 * HOUR, 'This is what I play for.', photo('view'));
  const plan = post(BOB, now - 7 * HOUR, 'Main event today. Selling the last few percent, see my profile.');

  const like = (user: string, postId: string, type: string) =>
    as(context, user, now - 3 * HOUR).do('addPostLike', { postId, targetId: postId, type });
  like(ANN, view.id, 'heart');
  like(BOB, view.id, 'heart');
  like(CLEO, plan.id, 'fire');
  as(context, CLEO, now - 6 * HOUR).do('addPostComment', { postId: plan.id, text: 'Bring it home!' });
  as(context, ANN, now - 5 * HOUR).do('addPostComment', {
    postId: plan.id,
    text: 'I am in for ten percent, so run well.',
  });
}

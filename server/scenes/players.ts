/*
 * Fills an empty server with accounts through the server's own features, apart from one direct
 * update that makes Ivy an administrator. Pictures are stored first, then the accounts are made
 * one by one on a clock set back 300 days, and the follows are added last, once both sides of each
 * exist. A handle also decides the email address and the picture name, so changing one means
 * changing the picture file too.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { type Context, HERE } from '../context.ts';
import { storePicture } from '../features/files.ts';
import { createAccount } from '../features/identity.ts';
import { as, DAY } from './actor.ts';

/** Ids that never change, so that settings and links can name these players. All of them are invented. */
export const ANN = 'a00000000000000000000001';
export const BOB = 'b00000000000000000000002';
export const CLEO = 'c00000000000000000000003';
export const DAN = 'd00000000000000000000004';
/** An administrator. */
export const IVY = 'e00000000000000000000005';
/** Organises festivals. */
export const HARBOUR = 'f00000000000000000000006';
/** Writes by itself when it is triggered. */
export const COACH = 'f00000000000000000000007';

/** Drawn by scripts/draw-scenes.ts. */
const PICTURES = new URL('pictures/', import.meta.url);
/**
 * Builds only the address. The image is there once players has stored the pictures directory.
 */
const picture = (name: string) => `${HERE}files/${name}.jpg`;

/**
 * Order matters: twoFriends takes the first two entries.
 */
const people = [
  {
    id: ANN,
    handle: 'ann',
    name: 'Ann Archer',
    bio: 'Cash games by night, spreadsheets by day.',
    city: 'Ghent',
    country: 'Belgium',
  },
  {
    id: BOB,
    handle: 'bob',
    name: 'Bob Baker',
    bio: 'Tournaments, mostly live. I sell action for the bigger ones.',
    city: 'Rotterdam',
    country: 'Netherlands',
  },
  {
    id: CLEO,
    handle: 'cleo',
    name: 'Cleo Castell',
    bio: 'Pot limit Omaha, and never early to bed.',
    city: 'Barcelona',
    country: 'Spain',
  },
  { id: DAN, handle: 'dan_d', name: 'Dan Dufour', bio: 'Learning.', city: 'Lille', country: 'France' },
  {
    id: IVY,
    handle: 'ivy',
    name: 'Ivy Irwin',
    bio: 'I look after this place.',
    city: 'Cork',
    country: 'Ireland',
  },
];

const company = {
  name: 'Harbour Hall',
  website: 'https://harbour-hall.example.org',
  bannerUrl: picture('harbour'),
  bannerColor: '#0f3d5c',
  statusBarDark: false,
  countryCode: 'NL',
  timezoneIana: 'Europe/Amsterdam',
  currency: 'EUR',
  tournamentBannerUrl: picture('harbour'),
  tournamentVenue: 'Harbour Hall, Rotterdam',
};

/** Everybody has the password "secret". */
async function join(
  context: Context,
  handle: string,
  profile: { id: string; name: string } & Record<string, unknown>,
) {
  const email = `${handle.split('_')[0]}@example.org`;
  // The copy leaves the caller's own clock alone. Accounts are 300 days old, well before the
  // earliest follow at 200 days.
  const joined = { ...context, now: () => context.now() - 300 * DAY };
  await createAccount(joined, { email, password: 'secret', verified: true, handle, ...profile });
}

/** Two friends who have accounts and nothing else. */
export async function twoFriends(context: Context) {
  for (const { id, handle, name } of people.slice(0, 2)) await join(context, handle, { id, name });
}

/** Five players who follow each other, an organiser and a coach. */
export async function players(context: Context) {
  // Stored before the accounts because their avatars and the company banner point at these files.
  for (const name of readdirSync(PICTURES))
    storePicture(context, name, readFileSync(new URL(name, PICTURES)), null);
  for (const { handle, ...profile } of people)
    await join(context, handle, { ...profile, avatarUrl: picture(handle.split('_')[0]!) });
  await join(context, 'harbour', {
    id: HARBOUR,
    name: 'Harbour Hall',
    bio: 'Festivals by the water, twice a year.',
    city: 'Rotterdam',
    country: 'Netherlands',
    avatarUrl: picture('harbour-mark'),
    company,
  });
  await join(context, 'coach', { id: COACH, name: 'Coach', isBot: true, avatarUrl: picture('coach') });
  // Runs after the loop above, since an UPDATE on an absent row changes nothing and raises no
  // error.
  context.sql.run`UPDATE users SET admin = 1 WHERE id = ${IVY}`;

  const follows = [
    [ANN, BOB, CLEO, HARBOUR],
    [BOB, ANN, HARBOUR],
    [CLEO, ANN, BOB],
    [DAN, BOB, HARBOUR],
    [IVY, HARBOUR, ANN],
  ] as const;
  // The index counts rows, not follows: Ann's three follows date from 200 days ago, Bob's two from
  // 199 and Ivy's from 196.
  follows.forEach(([follower, ...followed], index) => {
    for (const id of followed)
      as(context, follower, context.now() - (200 - index) * DAY).do('followUser', { id });
  });
}

/*
 * Puts staking packages into the store at several stages of their life. Plain records come from
 * aPackage, tournament and staker; bring stores them for their owner on a shifted clock, and
 * as(...).do carries out a named action for a user at a given time. A package is brought before
 * anything that uses its id, such as a report, a purchase request or a sale offer. All times are
 * derived from one reading of the clock.
 */
import { randomUUID } from 'node:crypto';
import type { PackageTournament, Staker, StakingPackage } from '../../src/domain/staking/types.ts';
import { toISO } from '../../src/domain/time/index.ts';
import { type Context, HERE } from '../context.ts';
import { as, bring, DAY, HOUR, MINUTE } from './actor.ts';
import { runningTournament } from './friends.ts';
import { ANN, BOB, CLEO, DAN } from './players.ts';
import { entry, expense, session } from './sessions.ts';

/**
 * Percentages are fractions: 0.1 is ten percent.
 */
const staker = (name: string, percentageBought: number, fields: Partial<Staker> = {}): Staker => ({
  id: randomUUID(),
  name,
  percentageBought,
  ...fields,
});

/**
 * Buy-ins are in cents here but in whole units in session expenses: 22,000 for the Winter Opener
 * matches the expense of 220 below. The bullets argument is a count and becomes that many entries.
 */
const tournament = (
  name: string,
  buyinInCents: number,
  bullets: number,
  fields: Partial<PackageTournament> = {},
) => ({
  id: randomUUID(),
  name,
  game: "No Limit Hold'em",
  currency: 'EUR',
  markup: 1.1,
  maxPercentageSold: 1,
  bullets: Array.from({ length: bullets }, () => ({ buyinInCents })),
  ...fields,
});

/**
 * The given fields are spread last and so replace the defaults, such as the limit of 0.5.
 */
const aPackage = (
  fields: Pick<StakingPackage, 'name' | 'timestamp' | 'tournaments'> & Partial<StakingPackage>,
): StakingPackage => ({
  version: 2,
  id: randomUUID(),
  currency: 'EUR',
  showOnProfile: true,
  dilutionEnabled: false,
  maxPercentageSold: 0.5,
  stakers: [],
  type: 'SIMPLE',
  ...fields,
});

/** Bob and Ann sell shares: one package is played out and reported, one is being played, one still sells. */
export function stakingScene(context: Context) {
  const now = context.now();
  const mainEvent = tournament('Harbour Main Event', 110_000, 2, {
    start: now - 4 * HOUR,
    location: 'Harbour Hall, Rotterdam',
    tournamentReference: 'harbour-series-2',
    tournamentStopReference: 'harbour-series',
    bannerUrl: `${HERE}files/harbour.jpg`,
    isMultiDay: true,
  });
  // Sold so far are 0.1 + 0.05 = 0.15 of at most 0.2. Uncle Joe has only a name, no userId.
  const running = aPackage({
    name: 'Harbour Main Event',
    description: 'Two bullets at most. Cash is paid out on the day after.',
    timestamp: now - 9 * DAY,
    tournaments: [mainEvent],
    maxPercentageSold: 0.2,
    stakers: [staker('Ann Archer', 0.1, { userId: ANN, hasPaid: now - 3 * DAY }), staker('Uncle Joe', 0.05)],
  });
  const start = now - 60 * DAY;
  // Ann's 0.2 takes up the whole limit, so this one is sold out.
  const done = aPackage({
    name: 'Winter Harbour',
    timestamp: start - 10 * DAY,
    tournaments: [tournament('Winter Opener', 22_000, 2, { markup: 1.05 })],
    maxPercentageSold: 0.2,
    stakers: [staker('Ann Archer', 0.2, { userId: ANN, hasPaid: start - DAY })],
  });
  // Ids are random, so they are read from the package itself. The first tournament must exist.
  const link = (pkg: StakingPackage) => ({
    packageId: pkg.id,
    packageTournamentId: pkg.tournaments[0]!.id,
    followerWhitelist: [ANN],
  });
  // The clock stands at 10 hours after the start, one hour after the session's end.
  bring({ ...context, now: () => start + 10 * HOUR }, BOB, {
    packages: [done],
    sessions: [
      session(start, {
        type: 'Tournament',
        mttName: 'Winter Opener',
        location: 'Harbour Hall, Rotterdam',
        currency: 'EUR',
        stake: '',
        public: true,
        end: toISO(start + 9 * HOUR),
        expenses: [expense('rebuy', 220, start)],
        events: [entry('BUSTED', start + 9 * HOUR, { amountCashed: 1340, finishedPlace: 4 })],
        ...link(done),
      }),
    ],
  });
  // Reporting comes after the package and its finished session are stored. The result carries the
  // id that the approval needs.
  const report = as(context, BOB, start + DAY).do('generatePackageReport', { id: done.id });
  as(context, BOB, start + DAY).do('approvePackageReport', { reportId: (report as { id: string }).id });

  bring({ ...context, now: () => now - 9 * DAY }, BOB, { packages: [running] });
  // The link is spread last, so its package fields win over those of the running tournament.
  bring({ ...context, now: () => now - 20 * MINUTE }, BOB, {
    sessions: [{ ...runningTournament(now), ...link(running) }],
  });

  const spring = aPackage({
    name: 'My first High Roller',
    timestamp: now - 4 * DAY,
    tournaments: [
      tournament('Deepwater High Roller', 530_000, 1, {
        markup: 1,
        start: now + 2 * DAY,
        tournamentReference: 'harbour-series-5',
        tournamentStopReference: 'harbour-series',
      }),
    ],
    stakers: [staker('Dan Dufour', 0.1, { userId: DAN })],
  });
  bring({ ...context, now: () => now - 4 * DAY }, ANN, { packages: [spring] });
  // Cleo asks two hours ago, after Ann's package was stored four days ago.
  as(context, CLEO, now - 2 * HOUR).do('createPurchaseRequest', {
    packageId: spring.id,
    percentage: 0.05,
    message: 'Five percent for old times?',
  });

  const omaha = aPackage({
    name: 'Omaha Open',
    timestamp: now - DAY,
    tournaments: [tournament('Pot Limit Omaha Open', 55_000, 2, { game: 'Pot Limit Omaha', markup: 1.15 })],
  });
  bring({ ...context, now: () => now - DAY }, CLEO, { packages: [omaha] });
  // The offer has its own markup of 1, although the tournament has 1.15.
  as(context, CLEO, now - 8 * HOUR).do('createSaleOffer', {
    packageId: omaha.id,
    receiverId: ANN,
    percentage: 0.1,
    markup: 1,
    message: 'Without markup, because it is you.',
  });
}

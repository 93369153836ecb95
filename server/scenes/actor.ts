import type { Session } from '../../src/domain/session/types.ts';
import type { Context } from '../context.ts';
import { resolvers } from '../features/index.ts';
import type { SyncInput } from '../schema.ts';
import { settingsOf, withBankroll } from './bankroll.ts';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** Somebody who uses the server as the app does, now or at a moment in the past. */
export function as(context: Context, viewer: string, time = context.now()) {
  const acting: Context = { ...context, viewer, deviceId: `scene of ${viewer}`, now: () => time };
  type Api = typeof resolvers;
  return {
    context: acting,
    do: <Name extends keyof Api>(
      name: Name,
      input?: Parameters<Api[Name]>[0] extends { input: infer Input } ? Input : never,
    ) =>
      // The compiler can't see that name and input belong together.
      (resolvers[name] as (args: object, context: Context) => unknown)({ input }, acting) as Exclude<
        Awaited<ReturnType<Api[Name]>>,
        null
      >,
  };
}

type Records = { [kind in 'hands' | 'players' | 'packages']?: { id: string; lastUpdatedAt?: number }[] } & {
  sessions?: Session[];
};

/** Brings records to the server as a player's device does. */
export function bring(
  context: Context,
  userId: string,
  { sessions = [], hands = [], players = [], packages = [] }: Records,
) {
  const time = context.now();
  const toRecord = <Item extends { id: string }>(record: Item) => ({
    id: record.id,
    lastUpdatedAt: time,
    data: JSON.stringify({ ...record, lastUpdatedAt: time }),
  });
  const input: SyncInput = {
    lastSyncedAt: 0,
    newLastSyncedAt: time,
    sessions: sessions.map((session) => ({
      ...toRecord(withBankroll(session, userId)),
      public: !!session.public,
      showOnProfile: !!session.showOnProfile,
      followerWhitelist: session.followerWhitelist,
    })),
    hands: hands.map((hand) => ({ ...toRecord(hand), public: false })),
    players: players.map(toRecord),
    packages: packages.map(toRecord),
    settings: sessions.length ? settingsOf(userId, time) : undefined,
  };
  as(context, userId, time).do('sync', input);
}

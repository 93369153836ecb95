import { type Feature, type Row, requireAdmin, signedIn, transaction } from '../context.ts';
import type { SyncRecord, SyncResult } from '../schema.ts';
import { findStored, joinStored } from './joining.ts';
import { tellNewStakers } from './packages.ts';
import { publishSessions } from './publishing.ts';
import { findRun, type Kind, startRun } from './records.ts';
import { findReset } from './resets.ts';
import { exchangeSettings, findAnsweredSettings, findRevived } from './settings.ts';
import { keepStakers } from './stakes.ts';

export const sync: Feature = {
  resolvers: {
    sync: ({ input }, context) =>
      transaction(context, () => {
        const { sql, deviceId } = context;
        const user = signedIn(context);
        // Without one it gets everything.
        const seen = findRun(context, user, input.lastSyncedAt);
        // A request that arrives once more is answered as before. What it brought may have changed since.
        const repeated = sql.get`SELECT revision FROM sync_runs WHERE user_id = ${user}
          AND device_id = ${deviceId} AND synced_at = ${input.newLastSyncedAt} AND seen = ${seen}`;
        const revision = repeated
          ? Number(repeated.revision)
          : startRun(context, user, { deviceId, syncedAt: input.newLastSyncedAt, seen });

        /** Answers what was stored before. */
        function store(kind: Kind): Row[] {
          const sent: SyncRecord[] = input[kind];
          const stored = findStored(context, user, kind, sent);
          for (const { id, lastUpdatedAt, data, ...fields } of sent) {
            // What changed elsewhere meanwhile gives way to a later change only.
            sql.run`INSERT INTO records (user_id, kind, id, revision, last_updated_at, fields, data)
              VALUES (${user}, ${kind}, ${id}, ${revision}, ${lastUpdatedAt}, ${JSON.stringify(fields)}, ${data})
              ON CONFLICT DO UPDATE SET revision = excluded.revision, last_updated_at = excluded.last_updated_at,
                fields = excluded.fields, data = excluded.data
              WHERE revision <= ${seen} OR last_updated_at <= excluded.last_updated_at`;
          }
          joinStored(context, user, kind, { seen, revision }, sent, stored);
          return stored;
        }
        let settings: SyncResult['settings'];
        if (repeated) {
          settings = findAnsweredSettings(context, user, { seen, revision }, input.settings);
        } else {
          const reset = findReset(context, user, { seen, revision }, input.players);
          const revived = findRevived(context, user, [...store('sessions'), ...input.sessions]);
          store('hands');
          store('players');
          keepStakers(context, user, { seen, revision }, store('packages'));
          settings = exchangeSettings(context, user, { seen, revision, ...reset, revived }, input.settings);
          // What the server changed for this run goes out with its answer.
          sql.run`UPDATE sync_runs SET sent_with = ${revision} WHERE user_id = ${user} AND revision > ${revision}`;
        }

        /** All that changed since, and what this very run made the server change, in the order in which it came. */
        const findChanged = (kind: string) =>
          sql.all`SELECT id, last_updated_at AS lastUpdatedAt, data FROM records
            WHERE user_id = ${user} AND kind = ${kind} AND revision > ${seen}
              AND (revision < ${revision} OR revision IN (
                SELECT revision FROM sync_runs WHERE sent_with = ${revision}))
            ORDER BY rowid` as unknown as SyncRecord[];

        const result: SyncResult = {
          sessions: findChanged('sessions'),
          hands: findChanged('hands'),
          players: findChanged('players'),
          packages: findChanged('packages'),
          settings,
          newLastSyncedAt: input.newLastSyncedAt,
        };
        if (repeated) return result;
        tellNewStakers(context, user, revision);
        publishSessions(context, user, revision);
        return result;
      }),

    identifyUserBySessionId({ input }, context) {
      requireAdmin(context);
      const owner = context.sql.get`SELECT email, google, profile ->> 'name' AS name
        FROM users JOIN records ON user_id = users.id
        WHERE kind = 'sessions' AND records.id = ${input.sessionId} ORDER BY records.rowid`;
      if (!owner) return null;
      return {
        email: String(owner.email),
        authType: owner.google ? 'GOOGLE' : 'PASSWORD',
        name: owner.name as string,
      };
    },
  },
};

import { zipSync } from 'fflate';
import { z } from 'zod';
import type { Session } from '../../src/domain/session/types.ts';
import type { StakingPackage } from '../../src/domain/staking/types.ts';
import { formatDate } from '../../src/domain/time/index.ts';
import { readShape } from '../body.ts';
import { type Context, type Feature, refuse, signedIn } from '../context.ts';
import { sessionPdf } from '../pdf/sessionPdf.ts';
import { playerReport, playerReportPdf, stakerReport, stakerReportPdf } from '../pdf/stakingPdf.ts';
import { ownAccount } from './identity.ts';
import { storeFile } from './storage.ts';

const answerPdf = (pdf: Buffer) =>
  new Response(new Uint8Array(pdf), { headers: { 'content-type': 'application/pdf' } });

/** The PDF of one of the user's own sessions. */
async function exportSession(context: Context, id: string): Promise<{ name: string; data: Buffer }> {
  const ownerId = signedIn(context);
  const read = (kind: string, recordId: string | null) => context.sql.all`SELECT data FROM shown_records
    WHERE user_id = ${ownerId} AND kind = ${kind} AND id = ${recordId} AND deleted_at IS NULL`;
  const [row] = read('sessions', id);
  if (!row) refuse('This session has not reached the server yet.');
  const session: Session = JSON.parse(String(row.data));
  const rows = read('packages', session.packageId ?? null);
  const packages = rows.map(({ data }): StakingPackage => JSON.parse(String(data)));
  const beat = context.sql.get`SELECT time_zone FROM heartbeats WHERE user_id = ${ownerId}`;
  const timezone = beat && String(beat.time_zone);
  const name = `${formatDate(session.start, 'yyyy-MM-dd HHmm', timezone)} ${id.slice(0, 8)}.pdf`;
  return { name, data: await sessionPdf(session, packages, timezone) };
}

const reportRequest = z.object({ sessionIds: z.array(z.string()) });

export const exports: Feature = {
  routes: {
    async 'GET /exports/s/:id'(_request, context, { id = '' }) {
      const { data } = await exportSession(context, id);
      return answerPdf(data);
    },

    /** The archive waits behind a link, which the user gets by e-mail. */
    async 'POST /exports/report/async'(request, context) {
      const { sessionIds } = await readShape(request, reportRequest);
      const { id, uid, email } = ownAccount(context);
      const files: Record<string, Buffer> = {};
      for (const sessionId of new Set(sessionIds)) {
        const { name, data } = await exportSession(context, sessionId);
        files[name] = data;
      }
      const name = `${uid}-${new Date(context.now()).toISOString()}.zip`;
      context.events.emit('mail', {
        to: email,
        subject: 'Your Stackory report',
        text: `The report of ${sessionIds.length} sessions is ready to download:`,
        link: storeFile(
          { ...context, origin: context.address },
          id,
          'reports',
          name,
          'application/zip',
          // They are packed already, and everybody would wait while they are packed again.
          zipSync(files, { level: 0 }),
        ),
      });
      return Response.json(true);
    },

    async 'POST /exports/staking/player-report'(request, context) {
      signedIn(context);
      return answerPdf(await playerReportPdf(await readShape(request, playerReport)));
    },

    async 'POST /exports/staking/staker-report'(request, context) {
      signedIn(context);
      return answerPdf(await stakerReportPdf(await readShape(request, stakerReport)));
    },
  },
};

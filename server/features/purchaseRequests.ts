import { randomUUID } from 'node:crypto';
import { formatShare } from '../../src/domain/money/index.ts';
import { formatPackageCost } from '../../src/domain/staking/index.ts';
import { type Context, type Feature, refuse, signedIn, transaction } from '../context.ts';
import type { SentPurchaseRequest } from '../schema.ts';
import { notify } from './inbox.ts';
import { publicPackage, requireOwnPackage, requirePackage } from './packages.ts';
import { basicUser, nameOf } from './people.ts';
import { findPackage, readEach } from './records.ts';
import { checkTerms, isNewAnswer, type Proposal, sell, toTerms } from './stakes.ts';

const findRequest = ({ sql }: Context, id: string) =>
  sql.get`SELECT * FROM purchase_requests WHERE id = ${id}` as unknown as Proposal | undefined;

/** Requests for packages that were deleted meanwhile are gone with them. */
function toSent(context: Context, rows: unknown[]): SentPurchaseRequest[] {
  return readEach(rows as Proposal[], (request) => {
    const stored = findPackage(context, request.package_id);
    return stored && { ...toTerms(request), package: publicPackage(context, stored) };
  });
}

/** Players call these staking requests. */
export const purchaseRequests: Feature = {
  resolvers: {
    packageIdsWithPurchaseRequests(_args, context) {
      const user = signedIn(context);
      const rows = context.sql.all`SELECT package_id AS packageId, count(*) AS requestCount
        FROM purchase_requests JOIN records ON kind = 'packages' AND records.id = package_id
        WHERE status = 'SENT' AND records.user_id = ${user} GROUP BY package_id`;
      const counts = rows as { packageId: string; requestCount: number }[];
      return counts.filter(({ packageId }) => findPackage(context, packageId)?.ownerId === user);
    },

    receivedPurchaseRequests({ input: { packageId } }, context) {
      signedIn(context);
      // A package that was just created may not have arrived yet.
      if (!findPackage(context, packageId)) return [];
      requireOwnPackage(context, packageId);
      const rows = context.sql.all`SELECT * FROM purchase_requests
        WHERE package_id = ${packageId} AND status = 'SENT' ORDER BY sent_at`;
      return (rows as unknown as Proposal[]).map((request) => ({
        ...toTerms(request),
        sender: basicUser(context, request.user_id),
      }));
    },

    /** Only those that await an answer: the app shows no other state here. */
    sentPurchaseRequests({ input: { limit, offset } }, context) {
      const rows = context.sql.all`SELECT * FROM purchase_requests
        WHERE user_id = ${signedIn(context)} AND status = 'SENT'
        ORDER BY sent_at DESC LIMIT ${limit} OFFSET ${offset}`;
      return toSent(context, rows);
    },

    sentPurchaseRequestsByPackageId({ input: { packageId, limit, offset } }, context) {
      const rows = context.sql.all`SELECT * FROM purchase_requests
        WHERE user_id = ${signedIn(context)} AND package_id = ${packageId}
        ORDER BY sent_at DESC LIMIT ${limit} OFFSET ${offset}`;
      return toSent(context, rows);
    },

    createPurchaseRequest({ input: { packageId, percentage, markup, message } }, context) {
      const user = signedIn(context);
      const stored = requirePackage(context, packageId);
      if (stored.ownerId === user) refuse('This is your own package.');
      checkTerms(stored, percentage, markup);
      const isPending = context.sql.get`SELECT 1 FROM purchase_requests
        WHERE package_id = ${packageId} AND user_id = ${user} AND status = 'SENT'`;
      if (isPending) refuse('You have asked for a share of this package already.');
      const rows = context.sql.all`INSERT INTO purchase_requests
          (id, package_id, user_id, percentage, markup, message, sent_at)
        VALUES (${randomUUID()}, ${packageId}, ${user}, ${percentage}, ${markup ?? null}, ${message ?? null},
          ${context.now()}) RETURNING *`;
      notify(context, stored.ownerId, {
        type: 'NEW_PURCHASE_REQUEST',
        message: `${nameOf(context, user)} would like to buy a share of ${stored.record.name}`,
        subjectId: user,
        packageId,
      });
      return toSent(context, rows)[0]!;
    },

    deletePurchaseRequest({ input: { id } }, context) {
      const user = signedIn(context);
      const request = findRequest(context, id);
      // It comes again when the reply was lost.
      if (!request) return true;
      if (request.user_id !== user || request.status !== 'SENT')
        refuse('This request was answered meanwhile.');
      context.sql.run`DELETE FROM purchase_requests WHERE id = ${id}`;
      const stored = findPackage(context, request.package_id);
      if (stored) {
        notify(context, stored.ownerId, {
          type: 'PURCHASE_REQUEST_WITHDRAWN',
          message: `${nameOf(context, user)} withdrew the request for ${stored.record.name}`,
          subjectId: user,
          packageId: stored.record.id,
        });
      }
      return true;
    },

    /** The seller's app adds the staker too, with the request's id: the reply may be lost. */
    changePurchaseRequestStatus: ({ input: { id, status } }, context) =>
      transaction(context, () => {
        const request = findRequest(context, id);
        if (!request) refuse('This request was withdrawn.');
        const stored = requireOwnPackage(context, request.package_id);
        if (!isNewAnswer(request, status)) return true;
        const isAccepted = status === 'ACCEPTED';
        if (isAccepted) sell(context, stored, request);
        context.sql.run`UPDATE purchase_requests SET status = ${status} WHERE id = ${id}`;
        const { percentage, markup } = request;
        // The package may have become dearer since it was asked for.
        const price = `: ${formatShare(percentage)} for ${formatPackageCost(stored.record, percentage, markup)}`;
        notify(context, request.user_id, {
          type: 'PURCHASE_REQUEST_RESPONSE',
          // The app follows the message to the package when it reads "accepted".
          message: `${nameOf(context, stored.ownerId)} ${isAccepted ? 'accepted' : 'declined'} your request for ${stored.record.name}${isAccepted ? price : ''}`,
          subjectId: stored.ownerId,
          packageId: stored.record.id,
        });
        return true;
      }),
  },
};

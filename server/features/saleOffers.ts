import { randomUUID } from 'node:crypto';
import { type Context, type Feature, refuse, signedIn, transaction } from '../context.ts';
import type { ReceivedSaleOffer } from '../schema.ts';
import { notify } from './inbox.ts';
import { publicPackage, requireOwnPackage, requirePackage } from './packages.ts';
import { basicUser, findPerson, nameOf } from './people.ts';
import { findPackage, readEach } from './records.ts';
import { checkTerms, isNewAnswer, type Proposal, sell, toTerms } from './stakes.ts';

const findOffer = ({ sql }: Context, id: string) =>
  sql.get`SELECT * FROM sale_offers WHERE id = ${id}` as unknown as Proposal | undefined;

function toReceived(context: Context, rows: unknown[]): ReceivedSaleOffer[] {
  return readEach(rows as Proposal[], (offer) => {
    const stored = findPackage(context, offer.package_id);
    return (
      stored && {
        ...toTerms(offer),
        packageOwner: basicUser(context, stored.ownerId),
        package: publicPackage(context, stored),
      }
    );
  });
}

function toSent(context: Context, offer: Proposal) {
  return { ...toTerms(offer), receiver: basicUser(context, offer.user_id) };
}

export const saleOffers: Feature = {
  resolvers: {
    receivedSaleOffers({ input: { limit, offset } }, context) {
      const rows = context.sql.all`SELECT * FROM sale_offers
        WHERE user_id = ${signedIn(context)} AND status = 'SENT'
        ORDER BY sent_at DESC LIMIT ${limit} OFFSET ${offset}`;
      return toReceived(context, rows);
    },

    receivedSaleOffersByPackageId({ input: { packageId, limit, offset } }, context) {
      const rows = context.sql.all`SELECT * FROM sale_offers
        WHERE user_id = ${signedIn(context)} AND package_id = ${packageId}
        ORDER BY sent_at DESC LIMIT ${limit} OFFSET ${offset}`;
      return toReceived(context, rows);
    },

    /** Those that can still be revoked: an accepted one is a staker of the package. */
    sentSaleOffersByPackageId({ input: { packageId, limit, offset } }, context) {
      signedIn(context);
      // A package that was just created may not have arrived yet.
      if (!findPackage(context, packageId)) return [];
      requireOwnPackage(context, packageId);
      const rows = context.sql.all`SELECT * FROM sale_offers
        WHERE package_id = ${packageId} AND status = 'SENT' ORDER BY sent_at DESC LIMIT ${limit} OFFSET ${offset}`;
      return (rows as unknown as Proposal[]).map((offer) => toSent(context, offer));
    },

    createSaleOffer({ input: { packageId, receiverId, percentage, markup, message } }, context) {
      const stored = requireOwnPackage(context, packageId);
      if (receiverId === stored.ownerId || !findPerson(context, receiverId))
        refuse('This user does not exist.');
      checkTerms(stored, percentage, markup);
      const offer = context.sql.get`INSERT INTO sale_offers
          (id, package_id, user_id, percentage, markup, message, sent_at)
        VALUES (${randomUUID()}, ${packageId}, ${receiverId}, ${percentage}, ${markup ?? null}, ${message ?? null},
          ${context.now()}) RETURNING *` as unknown as Proposal;
      notify(context, receiverId, {
        type: 'NEW_SALE_OFFER',
        message: `${nameOf(context, stored.ownerId)} offers you a share of ${stored.record.name}`,
        subjectId: stored.ownerId,
        packageId,
      });
      return toSent(context, offer);
    },

    deleteSaleOffer({ input: { id } }, context) {
      const offer = findOffer(context, id);
      if (!offer) return true;
      const stored = requireOwnPackage(context, offer.package_id);
      if (offer.status !== 'SENT') refuse('This offer was answered meanwhile.');
      context.sql.run`DELETE FROM sale_offers WHERE id = ${id}`;
      notify(context, offer.user_id, {
        type: 'SALE_OFFER_WITHDRAWN',
        message: `${nameOf(context, stored.ownerId)} withdrew the offer for ${stored.record.name}`,
        subjectId: stored.ownerId,
        packageId: offer.package_id,
      });
      return true;
    },

    changeSaleOfferStatus: ({ input: { id, status } }, context) =>
      transaction(context, () => {
        const user = signedIn(context);
        const offer = findOffer(context, id);
        if (offer?.user_id !== user) refuse('This offer was withdrawn.');
        if (!isNewAnswer(offer, status)) return true;
        const stored = requirePackage(context, offer.package_id);
        if (status === 'ACCEPTED') sell(context, stored, offer);
        context.sql.run`UPDATE sale_offers SET status = ${status} WHERE id = ${id}`;
        notify(context, stored.ownerId, {
          type: 'SALE_OFFER_RESPONSE',
          message: `${nameOf(context, user)} ${status === 'ACCEPTED' ? 'accepted' : 'declined'} your offer for ${stored.record.name}`,
          subjectId: user,
          packageId: offer.package_id,
        });
        return true;
      }),
  },
};

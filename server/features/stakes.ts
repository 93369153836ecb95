import {
  addStakerToPkg,
  getNameOfLinkedStaker,
  getShareError,
  type Staker,
  type StakingPackage,
  withoutUser,
} from '../../src/domain/staking/index.ts';
import { type Context, refuse } from '../context.ts';
import { isNewStaker } from './packages.ts';
import { basicUser } from './people.ts';
import { publishSessions } from './publishing.ts';
import { changeRecord, findRecord, readEach, type Stored } from './records.ts';

/** A request of a buyer or an offer of a seller; both are answered once. */
export interface Proposal {
  id: string;
  package_id: string;
  /** Who has to answer is the other one: the seller of a request, the receiver of an offer. */
  user_id: string;
  percentage: number;
  markup: number | null;
  message: string | null;
  sent_at: number;
  status: 'SENT' | 'ACCEPTED' | 'REJECTED';
}

export const toTerms = ({ id, percentage, markup, message, sent_at, status }: Proposal) => ({
  id,
  percentage,
  markup,
  message,
  status,
  sentAt: sent_at,
});

export function checkTerms(
  { record }: Stored<'packages'>,
  percentage: number,
  markup: number | null | undefined,
) {
  // A multiplier: none is 1, or the package's own where it is left out.
  if (typeof markup === 'number' && !(markup > 0)) refuse('The markup must be above 0.');
  checkAvailable(record, percentage);
}

function checkAvailable(pkg: StakingPackage, percentage: number) {
  const error = getShareError(pkg, percentage);
  if (error) refuse(error);
}

/** Whether that is news: an answer comes again when the reply to it was lost. */
export function isNewAnswer(proposal: Proposal, answer: string): boolean {
  if (answer !== 'ACCEPTED' && answer !== 'REJECTED') refuse('The answer is ACCEPTED or REJECTED.');
  if (proposal.status === answer) return false;
  if (proposal.status !== 'SENT') refuse('This was answered already.');
  return true;
}

/** The buyer holds the share from now on, in place of an earlier one. */
export function sell(context: Context, stored: Stored<'packages'>, proposal: Proposal) {
  checkAvailable(withoutUser(stored.record, proposal.user_id), proposal.percentage);
  addStaker(context, stored, proposal);
  isNewStaker(context, proposal.package_id, proposal.user_id);
}

/** Puts the buyer into the seller's record, with the proposal's id, so that it happens once. */
function addStaker(context: Context, { ownerId, record }: Stored<'packages'>, proposal: Proposal) {
  const staker: Staker = {
    id: proposal.id,
    userId: proposal.user_id,
    name: getNameOfLinkedStaker(basicUser(context, proposal.user_id)),
    percentageBought: proposal.percentage,
    ...(proposal.markup !== null && { markup: proposal.markup }),
  };
  changeRecord(context, 'packages', { ownerId, record: addStakerToPkg(record, staker) });
  followSessions(context, ownerId, proposal);
}

/** Lets the buyer follow the shared sessions played for the package: all, or those that a run has brought. */
function followSessions(
  context: Context,
  sellerId: string,
  proposal: Proposal,
  revision: number | null = null,
) {
  const linked = context.sql.all`SELECT id FROM records
    WHERE user_id = ${sellerId} AND kind = 'sessions' AND data ->> 'packageId' = ${proposal.package_id}
      AND revision = coalesce(${revision}, revision)`;
  readEach(linked, ({ id }) => {
    const stored = findRecord(context, 'sessions', String(id));
    if (stored?.ownerId !== sellerId || !stored.record.public) return;
    const followers = stored.record.followerWhitelist ?? [];
    if (followers.includes(proposal.user_id)) return;
    const record = { ...stored.record, followerWhitelist: [...followers, proposal.user_id] };
    publishSessions(context, sellerId, changeRecord(context, 'sessions', { ownerId: sellerId, record }));
  });
}

/**
 * A device that changed a package or its sessions without knowing of a new staker has just overwritten them.
 * `seen` is the revision that the device knew, `revision` the one of its present run.
 */
export function keepStakers(context: Context, userId: string, seen: number, revision: number) {
  const sold = context.sql.all`SELECT proposals.*, revision FROM (
      SELECT id, package_id, user_id, percentage, markup, status, answered_in FROM sale_offers
      UNION ALL SELECT id, package_id, user_id, percentage, markup, status, answered_in FROM purchase_requests
    ) AS proposals JOIN records ON kind = 'packages' AND records.id = package_id AND records.user_id = ${userId}
    WHERE status = 'ACCEPTED' AND answered_in > ${seen}` as unknown as (Proposal & { revision: number })[];
  readEach(sold, (proposal) => {
    const stored = findRecord(context, 'packages', proposal.package_id);
    // Anybody can send a package with the id of another player's.
    if (stored?.ownerId !== userId) return;
    const isKnown = stored.record.stakers.some(({ id }) => id === proposal.id);
    if (isKnown) followSessions(context, userId, proposal, revision);
    else if (proposal.revision === revision) addStaker(context, stored, proposal);
  });
}

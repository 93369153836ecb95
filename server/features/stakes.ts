import type { Session } from '../../src/domain/session/types.ts';
import {
  addStakerToPkg,
  changeFollowers,
  compareStakers,
  createBuyer,
  getFormerStakerIds,
  getShareError,
  getStakerIdsForPackage,
  noteChange,
  type StakingPackage,
  withoutUser,
} from '../../src/domain/staking/index.ts';
import { type Context, type Row, refuse } from '../context.ts';
import { addMember, removeMember } from './chatMembers.ts';
import { noteStaker } from './packages.ts';
import { basicUser, findPerson } from './people.ts';
import { publishSessions } from './publishing.ts';
import { changeRecord, type Run, readEach, type Stored } from './records.ts';

/** A request of a buyer or an offer of a seller; both are answered once. */
export interface Proposal {
  id: string;
  package_id: string;
  /** The buyer: who sent the request, or receives the offer. */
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
  addStaker(context, stored.ownerId, proposal);
  noteStaker(context, proposal.package_id, proposal.user_id);
}

/** Puts the buyer into the seller's record, with the proposal's id, so that it happens once. */
function addStaker(context: Context, ownerId: string, proposal: Proposal) {
  const { data } = context.sql.get`SELECT data FROM records
    WHERE user_id = ${ownerId} AND kind = 'packages' AND id = ${proposal.package_id}`!;
  const record: StakingPackage = JSON.parse(String(data));
  const staker = createBuyer(basicUser(context, proposal.user_id), proposal);
  const changed = noteChange(record, addStakerToPkg(record, staker));
  changeRecord(context, 'packages', { ownerId, record: changed });
  updateFollowers(context, ownerId, record, changed);
}

/** The stakers' group chat: others whom the seller added stay in it. */
function updateChat(context: Context, ownerId: string, before: StakingPackage, pkg: StakingPackage) {
  const { chatId } = pkg;
  // The chat's id comes from the seller's phone: it must be a group of theirs.
  const isOwn =
    chatId &&
    context.sql.get`SELECT 1 FROM chat_members JOIN chats ON id = chat_id
      WHERE chat_id = ${chatId} AND user_id = ${ownerId} AND is_admin AND is_group`;
  if (!isOwn) return;
  const { joined, left } = compareStakers(before, pkg);
  // The phone that made a new one may not have known all of them.
  const missing = before.chatId === chatId ? joined : getStakerIdsForPackage(pkg);
  for (const user of missing) if (findPerson(context, user)) addMember(context, chatId, user);
  for (const user of left) removeMember(context, chatId, user);
}

/** Whoever joined or left with the change follows the package's sessions and its chat from now on, or no more. */
function updateFollowers(context: Context, ownerId: string, before: StakingPackage, pkg: StakingPackage) {
  updateChat(context, ownerId, before, pkg);
  const change = compareStakers(before, pkg);
  if (!change.joined.length && !change.left.length) return;
  const linked = context.sql.all`SELECT data FROM records WHERE user_id = ${ownerId} AND kind = 'sessions'
    AND deleted_at IS NULL AND data ->> 'packageId' = ${pkg.id}`;
  readEach(linked, ({ data }) => setFollowers(context, ownerId, data, change));
}

function setFollowers(
  context: Context,
  ownerId: string,
  data: unknown,
  change: { joined: string[]; left: string[] },
) {
  const session: Session = JSON.parse(String(data));
  const record = changeFollowers(session, change);
  if (record !== session)
    publishSessions(context, ownerId, changeRecord(context, 'sessions', { ownerId, record }));
}

/**
 * A device may have changed a package or its sessions without knowing of what was sold meanwhile, by another device or
 * by an answered offer. Nobody loses a share by that, nor the sight of the sessions played for it.
 */
export function keepStakers(context: Context, userId: string, { seen, revision }: Run, stored: Row[]) {
  readEach(stored, (row) => {
    const now = context.sql.get`SELECT data FROM records
      WHERE user_id = ${userId} AND kind = 'packages' AND id = ${row.id!}`!;
    const [before, pkg]: StakingPackage[] = [row, now].map(({ data }) => JSON.parse(String(data)));
    updateFollowers(context, userId, before!, pkg!);
  });

  const unaware = context.sql.all`SELECT sessions.data AS session, packages.data AS package
    FROM records AS sessions JOIN records AS packages
      ON packages.user_id = ${userId} AND packages.kind = 'packages' AND packages.id = sessions.data ->> 'packageId'
    WHERE sessions.user_id = ${userId} AND sessions.kind = 'sessions' AND sessions.revision >= ${revision}
      AND sessions.deleted_at IS NULL AND packages.deleted_at IS NULL
      AND packages.revision > ${seen} AND packages.revision <> ${revision}`;
  readEach(unaware, (pair) => {
    const pkg: StakingPackage = JSON.parse(String(pair.package));
    setFollowers(context, userId, pair.session, {
      joined: getStakerIdsForPackage(pkg),
      left: getFormerStakerIds(pkg),
    });
  });
}

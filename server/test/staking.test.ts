import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import * as api from '../../src/api/operations.ts';
import { anExpense, aSession } from '../../src/domain/session/aSession.ts';
import { getProfit } from '../../src/domain/session/index.ts';
import type { Session } from '../../src/domain/session/types.ts';
import {
  createPackage,
  getMarkupRevenue,
  type PackageTournament,
  personalizeTransactionsForPlayer,
  type StakingPackage,
} from '../../src/domain/staking/index.ts';
import { type Device, device, server, toRecord, toSession } from './device.ts';

/** Two bullets of $1,000 at markup 1.1, of which the package sells one half. */
const aPackage = (fields: Partial<StakingPackage> = {}) => ({
  ...createPackage({
    name: 'Main Event',
    currency: 'USD',
    maxPercentageSold: 1,
    type: 'ADVANCED',
    showOnProfile: true,
  }),
  tournaments: [
    {
      id: randomUUID(),
      name: 'Main Event',
      currency: 'USD',
      markup: 1.1,
      maxPercentageSold: 0.5,
      bullets: [{ buyinInCents: 100_000 }, { buyinInCents: 100_000 }],
    },
  ],
  ...fields,
});

let clock = 1000;
/** Answers what other devices changed meanwhile. */
async function bring(
  player: Device,
  records: { packages?: StakingPackage[]; sessions?: Session[] },
  lastSyncedAt = 0,
) {
  clock += 10;
  const { packages } = await player.sync({
    lastSyncedAt,
    newLastSyncedAt: clock,
    packages: records.packages?.map(toRecord) ?? [],
    sessions: records.sessions?.map(toSession) ?? [],
  });
  return { syncedAt: clock, packages: packages.map(({ data }): StakingPackage => JSON.parse(data)) };
}

const page = { offset: 0, limit: 9 };

test('a buyer asks for a share, and only the seller answers', async () => {
  const [seller, buyer, eve] = await Promise.all([device(), device(), device()]);
  const pkg = aPackage({ stakers: [{ id: 's', name: 'Joe', percentageBought: 0.7 }] });
  const { syncedAt } = await bring(seller, { packages: [pkg] });
  const ask = (who: Device, percentage: number) =>
    who.send(api.CreatePurchaseRequestDocument, { packageId: pkg.id, percentage, markup: 1.2, message: '' });
  await assert.rejects(ask(buyer, 0.31), /Only 30% of this package is left/);
  await assert.rejects(ask(seller, 0.1), /your own/);
  const { id } = (await ask(buyer, 0.3)).createPurchaseRequest;
  await assert.rejects(ask(buyer, 0.1), /already/);
  const late = (await ask(eve, 0.01)).createPurchaseRequest;

  const answer = (who: Device, status: string) =>
    who.send(api.ChangePurchaseRequestStatusDocument, { id, status });
  await assert.rejects(answer(eve, 'ACCEPTED'), /Only its seller/);
  await assert.rejects(
    eve.send(api.ReceivedPurchaseRequestsDocument, { packageId: pkg.id }),
    /Only its seller/,
  );
  await assert.rejects(eve.send(api.DeletePurchaseRequestDocument, { id }), /answered/);
  await answer(seller, 'ACCEPTED');
  // The reply may have been lost.
  await answer(seller, 'ACCEPTED');
  await assert.rejects(answer(seller, 'REJECTED'), /already/);
  const oversell = { id: late.id, status: 'ACCEPTED' };
  await assert.rejects(seller.send(api.ChangePurchaseRequestStatusDocument, oversell), /sold out/);
  // Withdrawn, and once more because the reply was lost
  for (let time = 0; time < 2; time += 1) await eve.send(api.DeletePurchaseRequestDocument, { id: late.id });
  const [changed] = (await bring(seller, {}, syncedAt)).packages;
  assert.deepEqual(
    changed!.stakers.map((staker) => [staker.id, staker.percentageBought]),
    [
      ['s', 0.7],
      [id, 0.3],
    ],
  );
  const { messages } = (await buyer.send(api.InboxDocument, page)).inbox;
  assert.match(messages[0]!.message!, /accepted your request for Main Event: 30% for \$360\.00$/);
});

test('an accepted offer makes a staker, even while the seller changes the package elsewhere', async () => {
  const [seller, buyer, eve] = await Promise.all([device(), device(), device()]);
  const pkg = aPackage();
  const { syncedAt } = await bring(seller, { packages: [pkg] });
  const terms = { packageId: pkg.id, receiverId: buyer.id, percentage: 0.2, markup: 1 };
  await assert.rejects(eve.send(api.CreateSaleOfferDocument, terms), /Only its seller/);
  await assert.rejects(seller.send(api.CreateSaleOfferDocument, { ...terms, markup: 0 }), /above 0/);
  const { id } = (await seller.send(api.CreateSaleOfferDocument, terms)).createSaleOffer;
  const answer = { id, status: 'ACCEPTED' };
  await assert.rejects(eve.send(api.ChangeSaleOfferStatusDocument, answer), /withdrawn/);
  await buyer.send(api.ChangeSaleOfferStatusDocument, answer);
  assert.equal(
    (await buyer.send(api.PublicPackageDocument, { id: pkg.id })).publicPackage?.isStakingAlready,
    true,
  );

  // The seller's phone renames the package before it hears of the staker, and then changes it once more.
  const renamed = { ...pkg, name: 'Renamed' };
  const blind = await bring(seller, { packages: [renamed] }, syncedAt);
  const finished = { ...renamed, ...blind.packages[0], isArchived: true };
  const known = await bring(seller, { packages: [finished] }, blind.syncedAt);
  const [stored] = (await bring(await device(seller.email), {})).packages;
  assert.deepEqual(
    [stored!.name, stored!.isArchived, ...stored!.stakers.map(({ userId, markup }) => [userId, markup])],
    ['Renamed', true, [buyer.id, 1]],
  );
  // Once it knows, the seller may remove the staker.
  await bring(seller, { packages: [{ ...finished, stakers: [] }] }, known.syncedAt);
  assert.equal((await buyer.send(api.PurchasedPackageDocument, { id: pkg.id })).purchasedPackage, null);
});

test('a new staker follows the running session, and takes back nothing that the phone has not sent', async () => {
  const [seller, buyer] = await Promise.all([device(), device()]);
  const pkg = aPackage();
  const session = aSession({ id: randomUUID(), packageId: pkg.id, public: true, followerWhitelist: ['x'] });
  const { syncedAt } = await bring(seller, { packages: [pkg], sessions: [session] });
  const rebuy = toSession({ ...session, expenses: [anExpense(500)] });
  const renamed = toRecord(Object.assign(pkg, { name: 'Renamed' }));
  const terms = { packageId: pkg.id, receiverId: buyer.id, percentage: 0.2 };
  const { id } = (await seller.send(api.CreateSaleOfferDocument, terms)).createSaleOffer;
  await buyer.send(api.ChangeSaleOfferStatusDocument, { id, status: 'ACCEPTED' });

  const read = async (lastSyncedAt: number, sent = {}) => {
    clock += 10;
    const result = await seller.sync({ lastSyncedAt, newLastSyncedAt: clock, ...sent });
    return [...result.sessions, ...result.packages].map(({ data }) => JSON.parse(data));
  };
  await read(syncedAt, { sessions: [rebuy], packages: [renamed] });
  const [played, sold] = await read(clock);
  assert.deepEqual(
    [played.expenses.length, played.followerWhitelist, sold.name, sold.stakers.length],
    [1, ['x', buyer.id], 'Renamed', 1],
  );
});

test('stakers are in the group chat of their package while they hold a share, and in no other', async () => {
  const [seller, ann, bob, cleo, friend, eve] = await Promise.all(Array.from({ length: 6 }, () => device()));
  const join = ({ id: userId }: Device) => ({ id: userId, userId, name: '', percentageBought: 0.1 });
  const open = async (owner: Device, ...users: Device[]) =>
    (await owner.send(api.CreateChatDocument, { userIds: users.map(({ id }) => id), title: 'Stakers' }))
      .createChat as { id: string };
  const membersOf = async (owner: Device, id: string) =>
    new Set((await owner.send(api.ChatDocument, { id })).chat!.participants.map((user) => user.id));

  // The phone that opens the chat doesn't know of Bob.
  const pkg = aPackage({ stakers: [join(ann!), join(bob!)] });
  const first = await bring(seller!, { packages: [pkg] });
  const { id: chatId } = await open(seller!, ann!, friend!);
  const second = await bring(seller!, { packages: [{ ...pkg, chatId }] }, first.syncedAt);
  assert.deepEqual(await membersOf(seller!, chatId), new Set([seller, ann, bob, friend].map((x) => x!.id)));
  const changed = { ...pkg, chatId, stakers: [join(bob!), join(cleo!)] };
  const third = await bring(seller!, { packages: [changed] }, second.syncedAt);
  assert.deepEqual(await membersOf(seller!, chatId), new Set([seller, bob, cleo, friend].map((x) => x!.id)));

  const foreign = await open(eve!, ann!, seller!);
  await bring(seller!, { packages: [{ ...changed, chatId: foreign.id }] }, third.syncedAt);
  assert.deepEqual(await membersOf(eve!, foreign.id), new Set([eve, ann, seller].map((x) => x!.id)));
});

test('a report holds every movement of money, and a staker sees nothing of the others', async () => {
  const [seller, ann, eve] = await Promise.all([device(), device(), device()]);
  const stakers = [
    { id: 'a', name: 'Ann', userId: ann.id, percentageBought: 0.2 },
    { id: 'b', name: 'Joe', percentageBought: 0.3, markup: 1 },
  ];
  const pkg = aPackage({ stakers });
  const at = (hour: number) => `2024-06-01T${hour}:00:00Z`;
  const session = aSession({
    type: 'Tournament',
    id: randomUUID(),
    packageId: pkg.id,
    packageTournamentId: pkg.tournaments[0]!.id,
    end: at(22),
    // By a phone whose clock is fast
    lastUpdatedAt: Date.now() + 600_000,
    expenses: [
      anExpense(1000, { timestamp: at(12) }),
      anExpense(15, { category: 'food', timestamp: at(18) }),
    ],
    bounties: [{ amount: 500, timestamp: at(15) }],
    events: [{ id: 'bust', type: 'BUSTED', timestamp: at(22), amountCashed: 4000 }],
  });
  await bring(seller, { packages: [pkg], sessions: [session] });
  await assert.rejects(eve.send(api.GeneratePackageReportDocument, { id: pkg.id }), /Only its seller/);
  const report = (await seller.send(api.GeneratePackageReportDocument, { id: pkg.id })).generatePackageReport;
  assert.equal(report.timestamp, session.lastUpdatedAt);
  assert.deepEqual(
    report.transactions.map(({ type, deltaInCents, markup, bulletIndex }) => [
      type,
      deltaInCents,
      markup,
      bulletIndex,
    ]),
    [
      ['rebuy', -100_000, 1.1, 0],
      ['BOUNTY', 50_000, 1, 0],
      ['CASH', 400_000, 1, 0],
      ['REFUND', 100_000, 1.1, 1],
    ],
  );
  // The seller's share of 75% of $3,500, and 10% markup on the tenth that Ann pays of the buy-in
  const rows = personalizeTransactionsForPlayer(report, 0.5).filter(({ type }) => type !== 'MARKUP');
  const profit =
    rows.reduce((sum, { deltaInCents }) => sum + deltaInCents, 0) / 100 + getMarkupRevenue(report);
  assert.equal(Math.round(profit * 100), 263_500);
  assert.equal(Math.round(getProfit(session, true, { packages: [pkg] }) * 100), 263_500);

  const received = async (who: Device) =>
    (await who.send(api.PurchasedPackageReportsDocument, { packageId: pkg.id, ...page }))
      .purchasedPackageReports;
  assert.deepEqual(await received(ann), []);
  await assert.rejects(
    ann.send(api.ApprovePackageReportDocument, { reportId: report.id }),
    /Only the seller/,
  );
  await seller.send(api.ApprovePackageReportDocument, { reportId: report.id });
  const [mine] = await received(ann);
  assert.deepEqual(
    [mine?.staker.percentageBought, mine?.seen, JSON.stringify(mine).includes('Joe')],
    [0.2, false, false],
  );
  assert.deepEqual(await received(eve), []);
  assert.equal((await ann.send(api.PackageReportDocument, { id: report.id })).packageReport, null);
});

test('a report keeps one rate for a session, and gives back the bullet that a ticket saved', async () => {
  const seller = await device();
  const pkg = aPackage();
  const session = aSession({
    type: 'Tournament',
    id: randomUUID(),
    currency: 'EUR',
    start: '2024-03-19T10:00:00Z',
    packageId: pkg.id,
    packageTournamentId: pkg.tournaments[0]!.id,
    expenses: [
      anExpense(0, { timestamp: '2024-03-19T10:00:00Z' }),
      anExpense(1000, { timestamp: '2024-03-19T12:00:00Z' }),
    ],
    // The rates changed in the night.
    events: [{ id: 'bust', type: 'BUSTED', timestamp: '2024-03-20T16:00:00Z', amountCashed: 1000 }],
  });
  await bring(seller, { packages: [pkg], sessions: [session] });
  const report = (await seller.send(api.GeneratePackageReportDocument, { id: pkg.id })).generatePackageReport;
  assert.deepEqual(
    report.transactions.map(({ type, deltaInCents }) => [type, deltaInCents]),
    [
      ['rebuy', -117_650],
      ['CASH', 117_650],
      ['REFUND', 100_000],
    ],
  );
});

test('a package from an older app, whose tournament has no markup or share of its own, has a report', async () => {
  const seller = await device();
  const pkg = aPackage({ maxPercentageSold: 0.4 });
  const [{ markup: _, maxPercentageSold: __, ...tournament }] = pkg.tournaments as [PackageTournament];
  const session = aSession({
    type: 'Tournament',
    id: randomUUID(),
    packageId: pkg.id,
    packageTournamentId: tournament.id,
    expenses: [anExpense(1000)],
  });
  await bring(seller, {
    packages: [{ ...pkg, tournaments: [tournament as PackageTournament] }],
    sessions: [session],
  });
  const { id } = (await seller.send(api.GeneratePackageReportDocument, { id: pkg.id })).generatePackageReport;
  const read = async () => {
    const reports = await seller.send(api.PackageReportsDocument, { packageId: pkg.id, ...page });
    return reports.packageReports.map(({ tournaments, transactions }) =>
      [...tournaments, ...transactions].map((part) => [part.markup, part.maxPercentageSold]),
    );
  };
  const complete = Array(3).fill([1, 0.4]);
  assert.deepEqual(await read(), [complete]);

  // Reports were stored without them.
  const { content } = server.sql.get`SELECT content FROM package_reports WHERE id = ${id}`!;
  const stored = String(content).replaceAll(/,"(markup|maxPercentageSold)":[\d.]+/g, '');
  assert.notEqual(stored, content);
  server.sql.run`UPDATE package_reports SET content = ${stored} WHERE id = ${id}`;
  assert.deepEqual(await read(), [complete]);
});

import assert from 'node:assert/strict';
import { test } from 'node:test';
import { anExpense, aSession } from '../../src/domain/session/aSession.ts';
import {
  addSoldShare,
  addStakerToPkg,
  createPackage,
  createPackageTournamentFromFormInput,
  createStaker,
  getStakerIdsForPackage,
  removeStakerFromPkg,
  updateStakerInPkg,
} from '../../src/domain/staking/index.ts';
import type { Context } from '../context.ts';
import { createAccount } from '../features/identity.ts';
import { resolvers } from '../features/index.ts';
import { createDice, finish, openPhone, openWorld, pass, syncAll } from './phones.ts';

const { changePackage, getPackages, savePackage } = await import('../../src/state/packages/index.ts');
const { getBankrolls } = await import('../../src/state/bankrolls/index.ts');
const { addExpense, addSession, getSessions, linkPackage } = await import(
  '../../src/state/sessions/index.ts'
);

interface Proposal {
  id: string;
  percentage: number;
  sender: { id: string };
}

const tournament = createPackageTournamentFromFormInput({
  buyinInCents: 10_000,
  nbOfBullets: 2,
  currency: 'USD',
});

/** The share that the buyer was promised, unless the server refuses it. */
function propose(work: () => unknown): string | undefined {
  try {
    return (work() as Proposal).id;
  } catch {
    return undefined;
  }
}

test('whatever a seller with two phones and the buyers do, nobody loses a share', async () => {
  const world = openWorld();
  for (let seed = 1; seed <= 60; seed++) await play(world, seed);
});

async function play(world: Context, seed: number) {
  const roll = createDice(seed);
  const join = async (name: string) => (await createAccount(world, { email: `${name}${seed}@example.org` }))!;
  const seller = await join('seller');
  const buyers = [await join('ann'), await join('bob'), await join('cleo')];
  const as = (viewer: string) => ({ ...world, viewer });
  const open = (deviceId: number) => openPhone({ ...as(seller), deviceId: String(deviceId) }, roll);
  const phones = [await open(0), await open(1)];
  const pkg = createPackage({ name: '', currency: 'USD', type: 'SIMPLE', maxPercentageSold: 1 });
  await syncAll(phones);
  phones[0]!.dispatch(savePackage({ ...pkg, tournaments: [tournament] }));
  await syncAll(phones);
  const change = (phone: (typeof phones)[number], make: Parameters<typeof changePackage>[1]) =>
    phone.dispatch(changePackage(pkg.id, make));

  /** Who holds what, by the ids of the shares. */
  const stakes = new Map<string, { userId?: string; percentageBought: number; hasPaid?: number }>();
  function sell(id: string, percentageBought: number, userId?: string) {
    for (const [other, stake] of stakes) if (userId && stake.userId === userId) stakes.delete(other);
    stakes.set(id, { userId, percentageBought, hasPaid: undefined });
  }
  const resolved = new Set<string>();
  const texts = { name: '', description: undefined as string | undefined };
  const tournaments = new Set([tournament.id]);
  const buyins = new Map<string, number>();

  for (const { network } of phones) network.isGood = false;
  for (let step = 1; step <= 60; step++) {
    const number = roll(2);
    const phone = phones[number]!;
    const { dispatch, getState } = phone;
    const name = `${seed}.${step}.${number}`;
    const share = (1 + roll(5)) / 100;
    const buyer = buyers[roll(3)]!;
    const { stakers } = getPackages(getState())[0]!;
    const staker = stakers[roll(stakers.length)];
    // Each session is played with one phone.
    const sessions = getSessions(getState()).filter(({ id }) => id.endsWith(`.${number}`));
    const session = sessions[roll(sessions.length)];
    const action = roll(25);
    if (action < 2) {
      change(phone, (own) => addStakerToPkg(own, createStaker({ id: name, name, percentageBought: share })));
      sell(name, share);
    } else if (action < 4 && staker) {
      change(phone, (own) => removeStakerFromPkg(own, staker.id));
      stakes.delete(staker.id);
    } else if (action < 5 && staker) {
      // Never a larger share, so that nobody's payment is too small.
      const changes = roll(2) ? { hasPaid: step } : { percentageBought: (100 - step) / 100_000 };
      change(phone, (own) => updateStakerInPkg(own, { id: staker.id, ...changes }));
      const stake = stakes.get(staker.id);
      if (stake) Object.assign(stake, changes);
    } else if (action < 6) {
      const field = roll(2) ? 'name' : 'description';
      change(phone, (own) => ({ ...own, [field]: name }));
      texts[field] = name;
    } else if (action < 7) {
      // Without a price, for the same reason.
      const added = { ...tournament, id: name, bullets: [] };
      change(phone, (own) => ({ ...own, tournaments: [...own.tournaments, added] }));
      tournaments.add(name);
    } else if (action < 8) {
      const bankrollId = getBankrolls(getState())[0]!.id;
      dispatch(
        addSession(aSession({ id: name, bankrollId, exchangeRateOverride: 1, expenses: [anExpense(100)] })),
      );
      dispatch(linkPackage(name, pkg.id, tournament.id, getStakerIdsForPackage({ stakers })));
      buyins.set(name, 1);
    } else if (action < 11 && session) {
      dispatch(addExpense(session.id, 'rebuy', 100));
      buyins.set(session.id, buyins.get(session.id)! + 1);
    } else if (action < 13) {
      const terms = { packageId: pkg.id, percentage: share };
      propose(() => resolvers.createPurchaseRequest({ input: terms }, as(buyer)));
    } else if (action < 15) {
      const requests = resolvers.receivedPurchaseRequests({ input: { packageId: pkg.id } }, as(seller));
      const [request] = requests as Proposal[];
      if (!request) continue;
      const { id, sender, percentage } = request;
      const answer = phone.request(() => {
        resolvers.changePurchaseRequestStatus({ input: { id, status: 'ACCEPTED' } }, as(seller));
        // The other phone may have been first.
        if (!resolved.has(id)) sell(id, percentage, sender.id);
        resolved.add(id);
      });
      const bought = createStaker({ id, userId: sender.id, name, percentageBought: percentage });
      const end = answer.then(
        () => change(phones[number]!, (own) => addSoldShare(own, bought)),
        () => void phone.syncWithServer(),
      );
      if (roll(2)) await finish(end);
    } else if (action < 17) {
      const terms = { packageId: pkg.id, receiverId: buyer, percentage: share };
      const id = propose(() => resolvers.createSaleOffer({ input: terms }, as(seller)));
      if (!id) continue;
      resolvers.changeSaleOfferStatus({ input: { id, status: 'ACCEPTED' } }, as(buyer));
      sell(id, share, buyer);
    } else if (action < 22) {
      void phone.syncWithServer();
    } else if (action < 23) {
      await finish(phone.handOver());
    } else if (action < 24) {
      await phone.kill();
      phones[number] = await open(number);
    }
    const { network, syncWithServer } = phones[number]!;
    network.isGood = !getPackages(phones[number]!.getState()).length;
    // Signing out has taken the records along.
    if (network.isGood) await finish(syncWithServer());
    network.isGood = false;
    await pass(roll(2) ? 10 : 10 + roll(1500));
  }

  for (const { network } of phones) network.isGood = true;
  for (let round = 0; round < 3; round++) await syncAll(phones);
  const users = [...stakes.values()].flatMap(({ userId }) => userId ?? []).sort();
  for (const buyer of buyers) {
    const bought = resolvers.purchasedPackage({ input: { id: pkg.id } }, as(buyer)) as {
      percentageBought: number;
    } | null;
    const stake = [...stakes.values()].find(({ userId }) => userId === buyer);
    assert.equal(bought?.percentageBought, stake?.percentageBought, `seed ${seed}`);
  }
  for (const { getState } of phones) {
    const own = getPackages(getState())[0]!;
    assert.deepEqual(new Set(own.tournaments.map(({ id }) => id)), tournaments, `seed ${seed}`);
    assert.deepEqual([own.name, own.description], [texts.name, texts.description], `seed ${seed}`);
    const held = own.stakers.map(({ id, userId, percentageBought, hasPaid }) => [
      id,
      { userId, percentageBought, hasPaid },
    ]);
    assert.deepEqual(Object.fromEntries(held), Object.fromEntries(stakes), `seed ${seed}`);
    const played = getSessions(getState()).map(({ id, expenses, followerWhitelist }) => [
      id,
      [expenses.length, followerWhitelist?.slice().sort()],
    ]);
    const expected = [...buyins].map(([id, amount]) => [id, [amount, users]]);
    assert.deepEqual(Object.fromEntries(played), Object.fromEntries(expected), `seed ${seed}`);
  }
}

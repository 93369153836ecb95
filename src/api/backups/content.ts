import { md5 } from 'js-md5';
import type { Hand } from '@/domain/hand/types';
import type { Bankroll, CasinoBalance } from '@/domain/money/types';
import type { Player } from '@/domain/player/types';
import type { HandRange } from '@/domain/ranges/types';
import type { Session } from '@/domain/session/types';
import type { StakingPackage } from '@/domain/staking/types';
import { getBankrolls, isUntouchedBankroll } from '@/state/bankrolls';
import { getCasinoBalances } from '@/state/casino-balances';
import { getHandRanges, isUntouchedRange } from '@/state/hand-ranges';
import { getHandsRaw } from '@/state/hands';
import { getPackagesRaw } from '@/state/packages';
import { getPlayersRaw } from '@/state/players';
import { isVisible } from '@/state/records';
import { getSessionsRaw } from '@/state/sessions';
import { getNotepad } from '@/state/settings';
import { store } from '@/state/store';
import { createCompressor } from './compress';

interface BackupContent {
  sessions: Session[];
  players: Player[];
  hands: Hand[];
  packages?: StakingPackage[];
  bankrolls?: Bankroll[];
  casinoBalances?: CasinoBalance[];
  handRanges?: HandRange[];
  notepad?: string;
}

/** What a backup made now would hold. After the first three, only what a new installation doesn't have. */
export function readContent(): BackupContent {
  const state = store.getState();
  const packages = getPackagesRaw(state).filter(isVisible);
  const bankrolls = getBankrolls(state);
  const isNew = (bankroll: Bankroll) => isUntouchedBankroll(bankroll) && bankroll.currency === 'USD';
  const casinoBalances = getCasinoBalances(state);
  const handRanges = getHandRanges(state);
  const notepad = getNotepad(state);
  // Also records that can't be shown, but no hands of a kind that there is no longer.
  return {
    sessions: getSessionsRaw(state).filter(isVisible).map(withoutLocalFiles),
    players: getPlayersRaw(state).filter(isVisible),
    hands: getHandsRaw(state).filter((hand) => isVisible(hand) && hand.version === 3),
    ...(packages.length > 0 && { packages }),
    ...((bankrolls.length > 1 || !bankrolls.every(isNew)) && { bankrolls: bankrolls.map(inOrder) }),
    ...(casinoBalances.length > 0 && { casinoBalances: casinoBalances.map(inOrder) }),
    ...((handRanges.length !== 1 || !handRanges.every(isUntouchedRange)) && { handRanges }),
    ...(notepad && { notepad }),
  };
}

/** Transactions that were to the server and back have their fields in another order, which is no change. */
const inOrder = <Item extends { transactions: object[] }>(entry: Item): Item => ({
  ...entry,
  transactions: entry.transactions.map((one) => Object.fromEntries(Object.entries(one).sort())),
});

/** Other devices don't have the file of a picture. */
const withoutLocalFiles = (session: Session): Session =>
  session.photos ? { ...session, photos: session.photos.map(({ filePath, ...photo }) => photo) } : session;

/** The same for the same records, on whatever day. */
export async function getDigest(content: BackupContent): Promise<string> {
  const digest = md5.create();
  await writeJson(content, (text) => digest.update(text));
  return digest.hex();
}

export async function pack(backup: object): Promise<string> {
  const { add, end } = createCompressor();
  await writeJson(backup, add);
  return end();
}

const SLICE = 20_000;

/** Hands over the object's JSON text record by record, and lets the app answer the player in between. */
async function writeJson(object: object, write: (text: string) => void): Promise<void> {
  let written = 0;
  for (const text of toJson(object)) {
    write(text);
    written += text.length;
    if (written < SLICE) continue;
    written = 0;
    await new Promise((done) => setTimeout(done));
  }
}

function* toJson(object: object): Generator<string> {
  let before = '{';
  for (const [name, value] of Object.entries(object)) {
    yield `${before}${JSON.stringify(name)}:`;
    before = ',';
    if (!Array.isArray(value)) {
      yield JSON.stringify(value);
      continue;
    }
    yield '[';
    for (const [index, record] of value.entries()) yield (index ? ',' : '') + JSON.stringify(record);
    yield ']';
  }
  yield '}';
}

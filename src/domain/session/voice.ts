import { stackoryRateHistory, writeTypedAmount } from '../money/index.ts';
import { toDate } from '../time/index.ts';
import { isNumericText } from './formChecks.ts';
import { isValidStake } from './titles.ts';
import type { SessionKind } from './types.ts';

/** What the server understood of a spoken session. Amounts are decimal text. */
export interface VoiceSessionData {
  type: SessionKind;
  location?: string;
  game?: string;
  stake?: string;
  currency?: string;
  tableSize?: number;
  buyin?: string;
  cashout?: string;
  start?: string;
  end?: string;
  completed?: boolean;
  mttName?: string;
  /** The number of players in the tournament. */
  entries?: string;
  rank?: string;
  startingStack?: string;
  startingDay?: string;
  isBounty?: boolean;
  isAddon?: boolean;
  isMultiDay?: boolean;
}

type Reader<Value> = (value: unknown) => Value | undefined;

const text =
  (isReadable: (text: string) => boolean = () => true): Reader<string> =>
  (value) =>
    typeof value === 'string' && value && isReadable(value) ? value : undefined;
const amount: Reader<string> = (value) =>
  text(isNumericText)(typeof value === 'number' ? String(value) : value);
const money: Reader<string> = (value) => {
  const said = amount(value);
  return said && writeTypedAmount(Number(said));
};
const moment = text((value) => !Number.isNaN(toDate(value).getTime()));
const flag: Reader<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);
const count: Reader<number> = (value) =>
  Number.isInteger(value) && Number(value) > 0 ? Number(value) : undefined;
const currency = text((code) => code in stackoryRateHistory.at(-1)!.rates);

const readers: { [Field in Exclude<keyof VoiceSessionData, 'type'>]-?: Reader<VoiceSessionData[Field]> } = {
  location: text(),
  game: text(),
  stake: text(isValidStake),
  currency,
  tableSize: count,
  buyin: money,
  cashout: money,
  start: moment,
  end: moment,
  completed: flag,
  mttName: text(),
  entries: amount,
  rank: amount,
  startingStack: money,
  startingDay: text(),
  isBounty: flag,
  isAddon: flag,
  isMultiDay: flag,
};

/** The server's answer with what a form can use; nothing when it names no kind of session. */
export function parseVoiceSessionData(answer: unknown): VoiceSessionData | undefined {
  const { type, ...given } = (answer ?? {}) as Record<string, unknown>;
  if (type !== 'Cashgame' && type !== 'Tournament') return undefined;
  const read = Object.entries(readers).map(([field, reader]) => [field, reader(given[field])]);
  return { type, ...Object.fromEntries(read.filter(([, value]) => value !== undefined)) };
}

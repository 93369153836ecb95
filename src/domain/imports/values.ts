import { addMinutes } from 'date-fns/addMinutes';
import { parse } from 'date-fns/parse';
import { stackoryRateHistory } from '../money/rateHistory.ts';
import { isValidStake } from '../session/titles.ts';
import { now, toISO } from '../time/index.ts';

type Cell = string | undefined;

// ---- Currencies

export const isCurrencyCodeSupported = (code: Cell): code is string =>
  Object.hasOwn(stackoryRateHistory.at(-1)!.rates, code ?? '');

export function getCurrencyForCurrencyCode(code: Cell): string {
  if (isCurrencyCodeSupported(code)) return code;
  throw new Error(`Currency code "${code ?? ''}" is not supported.`);
}

// ---- Numbers

/** Nobody counts money in thousandths: "1,000", "12,345,678.50". */
const GROUPED = /(?<![\d.,])[1-9]\d*(?:,\d+)*,\d{3}(?![\d,])/;
const ungroup = (text: string) => text.replace(GROUPED, (number) => number.replaceAll(',', ''));

/** The number that the cell begins with; 0 where there is none. */
export function readDecimal(text: Cell): number {
  const number = Number.parseFloat(text ?? '');
  return Number.isFinite(number) ? number : 0;
}
export const readWhole = (text: Cell): number => Number.parseInt(text ?? '', 10) || 0;
export const readAmount = (text: Cell): number => readDecimal(ungroup(text ?? ''));

/**
 * Copied tables write two decimals, behind a point or a comma as the phone's region has it. A spreadsheet program
 * may have dropped them.
 */
export function readCopiedAmount(text = ''): number {
  const [, whole = '', decimals = '0'] =
    /^(.*?)(?:[.,](\d{1,2}))?$/.exec(text.replace(/[^\d.,-]/g, '')) ?? [];
  return readDecimal(`${whole.replace(/[.,]/g, '')}.${decimals}`);
}

const SCALES: Record<string, number> = { k: 1000, K: 1000, M: 1_000_000 };

/** As people write numbers in their own sheets: "1,5", "$1,000.50", "1.000,50 €", "2k", "45 min", "(100)" for a loss. */
function readWritten(text: string): number {
  const [, loss] = /^\D*\(([^()]+)\)\D*$/.exec(text) ?? [];
  if (loss) return 0 - Math.abs(readWritten(loss));
  const bare = text.replace(/[\s'’]/g, '').replace(/[−–]/g, '-');
  const [, sign, digits = '', unit = ''] = /^(-?)(?:[a-z]+\.|[^\d.,-])*(-?[\d.,]+)(\D*)$/i.exec(bare) ?? [];
  const plain = /\..*,|\.\d{3}\.\d{3}$/.test(digits) ? digits.replaceAll('.', '') : ungroup(digits);
  return Number(sign + (plain || 'none').replace(',', '.')) * (SCALES[unit] ?? 1);
}

export function getOptionalNumber<Fallback extends number | undefined = undefined>(
  text: Cell,
  { fallback }: { fallback?: Fallback } = {},
): number | Fallback {
  const number = text ? readWritten(text) : Number.NaN;
  return Number.isFinite(number) ? number : (fallback as Fallback);
}

export function getRequiredNumber(text: Cell, options?: { fallback?: number }): number {
  const number = getOptionalNumber(text, options);
  if (number === undefined) throw new Error(`Unable to parse number "${text ?? ''}".`);
  return number;
}

/** How often something was paid or won. A wrong count would make a wrong number of entries, or millions. */
export function assertCount(count: number): number {
  if (Number.isInteger(count) && count >= 0 && count <= 1000) return count;
  throw new Error(`"${count}" is not a count from 0 to 1000.`);
}

/** That many equal parts of the total. */
export const share = (total: number, count: number): number[] =>
  Array.from({ length: assertCount(count) }, () => total / count);

/** Blinds joined by "/", without what surrounds the numbers: "$1/$2 NL" is "1/2". */
export const readStake = (text: string): string =>
  text
    .split('/')
    .map((blind) =>
      ungroup(blind)
        .replace(/[^\d.,]/g, '')
        .replace(',', '.'),
    )
    .join('/');

/** The same for files that write plain blinds; what is no stake stays as it is. */
export function cleanStake(text: string): string {
  const stake = readStake(text);
  return isValidStake(stake) ? stake : text;
}

/** Ends in two or more blinds: "1/2", "NL 0.5/1". */
export const isStake = (text: Cell): text is string => /\d+(\.\d\d?)?(\/\d+(\.\d\d?)?)+$/.test(text ?? '');

// ---- Moments, in the device's zone

interface MomentOptions {
  fallback?: Date;
  format?: string;
  delayInMinutes?: number;
}

export const USUAL_FORMAT = 'yyyy-MM-dd HH:mm:ss';

export function getOptionalISO(
  text: Cell,
  { fallback, format = USUAL_FORMAT, delayInMinutes = 0 }: MomentOptions = {},
): string | undefined {
  const moment = text ? addMinutes(parse(text.trim(), format, now()), delayInMinutes) : undefined;
  const readable = moment && !Number.isNaN(moment.getTime()) ? moment : fallback;
  return readable && toISO(readable);
}

export function getRequiredISO(text: Cell, options: MomentOptions = {}): string {
  const moment = getOptionalISO(text, options);
  if (moment) return moment;
  throw new Error(`Unable to parse ISO "${text ?? ''}" with format "${options.format ?? USUAL_FORMAT}".`);
}

export const minutesAfter = (moment: string, minutes: number): string => toISO(addMinutes(moment, minutes));

/** These files tell how long was played; of the hours only whole ones count. */
export function hoursAfter(moment: string, hours: Cell): string {
  const played = Number.parseFloat(hours ?? '');
  if (Number.isNaN(played)) throw new Error(`Unable to parse number "${hours ?? ''}".`);
  return minutesAfter(moment, Math.trunc(played) * 60);
}

import type { Session, SessionKind } from './types.ts';

/** The last of up to three blinds is the big one; no number where the text has none. */
export function getBigBlindForStake(stake: string): number {
  const blinds = stake.split('/');
  return Number.parseFloat(blinds[Math.min(blinds.length, 3) - 1]!);
}

export function getSmallBlindForStake(stake: string): number {
  const blinds = stake.split('/');
  return blinds.length < 2 ? 0 : Number.parseFloat(blinds[Math.min(blinds.length, 3) - 2]!);
}

export const getBigBlind = ({ stake }: Pick<Session, 'stake'>): number => getBigBlindForStake(stake);

/** Whole phrases come before their parts: "No Limit Hold'em" is NLHE, not NL HE. */
const SHORT_NAMES: [RegExp, string][] = [
  [/texas/gi, ''],
  [/pot limit omaha/gi, 'PLO'],
  [/no limit holdem/gi, 'NLHE'],
  [/no limit hold'em/gi, 'NLHE'],
  [/omaha/gi, 'O'],
  [/holdem/gi, 'HE'],
  [/hold'em/gi, 'HE'],
  [/no limit/gi, 'NL'],
  [/pot limit/gi, 'PL'],
];
const shortened = new Map<string, string>();

export function shortenGameString(game: string): string {
  let short = shortened.get(game);
  if (short === undefined) {
    short = shorten(game);
    shortened.set(game, short);
  }
  return short;
}

function shorten(game: string): string {
  const text = game.replace(/\s+/g, ' ');
  // What one rule leaves may be what an earlier one looks for.
  for (const [phrase, short] of SHORT_NAMES) {
    const next = text.replace(phrase, short);
    if (next !== text) return shorten(next);
  }
  return text;
}

export const getGame = ({ game }: Pick<Session, 'game'>): string => shortenGameString(game);

export const getSessionType = ({ type }: Pick<Session, 'type'>): SessionKind => type;

export function getTags({ keywords }: Pick<Session, 'keywords'>): string[] {
  const tags = (keywords ?? '').split(',').map((tag) => tag.trim().toUpperCase());
  return [...new Set(tags)].filter((tag) => tag !== '');
}

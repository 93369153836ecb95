import { formatCurrency, formatStackSize, getSymbolForCurrency } from '../money/index.ts';
import { getInitialBuyin } from './money.ts';
import { getGame } from './stake.ts';
import type { Session } from './types.ts';

/** Numbers joined by "/". */
export const isValidStake = (stake: string): boolean =>
  stake.split('/').every((blind) => /^\s*\d*\.?\d+\s*$/.test(blind) && Number.isFinite(Number(blind)));

/** "$1 / $2"; what is no stake stays as it is. */
export const formatBlindsWithCurrencySymbol = (stake: string, symbol: string): string =>
  isValidStake(stake)
    ? stake
        .split('/')
        .map((blind) => symbol + formatStackSize(Number(blind)))
        .join(' / ')
    : stake;

const SHORT_WORDS: [RegExp, string][] = [
  [/NLHE/g, 'NLH'],
  [/No Limit Hold'em/g, 'NLH'],
  [/Pot Limit Omaha/g, 'PLO'],
  [/High Roller/g, 'HR'],
  [/PokerStars Open/g, 'PSO'],
  [/Event #/g, '#'],
];

/** "$1 / $2 NLH", "$1,100 Main #5" */
export function getTitleForSession(session: Session): string {
  const symbol = getSymbolForCurrency(session.currency);
  const name = (session.type === 'Tournament' && session.mttName) || getGame(session);
  const price =
    session.type === 'Cashgame'
      ? formatBlindsWithCurrencySymbol(session.stake.toUpperCase(), symbol)
      : formatCurrency(getInitialBuyin(session), symbol);
  return SHORT_WORDS.reduce((title, [word, short]) => title.replace(word, short), `${price} ${name}`);
}

import { truthy } from '@/domain/lists';
import {
  formatAverageStack,
  formatBigBlind,
  formatCurrency,
  formatOrdinal,
  formatStackSize,
  formatStackSizeInBigBlind,
} from '@/domain/money';
import { t } from '@/i18n';
import type { ColorPath } from '@/ui/theme';

/** One figure under a post. */
export interface PostAttribute {
  label: string;
  value: string;
  subValue?: string;
  color?: ColorPath;
}

/** The player's own events and the server's have these fields alike. */
type Given<Fields extends string> = { readonly [Field in Fields]?: number | null };
interface Money {
  symbol: string;
  type: string;
}
type Attributes = PostAttribute[];

const row = (label: string, value: string, color?: ColorPath): PostAttribute => ({ label, value, color });
const gain = (label: string, amount: number | null | undefined, symbol: string) =>
  amount ? row(label, formatCurrency(amount, symbol), 'general.successColor') : undefined;

function stack(
  size: number | null | undefined,
  bigBlind: number | null | undefined,
  write = formatStackSize,
) {
  if (!size) return [];
  const inBigBlinds = bigBlind
    ? [row(`(bb ${formatBigBlind(bigBlind)})`, `${formatStackSizeInBigBlind(size, bigBlind)}bbs`)]
    : [];
  return [row('Chipstack', write(size)), ...inBigBlinds];
}

/** In a cash game chips are money. */
const stackWriter = ({ symbol, type }: Money) =>
  type === 'Tournament' ? formatStackSize : (size: number) => formatCurrency(size, symbol);

type Stacked = Given<'chipStack' | 'bigBlind' | 'lockedUp'>;
type Told = { readonly text?: string | null; readonly imgUris?: readonly unknown[] | null };
export function getPostAttributesForPost(post: Stacked & Told, money: Money): Attributes {
  const { chipStack, bigBlind, lockedUp, text, imgUris } = post;
  const write = stackWriter(money);
  // Blinds without a stack tell something only where nothing else does.
  if (bigBlind && !chipStack && !lockedUp && !text && !imgUris?.length) {
    return [row(t('SessionScreen.bigBlind'), write(bigBlind))];
  }
  return [...stack(chipStack, bigBlind, write), gain('Locked up', lockedUp, money.symbol)].filter(truthy);
}

export const getPostAttributesForBreak = (pause: Stacked, { symbol }: Money): Attributes =>
  [...stack(pause.chipStack, pause.bigBlind), gain('Locked up', pause.lockedUp, symbol)].filter(truthy);

export const getPostAttributesForBag = (
  bag: Given<'chipsBagged' | 'bigBlind' | 'lockedUp'>,
  { symbol }: Money,
): Attributes =>
  [...stack(bag.chipsBagged, bag.bigBlind), gain('Locked up', bag.lockedUp, symbol)].filter(truthy);

export const getPostAttributesForBounty = (
  bounty: Given<'amount' | 'chipStack' | 'bigBlind'>,
  { symbol }: Money,
): Attributes =>
  [gain('Bounty', bounty.amount, symbol), ...stack(bounty.chipStack, bounty.bigBlind)].filter(truthy);

export const getPostAttributesForBust = (
  { finishedPlace, amountCashed }: Given<'finishedPlace' | 'amountCashed'>,
  { symbol }: Pick<Money, 'symbol'>,
): Attributes =>
  [
    finishedPlace ? row('Position', formatOrdinal(finishedPlace)) : undefined,
    gain('Cashed', amountCashed, symbol),
  ].filter(truthy);

export const getPostAttributesForCashout = ({ amount }: Given<'amount'>, { symbol }: Money): Attributes => [
  gain('Cashout', amount, symbol) ?? row('Cashout', formatCurrency(0, symbol), 'general.errorColor'),
];

export function getPostAttributesForExpense(
  expense: Given<'amount' | 'rebuyStack' | 'bigBlind'> & { category: string },
  { isBuyin, ...money }: Money & { isBuyin?: boolean | null },
): Attributes {
  const { category, amount, rebuyStack, bigBlind } = expense;
  if (category !== 'rebuy') return [];
  const price = amount
    ? row(isBuyin ? 'Buyin' : 'Rebuy', formatCurrency(amount, money.symbol), 'general.errorColor')
    : undefined;
  return [price, ...stack(rebuyStack, bigBlind, stackWriter(money))].filter(truthy);
}

/** "30 / 120 players left | 80k avg stack" */
export function getSubtitleForPostOrBreakOrBag(
  { playersLeft, totalEntries }: Given<'playersLeft' | 'totalEntries'>,
  startingStack?: number | null,
): string | undefined {
  const players = playersLeft
    ? `${playersLeft}${totalEntries ? ` / ${totalEntries}` : ''} players left`
    : totalEntries && `${totalEntries} total entries`;
  const average =
    startingStack &&
    playersLeft &&
    totalEntries &&
    `${formatAverageStack((startingStack * totalEntries) / playersLeft)} avg stack`;
  return [players, average].filter(truthy).join(' | ') || undefined;
}

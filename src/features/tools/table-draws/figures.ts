import type { TableDrawFragmentFragment as TableDraw } from '@/api/operations';
import { formatInteger, formatNumber } from '@/domain/money';

type Blinds = Pick<TableDraw, 'smallBlind' | 'bigBlind' | 'bigBlindAnte'>;
type Field = Pick<TableDraw, 'playersLeft' | 'totalEntries' | 'avgStack' | 'bigBlind'>;

/** The level's blinds and ante as texts, once all of them are known. */
export function writeBlinds({ smallBlind, bigBlind, bigBlindAnte }: Blinds) {
  if (!smallBlind || !bigBlind || !bigBlindAnte) return;
  return { small: formatNumber(smallBlind), big: formatNumber(bigBlind), ante: formatNumber(bigBlindAnte) };
}

export function writeLevel(blinds: Blinds): string | undefined {
  const level = writeBlinds(blinds);
  return level && `Level: ${level.small}sb / ${level.big}bb (${level.ante})`;
}

export const writePlayers = ({ playersLeft, totalEntries }: Field): string[] =>
  [
    playersLeft ? `${formatInteger(playersLeft)} left` : '',
    totalEntries ? `${formatInteger(totalEntries)} entries` : '',
  ].filter(Boolean);

export const writeField = (draw: Field): string =>
  [
    ...writePlayers(draw),
    draw.avgStack && `${formatInteger(draw.avgStack)} (avg)`,
    draw.avgStack && draw.bigBlind && `${formatInteger(draw.avgStack / draw.bigBlind)}bbs (avg)`,
  ]
    .filter(Boolean)
    .join(' / ');

/** "Table 12 / 3", or "Feature / 3" at a table with a name. */
export function writeSeat(table: string | null | undefined, seat: number | null | undefined, unknown = '?') {
  const name = `${table ?? unknown}`;
  return `${/^\d/.test(name) ? 'Table ' : ''}${name} / ${seat ?? '?'}`;
}

import type { ViewStyle } from 'react-native';
import { z } from 'zod';
import { log } from '@/platform/log';

const Header = z.object({
  label: z.string().catch(''),
  type: z.string().catch(''),
  /** Its share of the width that the others leave. */
  flex: z.number().optional().catch(undefined),
  align: z.string().optional().catch(undefined),
  currency: z.string().optional().catch(undefined),
});
const Cell = z.object({ value: z.union([z.string(), z.number()]) });

/** What is no cell leaves its place empty; what is no row is left out. */
const Table = z.object({
  headers: z.array(Header.catch({ label: '', type: '' })).catch([]),
  data: z
    .array(z.array(Cell.catch({ value: '' })).catch([]))
    .catch([])
    .transform((rows) => rows.filter((row) => row.length > 0)),
});

export type PostTable = z.infer<typeof Table>;
export type PostTableHeader = PostTable['headers'][number];

/** Nothing for a text that holds no table. */
export function parseTableJson(text: string): PostTable | undefined {
  try {
    return Table.safeParse(JSON.parse(text)).data;
  } catch (error) {
    log.warn('A post’s table can’t be read', error);
    return undefined;
  }
}

const widths: Partial<Record<string, number>> = { avatar: 24, flag: 24, chipsProgress: 12 };
export const getWidthForHeaderType = (type: string) => widths[type];

const edges: Partial<Record<string, ViewStyle['alignItems']>> = { left: 'flex-start', right: 'flex-end' };

export const getCellContainerStyle = ({ flex, type, align = '' }: PostTableHeader): ViewStyle => ({
  flex,
  width: getWidthForHeaderType(type),
  alignItems: edges[align] ?? 'center',
});

import type { Context, Feature } from '../context.ts';
import type { ChipCountTable, TableDraw } from '../schema.ts';
import { findFestival, findPlayingDay } from './schedule.ts';

/** What organisers publish of a playing day; both kinds of table know their day and its festival. */
function placeOf(context: Context, reference: unknown) {
  const playingDay = findPlayingDay(context, String(reference))!;
  return { playingDay, tournamentStop: findFestival(context, playingDay.tournamentStopReference)! };
}

export const tableDraws: Feature = {
  resolvers: {
    tableDraw({ input: { tableDrawId: id } }, context): TableDraw | null {
      const row = context.sql.get`SELECT * FROM table_draws WHERE id = ${id}`;
      return row ? { id, ...JSON.parse(String(row.content)), ...placeOf(context, row.day_reference) } : null;
    },

    tableDrawMetadatasOfUser({ input: { handle, limit, offset, minEpoch } }, context) {
      const rows = context.sql.all`SELECT reference, table_draw_id AS id FROM day_list
        WHERE table_draw_id IS NOT NULL AND start >= ${minEpoch}
          AND organiser_id = (SELECT id FROM users WHERE handle = ${handle})
        ORDER BY start LIMIT ${limit} OFFSET ${offset}`;
      return rows.map(({ id, reference }) => ({ id: String(id), ...placeOf(context, reference) }));
    },

    chipCountTable({ input: { id } }, context): ChipCountTable | null {
      const row = context.sql.get`SELECT * FROM chip_count_tables WHERE id = ${id}`;
      return row ? { id, ...JSON.parse(String(row.content)), ...placeOf(context, row.day_reference) } : null;
    },

    chipCountTableMetadatasOfUser({ input: { handle, limit, offset, minEpoch } }, context) {
      const rows = context.sql.all`SELECT reference, chip_count_table_id AS id FROM day_list
        WHERE chip_count_table_id IS NOT NULL AND start >= ${minEpoch}
          AND organiser_id = (SELECT id FROM users WHERE handle = ${handle})
        ORDER BY start LIMIT ${limit} OFFSET ${offset}`;
      return rows.map(({ id, reference }) => ({ id: String(id), ...placeOf(context, reference) }));
    },
  },
};

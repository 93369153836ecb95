import type { Context, Feature } from '../context.ts';
import type { ChipCountTable, TableDraw } from '../schema.ts';
import { findFestival, findPlayingDay } from './schedule.ts';

/** What organisers publish of a playing day; both kinds of table know their day and its festival. */
function placeOf(context: Context, reference: unknown) {
  const playingDay = findPlayingDay(context, String(reference))!;
  return { playingDay, tournamentStop: findFestival(context, playingDay.tournamentStopReference)! };
}

export const tableDraws: Feature = {
  tables: `CREATE TABLE IF NOT EXISTS table_draws (
    id TEXT PRIMARY KEY, day_reference TEXT UNIQUE NOT NULL REFERENCES playing_days ON DELETE CASCADE,
    content TEXT NOT NULL
  ) STRICT;
  CREATE TABLE IF NOT EXISTS chip_count_tables (
    id TEXT PRIMARY KEY, day_reference TEXT UNIQUE NOT NULL REFERENCES playing_days ON DELETE CASCADE,
    content TEXT NOT NULL
  ) STRICT;
  CREATE VIEW IF NOT EXISTS day_list AS SELECT playing_days.*, festivals.content AS festival, organiser_id,
      table_draws.id AS table_draw_id, chip_count_tables.id AS chip_count_table_id
    FROM playing_days JOIN festivals ON festivals.reference = festival_reference
    LEFT JOIN table_draws ON table_draws.day_reference = playing_days.reference
    LEFT JOIN chip_count_tables ON chip_count_tables.day_reference = playing_days.reference;`,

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

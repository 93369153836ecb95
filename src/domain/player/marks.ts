/**
 * Ids of two players that are deleted already: their times tell when all was reset and when a backup was restored. So a
 * sync carries both, and older apps forget them.
 */
export const marks = { reset: 'reset', restored: 'restored' } as const;

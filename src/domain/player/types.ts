import type { SyncedRecord } from '../session/types.ts';

/** An opponent with notes. */
export interface Player extends SyncedRecord {
  name: string;
  /** The key of a built-in picture, or an address. */
  avatar: string;
  note: string;
  tags: string[];
  /** Ids of the hands this player was in. */
  hands: string[];
}

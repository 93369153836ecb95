/** A path below the player's own: "users/UID/backups-metadata". */
export type Collection = string;

export interface StoredDocument {
  id: string;
  data: Record<string, unknown>;
}

export interface Upload {
  /** A folder and a name that begins with the player's uid. */
  path: string;
  text: string;
  type: string;
  /** With the part that is done, from 0 to 1. */
  onProgress?: (done: number) => void;
}

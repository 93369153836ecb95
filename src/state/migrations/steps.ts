import { truthy } from '@/domain/lists';
import type { Session } from '@/domain/session/types';
import { log } from '@/platform/log';
import type { RootState } from '../types';

export type Step = (tree: RootState) => RootState;

/** The tree with those slices; the very same where they are what it has. */
export function withSlices(tree: RootState, slices: Partial<RootState>): RootState {
  const changed = Object.entries(slices).some(([key, slice]) => slice !== tree[key as keyof RootState]);
  return changed ? { ...tree, ...slices } : tree;
}

/**
 * The very same list where nothing changed. Holes are dropped. One record that can't be converted stays as it is
 * and doesn't hold up the others.
 */
export function convertRecords<Item>(
  records: Item[],
  convert: (record: Item) => Item,
  failure = 'A record could not be converted',
): Item[] {
  const present = records.filter(truthy);
  let changed = present.length < records.length;
  const converted = present.map((record) => {
    try {
      const next = convert(record);
      changed ||= next !== record;
      return next;
    } catch (error) {
      log.error(failure, error);
      return record;
    }
  });
  return changed ? converted : records;
}

/** The same for the sessions of the tree, deleted ones included. */
export function convertSessions(
  tree: RootState,
  convert: (session: Session) => Session,
  failure?: string,
): RootState {
  const sessions = convertRecords(tree.sessions.sessions, convert, failure);
  return sessions === tree.sessions.sessions ? tree : { ...tree, sessions: { ...tree.sessions, sessions } };
}

/**
 * A step that, when it fails, hands on what it was given. All steps run after every sync too, so those that find
 * nothing to do say nothing.
 */
export function createStateMigration({ name, migrate }: { name: string; migrate: Step }) {
  return <Tree extends RootState | undefined>(tree: Tree): Tree => {
    if (!tree) return tree;
    try {
      const migrated = migrate(tree) as Tree;
      if (migrated !== tree) log.info(`~~~~~ Migration ${name}: ✅ finished ~~~~~`);
      return migrated;
    } catch (error) {
      log.error(`~~~~~ Migration ${name}: ❌ error ~~~~~`, error);
      return tree;
    }
  };
}

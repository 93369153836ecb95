import type { ApolloCache } from '@apollo/client';
import { memoizeByIdentity } from '../domain/memo.ts';

/** May run several times on one record, and must then make the same of it. */
type Change = (cache: ApolloCache) => void;

/**
 * Changes that reach the cache beside the answers to queries. An answer that was on its way meanwhile doesn't know
 * them yet, so they are made once more on it.
 */
function createChanges(cache: ApolloCache) {
  const underway = new Set<Change[]>();
  const proposals = new Set<{ change: Change; layer: string }>();
  const forgetters = new Set<() => void>();
  let layers = 0;
  const nextLayer = () => `chat-${++layers}`;

  /** An optimistic layer holds whole records: made before another change, it would hide that one. */
  function renewLayers() {
    for (const proposal of proposals) {
      const old = proposal.layer;
      proposal.layer = nextLayer();
      cache.batch({ update: proposal.change, optimistic: proposal.layer, removeOptimistic: old });
    }
  }

  function make(change: Change) {
    cache.batch({ update: change, optimistic: false });
    for (const missed of underway) missed.push(change);
    renewLayers();
  }

  return {
    make,

    /** To be called before a request. What it answers is to be called once the answer is in the cache, or has failed. */
    begin() {
      const missed: Change[] = [];
      underway.add(missed);
      return () => {
        if (!underway.delete(missed)) return;
        const update: Change = (root) => {
          for (const change of missed) change(root);
        };
        if (missed.length > 0) cache.batch({ update, optimistic: false });
        renewLayers();
      };
    },

    /** Shows at once what the server has yet to take. What it answers is to be called with whether the server did. */
    propose(change: Change) {
      const proposal = { change, layer: nextLayer() };
      proposals.add(proposal);
      cache.batch({ update: change, optimistic: proposal.layer });
      return (isTaken: boolean) => {
        if (!proposals.delete(proposal)) return;
        if (isTaken) make(change);
        cache.removeOptimistic(proposal.layer);
      };
    },

    /** The account has left, and what it didn't send yet ends with it. */
    forget() {
      underway.clear();
      proposals.clear();
      for (const forget of forgetters) forget();
    },
    onForget: (forget: () => void) => void forgetters.add(forget),
  };
}

export const changesOf = memoizeByIdentity(createChanges);

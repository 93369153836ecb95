import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';

/** For the `ref` of a list: whenever something else is looked for, the list begins at its top again. */
export function useTopOf<Item>(query: string, filters?: unknown) {
  const list = useRef<FlashListRef<Item>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change counts.
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [query, filters]);
  return list;
}

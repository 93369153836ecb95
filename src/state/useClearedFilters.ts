import { useEffect, useEffectEvent } from 'react';
import { getHandFilters, getSessionFilters, setHandFilters, setSessionFilters } from './sessions';
import { useAppDispatch, useAppSelector } from './store';

const lists = {
  sessions: { read: getSessionFilters, clear: () => setSessionFilters([]) },
  hands: { read: getHandFilters, clear: () => setHandFilters([]) },
};

/** Filters of an earlier visit to a list would hide records without a word. */
export function useClearedFilters(list: keyof typeof lists): void {
  const { read, clear } = lists[list];
  const dispatch = useAppDispatch();
  const isFiltered = useAppSelector((state) => read(state).length > 0);
  const onOpen = useEffectEvent(() => {
    if (isFiltered) dispatch(clear());
  });
  useEffect(() => onOpen(), []);
}

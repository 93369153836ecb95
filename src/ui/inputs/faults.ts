import { NavigationRouteContext } from '@react-navigation/native';
import { type RefObject, use, useEffect } from 'react';

interface Fault {
  screen?: string;
  field: RefObject<{ focus: () => void } | null>;
}

/** Those on all open screens, as they came up. */
const faults = new Set<Fault>();

/** Tells of a field in which something is wrong. */
export function useFault(field: Fault['field'], isFaulty: boolean) {
  const screen = use(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!isFaulty) return;
    const fault = { screen, field };
    faults.add(fault);
    return () => void faults.delete(fault);
  }, [screen, field, isFaulty]);
}

/** For a form that was refused: the player goes on where the first fault is. */
export function useFocusOnFault() {
  const screen = use(NavigationRouteContext)?.key;
  // Some faults are only shown by the refusal.
  return () =>
    void setTimeout(() => [...faults].find((fault) => fault.screen === screen)?.field.current?.focus(), 50);
}

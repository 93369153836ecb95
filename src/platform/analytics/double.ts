import { useEffect, useEffectEvent } from 'react';

export type Traits = Record<string, string | null>;

/** The events and screens so far, and who they are of, for tests to read; clear them between tests. */
export const tracked: [name: string, properties?: Record<string, unknown>][] = [];
export const viewedScreens: string[] = [];
export const traits: Traits = {};

export const track = (name: string, properties?: Record<string, unknown>): void =>
  void tracked.push(properties ? [name, properties] : [name]);

export function useTrackingEvent(name: string): void {
  const onOpen = useEffectEvent(() => track(name));
  useEffect(() => onOpen(), []);
}

export const trackScreenView = (screen: string): void => void viewedScreens.push(screen);
export const setTraits = (changes: Traits): void => void Object.assign(traits, changes);

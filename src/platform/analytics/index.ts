import { useEffect, useEffectEvent } from 'react';
import { captureException } from '../crash-reports';
import { log } from '../log';

export type Traits = Record<string, string | null>;

/** Who the events are of: the device, and the account signed in on it. */
let traits: Traits = {};

/** The one place that a service of the makers would take the events from. Until then the log has their names. */
const send = (event: string, _traits: Traits, _properties?: Record<string, unknown>): void =>
  log.info(`Track ${event}`);

/** Tells the makers what players do. Never fails its caller. */
export function track(name: string, properties?: Record<string, unknown>): void {
  try {
    send(`SY_${name.replace(/\W/g, '')}`.slice(0, 40), traits, properties);
  } catch (error) {
    captureException(error);
  }
}

/** Tracks that a screen was opened. */
export function useTrackingEvent(name: string): void {
  const onOpen = useEffectEvent(() => track(name));
  useEffect(() => onOpen(), []);
}

export const trackScreenView = (screen: string): void => send('screen_view', traits, { screen });

/** From now on events carry these too; null takes one back. */
export function setTraits(changes: Traits): void {
  traits = { ...traits, ...changes };
}

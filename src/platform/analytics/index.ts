import { captureException } from '../crash-reports';
import { log } from '../log';

/** Without a service to send it to, the log has the event. */
const send = (event: string, _properties?: Record<string, unknown>): void => log.info(`Track ${event}`);

/** Tells the makers what players do. Never fails its caller. */
export function track(name: string, properties?: Record<string, unknown>): void {
  try {
    send(`SY_${name.replace(/\W/g, '')}`.slice(0, 40), properties);
  } catch (error) {
    captureException(error);
  }
}

import { log } from '../log';

/** Unexpected failures, for the makers to see. Without a service to send them to, the log has them. */
export const captureException = (error: unknown): void => log.error('Unexpected failure', error);

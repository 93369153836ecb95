import { log } from '../log';
import { onUncaught } from './uncaught';

export interface ReportedUser {
  id: string;
  email: string;
}

/** Whom and what a report is about. A service would send it along; the log must not have it. */
const about: { user?: ReportedUser; deviceId?: string } = {};

export const setUser = (user: ReportedUser): void => void Object.assign(about, { user });
export const setDeviceId = (deviceId: string): void => void Object.assign(about, { deviceId });

/** The one place that a service of the makers would take the reports from. Until then the log has them. */
const send = (error: unknown, _about: typeof about): void => log.error('Unexpected failure', error);

/** Tells the makers of an unexpected failure. */
export const captureException = (error: unknown): void => send(error, about);

onUncaught(captureException);

export const crashlytics = { captureException, setUser, setDeviceId };

export interface ReportedUser {
  id: string;
  email: string;
}

/** What was reported and whom it is about, for tests to read; clear it between them. */
export const reported: unknown[] = [];
export const about: { user?: ReportedUser; deviceId?: string } = {};

export const captureException = (error: unknown): void => void reported.push(error);
export const setUser = (user: ReportedUser): void => void Object.assign(about, { user });
export const setDeviceId = (deviceId: string): void => void Object.assign(about, { deviceId });
export const crashlytics = { captureException, setUser, setDeviceId };

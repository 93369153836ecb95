import type { RootState } from '../types';

export const whatsNewReducer = (state: RootState['whatsnew'] = { seenIds: [] }): RootState['whatsnew'] =>
  state;
export const statisticsReducer = (
  state: RootState['statistics'] = { appliedFilters: [] },
): RootState['statistics'] => state;
export const photosReducer = (
  state: RootState['photos'] = { photosWaitingForUpload: [] },
): RootState['photos'] => state;
export const syncReducer = (state: RootState['sync'] = { lastSyncedAt: 0 }): RootState['sync'] => state;
export const fcmReducer = (state: RootState['fcm'] = { lastSyncedAt: 0 }): RootState['fcm'] => state;
export const watchedSessionsReducer = (
  state: RootState['watchedSessions'] = [],
): RootState['watchedSessions'] => state;
export const permissionsReducer = (state: RootState['permissions'] = {}): RootState['permissions'] => state;
export const emojisReducer = (state: RootState['emojis'] = { recentEmojis: [] }): RootState['emojis'] =>
  state;
export const tmpReducer = (state: RootState['tmp'] = {}): RootState['tmp'] => state;
export const impressionsReducer = (
  state: RootState['analytics'] = { impressions: [] },
): RootState['analytics'] => state;
export const notificationStackReducer = (
  state: RootState['notificationStack'] = { items: [] },
): RootState['notificationStack'] => state;

import { sources } from '@/domain/sources';
import type { FcmState, RootState } from '../types';

export const initialFcmState: FcmState = { lastSyncedAt: 0 };

export const setFcmToken = (value: string) => ({ type: 'SET_FCM_TOKEN' as const, value });

export function fcmReducer(
  state: FcmState = initialFcmState,
  action: ReturnType<typeof setFcmToken> | { type: 'RESET' | 'LOGOUT' },
): FcmState {
  switch (action.type) {
    case 'SET_FCM_TOKEN':
      return { fcmToken: action.value, lastSyncedAt: sources.now() };
    case 'RESET':
    case 'LOGOUT':
      return initialFcmState;
    default:
      return state;
  }
}

export const getFcmState = (state: RootState): FcmState => state.fcm;
export const getFcmToken = (state: RootState): string | undefined => state.fcm.fcmToken;

import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { auth } from '@/platform/identity';
import { AuthContext } from './context';

export function AuthContextProvider({ children }: PropsWithChildren) {
  return <AuthContext value={useSyncExternalStore(auth.subscribe, auth.getState)}>{children}</AuthContext>;
}

import { createContext, use } from 'react';
import type { AuthState, AuthUser } from '@/platform/identity/types';

export type { AuthUser };
export type AuthContextValue = AuthState;

export const AuthContext = createContext<AuthContextValue>({ user: null, initializing: false });
export const useAuthContext = () => use(AuthContext);

import { createContext, use } from 'react';
import type { AuthState, AuthUser } from '@/platform/identity/types';

export type { AuthUser };
export const AuthContext = createContext<AuthState>({ user: null, initializing: false });
export const useAuthContext = () => use(AuthContext);

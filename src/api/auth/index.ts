export { AuthContext, type AuthContextValue, type AuthUser, useAuthContext } from './context';

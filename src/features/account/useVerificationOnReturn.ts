import { reloadUser } from '@/api/account';
import { useAuthContext } from '@/api/auth';
import { useReturnFromBackgroundOrFocus } from '@/navigation';

/** Whoever verified their address in the mail app sees it as soon as they are back. */
export function useVerificationOnReturn(): void {
  const { user } = useAuthContext();
  useReturnFromBackgroundOrFocus(() => {
    if (user && !user.emailVerified) void reloadUser();
  });
}

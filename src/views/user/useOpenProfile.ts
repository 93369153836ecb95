import { useOpenPage } from '@/navigation';

/** Leads to a user's public profile; nothing where there is none. */
export function useOpenProfile(handle: string | null | undefined): (() => void) | undefined {
  const openPage = useOpenPage();
  if (!handle) return undefined;
  return () => openPage('PublicProfileScreen', { handle }, 'SocialStack');
}

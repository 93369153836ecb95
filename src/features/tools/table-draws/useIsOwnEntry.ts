import { useProfile } from '@/api/profile';

/** Organisers know players by the name or the nickname alone. */
export function useIsOwnEntry() {
  const profile = useProfile().data?.profile;
  return ({ name }: { name: string }): boolean =>
    name !== '' && (name === profile?.name || name === profile?.nickname);
}

import { useEffect } from 'react';
import { updatePermissions } from '@/state/permissions';
import { useAppState } from '@/state/useAppState';

/** The player may have changed what the app is allowed while they were away. */
export function AppStateChangeEffect() {
  const isHere = useAppState() === 'active';
  useEffect(() => {
    if (isHere) void updatePermissions();
  }, [isHere]);
  return null;
}

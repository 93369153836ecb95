import { useEffect, useState } from 'react';
import { getCalendarPermission, type PermissionStatus } from '@/platform/permissions';
import { useAppState } from './useAppState';

/** Whether the app may write into the device's calendar; no status until the device has answered. */
export function useCalendarPermissions(): { status?: PermissionStatus } {
  const [status, setStatus] = useState<PermissionStatus>();
  // The system's question and its settings both lead out of the app and back.
  const isHere = useAppState() === 'active';
  useEffect(() => {
    if (isHere) void getCalendarPermission().then(setStatus);
  }, [isHere]);
  return { status };
}

import { useEffect, useState } from 'react';
import { askForCalendar, getCalendarPermission, type PermissionStatus } from '@/platform/permissions';
import { useAppState } from './useAppState';

/** Whether the app may write into the device's calendar; no status until the device has answered. */
export function useCalendarPermissions() {
  const [status, setStatus] = useState<PermissionStatus>();
  // The system's question and its settings both lead out of the app and back.
  const isHere = useAppState() === 'active';
  useEffect(() => {
    if (isHere) void getCalendarPermission().then(setStatus);
  }, [isHere]);

  /** Answers no when the system no longer asks: then only its settings help. */
  const request = async (): Promise<boolean> => {
    if (status === 'denied') setStatus(await askForCalendar());
    return status === 'denied' || status === 'granted';
  };
  return { status, request };
}

import { useFonts } from 'expo-font';
import { type ReactNode, useEffect, useState } from 'react';
import { FullScreenLoader } from '@/ui/screens';
import { fonts } from '@/ui/theme/fonts';
import { UnreadableRecordsScreen } from './UnreadableRecordsScreen';
import { useRecordsStatus } from './useStartTheme';

const PATIENCE = 400;

/** Nothing of the app stands before the player's records do. */
export function RecordsGate({ children }: { children: ReactNode }) {
  const status = useRecordsStatus();
  const [hasFonts, fontsFailed] = useFonts(fonts);
  if (status === 'reading' || !(hasFonts || fontsFailed)) return <PatientLoader />;
  return status === 'unreadable' ? <UnreadableRecordsScreen /> : children;
}

/** A spinner that comes and goes within a moment would only flicker. */
function PatientLoader() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isShown && <FullScreenLoader light />;
}

import { useFonts } from 'expo-font';
import { type ReactNode, useEffect, useState } from 'react';
import { fonts } from '@/ui/theme/fonts';
import { PatientLoader } from './PatientLoader';
import { readStartInTime, type Start, StartContext } from './start';
import { UnreadableRecordsScreen } from './UnreadableRecordsScreen';
import { useRecordsStatus } from './useStartTheme';

/** Nothing of the app stands before the player's records do. */
export function RecordsGate({ children }: { children: ReactNode }) {
  const status = useRecordsStatus();
  const [hasFonts, fontsFailed] = useFonts(fonts);
  const [start, setStart] = useState<Start>();
  useEffect(() => {
    void readStartInTime().then(setStart);
  }, []);
  if (status === 'reading' || !(hasFonts || fontsFailed) || !start) return <PatientLoader />;
  return status === 'unreadable' ? (
    <UnreadableRecordsScreen />
  ) : (
    <StartContext value={start}>{children}</StartContext>
  );
}

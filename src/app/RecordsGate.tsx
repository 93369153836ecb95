import { useFonts } from 'expo-font';
import { type ReactNode, useEffect, useState } from 'react';
import { getLanguage } from '@/i18n';
import { useI18n } from '@/state/useI18n';
import { fonts } from '@/ui/theme/fonts';
import { PatientLoader } from './PatientLoader';
import { readStartInTime, type Start, StartContext } from './start';
import { UnreadableRecordsScreen } from './UnreadableRecordsScreen';
import { useRest } from './useRest';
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
    <StartContext value={start}>
      <TranslationsGate>{children}</TranslationsGate>
    </StartContext>
  );
}

/** Only English is there at once. */
function TranslationsGate({ children }: { children: ReactNode }) {
  const rest = useRest();
  useI18n();
  if (!rest && getLanguage() !== 'en') return <PatientLoader />;
  return (
    <>
      {rest && <rest.UnsavedBar />}
      {children}
    </>
  );
}

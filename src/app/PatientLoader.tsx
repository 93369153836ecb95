import { useEffect, useState } from 'react';
import { FullScreenLoader } from '@/ui/screens';

const PATIENCE = 400;

/** A spinner that comes and goes within a moment would only flicker. */
export function PatientLoader() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isShown && <FullScreenLoader light />;
}

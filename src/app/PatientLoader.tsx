import { useElapsed } from '@/ui/misc';
import { FullScreenLoader } from '@/ui/screens';

/** A spinner that comes and goes within a moment would only flicker. */
export const PatientLoader = () => useElapsed(400) && <FullScreenLoader light />;

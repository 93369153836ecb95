import { vibrate } from '@/platform/haptics';

export const hapticSoft = () => vibrate('soft');
export const hapticSuccess = () => vibrate('success');
export const hapticFail = () => vibrate('fail');

import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/session';
import { SessionScreen } from './SessionScreen';
import { SessionsScreen } from './SessionsScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  Live: () => SessionScreen,
  Sessions: () => SessionsScreen,
};

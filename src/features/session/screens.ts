import type { Screens } from '@/navigation';

export const screens = {
  Live: () => require('./SessionScreen').SessionScreen,
  Sessions: () => require('./SessionsScreen').SessionsScreen,
} satisfies Screens;

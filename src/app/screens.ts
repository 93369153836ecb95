import { screens as account } from '@/features/account/screens';
import { screens as bankrolls } from '@/features/bankrolls/screens';
import { screens as chat } from '@/features/chat/screens';
import { screens as data } from '@/features/data/screens';
import { screens as feed } from '@/features/feed/screens';
import { screens as hands } from '@/features/hands/screens';
import { screens as marketplace } from '@/features/marketplace/screens';
import { screens as notes } from '@/features/notes/screens';
import { screens as profiles } from '@/features/profiles/screens';
import { screens as reports } from '@/features/reports/screens';
import { screens as schedule } from '@/features/schedule/screens';
import { screens as session } from '@/features/session/screens';
import { screens as sessionForms } from '@/features/session-forms/screens';
import { screens as staking } from '@/features/staking/screens';
import { screens as statistics } from '@/features/statistics/screens';
import { screens as tools } from '@/features/tools/screens';
import type { ScreenName, ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/app';
import { HomeScreen } from './home/HomeScreen';
import { OptionsModalScreen } from './OptionsModalScreen';
import { UnknownScreen } from './UnknownScreen';

const app: ScreensOf<keyof typeof routes> = {
  Home: () => HomeScreen,
  OptionsModalScreen: () => OptionsModalScreen,
  UnknownScreen: () => UnknownScreen,
};

export const screens: ScreensOf<ScreenName> = {
  ...session,
  ...sessionForms,
  ...notes,
  ...bankrolls,
  ...statistics,
  ...reports,
  ...hands,
  ...tools,
  ...staking,
  ...marketplace,
  ...feed,
  ...profiles,
  ...chat,
  ...schedule,
  ...account,
  ...data,
  ...app,
};

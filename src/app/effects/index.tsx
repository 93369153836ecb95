import { SyncEffect } from '@/api/sync';
import { AnalyticsEffect } from './AnalyticsEffect';
import { AppStateChangeEffect } from './AppStateChangeEffect';
import { AutomaticBackupBanner } from './AutomaticBackupBanner';
import { BadgeCountEffect } from './BadgeCountEffect';
import { CalendarSyncEffect } from './CalendarSyncEffect';
import { CurrencyRatesEffect } from './CurrencyRatesEffect';
import { HeartbeatEffect } from './HeartbeatEffect';
import { IdentityEffect } from './IdentityEffect';
import { NotificationStackEffect } from './NotificationStackEffect';
import { PackageNewsEffect } from './PackageNewsEffect';
import { PhotoUploadEffect } from './PhotoUploadEffect';
import { RetryEffect } from './RetryEffect';
import { StreakSaversEffect } from './StreakSaversEffect';
import { TimeZoneEffect } from './TimeZoneEffect';
import { withDelay } from './withDelay';

/** What goes on beside the screens for as long as the app runs. None of these can navigate. */
const effects = {
  AutomaticBackupBanner,
  IdentityEffect,
  HeartbeatEffect,
  SyncEffect: withDelay(SyncEffect, { delay: 500 }),
  AppStateChangeEffect,
  TimeZoneEffect,
  CurrencyRatesEffect,
  PhotoUploadEffect,
  AnalyticsEffect,
  CalendarSyncEffect: withDelay(CalendarSyncEffect, { delay: 5000 }),
  NotificationStackEffect,
  StreakSaversEffect,
  BadgeCountEffect,
  PackageNewsEffect,
  RetryEffect,
};

export const AppEffects = () => Object.entries(effects).map(([name, Effect]) => <Effect key={name} />);

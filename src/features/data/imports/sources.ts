import {
  type ImportResult,
  parseBink,
  parseCustomSheet,
  parsePokerAnalytics6,
  parsePokerBankrollTracker,
  parsePokerManager,
  parseRegroup,
} from '@/domain/imports';
import {
  BINK_IMPORT_LINK,
  CUSTOM_SHEET_IMPORT_LINK,
  POKER_ANALYTICS_6_IMPORT_LINK,
  POKER_BANKROLL_TRACKER_IMPORT_LINK,
  POKER_MANAGER_IMPORT_LINK,
} from '@/i18n/addresses';
import type { ImportSource } from '@/navigation/routes/data';

/** An app whose files can be read. */
export interface ImportParser {
  name: string;
  /** Fails, with a text for the player, on what it can't handle. */
  parse: (text: string) => ImportResult;
  /** A page that tells how to get the file. */
  helpLink?: string;
  /** What events call it. */
  event: string;
}

export const parsers: Record<ImportSource, ImportParser> = {
  PokerBankrollTracker: {
    name: 'Poker Bankroll Tracker',
    parse: parsePokerBankrollTracker,
    helpLink: POKER_BANKROLL_TRACKER_IMPORT_LINK,
    event: 'PBT',
  },
  PokerAnalytics6: {
    name: 'Poker Analytics 6',
    parse: parsePokerAnalytics6,
    helpLink: POKER_ANALYTICS_6_IMPORT_LINK,
    event: 'PA6',
  },
  Bink: { name: 'Bink', parse: parseBink, helpLink: BINK_IMPORT_LINK, event: 'BINK' },
  Regroup: { name: 'Regroup', parse: parseRegroup, event: 'REGROUP' },
  PokerManager: {
    name: 'Poker Manager',
    parse: parsePokerManager,
    helpLink: POKER_MANAGER_IMPORT_LINK,
    event: 'POKERMANAGER',
  },
  CustomCSV: {
    name: 'Custom CSV',
    parse: parseCustomSheet,
    helpLink: CUSTOM_SHEET_IMPORT_LINK,
    event: 'CUSTOM_CSV',
  },
};

import {
  formatRate,
  getHistoricalRateForCurrency,
  stackoryRateHistory,
} from '../../src/domain/money/index.ts';
import type { Session } from '../../src/domain/session/types.ts';
import type { SettingsForSync } from '../schema.ts';

const CURRENCY = 'USD';
const bankrollOf = (userId: string) => `${userId}-bankroll`;

/** What a device sends whose player never changed a setting. */
export const settingsOf = (userId: string, lastUpdatedAt: number): SettingsForSync => ({
  settingsId: `${userId}-settings`,
  lastUpdatedAt,
  initialBankroll: 0,
  transactions: '[]',
  bankrollCurrency: CURRENCY,
  automaticBackupsEnabled: false,
  weeksStartOnMonday: false,
  handsPerHour: 27,
  includeExpenses: true,
  discreteMode: false,
  enableWeeklyNudgeNotifications: true,
  favoriteTournamentStopReferences: [],
  favoriteTournaments: [],
  bankrollsState: {
    bankrolls: [
      {
        id: bankrollOf(userId),
        name: 'Main Bankroll',
        currency: CURRENCY,
        initialAmount: 0,
        isDefaultBankroll: true,
        transactions: [],
      },
    ],
  },
  casinoBalancesState: { balances: [] },
  presetsState: { presets: [] },
  streakSavers: [],
  initialStreaksCalculated: false,
  enableStreaks: true,
});

/** Without these the app would complete each session when it first arrives, and take that for a change. */
export function withBankroll(session: Session, userId: string): Session {
  const rateOf = (currency: string) =>
    getHistoricalRateForCurrency(currency, stackoryRateHistory, session.start);
  return {
    ...session,
    bankrollId: bankrollOf(userId),
    exchangeRateOverride: formatRate(rateOf(CURRENCY) / rateOf(session.currency)),
    exchangeRateOverrideCurrency: CURRENCY,
  };
}

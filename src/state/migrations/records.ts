import { migrateHandOfAnyVersion } from '@/domain/migrations';
import {
  formatRate,
  getHistoricalRateForCurrency,
  joinCasinoBalances,
  stackoryRateHistory,
} from '@/domain/money';
import type { Bankroll, BankrollTransaction } from '@/domain/money/types';
import type { Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import type { StakingPackage } from '@/domain/staking/types';
import { getStreakWeeks } from '@/domain/time';
import { log } from '@/platform/log';
import { getFallbackBankroll } from '../bankrolls';
import { _keepUpdatedAt } from '../records';
import { getWeeksStartOnMondayFromSettings } from '../settings';
import type { RootState, SettingsState } from '../types';
import { convertRecords, convertSessions, createStateMigration, withSlices } from './steps';

/** An old deletion must not win over what another device changed since. */
const resend = (session: Session): Session => (session.deletedAt ? session : _keepUpdatedAt(session));

/** The settings once held the only bankroll. Every session belongs to one that exists. */
export const fromSingleToMultipleBankrollsMigration = createStateMigration({
  name: 'from_single_to_multiple_bankrolls',
  migrate: (tree) => {
    const withDefault = withSlices(tree, { bankrolls: withDefaultBankroll(tree) });
    const { bankrolls } = withDefault.bankrolls;
    const ids = new Set(bankrolls.map(({ id }) => id));
    const bankrollId = bankrolls.find(({ isDefaultBankroll }) => isDefaultBankroll)!.id;
    try {
      return convertSessions(withDefault, (session) =>
        session.bankrollId && ids.has(session.bankrollId) ? session : resend({ ...session, bankrollId }),
      );
    } catch (error) {
      log.error('Something went wrong migrating sessions, skipping', error);
      return withDefault;
    }
  },
});

function withDefaultBankroll({ bankrolls: slice, settings }: RootState): RootState['bankrolls'] {
  const bankrolls = slice?.bankrolls ?? [];
  const [first, ...others] = bankrolls;
  if (!first) return { bankrolls: [bankrollFromSettings(settings)] };
  if (bankrolls.some(({ isDefaultBankroll }) => isDefaultBankroll)) return slice;
  return { ...slice, bankrolls: [{ ...first, isDefaultBankroll: true }, ...others] };
}

const TRANSACTIONS: Record<string, BankrollTransaction['type']> = {
  deposit: 'DEPOSIT',
  withdraw: 'WITHDRAWAL',
};

function bankrollFromSettings(settings: SettingsState | undefined): Bankroll {
  const { bankrollCurrency, initialBankroll, transactions } = settings ?? {};
  return {
    ...getFallbackBankroll(),
    currency: bankrollCurrency ?? 'USD',
    initialAmount: initialBankroll ?? 0,
    transactions: (transactions ?? []).flatMap(({ category, amount, name, timestamp }) => {
      const type = TRANSACTIONS[category];
      return type
        ? [{ id: sources.newId(), type, amount: amount ?? 0, description: name, date: timestamp }]
        : [];
    }),
  };
}

/** Two devices may each have begun a balance for one venue, before they knew of each other. */
export const joinCasinoBalancesMigration = createStateMigration({
  name: 'join_casino_balances',
  migrate: (tree) => {
    const slice = tree.casinoBalances;
    if (!slice?.balances) return tree;
    const balances = joinCasinoBalances(slice.balances);
    return balances === slice.balances ? tree : { ...tree, casinoBalances: { ...slice, balances } };
  },
});

/** Every session keeps the rate into its bankroll's currency that was in force when it started. */
export const exchangeRateOverrideMigration = createStateMigration({
  name: 'exchange_rate_override_migration',
  migrate: (tree) => {
    const { bankrolls } = tree.bankrolls;
    const fallback = bankrolls.find(({ isDefaultBankroll }) => isDefaultBankroll) ?? bankrolls[0]!;
    return convertSessions(
      tree,
      (session) => {
        if (session.exchangeRateOverride) return session;
        const { currency } = bankrolls.find(({ id }) => id === session.bankrollId) ?? fallback;
        const rateOf = (code: string) =>
          getHistoricalRateForCurrency(code, stackoryRateHistory, session.start);
        return resend({
          ...session,
          exchangeRateOverride: formatRate(rateOf(currency) / rateOf(session.currency)),
          exchangeRateOverrideCurrency: currency,
        });
      },
      'Error migration session',
    );
  },
});

/** A package had no shares of its own for sale: all of it was. */
export const migratePackagesToTournamentPercentages = createStateMigration({
  name: 'migrate_packages_to_tournament_percentages',
  migrate: (tree) => {
    if (!tree.packages) return tree;
    const now = sources.now();
    const packages = convertRecords(tree.packages.packages, (pkg): StakingPackage => {
      if (pkg.version >= 2) return pkg;
      return {
        ...pkg,
        version: 2,
        maxPercentageSold: 1,
        tournaments: pkg.tournaments.map((tournament) => ({ ...tournament, maxPercentageSold: 1 })),
        stakers: [...pkg.stakers],
        lastUpdatedAt: now,
      };
    });
    return packages === tree.packages.packages ? tree : { ...tree, packages: { ...tree.packages, packages } };
  },
});

/** Hands that can't be converted stay in the list, out of sight. */
export const migrateHandsToV3Migration = createStateMigration({
  name: 'migrate_hands_to_v3_migration',
  migrate: (tree) => {
    if (!tree.hands) return tree;
    const hands = convertRecords(tree.hands, (hand) => migrateHandOfAnyVersion(hand, tree.players) ?? hand);
    return withSlices(tree, { hands });
  },
});

/** Counts the weeks that were played before there was a streak, and gives three savers to start with. */
export const migrateStreaksMigration = createStateMigration({
  name: 'migrate_streaks_migration',
  migrate: (tree) => {
    const { settings, sessions } = tree;
    if (settings.initialStreaksCalculated) return tree;
    const weekStartsOn = getWeeksStartOnMondayFromSettings(settings) ? 1 : 0;
    const played = sessions.sessions.filter(({ deletedAt }) => !deletedAt);
    return {
      ...tree,
      settings: {
        ...settings,
        weekStreaks: getStreakWeeks(played, { weekStartsOn }).map(String),
        streakSavers: [1, 2, 3].map((number) => ({ id: `default-saver-${number}` })),
        initialStreaksCalculated: true,
      },
    };
  },
});

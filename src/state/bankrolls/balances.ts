import { createSelector } from '@reduxjs/toolkit';
import { getBankrollBalanceV2 } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { getCurrencyRatesHistory } from '../currency-rates';
import { getPackagesForFigures } from '../packages';
import { getSessions } from '../sessions';
import { getBankrolls, getDefaultBankroll } from './selectors';

/** Each bankroll's balance in its own currency, by its id. */
export const getBankrollBalances = createSelector(
  [getBankrolls, getDefaultBankroll, getSessions, getPackagesForFigures, getCurrencyRatesHistory],
  (bankrolls, defaultBankroll, sessions, packages, legacyRates): ReadonlyMap<string, number> => {
    const played = new Map(bankrolls.map(({ id }) => [id, [] as Session[]]));
    for (const session of sessions) played.get(session.bankrollId || defaultBankroll.id)?.push(session);
    return new Map(
      bankrolls.map(({ id, currency, initialAmount, transactions }) => [
        id,
        getBankrollBalanceV2(
          {
            bankrollTransactions: transactions,
            currency,
            legacyRates,
            sessions: played.get(id) ?? [],
            initialBalance: initialAmount,
          },
          { packages },
        ),
      ]),
    );
  },
);

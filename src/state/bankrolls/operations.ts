import { distinct, updateWhere } from '@/domain/lists';
import { getCurrentExchangeRateToCurrency } from '@/domain/money';
import type { Bankroll } from '@/domain/money/types';
import { duplicateSession } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { getLatestCurrencyRates } from '../currency-rates';
import { _keepUpdatedAt } from '../records';
import { addSession, getSessions, getSessionsRaw } from '../sessions';
import type { AppThunk } from '../types';
import { setSelectedBankrollId } from './actions';
import { getBankrollOfSession, getBankrolls, getSelectedBankrollId } from './selectors';

/** Sessions that name no bankroll belong to the default one. */
export const isSessionOfBankroll = (session: Session, { id, isDefaultBankroll }: Bankroll): boolean =>
  session.bankrollId ? session.bankrollId === id : isDefaultBankroll;

/** Begins a session like that one, at today's rate into its bankroll, and answers its id. */
export const startDuplicate =
  (session: Session): AppThunk<string> =>
  (dispatch, getState) => {
    const state = getState();
    const bankroll = getBankrollOfSession(state, session);
    const latestRates = getLatestCurrencyRates(state);
    const duplicate: Session = {
      ...duplicateSession(session),
      bankrollId: bankroll.id,
      exchangeRateOverride: getCurrentExchangeRateToCurrency(session.currency, bankroll.currency, {
        latestRates,
      }),
      exchangeRateOverrideCurrency: bankroll.currency,
    };
    dispatch(addSession(duplicate));
    return duplicate.id;
  };

/** For a bankroll whose currency changes; the rate is what one unit of the old one is worth in the new one. */
export const updateSessionExchangeRates =
  (bankrollId: string, newBankrollCurrency: string, exchangeRateFromPreviousCurrency: number): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const latestRates = getLatestCurrencyRates(state);
    const old = getBankrolls(state).find(({ id }) => id === bankrollId)?.currency;
    // Sessions that came back or moved here may have a rate into another currency than the bankroll's.
    const others = distinct(
      getSessions(state).flatMap((session) => session.exchangeRateOverrideCurrency ?? []),
    ).filter((currency) => currency !== old);
    const ratesFromOthers = Object.fromEntries(
      others.map((currency) => [
        currency,
        getCurrentExchangeRateToCurrency(currency, newBankrollCurrency, { latestRates }),
      ]),
    );
    dispatch({
      type: 'UPDATE_SESSION_EXCHANGE_RATES',
      bankrollId,
      newBankrollCurrency,
      exchangeRateFromPreviousCurrency,
      ratesFromOthers,
    });
  };

/** Its sessions move to another bankroll first, with a rate into that one's currency. */
export const deleteBankroll =
  (bankrollId: string, moveSessionsToBankrollId: string): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const bankrolls = getBankrolls(state);
    const removed = bankrolls.find(({ id }) => id === bankrollId);
    const target = bankrolls.find(({ id }) => id === moveSessionsToBankrollId);
    if (!removed || !target || removed === target) return;

    const latestRates = getLatestCurrencyRates(state);
    const move = (session: Session): Session => {
      const override = Number(session.exchangeRateOverride ?? 0);
      const from = override ? (session.exchangeRateOverrideCurrency ?? removed.currency) : session.currency;
      const rate = getCurrentExchangeRateToCurrency(from, target.currency, { latestRates }) * (override || 1);
      return _keepUpdatedAt({
        ...session,
        bankrollId: target.id,
        // Its own currency is worth itself, whatever the way there.
        exchangeRateOverride: session.currency === target.currency ? 1 : rate,
        exchangeRateOverrideCurrency: target.currency,
      });
    };
    const isMoved = (session: Session) => !session.deletedAt && session.bankrollId === bankrollId;
    dispatch({ type: 'RAW_SET_SESSIONS', sessions: updateWhere(getSessionsRaw(state), isMoved, move) });
    dispatch({ type: 'DELETE_BANKROLL', bankrollId, moveSessionsToBankrollId });
  };

/** Removes the bankrolls that hold no money and no sessions. */
export const cleanUpEmptyBankrolls = (): AppThunk => (dispatch, getState) => {
  const sessions = getSessions(getState());
  const bankrolls = getBankrolls(getState());
  const isUsed = (bankroll: Bankroll) =>
    bankroll.initialAmount !== 0 ||
    bankroll.transactions.length > 0 ||
    sessions.some((session) => isSessionOfBankroll(session, bankroll));
  const used = bankrolls.filter(isUsed);
  const target = used.find(({ isDefaultBankroll }) => isDefaultBankroll) ?? used[0];
  if (!target) return;
  for (const bankroll of bankrolls) {
    if (!used.includes(bankroll)) dispatch(deleteBankroll(bankroll.id, target.id));
  }
};

const selectBankroll =
  (step: 1 | -1): AppThunk =>
  (dispatch, getState) => {
    const bankrolls = getBankrolls(getState());
    const selected = bankrolls.findIndex(({ id }) => id === getSelectedBankrollId(getState()));
    const next = bankrolls.at((Math.max(selected, 0) + step) % bankrolls.length);
    dispatch(setSelectedBankrollId(next?.id));
  };
export const selectNextBankroll = () => selectBankroll(1);
export const selectPrevBankroll = () => selectBankroll(-1);

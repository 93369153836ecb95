/*
 * Guesses a currency from the device's locale and writes it into the default bankroll, through an
 * effect that stops doing so as soon as there are sessions.
 */
import { useEffect, useState } from 'react';
import { getCountryOfLocale, getCurrencyOfCountry } from '@/domain/money';
import { sources } from '@/domain/sources';
import { editBankroll, getDefaultBankroll } from '@/state/bankrolls';
import { getLastSupportedCurrenciesFromCurrencyRates } from '@/state/currency-rates';
import { getSessions } from '@/state/sessions';
import { store, useAppDispatch, useAppSelector } from '@/state/store';

const guessCurrency = () =>
  getCurrencyOfCountry(
    getCountryOfLocale(sources.locale()),
    getLastSupportedCurrenciesFromCurrencyRates(store.getState()),
  );

/** A new player's bankroll is in the money of their country. Once there are sessions it stays as it is. */
export function useDefaultCurrency(): void {
  const dispatch = useAppDispatch();
  // Passing the function itself makes React call it for the first render only, so the guess stays
  // the same while the component is mounted.
  const [currency] = useState(guessCurrency);
  const id = useAppSelector(getDefaultBankroll)?.id;
  const hasSessions = useAppSelector((state) => getSessions(state).length > 0);
  useEffect(() => {
    // Waits until a default bankroll exists. The effect depends on its id and not on the whole
    // object, or its own edit would set it off again.
    if (id && !hasSessions) dispatch(editBankroll(id, { currency }));
  }, [dispatch, id, hasSessions, currency]);
}

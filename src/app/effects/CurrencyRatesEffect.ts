import { useEffect } from 'react';
import { useAuthContext } from '@/api/auth';
import { useCurrencyRatesQuery } from '@/api/operations';
import { log } from '@/platform/log';
import { setLatestCurrencyRates } from '@/state/currency-rates';
import { store } from '@/state/store';

export function CurrencyRatesEffect() {
  const isSignedIn = useAuthContext().user !== null;
  const { data, error } = useCurrencyRatesQuery({ fetchPolicy: 'network-only', skip: !isSignedIn });

  useEffect(() => {
    if (!data) return;
    const known = Object.entries(data.currencyRates).filter(
      (entry): entry is [string, number] => typeof entry[1] === 'number',
    );
    store.dispatch(setLatestCurrencyRates(Object.fromEntries(known)));
  }, [data]);

  useEffect(() => {
    if (error) log.warn('The exchange rates could not be fetched', error);
  }, [error]);
  return null;
}

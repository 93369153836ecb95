import { useEffect } from 'react';
import { getApolloClient } from '@/api/apollo';
import { getAccessToken, useAuthContext } from '@/api/auth';
import { CurrencyRatesDocument } from '@/api/operations';
import { log } from '@/platform/log';
import { setLatestCurrencyRates } from '@/state/currency-rates';
import { store } from '@/state/store';

async function fetchRates() {
  try {
    const { data } = await getApolloClient().query({
      query: CurrencyRatesDocument,
      fetchPolicy: 'network-only',
    });
    if (!data) return;
    const known = Object.entries(data.currencyRates).filter(
      (entry): entry is [string, number] => typeof entry[1] === 'number',
    );
    store.dispatch(setLatestCurrencyRates(Object.fromEntries(known)));
  } catch (error) {
    log.warn('The exchange rates could not be fetched', error);
  }
}

export function CurrencyRatesEffect() {
  const isSignedIn = useAuthContext().user !== null;
  useEffect(() => {
    if (isSignedIn && getAccessToken()) void fetchRates();
  }, [isSignedIn]);
  return null;
}

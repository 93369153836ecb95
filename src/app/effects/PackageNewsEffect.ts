import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { refreshStakes } from '@/api/stakes';
import { syncWithServer } from '@/api/sync';
import { onMessage } from '@/platform/push';

/** A buyer's yes makes a staker in the seller's own record. */
export function PackageNewsEffect() {
  const client = useApolloClient();
  useEffect(
    () =>
      onMessage(({ data }) => {
        if (!data.packageId) return;
        void syncWithServer();
        void refreshStakes(client);
      }),
    [client],
  );
  return null;
}

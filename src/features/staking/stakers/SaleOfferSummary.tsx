import { useApolloClient } from '@apollo/client/react';
import { View } from 'react-native';
import {
  type SentSaleOfferFragmentFragment as SentSaleOffer,
  useDeleteSaleOfferMutation,
} from '@/api/operations';
import { refreshQueries } from '@/api/refreshQueries';
import { sendOrFind } from '@/api/sendOrFind';
import { formatShare } from '@/domain/money';
import { formatPackageCost, getMarkupString, type StakingPackage } from '@/domain/staking';
import { track } from '@/platform/analytics';
import { Touchable, useOneAtATime } from '@/ui/buttons';
import { useConfirm } from '@/ui/modals';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { showToast } from '@/ui/toast';
import { showStakeFailure } from '@/views/package';
import { PersonRow } from './PersonRow';

/** A share that somebody was offered and has not answered to. */
export function SaleOfferSummary({ pkg, offer }: { pkg: StakingPackage; offer: SentSaleOffer }) {
  const styles = useStyles();
  const askToRevoke = useRevokeOffer(offer);
  const { percentage, markup } = offer;
  return (
    <View style={styles.card}>
      <PersonRow
        person={offer.receiver}
        aside={
          <View style={styles.share}>
            <Text medium>{formatShare(percentage)}</Text>
            <Text mini color="general.textColorLight">
              offered
            </Text>
          </View>
        }
      >
        <Text small>
          {formatPackageCost(pkg, percentage, markup)} · {getMarkupString(pkg, markup)}
        </Text>
      </PersonRow>
      <Touchable accessibilityRole="button" hitSlop={12} onPress={askToRevoke} style={styles.revoke}>
        <Text small medium color="general.errorColor">
          Revoke offer
        </Text>
      </Touchable>
    </View>
  );
}

function useRevokeOffer({ id }: SentSaleOffer): () => void {
  const client = useApolloClient();
  const { showConfirm } = useConfirm();
  const [deleteOffer] = useDeleteSaleOfferMutation();
  const oneAtATime = useOneAtATime();

  const revoke = oneAtATime(async () => {
    track('REVOKE_STAKING_OFFER');
    try {
      const send = () => deleteOffer({ variables: { input: { id } } });
      // The server takes it twice, in case its reply was lost.
      await sendOrFind(send, send);
      await refreshQueries(client, 'StakingPackageMeta');
      showToast({ type: 'success', title: 'Staking offer revoked' });
    } catch (error) {
      showStakeFailure(error, 'Failed to revoke staking offer');
    }
  });
  return () =>
    showConfirm({
      title: 'Revoke Staking Offer',
      text: 'Are you sure you want to revoke this staking offer?',
      buttons: [
        { text: 'Revoke offer', type: 'destructive', onPress: () => void revoke() },
        { text: 'Cancel', type: 'cancel' },
      ],
    });
}

const useStyles = makeStyles((theme) => ({
  card: { width: '100%', gap: 8, padding: 12, borderRadius: 12, backgroundColor: theme.cards.background },
  share: { alignItems: 'flex-end' },
  revoke: { alignSelf: 'flex-end' },
}));

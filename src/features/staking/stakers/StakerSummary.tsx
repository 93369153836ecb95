import { StyleSheet } from 'react-native';
import { formatMoney, formatShare } from '@/domain/money';
import { getMarkupString, getPackageCostForStaker, type Staker, type StakingPackage } from '@/domain/staking';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { PressCard } from '@/ui/sections';
import { Text } from '@/ui/text';
import { PersonRow } from './PersonRow';
import { useStakerProfile } from './useStakerProfile';

/** What a staker holds, what it costs, and whether it was paid. */
export function StakerSummary({ staker, pkg }: { staker: Staker; pkg: StakingPackage }) {
  const { navigate } = useHomeNavigation();
  const profile = useStakerProfile(staker);
  const cost = getPackageCostForStaker(pkg, staker) / 100;
  return (
    <PressCard
      style={styles.card}
      onPress={() => navigate('EditStaker', { pkgId: pkg.id, stakerId: staker.id })}
    >
      <PersonRow
        person={{ ...profile, name: profile?.name || staker.name }}
        aside={<Text medium>{formatShare(staker.percentageBought)}</Text>}
      >
        <Text small>
          {formatMoney({ currency: pkg.currency, amount: cost })} · {getMarkupString(pkg, staker.markup)}
        </Text>
        {staker.hasPaid ? (
          <Text small color="general.successColor">
            ✓ {t('Staking.fundsReceived')}
          </Text>
        ) : (
          <Text small color="general.errorColor">
            ✕ {t('Staking.fundsNotReceivedYet')}
          </Text>
        )}
      </PersonRow>
    </PressCard>
  );
}

const styles = StyleSheet.create({ card: { padding: 12 } });

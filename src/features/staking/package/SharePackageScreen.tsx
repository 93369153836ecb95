import { View } from 'react-native';
import { useProfile } from '@/api/profile';
import type { StakingPackage } from '@/domain/staking/types';
import { t } from '@/i18n';
import { type ScreenProps, useHomeNavigation } from '@/navigation';
import { Button } from '@/ui/buttons';
import { FormBar } from '@/ui/forms';
import { SpadeIcon } from '@/ui/icons';
import { ScreenBody, ScreenContainer, ScreenTitle, ShareCorner } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { Person, SharePrices, useSharePackage } from '@/views/package';
import { useHandleFirst } from '@/views/user';
import { useOwnPackage } from '../useOwnPackage';
import { SharedOverview } from './OverviewTab';

/** One of the player's own packages as others get to see it. */
export function SharePackageScreen({ route }: ScreenProps<'SharePackage'>) {
  const pkg = useOwnPackage(route.params.pkgId);
  return pkg ? <ShareCard pkg={pkg} /> : null;
}

function ShareCard({ pkg }: { pkg: StakingPackage }) {
  const { goBack } = useHomeNavigation();
  const styles = useStyles();
  const { colors } = useTheme();
  const profile = useProfile().data?.profile;
  const name = pkg.name || 'Staking Package';
  const { viewShotRef, capturing, ...actions } = useSharePackage(pkg.id, name);
  const share = useHandleFirst()(actions.share);
  return (
    <ScreenContainer
      wide
      white
      withBackButton
      onClose={goBack}
      topRightComponent={<ShareCorner onPress={share} />}
      testID="SharePackageScreen"
    >
      <ScreenTitle>{name}</ScreenTitle>
      <ScreenBody>
        <View ref={viewShotRef} collapsable={false} style={styles.card}>
          {/* The screen's title is not on the picture. */}
          {capturing && (
            <Text bold XL style={styles.centred}>
              {name}
            </Text>
          )}
          <Person
            name={profile?.name || profile?.handle || 'Player'}
            handle={profile?.handle}
            avatarUrl={profile?.avatarUrl}
          />
          <SharedOverview pkg={pkg} capturing={capturing} />
          <SharePrices pkg={pkg} />
          <View style={styles.mark}>
            <Text small>Shared with</Text>
            <SpadeIcon size={10} weight="fill" color={colors.gray400} />
            <Text small>Stackory</Text>
          </View>
        </View>
      </ScreenBody>
      <FormBar>
        <Button text={t('Common.share')} iconName="Share" onPress={share} />
      </FormBar>
    </ScreenContainer>
  );
}

const useStyles = makeStyles((theme) => ({
  card: { width: '100%', gap: 12, padding: 12, borderRadius: 8, backgroundColor: theme.backgroundColor },
  centred: { textAlign: 'center' },
  mark: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
}));

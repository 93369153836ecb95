/*
 * Shows somebody's package to a possible buyer and leads to the request for a share. The package
 * query decides between loading, error, deleted and the page itself, while useProposals supplies
 * the player's last request and offer. Both Dealings and RequestBar get that one result, so they
 * can't disagree about what is pending. Returning to the screen refreshes the stakes.
 */
import { useApolloClient } from '@apollo/client/react';
import { View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { type PublicPackageFragmentFragment as PublicPackage, usePublicPackageQuery } from '@/api/operations';
import { useProfile } from '@/api/profile';
import { refreshStakes } from '@/api/stakes';
import { type ScreenProps, useHomeNavigation, useReturnFromBackgroundOrFocus } from '@/navigation';
import { Button } from '@/ui/buttons';
import { ErrorState } from '@/ui/cards';
import { FormBar } from '@/ui/forms';
import { useLoginConfirm } from '@/ui/modals';
import { ScreenBody, ScreenContainer, ScreenTitle, ShareCorner } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { useSharePackage } from '@/views/package';
import { LoadingState, useHandleFirst } from '@/views/user';
import { DeletedPackage } from '../DeletedPackage';
import { Dealings } from './Dealings';
import { OverviewTab } from './OverviewTab';
import { useProposals } from './proposals';

/** Another player's package, for whoever may want a share of it. */
export function PublicPackageScreen({ route, navigation }: ScreenProps<'PublicPackage'>) {
  const styles = useStyles();
  const client = useApolloClient();
  const { pkgId } = route.params;
  const { data, error, refetch } = usePublicPackageQuery({ variables: { input: { id: pkgId } } });
  const pkg = data?.publicPackage;
  const proposals = useProposals(pkgId);
  // Hooks have to run in each render, also before the package has come, hence the fallbacks. The
  // share button only appears once there is a package.
  const { share, viewShotRef, capturing } = useSharePackage(pkg?.id ?? '', pkg?.name ?? '');
  const handleFirst = useHandleFirst();
  // Until profile and package have loaded both sides are undefined and thus equal. That does no
  // harm, as isOwn is only read once there is a package.
  const isOwn = useProfile().data?.profile?.id === pkg?.user.id;
  const title = pkg?.name || 'Staking Package';
  // Somebody may have signed in, asked for a share, or been away for long.
  useReturnFromBackgroundOrFocus(() => void refreshStakes(client));

  // An error only takes over the page while there is no data, so a failed refetch leaves a loaded
  // package in view. Data without a package is a different case: the server answered, but has none
  // to show. The part under viewShotRef is what gets captured, so the request bar stays outside
  // it.
  return (
    <ScreenContainer
      wide
      white
      withBackButton
      onClose={navigation.goBack}
      topRightComponent={pkg && <ShareCorner onPress={isOwn ? handleFirst(share) : share} />}
      testID="PublicPackageScreen"
    >
      <ScreenTitle>{title}</ScreenTitle>
      <ScreenBody contentContainerStyle={!pkg && styles.state}>
        {!data && (error ? <ErrorState onRetry={refetch} /> : <LoadingState />)}
        {data && !pkg && <DeletedPackage />}
        {pkg && (
          <View ref={viewShotRef} collapsable={false} style={styles.page}>
            {/* The screen's title is not on the picture, nor is what concerns the player alone. */}
            {capturing ? (
              <Text bold XL style={styles.title}>
                {title}
              </Text>
            ) : (
              <Dealings pkg={pkg} {...proposals} />
            )}
            <OverviewTab pkg={pkg} capturing={capturing} />
          </View>
        )}
      </ScreenBody>
      {pkg && <RequestBar pkg={pkg} {...proposals} />}
    </ScreenContainer>
  );
}

/** The way to a share, for those who have none and wait for none. */
function RequestBar({
  pkg,
  isKnown,
  request,
  offer,
}: { pkg: PublicPackage } & ReturnType<typeof useProposals>) {
  const { navigate } = useHomeNavigation();
  const { user } = useAuthContext();
  const { showLoginConfirm } = useLoginConfirm();
  const isOwn = useProfile().data?.profile?.id === pkg.user.id;
  // Waiting for isKnown keeps the button from flashing up before a pending request or offer is
  // found. A request blocks only while it is SENT, so after another outcome the player can ask
  // again. An offer blocks whatever its status.
  if (!isKnown || isOwn || pkg.isStakingAlready || request?.status === 'SENT' || offer) return null;
  // Signed-out players see the button too, since useProposals calls their proposals known, and are
  // asked to log in here. The package goes along as a parameter, so the next screen can draw at
  // once.
  const ask = () => {
    if (user) navigate('RequestStake', { pkg });
    else showLoginConfirm({ text: 'You need to be logged in to request a stake.' });
  };
  return (
    <FormBar>
      <Button text="Request stake" onPress={ask} />
    </FormBar>
  );
}

const useStyles = makeStyles((theme) => ({
  page: { width: '100%', gap: 12, padding: 12, paddingTop: 4, backgroundColor: theme.backgroundColor },
  title: { textAlign: 'center' },
  state: { paddingHorizontal: 12 },
}));

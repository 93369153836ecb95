import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type {
  ReceivedPurchaseRequestFragmentFragment as ReceivedPurchaseRequest,
  UserSearchResultFragmentFragment as UserSearchResult,
  useStakingPackageMetaQuery,
} from '@/api/operations';
import {
  addStakerToPkg,
  getPercentageAvailable,
  getShareOversold,
  type Staker,
  type StakingPackage,
  tellOversold,
} from '@/domain/staking';
import { afterTransition, useHomeNavigation, usePick } from '@/navigation';
import { changePackage } from '@/state/packages';
import { useAppDispatch } from '@/state/store';
import { Button, Touchable } from '@/ui/buttons';
import { ReportSectionTitle } from '@/ui/cards';
import { ArrowRightIcon, CopyIcon, UserPlusIcon } from '@/ui/icons';
import { CardColumn, Dot } from '@/ui/misc';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { showToast } from '@/ui/toast';
import { FollowerOrManualDialog } from '../stakers/FollowerOrManualDialog';
import { ReceivedPurchaseRequestCard } from '../stakers/ReceivedPurchaseRequestCard';
import { ReceivedPurchaseRequestModal } from '../stakers/ReceivedPurchaseRequestModal';
import { SaleOfferSummary } from '../stakers/SaleOfferSummary';
import { StakerSummary } from '../stakers/StakerSummary';
import { StakersChatButton } from '../stakers/StakersChatButton';
import { useCaughtUp } from '../useCaughtUp';
import { OversoldNote } from './OversoldNote';

interface StakersTabProps {
  pkg: StakingPackage;
  /** The requests that the player received for the package, and the offers made. */
  query: ReturnType<typeof useStakingPackageMetaQuery>;
}

/** Who holds a share, and who asks for one. */
export function StakersTab({ pkg, query }: StakersTabProps) {
  const [answering, setAnswering] = useState<ReceivedPurchaseRequest>();
  const requests = query.data?.receivedPurchaseRequests;
  // Its sender may take it back meanwhile, or the player answer on another device.
  const isWaiting = !requests || requests.some(({ id }) => id === answering?.id);
  const offers = query.data?.sentSaleOffersByPackageId ?? [];
  const stakers = [...pkg.stakers]
    .sort((a, b) => b.percentageBought - a.percentageBought)
    .map((staker) => <StakerSummary key={staker.id} staker={staker} pkg={pkg} />);
  return (
    <View style={styles.column}>
      <StakersChatButton pkg={pkg} />
      <AddButtons pkg={pkg} />
      {requests && requests.length > 0 && <Requests requests={requests} onPress={setAnswering} />}
      <View style={styles.section}>
        <ReportSectionTitle>My stakers</ReportSectionTitle>
        <OversoldNote pkg={pkg} />
        {stakers.length === 0 && <Text small>You have not yet added any stakers.</Text>}
        <CardColumn>{stakers}</CardColumn>
      </View>
      {offers.length > 0 && (
        <View style={styles.section}>
          <ReportSectionTitle>Invites sent</ReportSectionTitle>
          {offers.map((offer) => (
            <SaleOfferSummary key={offer.id} pkg={pkg} offer={offer} />
          ))}
        </View>
      )}
      {requests?.length === 0 && <NoRequests pkgId={pkg.id} />}
      <ReceivedPurchaseRequestModal
        request={isWaiting ? answering : undefined}
        pkg={pkg}
        onClose={(answered) => setAnswering((now) => (answered && now?.id !== answered.id ? now : undefined))}
      />
    </View>
  );
}

/** The ways to a new staker. */
function AddButtons({ pkg }: { pkg: StakingPackage }) {
  const { navigate } = useHomeNavigation();
  const dispatch = useAppDispatch();
  const [isAdding, setIsAdding] = useState(false);
  const pick = usePick();
  const pkgId = pkg.id;

  // What was left when they were chosen may have been sold with another phone.
  const chosen = useRef<Staker[]>([]);
  const { start, isBusy } = useCaughtUp(() => {
    // They have yet to pay for this package.
    const copies = chosen.current.map(({ hasPaid, beenPaid, ...staker }) => ({
      ...staker,
      hiddenByUser: false,
    }));
    const add = (now: StakingPackage) => {
      const next = copies.reduce(addStakerToPkg, now);
      if (getShareOversold(next) <= getShareOversold(now)) return next;
      showToast({ type: 'error', title: tellOversold(getShareOversold(next)) });
      return now;
    };
    dispatch(changePackage(pkgId, add));
  });
  const look = { type: 'secondary', iconRight: true, flexText: true, textAlign: 'left' } as const;
  return (
    <View style={styles.buttons}>
      <Button
        {...look}
        text="Copy stakers from another package"
        Icon={CopyIcon}
        loading={isBusy}
        onPress={() =>
          navigate('PickPackageScreen', {
            onSelect: pick((stakers: Staker[]) => {
              chosen.current = stakers;
              start();
            }),
            maxPercentageSold: getPercentageAvailable(pkg),
          })
        }
      />
      <Button {...look} text="Add staker" Icon={UserPlusIcon} onPress={() => setIsAdding(true)} />
      <FollowerOrManualDialog
        visible={isAdding}
        onDialogClose={() => setIsAdding(false)}
        onManualPress={() => navigate('EditStaker', { pkgId })}
        onFollowerPress={() =>
          navigate('PickFollowerScreen', {
            onSelect: pick((user: UserSearchResult) => {
              afterTransition(() => navigate('OfferStake', { pkgId, user }));
            }),
          })
        }
      />
    </View>
  );
}

interface RequestsProps {
  requests: readonly ReceivedPurchaseRequest[];
  onPress: (request: ReceivedPurchaseRequest) => void;
}

function Requests({ requests, onPress }: RequestsProps) {
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <Dot />
        <ReportSectionTitle>Staking requests</ReportSectionTitle>
      </View>
      {requests.map((request) => (
        <ReceivedPurchaseRequestCard key={request.id} request={request} onPress={() => onPress(request)} />
      ))}
    </View>
  );
}

function NoRequests({ pkgId }: { pkgId: string }) {
  const { navigate } = useHomeNavigation();
  const { purpleText } = useTheme();
  return (
    <View style={styles.section}>
      <ReportSectionTitle>Staking requests</ReportSectionTitle>
      <Text small>There are no staking requests.</Text>
      <Touchable
        accessibilityRole="button"
        hitSlop={12}
        style={styles.title}
        onPress={() => navigate('SharePackage', { pkgId })}
      >
        <Text small medium color="purpleText">
          Share this package to get staked
        </Text>
        <ArrowRightIcon size={14} color={purpleText} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', gap: 24 },
  buttons: { gap: 8 },
  section: { gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});

import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserSearchResultFragmentFragment as UserSearchResult } from '@/api/operations';
import { formatPercentage } from '@/domain/money';
import {
  addStakerToPkg,
  createStaker,
  getNameOfLinkedStaker,
  getPriceError,
  type StakingPackage,
} from '@/domain/staking';
import { type ScreenProps, useHomeNavigation, usePick } from '@/navigation';
import { changePackage } from '@/state/packages';
import { useAppDispatch } from '@/state/store';
import { Button, hapticFail } from '@/ui/buttons';
import { ReportSectionTitle } from '@/ui/cards';
import { FormBar, FormScreen, useSaveOnce } from '@/ui/forms';
import { FeatureList } from '@/ui/sections';
import { useTheme } from '@/ui/theme';
import { showToast } from '@/ui/toast';
import { StakeTerms, useStakeTerms } from '@/views/package';
import { UserResult, useHandleFirst } from '@/views/user';
import { useCaughtUp } from '../useCaughtUp';
import { useOwnPackage } from '../useOwnPackage';

/** Sells a share to somebody who uses the app. */
export function OfferStakeScreen({ route }: ScreenProps<'OfferStake'>) {
  const pkg = useOwnPackage(route.params.pkgId);
  return pkg ? <OfferForm pkg={pkg} firstUser={route.params.user} /> : null;
}

function OfferForm({ pkg, firstUser }: { pkg: StakingPackage; firstUser: UserSearchResult }) {
  const { navigate } = useHomeNavigation();
  const dispatch = useAppDispatch();
  const [user, setUser] = useState(firstUser);
  const pick = usePick();
  const terms = useStakeTerms(pkg);
  const handleFirst = useHandleFirst();
  const { staking } = useTheme();
  const name = user.name || user.handle || 'them';

  /** Another phone may have changed it since. */
  const seenCost = useRef(terms.cost);
  const save = useSaveOnce(
    () => {
      if (!terms.isComplete) return '';
      const error = getPriceError({ seen: seenCost.current, now: terms.cost });
      if (error) return error;
      const staker = createStaker({
        userId: user.id,
        name: getNameOfLinkedStaker(user),
        markup: terms.markup,
        percentageBought: terms.share,
      });
      dispatch(changePackage(pkg.id, (now) => addStakerToPkg(now, staker)));
      return undefined;
    },
    {
      showError: (error) => {
        hapticFail();
        if (error) showToast({ type: 'error', title: error });
      },
    },
  );
  const { start, isBusy } = useCaughtUp(() => void save());
  const sell = () => {
    seenCost.current = terms.cost;
    start();
  };
  return (
    <FormScreen
      white
      name="OfferStakeScreen"
      title="Add Staker"
      bar={
        <FormBar>
          <Button
            text={`Sell ${formatPercentage(terms.share)} of package for ${terms.cost}`}
            disabled={!terms.isComplete}
            loading={isBusy}
            onPress={handleFirst(sell)}
          />
        </FormBar>
      }
    >
      <View style={styles.section}>
        <ReportSectionTitle>Selling to</ReportSectionTitle>
        <UserResult
          hideFollowButton
          hideBio
          user={user}
          style={{ backgroundColor: staking.findUserSection.background }}
          onPress={() => navigate('PickFollowerScreen', { onSelect: pick(setUser) })}
        />
      </View>
      <FeatureList
        style={styles.section}
        features={[
          { text: 'Share **live updates** while playing' },
          { text: `Send a **final report** detailing profit and loss to ${name}` },
          {
            text: `**Payments are handled privately** between you and ${name} - Stackory does not process funds (yet).`,
            negative: true,
          },
        ]}
      />
      <View style={styles.section}>
        <ReportSectionTitle>Agreement</ReportSectionTitle>
        <StakeTerms {...terms} />
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({ section: { width: '100%', gap: 8, marginBottom: 24 } });

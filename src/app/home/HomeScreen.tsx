import { useFocusEffect } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { useGetProfileLazyQuery, useHomeTabQuery } from '@/api/operations';
import { useMySchedule } from '@/api/schedule';
import { BankrollSection } from '@/features/bankrolls/BankrollSection';
import {
  PurchasedPackageSection,
  ReceivedSaleOfferSection,
  SentPurchaseRequestSection,
} from '@/features/marketplace/HomeSections';
import { LiveSessionSection } from '@/features/session/now-playing/LiveSessionSection';
import { PackageSection, StakingIntroSection } from '@/features/staking/HomeSections';
import { TabBarContext, useDisableBack, useHomeNavigation } from '@/navigation';
import { getPackages } from '@/state/packages';
import { usePersistedAtom } from '@/state/persistedAtom';
import {
  getHideHomeScreenHandReplayer,
  getHideHomeScreenStakingBought,
  getHideHomeScreenStakingSelling,
  getHideHomeScreenTools,
  getHideHomeScreenUpcoming,
} from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { useI18n } from '@/state/useI18n';
import { Touchable } from '@/ui/buttons';
import { PlainScreenContainer, PullToRefresh, StatusBarPusher, SvgWave, useScrollToTop } from '@/ui/screens';
import { joinDiscord, MiniButton } from '@/ui/sections';
import { PartialBoldText, Text } from '@/ui/text';
import { HandSection } from './HandSection';
import { Header } from './Header';
import { SmartNotificationStackSection } from './notifications/SmartNotificationStackSection';
import { SessionSection } from './SessionSection';
import { SyncingSection } from './SyncingSection';
import { ToolsSection } from './ToolsSection';
import { UpcomingSection } from './UpcomingSection';
import { useFirstBootEvent, useOnboarding } from './useFirstStart';

/** Where the player lands: a page of sections, each of which reads what it shows. */
export function HomeScreen() {
  const { user } = useAuthContext();
  useI18n();
  const homeTab = useHomeTabQuery({ variables: homeTabVariables, fetchPolicy: 'network-only', skip: !user });
  const [loadProfile] = useGetProfileLazyQuery({ fetchPolicy: 'network-only' });
  // Today's section reads the answer from the cache.
  useMySchedule();

  const hidesUpcoming = useAppSelector(getHideHomeScreenUpcoming);
  const hidesTools = useAppSelector(getHideHomeScreenTools);
  const hidesHands = useAppSelector(getHideHomeScreenHandReplayer);
  const hidesSelling = useAppSelector(getHideHomeScreenStakingSelling);
  const hidesBought = useAppSelector(getHideHomeScreenStakingBought);
  const isStakingNew = useShowStakingOnboarding(homeTab);

  const { ref, scrollToTop } = useScrollToTop();
  useHomeTabScrollToTop(scrollToTop);
  useDisableBack();
  useFirstBootEvent();

  const refresh = async () => {
    if (user) await Promise.all([homeTab.refetch(), loadProfile()]);
  };

  return (
    <PlainScreenContainer testID="HomeScreen">
      <Onboarding />
      <StatusBarPusher />
      <ScrollView
        ref={ref}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh onAsyncRefresh={refresh} />}
      >
        <SvgWave type="session" lowerWaveWith={-90} />
        <Header />
        <BankrollSection />
        <View style={styles.sections}>
          <SyncingSection />
          <SmartNotificationStackSection />
          <ReceivedSaleOfferSection query={homeTab} />
          <LiveSessionSection />
          {!hidesUpcoming && <UpcomingSection />}
          {!hidesTools && <ToolsSection />}
          <SessionSection />
          {!hidesHands && <HandSection />}
          {isStakingNew && <StakingIntroSection />}
          {!isStakingNew && !hidesSelling && <PackageSection query={homeTab} />}
          {!isStakingNew && !hidesBought && <PurchasedPackageSection query={homeTab} />}
          <SentPurchaseRequestSection query={homeTab} />
          <Footer />
        </View>
      </ScrollView>
    </PlainScreenContainer>
  );
}

/** Follows whether the screen is in front, for which the rest needn't be drawn anew. */
function Onboarding() {
  useOnboarding();
  return null;
}

const page = { limit: 20, offset: 0 };
const homeTabVariables = {
  purchasedPackagesInput: page,
  sentPurchaseRequestsInput: page,
  receivedSaleOffersInput: page,
};

/** Whether the player has yet to learn what staking is. */
function useShowStakingOnboarding({ data }: ReturnType<typeof useHomeTabQuery>): boolean {
  const { user } = useAuthContext();
  const sells = useAppSelector(getPackages).length > 0;
  const [hasSeenIt] = usePersistedAtom('hasSeenStakingOnboarding', false);
  return !user || (!sells && !data?.purchasedPackages.length && !hasSeenIt);
}

/** A second press on the home tab. */
function useHomeTabScrollToTop(scrollToTop: () => void) {
  const { registerTabPressListener, unregisterTabPressListener } = use(TabBarContext);
  useFocusEffect(
    useCallback(() => {
      const id = registerTabPressListener('home', scrollToTop);
      return () => unregisterTabPressListener(id);
    }, [registerTabPressListener, unregisterTabPressListener, scrollToTop]),
  );
}

function Footer() {
  const navigation = useHomeNavigation();
  return (
    <View style={styles.footer}>
      <Touchable accessibilityRole="link" onPress={joinDiscord}>
        <PartialBoldText
          small
          light
          content={"Got feedback? We'd love to hear from you in our **Discord**\u00a0->"}
          style={styles.feedback}
        />
      </Touchable>
      <MiniButton
        onPress={() => navigation.navigate('SettingsStack', { screen: 'HomeScreenSettingsScreen' })}
      >
        <Text small>Edit Home Screen</Text>
      </MiniButton>
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 28, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 32 },
  footer: { alignItems: 'center', gap: 20 },
  feedback: { maxWidth: 280, textAlign: 'center' },
});

import { useFocusEffect } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { BankrollSection } from '@/features/bankrolls/BankrollSection';
import { LiveSessionSection } from '@/features/session/now-playing/LiveSessionSection';
import { TabBarContext, useDisableBack, useHomeNavigation } from '@/navigation';
import { getHideHomeScreenTools } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { PullToRefresh, SvgWave, useScrollToTop } from '@/ui/screens';
import { joinDiscord, MiniButton } from '@/ui/sections';
import { PartialBoldText, PlainScreenContainer, StatusBarPusher, Text } from '@/ui/text';
import { SmartNotificationStackSection } from './notifications/SmartNotificationStackSection';
import { SessionSection } from './SessionSection';
import { SyncingSection } from './SyncingSection';
import { ToolsSection } from './ToolsSection';

/** Where the player lands: a page of sections, each of which reads what it shows. */
export function HomeScreen() {
  const hidesTools = useAppSelector(getHideHomeScreenTools);
  const { ref, scrollToTop } = useScrollToTop();
  useHomeTabScrollToTop(scrollToTop);
  useDisableBack();

  return (
    <PlainScreenContainer testID="HomeScreen">
      <StatusBarPusher />
      <ScrollView
        ref={ref}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh onAsyncRefresh={async () => undefined} />}
      >
        <SvgWave type="session" lowerWaveWith={-90} />
        <BankrollSection />
        <View style={styles.sections}>
          <SyncingSection />
          <SmartNotificationStackSection />
          <LiveSessionSection />
          {!hidesTools && <ToolsSection />}
          <SessionSection />
          <Footer />
        </View>
      </ScrollView>
    </PlainScreenContainer>
  );
}

function Footer() {
  const navigation = useHomeNavigation();
  return (
    <View style={styles.footer}>
      <TouchableOpacity accessibilityRole="link" onPress={joinDiscord}>
        <PartialBoldText
          small
          light
          content={"Got feedback? We'd love to hear from you in our **Discord**\u00a0->"}
          style={styles.feedback}
        />
      </TouchableOpacity>
      <MiniButton
        onPress={() => navigation.navigate('SettingsStack', { screen: 'HomeScreenSettingsScreen' })}
      >
        <Text small>Edit Home Screen</Text>
      </MiniButton>
    </View>
  );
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

const styles = StyleSheet.create({
  sections: { gap: 28, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 32 },
  footer: { alignItems: 'center', gap: 20 },
  feedback: { maxWidth: 280, textAlign: 'center' },
});

/*
 * Shows a tab bar, screen headers, a scrolling body and the pull to refresh as gallery specimens
 * with fixed sample props. Two pieces of state make it respond: the chosen tab goes into TabView
 * and comes back through its callback, and the count of refreshes goes from the async handler into
 * the title of the last specimen. The theme lends the frames their border colour.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, PlusIcon } from '@/ui/icons';
import { TabView } from '@/ui/misc';
import { HeaderwithWaves, PullToRefresh, ScreenBody, ScreenWithHeader, type WaveType } from '@/ui/screens';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { Specimen } from '../Specimen';

/**
 * One header specimen is drawn per entry, which is also its React key, so no entry may occur
 * twice. 'tools' is the one that asks for the close icon.
 */
const waves: WaveType[] = ['home', 'session', 'profile', 'tools'];
const lines = Array.from({ length: 30 }, (_, line) => `Line ${line + 1}`);

export function ScreensPage() {
  const theme = useTheme();
  const [tab, setTab] = useState('cash');
  const [refreshes, setRefreshes] = useState(0);
  // The count is written after 100 ms and before the promise settles, so whoever awaits it sees a
  // refresh that takes time.
  const refresh = async () => {
    await new Promise((done) => setTimeout(done, 100));
    setRefreshes(refreshes + 1);
  };
  return (
    <>
      <Specimen title="TabView">
        <TabView
          wide
          selectedKey={tab}
          onSelectKey={setTab}
          tabs={[
            { key: 'cash', name: 'Cash games' },
            { key: 'mtt', name: 'Tournaments', unread: true },
            { key: 'all', name: 'All', flex: 0.6 },
          ]}
        />
      </Specimen>
      {waves.map((wave) => (
        <Specimen key={wave} title={`HeaderwithWaves: ${wave}`}>
          <View style={[styles.window, { borderColor: theme.card.border }]}>
            <HeaderwithWaves
              isInModal
              wave={wave}
              title="A title that is too long for it"
              lowerWaveWith={-110}
              childrenLabel="Add"
              showCloseInsteadOfBackIcon={wave === 'tools'}
            >
              <PlusIcon size={24} color={theme.sceneTitleColor} />
            </HeaderwithWaves>
          </View>
        </Specimen>
      ))}
      <Specimen title="ScreenWithHeader">
        <View style={[styles.screen, { borderColor: theme.card.border }]}>
          <ScreenWithHeader
            hideStatusBar
            title="Deal calculator"
            subtitle="Split the prizes of a final table"
            renderChildren={() => <Icon name="GearLight" size={28} />}
          >
            {lines.map((line) => (
              <Text key={line}>{line}</Text>
            ))}
          </ScreenWithHeader>
        </View>
      </Specimen>
      <Specimen title={`PullToRefresh: ${refreshes} times`}>
        <View style={[styles.screen, { borderColor: theme.card.border }]}>
          <ScreenBody testID="refreshed" refreshControl={<PullToRefresh onAsyncRefresh={refresh} />}>
            {lines.map((line) => (
              <Text key={line}>{line}</Text>
            ))}
          </ScreenBody>
        </View>
      </Specimen>
    </>
  );
}

/**
 * Whole screens are drawn inside a page here: the fixed height bounds them and the hidden overflow
 * cuts what sticks out.
 */
const styles = StyleSheet.create({
  window: { height: 160, overflow: 'hidden', borderRadius: 12, borderWidth: 1 },
  screen: { height: 420, overflow: 'hidden', borderRadius: 12, borderWidth: 1 },
});

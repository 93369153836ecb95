/*
 * Lays out the parts of a home section with sample texts: titles, empty states, a feature list, a
 * mini button and a fold. Titles and empty states come bare first and then with their optional
 * props, so the two looks can be compared. The fold alone has state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons';
import { Fold } from '@/ui/misc';
import { FeatureList, HomeSectionEmptyState, MiniButton, SectionTitle } from '@/ui/sections';
import { Text } from '@/ui/text';
import { Specimen } from '../Specimen';

/**
 * One function without effect serves the handlers of all specimens but the fold, so a press there
 * leaves the page as it is.
 */
const press = () => undefined;

export function SectionsPage() {
  // Both the button text and the fold read this flag, so they can't disagree. It starts true: the
  // three games are shown and the button offers 'Fold'.
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <Specimen title="SectionTitle">
        <SectionTitle title="Packages I Bought" />
        <SectionTitle
          iconName="HistoryDuotone"
          title="Session History"
          onAddPress={press}
          rightActionText="See all"
          onRightActionPress={press}
        />
        <SectionTitle
          iconName="StopwatchDuotone"
          customIconSize={22}
          title="Now Playing"
          onAddPress={press}
          onMicPress={press}
        />
      </Specimen>
      <Specimen title="HomeSectionEmptyState">
        <HomeSectionEmptyState />
        <HomeSectionEmptyState
          iconName="StopwatchDuotone"
          description="Ongoing sessions will show up here."
          buttons={[
            { text: 'Cash game', iconName: 'AddCashgame', onPress: press },
            { text: 'Tourney', iconName: 'AddTournament', onPress: press },
          ]}
        />
      </Specimen>
      <Specimen title="FeatureList">
        <FeatureList
          features={[
            { text: 'Your buyers **see your results** as you play.' },
            { text: 'Everybody gets a report that adds up.' },
            { text: 'Stackory **moves no money**.', negative: true },
          ]}
        />
      </Specimen>
      <Specimen title="MiniButton">
        <View style={styles.line}>
          <MiniButton onPress={press}>
            <Text small>Edit Home Screen</Text>
          </MiniButton>
        </View>
      </Specimen>
      <Specimen title="Fold">
        <Button type="secondary" text={isOpen ? 'Fold' : 'Unfold'} onPress={() => setIsOpen(!isOpen)} />
        <Fold isOpen={isOpen}>
          <Text>No Limit Hold'em</Text>
          <Text>Pot Limit Omaha</Text>
          <Text>Big O</Text>
        </Fold>
      </Specimen>
    </>
  );
}

/**
 * In a row a child is as wide as its content, while the default column would stretch it over the
 * whole width.
 */
const styles = StyleSheet.create({ line: { flexDirection: 'row' } });

/*
 * Draws a centred hint on how to come by a first package. It takes no props, and
 * PurchasedPackageList hands it to its list as the empty state.
 */
import { StyleSheet } from 'react-native';
import { SectionContainer } from '@/ui/sections';
import { Text } from '@/ui/text';

/** In place of the packages that the player bought. */
export const PurchasedStakingEmptyListView = () => (
  <SectionContainer style={styles.box}>
    <Text small color="general.textColorLight" style={styles.text}>
      Staking packages you buy will appear here - use someone’s private link or explore public deals on player
      profiles to get started.
    </Text>
  </SectionContainer>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', padding: 20 },
  text: { maxWidth: '80%', textAlign: 'center' },
});

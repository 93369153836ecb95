/*
 * Draws the card that stands in for the purchased packages when nobody is signed in: an icon, a
 * list of what buying brings, and a button that leads to LoginScreen.
 */
import { StyleSheet } from 'react-native';
import { useHomeNavigation } from '@/navigation';
import { Button } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { FeatureList, SectionContainer } from '@/ui/sections';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';

/**
 * Kept outside the component so that the same array is passed on every render. The ** marks are
 * part of the text that FeatureList receives.
 */
const features = [
  { text: 'Get **live updates** from the player' },
  { text: 'Send **staking requests**' },
  { text: 'Receive a **final report** detailing profit and loss' },
  { text: '**Payments are handled privately** - Stackory does not process funds (yet).', negative: true },
];

/** Whoever buys shares needs an account. */
export function PurchasedStakingNotLoggedIn() {
  const { navigate } = useHomeNavigation();
  const { textColorLight } = useTheme().general;
  return (
    <SectionContainer style={styles.box}>
      <Icon name="CartDuotone" size={48} color={textColorLight} />
      <Text medium>Buying Packages</Text>
      <FeatureList features={features} />
      <Button text="Sign in" onPress={() => navigate('LoginScreen')} />
    </SectionContainer>
  );
}

const styles = StyleSheet.create({ box: { width: '100%', alignItems: 'center', gap: 12, padding: 20 } });

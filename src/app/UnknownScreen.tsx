import { StyleSheet } from 'react-native';
import { useHomeNavigation } from '@/navigation';
import { Card } from '@/ui/cards';
import { HeaderwithWaves, ScreenBody, ScreenContainer } from '@/ui/screens';
import { Text } from '@/ui/text';
import { FallingChips } from './FallingChips';

/** Where a link leads that this version of the app doesn't know. */
export function UnknownScreen() {
  const navigation = useHomeNavigation();
  return (
    <ScreenContainer
      testID="UnknownScreen"
      wide
      white
      withBackButton
      arrowColor="white"
      onClose={navigation.goBack}
    >
      <ScreenBody style={styles.body} overScrollMode="never" bounces={false}>
        <HeaderwithWaves wave="tools" hideBackIcon lowerWaveWith={-40} />
        <Card style={styles.card}>
          <FallingChips />
          <Text bold>Page not found</Text>
          <Text style={styles.text}>Make sure your app is updated to the latest version.</Text>
        </Card>
      </ScreenBody>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  body: { width: '100%' },
  card: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 8,
    marginTop: 24,
    marginHorizontal: 16,
    padding: 24,
  },
  text: { textAlign: 'center' },
});

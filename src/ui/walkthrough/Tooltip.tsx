import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons';
import { Text } from '../text';
import { useWalkthrough } from './steps';

const labels = { next: 'Next', finish: 'Finish' };

/** What the current step says, and the one way on. */
export function Tooltip() {
  const { currentStep, isLastStep, goToNext, stop } = useWalkthrough();
  return (
    <View style={styles.tooltip}>
      <Text medium>{currentStep?.text}</Text>
      <Touchable
        accessibilityRole="button"
        hitSlop={12}
        onPress={isLastStep ? stop : goToNext}
        style={styles.button}
      >
        <Text medium color="purpleText">
          {isLastStep ? labels.finish : labels.next}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  tooltip: { width: '100%', gap: 12 },
  button: { alignSelf: 'flex-end' },
});

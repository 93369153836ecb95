import { StyleSheet, View } from 'react-native';
import { useHomeNavigation } from '@/navigation';
import { hasNotificationPermission } from '@/state/device';
import { requestNotificationsPermissions } from '@/state/permissions';
import { useAppSelector } from '@/state/store';
import { Button, ButtonRow } from '@/ui/buttons';
import { SuccessAnimation } from '@/ui/celebration';
import { hasLargeText } from '@/ui/device';
import { FormBar, FormScreen } from '@/ui/forms';
import { PartialBoldText, Text } from '@/ui/text';

interface StakeSentScreenProps {
  /** The component's own, by which tests find it. */
  name: string;
  title: string;
  /** What was sent. */
  text: string;
  /** What happens next, with runs between "**" in bold. */
  steps: readonly string[];
}

/** Confirms that a request or an offer is on its way, and offers to hear of the answer. */
export function StakeSentScreen({ name, title, text, steps }: StakeSentScreenProps) {
  const { goBack } = useHomeNavigation();
  const isAllowed = useAppSelector(hasNotificationPermission);
  // Half a narrow screen would cut a label in large letters.
  const Buttons = hasLargeText() ? View : ButtonRow;
  const bar = (
    <FormBar>
      {isAllowed ? (
        <Button text="Got it" onPress={goBack} />
      ) : (
        <Buttons style={styles.buttons}>
          <Button text="Skip" type="secondary" onPress={goBack} />
          <Button text="Enable notifications" onPress={() => void requestNotificationsPermissions(true)} />
        </Buttons>
      )}
    </FormBar>
  );
  return (
    <FormScreen white name={name} title={title} bar={bar}>
      <SuccessAnimation />
      <Text large medium style={styles.text}>
        {text}
      </Text>
      <View style={styles.steps}>
        <Text medium color="general.textColorLight">
          Next steps
        </Text>
        {steps.map((step, place) => (
          <View key={step} style={styles.step}>
            <Text medium>{`${place + 1}.`}</Text>
            <PartialBoldText content={step} style={styles.stepText} />
          </View>
        ))}
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  buttons: { width: '100%', gap: 8 },
  text: { textAlign: 'center' },
  steps: { width: '100%', gap: 12, marginTop: 32 },
  step: { flexDirection: 'row', gap: 8 },
  stepText: { flex: 1 },
});

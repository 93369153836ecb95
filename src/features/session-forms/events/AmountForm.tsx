import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { useHomeNavigation, useOpenInTab } from '@/navigation';
import { Button } from '@/ui/buttons';
import { FormLayout, FormScreen } from '@/ui/forms';
import type { KeyboardUtilityOption } from '@/ui/inputs';
import { AvoidKeyboard, usePaddedSafeAreaInsets } from '@/ui/layout';

interface WayHere {
  session: Session;
  navigateToSessionOnComplete?: boolean;
}

/** Where an event's form leads when it has saved: on to its session if the way here asks for it, else back. */
export function useWayOut({ session, navigateToSessionOnComplete }: WayHere) {
  const openInTab = useOpenInTab();
  return navigateToSessionOnComplete ? () => openInTab('Live', { sessionId: session.id }) : undefined;
}

type FieldName = KeyboardUtilityOption['type'];

/** Which optional fields a form shows, with the toggles that show and hide them. */
export function useShownFields<Name extends FieldName>(initial: Record<Name, boolean>) {
  const [shown, setShown] = useState(initial);
  const toggle = (type: Name): KeyboardUtilityOption => ({
    type,
    enabled: shown[type],
    onPress: () => setShown((last) => ({ ...last, [type]: !last[type] })),
  });
  return { shown, toggle };
}

interface AmountFormProps extends Omit<ComponentProps<typeof FormScreen>, 'white' | 'bar'> {
  /** What the button does, with the amount. */
  action: string;
  onSave: () => void;
}

/** An event that is little more than an amount, which its button repeats. */
export function AmountForm({ action, onSave, children, ...screen }: AmountFormProps) {
  const navigation = useHomeNavigation();
  const { bottom } = usePaddedSafeAreaInsets();
  return (
    <FormScreen
      white
      {...screen}
      bar={
        <AvoidKeyboard keyboardVerticalOffset={-bottom}>
          <View style={[styles.buttons, { marginBottom: bottom + 16 }]}>
            <Button text={action} onPress={onSave} />
            <Button type="cancel" text={t('Common.cancel')} onPress={navigation.goBack} />
          </View>
        </AvoidKeyboard>
      }
    >
      <FormLayout>{children}</FormLayout>
    </FormScreen>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 8, paddingHorizontal: 16, paddingTop: 8 } });

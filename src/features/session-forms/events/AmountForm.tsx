import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { Button } from '@/ui/buttons';
import { FormLayout, FormScreen } from '@/ui/forms';
import { AvoidKeyboard, usePaddedSafeAreaInsets } from '@/ui/layout';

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

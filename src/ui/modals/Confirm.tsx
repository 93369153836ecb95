import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { Button, ButtonRow, type ButtonType } from '../buttons';
import { hasLargeText } from '../device';
import { Text } from '../text';
import { dark, ThemeContext, useTheme } from '../theme';
import { BottomSheet } from './BottomSheet';
import { SheetPanel } from './SheetPanel';
import { SheetTitle } from './SheetTitle';
import { createModalService, type HostProps } from './service';

interface ConfirmButton {
  /** Also tells the buttons of one dialog apart. */
  text: string;
  type?: ButtonType;
  /** Runs at the press. A function that it answers runs once the dialog has gone: there the next one may open. */
  onPress?: () => unknown;
}

export interface ConfirmOptions {
  title?: string;
  text?: string;
  /** The first of type "cancel" also answers the backdrop and the back action. */
  buttons: readonly ConfirmButton[];
  verticalButtons?: boolean;
  forceDarkMode?: boolean;
}

function Confirm({ options, showing, later, visible, hide }: HostProps<ConfirmOptions>) {
  const press = (button?: ConfirmButton) => {
    if (!hide()) return;
    const answer = button?.onPress?.();
    if (typeof answer === 'function') later.current = answer as () => void;
  };
  const close = () => press(options.buttons.find(({ type }) => type === 'cancel'));
  const hidden = () => {
    if (later.current) setTimeout(later.current, 100);
  };
  const dialog = <ConfirmPanel options={options} onPress={press} />;
  return (
    <BottomSheet
      visible={visible}
      label={options.text}
      showing={showing}
      onClose={close}
      onLeave={hide}
      onHidden={hidden}
    >
      {options.forceDarkMode ? <ThemeContext value={dark}>{dialog}</ThemeContext> : dialog}
    </BottomSheet>
  );
}

interface PanelProps {
  options: ConfirmOptions;
  onPress: (button: ConfirmButton) => void;
}

function ConfirmPanel({ options, onPress }: PanelProps) {
  const theme = useTheme();
  // Half a small phone would cut "Wiederherstellen" in large letters.
  const Buttons = options.verticalButtons || hasLargeText() ? View : ButtonRow;
  return (
    <SheetPanel color={theme.modal.background} style={styles.panel}>
      {options.title && (
        <SheetTitle bold style={styles.centred}>
          {options.title}
        </SheetTitle>
      )}
      {options.text && (
        <ScrollView style={styles.text}>
          <Text light small style={styles.centred}>
            {options.text}
          </Text>
        </ScrollView>
      )}
      <Buttons style={styles.buttons}>
        {options.buttons.map((button) => (
          <Button key={button.text} text={button.text} type={button.type} onPress={() => onPress(button)} />
        ))}
      </Buttons>
    </SheetPanel>
  );
}

export const [ConfirmProvider, useConfirm] = createModalService('showConfirm', Confirm);

/** The usual answers to whether something is to be deleted. */
export const deleteOrCancel = (onDelete: () => unknown): ConfirmButton[] => [
  { text: t('Common.delete'), type: 'destructive', onPress: onDelete },
  { text: t('Common.cancel'), type: 'cancel' },
];

/** The prompt of whatever needs an account. */
export function useLoginConfirm() {
  const { showConfirm } = useConfirm();
  const navigation = useHomeNavigation();
  return useMemo(
    () => ({
      showLoginConfirm: ({ title = 'Account needed', text }: { title?: string; text: string }) =>
        showConfirm({
          title,
          text,
          buttons: [
            { text: 'Sign in', type: 'primary', onPress: () => navigation.navigate('LoginScreen') },
            { text: 'Cancel', type: 'secondary' },
          ],
        }),
    }),
    [showConfirm, navigation],
  );
}

/** Says that the server didn't do what the player asked for. */
export function useTellFailure(): () => void {
  const { showConfirm } = useConfirm();
  return () =>
    showConfirm({
      title: 'Something went wrong',
      text: 'Make sure you have an active internet connection and try again.',
      buttons: [{ text: 'OK', type: 'primary' }],
    });
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 8 },
  text: { width: '100%', flexGrow: 0, flexShrink: 1 },
  centred: { textAlign: 'center' },
  buttons: { width: '100%', marginTop: 16, gap: 8 },
});

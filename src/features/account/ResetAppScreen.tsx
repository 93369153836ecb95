/*
 * Explains what a reset does, makes the player wait before the button appears and asks once more
 * before wiping. The path is fixed: waiting, button, confirmation, wipe. The screen itself deletes
 * nothing; it dispatches RESET and leaves the rest to whoever handles that action.
 */
import { StackActions } from '@react-navigation/native';
import { t } from '@/i18n';
import { useSettingsStackNavigation } from '@/navigation';
import { track, useTrackingEvent } from '@/platform/analytics';
import { useAppDispatch } from '@/state/store';
import { Button } from '@/ui/buttons';
import { useElapsed } from '@/ui/misc';
import { useConfirm } from '@/ui/modals';
import { SettingsPage } from '@/ui/settings';
import { Text, type TextProps } from '@/ui/text';

/**
 * The time for which a notice stands in place of the button, so the reset can't be pressed before
 * the text could be read.
 */
const READING_TIME = 3000;

/** Wipes all that the player ever entered, here and in the account. */
export function ResetAppScreen() {
  const navigation = useSettingsStackNavigation();
  const dispatch = useAppDispatch();
  const { showConfirm } = useConfirm();
  const hasRead = useElapsed(READING_TIME);
  useTrackingEvent('OPEN_RESET');

  // Goes back to the first screen of the stack before the state is reset, so the player does not
  // remain on this one.
  const wipe = () => {
    track('RESET');
    navigation.dispatch(StackActions.popToTop());
    dispatch({ type: 'RESET' });
  };
  const ask = () =>
    showConfirm({
      title: t('Settings.resetApp'),
      text: t('Settings.resetAppAreYouSure'),
      buttons: [
        { text: t('Settings.resetApp'), type: 'destructive', onPress: wipe },
        { text: t('Common.cancel'), type: 'cancel' },
      ],
    });

  return (
    <SettingsPage title={t('Settings.resetApp')} testID="ResetAppScreen">
      <InfoText>{t('Settings.resetAppDescription')}</InfoText>
      {hasRead ? (
        <Button type="destructive" text={t('Settings.resetApp')} style={{ marginTop: 24 }} onPress={ask} />
      ) : (
        <Notice>{t('Settings.pleaseReadTextAbove')}</Notice>
      )}
    </SettingsPage>
  );
}

/**
 * The style comes after the props and wins over a caller's, while the number of lines comes before
 * them and can be changed.
 */
const InfoText = (props: TextProps) => (
  <Text
    numberOfLines={10}
    {...props}
    style={{ fontSize: 15, lineHeight: 20, marginTop: 8, marginBottom: 20 }}
  />
);

const Notice = (props: TextProps) => (
  <Text
    {...props}
    style={{ width: '100%', marginTop: 40, fontSize: 14, textAlign: 'center', opacity: 0.5 }}
  />
);

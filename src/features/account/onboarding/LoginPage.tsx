/*
 * Closes the onboarding with three ways on: Google, email or as a guest. All of them end in
 * finish, which tracks the end, marks the onboarding as seen and goes back. Google sign-in runs on
 * this page, email is handed to LoginScreen together with a callback, and a guest goes straight to
 * finish.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { signInWithGoogle } from '@/api/account';
import { t } from '@/i18n';
import { TERMS_AND_CONDITIONS } from '@/i18n/addresses';
import { useHomeNavigation } from '@/navigation';
import { track, useTrackingEvent } from '@/platform/analytics';
import { log } from '@/platform/log';
import { setHasSeenOnboarding } from '@/state/settings';
import { useAppDispatch } from '@/state/store';
import { Button, SafeTouchable, useOneAtATime } from '@/ui/buttons';
import { openLink } from '@/ui/device';
import { Icon } from '@/ui/icons';
import { CheckBox } from '@/ui/rows';
import { ErrorText, PartialBoldText, Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { GoogleButton } from '../login/buttons';
import { Logo } from '../login/Logo';
import { Page } from './parts';

export function LoginPage() {
  const theme = useTheme();
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const oneAtATime = useOneAtATime();
  const [hasAccepted, setAccepted] = useState(false);
  // Set by a press on the Google button while the terms are not accepted.
  const [isReminded, setReminded] = useState(false);
  useTrackingEvent('ONBOARDING_LOGIN_PAGE');

  // Marks the onboarding as seen for guests too, not just for those who signed in.
  const finish = () => {
    track('ONBOARDING_FINISH');
    dispatch(setHasSeenOnboarding(true));
    navigation.goBack();
  };
  const continueWithGoogle = oneAtATime(async () => {
    // Returns before anything is asked of Google, so the press does no more than show the
    // reminder.
    if (!hasAccepted) return setReminded(true);
    try {
      // Whoever turns back at Google's page is still to choose.
      if (!(await signInWithGoogle())) return;
      // Reached after a completed sign-in alone; turning back or failing leaves no such event.
      track('ONBOARDING_LOGIN_PAGE_GOOGLE');
      // The page may have been left during the 400 ms, for instance by continuing as a guest,
      // which has already called finish. Without the focus check that would track the end twice
      // and go back one screen too many.
      setTimeout(() => navigation.isFocused() && finish(), 400);
    } catch (error) {
      // The page stays as it is, so the player can try again or choose another way.
      log.warn('Google sign-in failed', error);
    }
  });
  const continueWithEmail = () =>
    navigation.navigate('LoginScreen', {
      // Email counts when LoginScreen calls this, not when the button is pressed, so opening that
      // screen and coming back leaves the choice open.
      onLoginCompleted: () => {
        track('ONBOARDING_LOGIN_PAGE_EMAIL');
        finish();
      },
    });
  // The check box and the link to the terms are separate touch targets, so opening the terms
  // doesn't accept them.
  return (
    <Page style={styles.page}>
      <Logo />
      <Text XXL bold style={styles.centred}>
        {t('Onboarding.letsGetStarted')}
      </Text>
      <PartialBoldText
        content="Use you free Stackory account to make sure you **never lose your data**."
        style={styles.centred}
      />
      <View style={styles.picture}>
        <Animated.View entering={ZoomIn.delay(400).duration(500)}>
          <Icon name="ShieldDuotone" size={140} color={theme.colors.purple} />
        </Animated.View>
      </View>
      <View style={styles.terms}>
        <CheckBox checked={hasAccepted} onPress={() => setAccepted(!hasAccepted)} style={styles.box}>
          <Text>{t('Settings.iAgreeToThe')}</Text>
        </CheckBox>
        <SafeTouchable accessibilityRole="link" hitSlop={10} onPress={() => openLink(TERMS_AND_CONDITIONS)}>
          <Text bold> {t('Settings.termsAndConditions')}</Text>
        </SafeTouchable>
      </View>
      {isReminded && <ErrorText>{t('Settings.pleaseAcceptTerms')}</ErrorText>}
      <GoogleButton prefixCopy={t('Settings.continueWith')} onPress={() => void continueWithGoogle()} />
      <Button text={t('Settings.continueWithEmail')} onPress={continueWithEmail} />
      <SafeTouchable accessibilityRole="button" hitSlop={10} onPress={finish}>
        <Text small color="general.textColorLight">
          {t('Settings.continueAsGuest')} →
        </Text>
      </SafeTouchable>
    </Page>
  );
}

/**
 * The picture takes the height that is left over, but at least 200, which moves the terms and the
 * buttons towards the bottom.
 */
const styles = StyleSheet.create({
  page: { gap: 12, paddingHorizontal: 16, paddingTop: 24 },
  centred: { textAlign: 'center' },
  picture: { flex: 1, minHeight: 200, justifyContent: 'center' },
  terms: { flexDirection: 'row', alignItems: 'center' },
  box: { flexDirection: 'row-reverse' },
});

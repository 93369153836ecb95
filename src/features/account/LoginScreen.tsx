/*
 * Shows one of four sections under the chip stacks and leaves as soon as the screen is in focus
 * and somebody is signed in. The sections only ask for another view; success is not reported by
 * them here but noticed through the auth context. That one effect thus covers every way of signing
 * in, and also a player who was signed in before the screen opened.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { afterTransition, type ScreenProps, useHomeNavigation } from '@/navigation';
import { setHasSeenOnboarding } from '@/state/settings';
import { useAppDispatch } from '@/state/store';
import { SafeTouchable } from '@/ui/buttons';
import { AvoidKeyboard, useModalBottomInset } from '@/ui/layout';
import { ScreenContainer } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { ChipStacks } from './login/ChipStacks';
import {
  DefaultSection,
  EmailLogInSection,
  EmailSignUpSection,
  ForgotPasswordSection,
  type LoginView,
} from './login/sections';

/**
 * The keys are the values of LoginView, so a new view needs its section here before it can be
 * shown.
 */
const sections = {
  default: DefaultSection,
  signin: EmailLogInSection,
  signup: EmailSignUpSection,
  passwordReset: ForgotPasswordSection,
};

/**
 * Both routes render the same component; the isOnboarding parameter, not the route's name, swaps
 * the back button for "Skip".
 */
type Props = ScreenProps<'LoginScreen' | 'LoginScreenOnboarding'>;

/** Where a player signs in, creates an account or asks for a new password. It closes once somebody is signed in. */
export function LoginScreen({ route: { params: { isOnboarding, onLoginCompleted } = {} } }: Props) {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const isShown = useIsFocused();
  const isSignedIn = useAuthContext().user !== null;
  const [view, setView] = useState<LoginView>('default');
  const Section = sections[view];

  // As an effect event it sees the latest navigation and callback without being a dependency;
  // otherwise a new onLoginCompleted could run the effect again and go back twice.
  const leave = useEffectEvent(() => {
    navigation.goBack();
    onLoginCompleted?.();
    // Held back until the transition is over, so that the change in the store does not interfere
    // with the closing screen.
    afterTransition(() => dispatch(setHasSeenOnboarding(true)));
  });
  useEffect(() => {
    // A sign-in that completes while another screen has the focus waits here until this one is
    // shown again.
    if (isShown && isSignedIn) leave();
  }, [isShown, isSignedIn]);

  const changeView = (next: LoginView) => {
    // Has to come before the state changes, because it animates only the next layout.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setView(next);
  };

  return (
    <ScreenContainer
      testID="LoginScreen"
      wide
      white
      withBackButton={!isOnboarding}
      onClose={navigation.goBack}
    >
      <View style={styles.middle}>
        {/* A keyboard leaves no room for the name. */}
        <ChipStacks withName={view === 'default'} />
      </View>
      <AvoidKeyboard keyboardVerticalOffset={-48}>
        <View style={[styles.card, { paddingBottom: useModalBottomInset() }]}>
          <Section onSetRoute={changeView} />
        </View>
      </AvoidKeyboard>
      {isOnboarding && (
        <SafeTouchable
          style={styles.skip}
          hitSlop={16}
          onPress={() => navigation.navigate('HomeStack', { screen: 'Home' })}
        >
          <Text medium>Skip</Text>
        </SafeTouchable>
      )}
    </ScreenContainer>
  );
}

const useStyles = makeStyles((theme) => ({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: '100%',
    maxWidth: 520,
    alignSelf: 'center',
    paddingHorizontal: 20,
    paddingTop: 24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: theme.card.background,
    boxShadow: '0 -4px 24px rgba(0, 0, 0, 0.08)',
  },
  skip: { position: 'absolute', top: 16, right: 16, opacity: 0.25 },
}));

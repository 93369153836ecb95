/*
 * Walks through the onboarding twice: as a signed-out player who has to accept the terms and sign
 * in, and as a signed-in player who has sessions and ends at Home. The helpers find controls by
 * role and name, as a player would. What happened is then read from the store, from the tracked
 * events and from the navigation mock.
 */
import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';
import { AuthContext, type AuthUser } from '@/api/auth';
import { aSession } from '@/domain/session/aSession';
import { sources } from '@/domain/sources';
import { tracked } from '@/platform/analytics/double';
import { getDefaultBankroll } from '@/state/bankrolls';
import { addSession } from '@/state/sessions';
import { hasSeenOnboarding } from '@/state/settings';
import { store } from '@/state/store';
import { navigation, renderInApp } from '../../../../test/render';
import { OnboardingScreen } from '../OnboardingScreen';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer only to outer variables
 * whose names begin with `mock`. The arrow around the call puts off reading the constant until
 * somebody signs in, when it has its value.
 */
const mockGoogle = jest.fn();
jest.mock('@/api/account', () => ({ signInWithGoogle: () => mockGoogle() }));

// What fades in would stay hidden here.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockReturnValue();
  // Has no children because the mode holds for the whole of Reanimated, and so for the screen that
  // `open` renders afterwards.
  renderInApp(<ReducedMotionConfig mode={ReduceMotion.Always} />);
});

const ann = { uid: 'ann', email: 'ann@example.org' } as AuthUser;
/**
 * Puts the user straight into the context, so that no sign-in has to run first; null means signed
 * out.
 */
const open = (user: AuthUser | null) =>
  renderInApp(
    <AuthContext value={{ user, initializing: false }}>
      <OnboardingScreen />
    </AuthContext>,
  );
const press = async (name: string | RegExp, role = 'button') =>
  userEvent.click(await screen.findByRole(role, { name }));
/**
 * Empties the list while reading it, so each call gives only the events since the call before.
 */
const events = () => tracked.splice(0).map(([name]) => name);

/**
 * PDF exports is ticked and then unticked, which leaves Staking and Tracking sessions, in that
 * order. The events expected in the first test depend on this.
 */
async function chooseFeatures() {
  await press('Get started');
  await press('Staking', 'checkbox');
  await press('PDF exports', 'checkbox');
  await press('Tracking sessions', 'checkbox');
  await press('PDF exports', 'checkbox');
  await press('Continue');
}

test('a new player gets a bankroll in the money of their country, and goes on only when signed in', async () => {
  // The faked clock has to run along with real time, because `userEvent` waits on a timer between
  // its steps and would hang on a clock that stands still.
  jest.useFakeTimers({ advanceTimers: true });
  const pause = () => act(() => jest.advanceTimersByTimeAsync(500));
  sources.locale = () => 'de-CH';
  open(null);
  // The flag is set by opening the screen, before any page has been left.
  expect(hasSeenOnboarding(store.getState())).toBe(true);
  expect(getDefaultBankroll(store.getState())?.currency).toBe('CHF');
  await chooseFeatures();
  expect(events()).toEqual([
    ...['ONBOARDING_INTRO_PAGE', 'ONBOARDING_FEATURELIST_PAGE', 'ONBOARDING_FEATURES_SELECTED'],
    ...['ONBOARDING_FEATURE_STAKING', 'ONBOARDING_FEATURE_TRACKING', 'ONBOARDING_TESTIMONIALS_PAGE'],
  ]);
  await press('Start your poker journey');

  await press('Continue with Google');
  expect(screen.getByText('Please accept the terms to sign in.')).toBeTruthy();
  expect(mockGoogle).not.toHaveBeenCalled();

  await pause();
  await press('I agree to the', 'checkbox');
  // The first round signs nobody in, so the page has to stay; the second brings a user, and only
  // then does it go back.
  for (const outcome of [undefined, ann]) {
    mockGoogle.mockResolvedValueOnce(outcome);
    await press('Continue with Google');
    await pause();
    expect(navigation.goBack).toHaveBeenCalledTimes(outcome ? 1 : 0);
  }
  jest.useRealTimers();
  // Google is pressed three times, yet its event and the final one are expected once each.
  expect(events()).toEqual(['ONBOARDING_LOGIN_PAGE', 'ONBOARDING_LOGIN_PAGE_GOOGLE', 'ONBOARDING_FINISH']);
});

test('who has sessions keeps the currency; who is signed in needs no login page', async () => {
  // Read before the screen opens, since a Swedish locale would suggest a currency of its own. The
  // session added below is what has to prevent the change.
  const before = getDefaultBankroll(store.getState())?.currency;
  sources.locale = () => 'sv-SE';
  store.dispatch(addSession(aSession()));
  open(ann);
  expect(getDefaultBankroll(store.getState())?.currency).toBe(before);
  await chooseFeatures();
  await press('Start your poker journey');
  expect(navigation.navigate).toHaveBeenCalledWith('HomeStack', { screen: 'Home' });
});

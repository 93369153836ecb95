/*
 * Builds the list of rows behind the developer tools, each with a label and what a press does. The
 * hook gathers navigation, dispatch and the other hooks at the top, and the rows only close over
 * them. Longer jobs stand as functions below it: copying the schedule, counting streaks, logging
 * the position and copying the token. Work that can fail in the background mostly ends in a log
 * line, so that a press leaves no unhandled rejection.
 */
import { getUpToDateAccessToken } from '@/api/apollo';
import { useTriggerCoachMutation } from '@/api/operations';
import { useProfile } from '@/api/profile';
import { syncSchedule, useMySchedule } from '@/api/schedule';
import { sources } from '@/domain/sources';
import { getStreakWeeks } from '@/domain/time';
import { CHANGELOG } from '@/i18n/addresses';
import { useSettingsStackNavigation } from '@/navigation';
import { copyText } from '@/platform/clipboard';
import { captureException } from '@/platform/crash-reports';
import { getPosition } from '@/platform/location';
import { log } from '@/platform/log';
import { developer } from '@/platform/settings';
import { cleanUpEmptyBankrolls } from '@/state/bankrolls';
import { runMigrations } from '@/state/device';
import { logRemoteConfig } from '@/state/remote-config';
import { addSessions, getSessions } from '@/state/sessions';
import {
  addStreakSaver,
  getWeeksStartOnMonday,
  loadDummy,
  resetStreaks,
  setDeveloperMode,
  setHideWrappedOnStatsScreen,
  setWeekStreaks,
} from '@/state/settings';
import { useAppDispatch } from '@/state/store';
import { resetStoryState } from '@/state/storyViews';
import type { AppThunk } from '@/state/types';
import { hapticSuccess } from '@/ui/buttons';
import { openLink } from '@/ui/device';
import type { Row } from '@/ui/settings';
import { showInAppNotification, showToast } from '@/ui/toast';
import { useGamePicker } from '@/views/pickers';
import { useSyncAll } from '../useSyncAll';
import { useEndpointChooser } from './endpoints';
import { generateRandomSessions } from './fakeRecords';
import { testBankroll } from './testBankroll';

/**
 * Shared by the example notification and both toasts; pressing one only writes to the log.
 */
const sample = { message: 'You have new unread notifications', onPress: () => log.info('test') };

export function useDeveloperRows(): Row[] {
  const { navigate } = useSettingsStackNavigation();
  const dispatch = useAppDispatch();
  const endpoint = useEndpointChooser();
  const gamePicker = useGamePicker();
  const syncAll = useSyncAll();
  const copySchedule = useCopySchedule();
  const [triggerCoach] = useTriggerCoachMutation();

  /** Sample records have the shape of older versions. Both steps are saved as one. */
  const addRecords = (action: Parameters<typeof dispatch>[0]) => () => {
    // The records must be in the store before the migrations run, or these would not find them.
    dispatch(action);
    dispatch(runMigrations());
  };
  const showOnboarding = () => {
    navigate('HomeStack', { screen: 'Home' });
    // The timer is not tied to this component, so onboarding opens even if the settings are gone
    // by then.
    setTimeout(() => navigate('LoginScreenOnboarding'), 1000);
  };
  // Takes the id when the rows are built and returns the handler for the press. A failed request
  // ends as a warning in the log.
  const callCoach = (botId: string) => () =>
    void triggerCoach({ variables: { input: { botId } } }).catch((error) => log.warn('No coach came', error));

  // The action for the dummy data is made while rendering, but the random sessions are made inside
  // the press handler, so each press adds ten new ones.
  return [
    {
      type: 'switch',
      label: 'Developer mode',
      value: true,
      // The switch can always show true, because these rows are drawn only while the mode is on.
      // Turning it off removes them all.
      onPress: () => void dispatch(setDeveloperMode(false)),
    },
    { label: 'Change API endpoint', details: endpoint.details, onPress: () => void endpoint.choose() },
    { label: 'Load dummy data', onPress: addRecords(loadDummy()) },
    { label: 'Add 10 random sessions', onPress: () => addRecords(addSessions(generateRandomSessions(10)))() },
    {
      label: 'View random profile',
      // With initial set to false, the stack keeps its own first screen under the profile, so
      // going back leads there.
      onPress: () =>
        navigate('SocialStack', {
          screen: 'PublicProfileScreen',
          params: { handle: developer.profileHandle },
          initial: false,
        }),
    },
    { label: 'Show onboarding', onPress: showOnboarding },
    { label: 'Show Stackory Wrapped 2023', onPress: () => navigate('StackoryWrapped') },
    {
      label: 'Throw an uncaught error',
      // Nothing here catches it, so it takes the path of a real crash in a handler, unlike the
      // next row, which hands its error straight to captureException.
      onPress: () => {
        throw new Error('Self thrown JS error from Settings.');
      },
    },
    {
      label: 'Capture a known error',
      onPress: () => captureException(new Error('Self captured JS error from Settings.')),
    },
    { label: 'View changelog', onPress: () => openLink(CHANGELOG) },
    { label: 'Log remote config to console', onPress: logRemoteConfig },
    {
      label: 'Reset wrapped button on stats',
      onPress: () => void dispatch(setHideWrappedOnStatsScreen(false)),
    },
    { label: 'Show example notification', onPress: () => showInAppNotification(sample) },
    { label: 'Sync schedule', onPress: copySchedule },
    { label: 'Show example error', onPress: () => showToast({ type: 'error', ...sample }) },
    { label: 'Reset streaks', onPress: () => dispatch(countStreaksAnew) },
    { label: 'Reset story state', onPress: resetStoryState },
    {
      label: 'Add streak saver',
      onPress: () => {
        // The new id gives each press a saver of its own.
        dispatch(addStreakSaver(`settings-debug-${sources.newId()}`));
        hapticSuccess();
      },
    },
    { label: 'Show example success', onPress: () => showToast({ type: 'success', ...sample }) },
    { label: 'LogLocation', onPress: () => void logPosition() },
    { label: 'Show testing select screen', onPress: () => navigate('OptionsModalScreen') },
    { label: 'Copy auth token', onPress: () => void copyToken() },
    {
      label: 'Show modal select',
      onPress: () => gamePicker.show({ onSelect: (game) => log.info('Chosen game', game) }),
    },
    { label: 'Test bankroll calculation', onPress: testBankroll },
    { label: 'Clear all bankrolls', onPress: () => dispatch(cleanUpEmptyBankrolls()) },
    { label: 'Force full sync', onPress: syncAll },
    {
      label: 'Trigger Coach DEV',
      onPress: callCoach(developer.coachIds.development),
    },
    {
      label: 'Trigger Coach PROD',
      onPress: callCoach(developer.coachIds.production),
    },
  ];
}

/** Without the plan there is nothing to copy: an empty one would clear the phone's calendar. */
function useCopySchedule() {
  // Until the profile has loaded there is no id, and a press does nothing.
  const { id, handle } = useProfile().data?.profile ?? {};
  const { playingDays } = useMySchedule();
  return () => {
    // What fails is logged there.
    if (id && playingDays) syncSchedule({ userId: id, handle }, playingDays).catch(() => undefined);
  };
}

const countStreaksAnew: AppThunk = (dispatch, getState) => {
  // Weeks are counted from Monday (1) or Sunday (0), as the player has set it, so the same
  // sessions can give different streaks.
  const weekStartsOn = getWeeksStartOnMonday(getState()) ? 1 : 0;
  // The reset has to come first, or it would undo the streaks that the next line works out from
  // the stored sessions.
  dispatch(resetStreaks());
  dispatch(setWeekStreaks(getStreakWeeks(getSessions(getState()), { weekStartsOn })));
};

async function logPosition() {
  try {
    // Without a position, for instance when permission is refused, the failure is logged as a
    // warning.
    log.info(JSON.stringify(await getPosition(), null, 4));
  } catch (error) {
    log.warn('The device tells no position', error);
  }
}

async function copyToken() {
  // Without a token the clipboard keeps what it had, and no vibration suggests success.
  const token = await getUpToDateAccessToken();
  if (!token) return;
  // Awaited, so that the success signal comes only once the text has been copied.
  await copyText(token);
  hapticSuccess();
}

import { useEffect } from 'react';
import { useAuthContext } from '@/api/auth';
import { sources } from '@/domain/sources';
import { appVersion } from '@/platform/settings';
import {
  addNotificationStackItem,
  COMPLETE_PROFILE_ID,
  CURRENT_WHATS_NEW_ID,
  getAllNotificationStates,
  hasLocationPermission,
  hasNotificationPermission,
  setNotificationStackItemReadForType,
} from '@/state/device';
import { getFinishedSessions } from '@/state/sessions';
import { addFavoriteTool, getFeedbackSectionAnswer, getInstallEpoch } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { withDelay } from './withDelay';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** Puts the app's own cards on the home screen's stack. The last one lies on top. */
export const NotificationStackEffect = withDelay(
  function NotificationStack() {
    useReleaseCard();
    usePermissionPrompt('notification-permission', useAppSelector(hasNotificationPermission), 7 * DAY);
    usePermissionPrompt('location-permission', useAppSelector(hasLocationPermission), 3 * DAY);
    useFeedbackQuestion();
    useWelcomeCard();
    return null;
  },
  { delay: 200 },
);

const isOlderThan = (epoch: number, age: number) => epoch < sources.now() - age;

function useReleaseCard() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!appVersion.startsWith(CURRENT_WHATS_NEW_ID)) return;
    dispatch(
      addNotificationStackItem(
        {
          type: 'regular',
          title: 'Staking PDF Reports',
          description:
            'You can now share staking reports as professional PDF documents. Open a report and tap the share button to try it out.',
        },
        { oneTimeId: 'whats-new-23-b', replaceInsteadOfSkip: true },
      ),
    );
  }, [dispatch]);
}

/** Comes back as long as the permission is missing, and goes by itself once it is there. */
function usePermissionPrompt(
  type: 'notification-permission' | 'location-permission',
  isAllowed: boolean,
  afterInstalling: number,
) {
  const dispatch = useAppDispatch();
  const prompts = useAppSelector(getAllNotificationStates).filter(({ item }) => item.type === type);
  const recent = prompts.find(({ addAt }) => !isOlderThan(addAt, 90 * DAY));
  const unread = prompts.find(({ readAt }) => !readAt);
  const installedAt = useAppSelector(getInstallEpoch);
  useEffect(() => {
    if (isAllowed) {
      if (unread) dispatch(setNotificationStackItemReadForType(type));
    } else if (!recent && !unread && isOlderThan(installedAt, afterInstalling)) {
      dispatch(addNotificationStackItem({ type }));
    }
  }, [dispatch, type, isAllowed, recent, unread, installedAt, afterInstalling]);
}

function useFeedbackQuestion() {
  const dispatch = useAppDispatch();
  const hasPlayedEnough = useAppSelector(getFinishedSessions).length >= 3;
  const hasAnswered = Boolean(useAppSelector(getFeedbackSectionAnswer));
  const installedAt = useAppSelector(getInstallEpoch);
  const stack = useAppSelector(getAllNotificationStates);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the stack asks again whether it is time.
  useEffect(() => {
    if (hasAnswered || !hasPlayedEnough || !isOlderThan(installedAt, 3 * DAY)) return;
    dispatch(addNotificationStackItem({ type: 'feedback' }, { oneTimeId: 'original-feedback-july-2025' }));
  }, [dispatch, hasAnswered, hasPlayedEnough, installedAt, stack]);
}

function useWelcomeCard() {
  const dispatch = useAppDispatch();
  const { user, initializing } = useAuthContext();
  useEffect(() => {
    const createdAt = Date.parse(user?.metadata.creationTime ?? '');
    if (!user || initializing || !(sources.now() - createdAt < 5 * MINUTE)) return;
    dispatch(
      addNotificationStackItem(
        {
          type: 'regular',
          title: 'Welcome to Stackory!',
          description: 'Setup your profile to get the most out of the app.',
          imageSource: 'chips',
          buttonText: "Let's get started →",
          deepLink: 'stackory://complete-profile',
          disableSkip: true,
        },
        { oneTimeId: COMPLETE_PROFILE_ID(user.uid), replaceInsteadOfSkip: true },
      ),
    );
    dispatch(addFavoriteTool('faq'));
  }, [dispatch, user, initializing]);
}

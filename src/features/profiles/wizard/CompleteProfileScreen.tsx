import { useEffect } from 'react';
import { View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { type UpdateProfileInput, useUpdateProfileMutation } from '@/api/operations';
import { useProfile } from '@/api/profile';
import { say } from '@/i18n/phrases';
import { type ScreenProps, useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { COMPLETE_PROFILE_ID, hasNotificationPermission, setNotificationStackItemRead } from '@/state/device';
import { requestNotificationsPermissions } from '@/state/permissions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Button, SafeTouchable, useOneAtATime } from '@/ui/buttons';
import { useFireworks } from '@/ui/celebration';
import { UsersThreeIcon } from '@/ui/icons';
import { AvoidKeyboard, useScreenBottomInset } from '@/ui/layout';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { showToast } from '@/ui/toast';
import { ErrorState, ListState, LoadingState, useReplaceAvatar } from '@/views/user';
import { ProgressBar, Slide } from './parts';
import { BioStep, DoneStep, FollowStep, HandleStep, NameStep, NotificationStep } from './steps';
import { useProfileTexts } from './useProfileTexts';
import { useSteps } from './useSteps';

const title = 'Complete Your Profile';

const steps = [
  { Content: NameStep, field: 'name', progress: 30 },
  { Content: HandleStep, field: 'handle', progress: 50 },
  { Content: BioStep, field: 'bio', progress: 75 },
  { Content: FollowStep, progress: 90 },
  { Content: NotificationStep, button: 'Enable notifications', progress: 100 },
  { Content: DoneStep, button: 'Done' },
] as const;
const FOLLOWING = 3;
const NOTIFICATIONS = 4;
const DONE = 5;

/** Leads a new player through their public profile. What a step saves stays, however the wizard is left. */
export function CompleteProfileScreen({ navigation }: ScreenProps<'CompleteProfile'>) {
  const styles = useStyles();
  const paddingBottom = useScreenBottomInset();
  const { data, loading, refetch } = useProfile('cache-and-network');
  const profile = data?.profile;
  const { texts, change, hasChanged } = useProfileTexts(profile);
  const { step, previous, goTo, isAt } = useSteps();
  const avatar = useReplaceAvatar();
  const { save, isSaving } = useSave();
  const isAllowed = useAppSelector(hasNotificationPermission);
  const { showFireworks } = useFireworks();
  const oneAtATime = useOneAtATime();
  useReadWelcomeCard(step === DONE);

  const { Content, ...current } = steps[step]!;
  const field = 'field' in current ? current.field : undefined;
  const isMissing = (field === 'name' || field === 'handle') && !texts[field].trim();

  const celebrate = () => {
    goTo(DONE);
    showFireworks();
  };
  const onNextPress = oneAtATime(async () => {
    if (field) {
      // What was typed meanwhile isn't saved yet: the step stays for it.
      if ((await save({ [field]: texts[field] })) && isAt(step) && !hasChanged(field)) goTo(step + 1);
    } else if (step === FOLLOWING) {
      if (isAllowed) celebrate();
      else goTo(NOTIFICATIONS);
    } else if (step === NOTIFICATIONS) {
      await askForNotifications();
      if (isAt(step)) celebrate();
    } else {
      track('COMPLETE_PROFILE_SCREEN_COMPLETED');
      navigation.goBack();
    }
  });
  const goBack = () => goTo(step - 1);

  return (
    <ScreenContainer
      white
      wide
      withBackButton
      onClose={step === 0 ? navigation.goBack : goBack}
      testID="CompleteProfileScreen"
    >
      <ScreenTitle>{title}</ScreenTitle>
      {'progress' in current && <ProgressBar label={title} percent={current.progress} />}
      {!profile && <NoProfile isLoading={loading} onRetry={refetch} />}
      {profile && (
        <>
          <View style={styles.content}>
            <Slide key={step} from={Math.sign(step - previous) * 400}>
              <Content {...{ texts, change, avatar }} isCompany={Boolean(profile.company)} />
            </Slide>
          </View>
          <AvoidKeyboard keyboardVerticalOffset={-48}>
            <View style={[styles.bottom, { paddingBottom }]}>
              <View style={styles.buttons}>
                {step > 0 && step < DONE && (
                  <Button
                    small
                    noFullWidth
                    type="secondary"
                    accessibilityLabel={say('Back')}
                    text="←"
                    onPress={goBack}
                  />
                )}
                <Button
                  noFullWidth
                  text={'button' in current ? current.button : 'Continue'}
                  disabled={isMissing}
                  loading={isSaving || avatar.isSaving}
                  onPress={() => void onNextPress()}
                  style={styles.next}
                />
              </View>
              {step === NOTIFICATIONS && (
                <SafeTouchable hitSlop={8} style={styles.skip} onPress={() => goTo(DONE)}>
                  <Text small color="general.textColorLight">
                    Skip
                  </Text>
                </SafeTouchable>
              )}
            </View>
          </AvoidKeyboard>
        </>
      )}
    </ScreenContainer>
  );
}

function NoProfile({ isLoading, onRetry }: { isLoading: boolean; onRetry: () => void }) {
  const { navigate } = useHomeNavigation();
  const { user, initializing } = useAuthContext();
  if (isLoading || initializing) return <LoadingState />;
  if (user) return <ErrorState onRetry={onRetry} />;
  return (
    <ListState Icon={UsersThreeIcon} title="You need to be signed in to complete your profile.">
      <Button small noFullWidth text="Sign in" onPress={() => navigate('LoginScreen')} />
    </ListState>
  );
}

function useSave() {
  const [updateProfile, { loading: isSaving }] = useUpdateProfileMutation();
  /** Answers whether it worked; the player is told when it didn't. */
  const save = async (input: UpdateProfileInput) => {
    try {
      await updateProfile({ variables: { input } });
      return true;
    } catch (error) {
      log.warn('The profile was not saved', error);
      const isTaken = error instanceof Error && error.message.includes('already taken');
      showToast({
        type: 'error',
        title: isTaken ? 'Handle already taken' : 'Error updating profile',
        message: isTaken
          ? 'Please try a different handle.'
          : 'Make sure you have an active internet connection.',
      });
      return false;
    }
  };
  return { save, isSaving };
}

/** The wizard goes on whatever the answer. */
async function askForNotifications() {
  try {
    await requestNotificationsPermissions(true);
    await new Promise((done) => setTimeout(done, 50));
  } catch (error) {
    log.warn('The player could not be asked for notifications', error);
  }
}

/** The home screen stops to ask for what is done. */
function useReadWelcomeCard(isDone: boolean) {
  const dispatch = useAppDispatch();
  const uid = useAuthContext().user?.uid;
  useEffect(() => {
    if (isDone && uid) dispatch(setNotificationStackItemRead(COMPLETE_PROFILE_ID(uid)));
  }, [dispatch, isDone, uid]);
}

const useStyles = makeStyles(() => ({
  content: { flex: 1, alignSelf: 'stretch', overflow: 'hidden' },
  bottom: { gap: 12, paddingTop: 12, paddingHorizontal: 20 },
  buttons: { flexDirection: 'row', gap: 8 },
  next: { flex: 1 },
  skip: { alignSelf: 'center' },
}));

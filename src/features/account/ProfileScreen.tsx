/*
 * Loads the profile, lets the player edit it and saves it from a bar below the form. The form hook
 * holds the last known saved values beside the typed ones; their difference enables the save
 * button, and new values from the server move the saved side. The e-mail's verification runs
 * separately from the form, through the signed-in user and not the profile.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { reloadUser, Strings, sendVerificationEmail } from '@/api/account';
import { useAuthContext } from '@/api/auth';
import { type ProfileFragmentFragment as Profile, useUpdateProfileMutation } from '@/api/operations';
import { useProfile } from '@/api/profile';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { captureException } from '@/platform/crash-reports';
import { log } from '@/platform/log';
import { Button, ButtonRow, hapticSuccess } from '@/ui/buttons';
import { ErrorState, SmallError } from '@/ui/cards';
import { Form, useForm } from '@/ui/forms';
import { useFocusOnFault } from '@/ui/inputs';
import { SettingsLoadingItem, SettingsSection } from '@/ui/rows';
import { FullScreenLoader, KeyboardAvoidingScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { SettingsProfileItem } from '@/views/user';
import { ProfileFields } from './profile/ProfileFields';
import { useProfileMenu } from './profile/useProfileMenu';
import { getValidationSchema, isSame, toValues } from './profile/values';
import { useVerificationOnReturn } from './useVerificationOnReturn';

export function ProfileScreen() {
  const navigation = useHomeNavigation();
  const { user } = useAuthContext();
  // Cached data may be there while the network is still asked, so the loading row and the form can
  // show together. An error replaces nothing that is already on screen: it appears only without a
  // profile.
  const { data, loading, error, refetch } = useProfile('cache-and-network');
  const profile = data?.profile;
  const { openMenu, isDeleting } = useProfileMenu(profile?.handle);
  const form = useProfileForm(profile);
  useVerificationOnReturn();

  return (
    <>
      <ScreenContainer
        withBackButton
        onClose={navigation.goBack}
        onMorePress={user ? openMenu : undefined}
        testID="ProfileScreen"
      >
        <ScreenTitle>{t('Settings.profile')}</ScreenTitle>
        <KeyboardAvoidingScreenBody extraHeight={200} paddingBottom={16}>
          <SettingsSection compact>
            <SettingsProfileItem borderSize={0} />
          </SettingsSection>
          {user && !user.emailVerified && <Verification />}
          {loading && <SettingsLoadingItem />}
          {error && !profile && <ErrorState onRetry={refetch} />}
          {profile && (
            <Form state={form.state}>
              <ProfileFields handle={form.values.handle} />
            </Form>
          )}
        </KeyboardAvoidingScreenBody>
        {profile && <SaveBar {...form} />}
      </ScreenContainer>
      {isDeleting && <FullScreenLoader />}
    </>
  );
}

/**
 * Switches between two buttons: first one that sends the mail, then, once it is sent, one that
 * checks whether the link was followed. The parent shows this section only while the address is
 * unverified.
 */
function Verification() {
  const styles = useStyles();
  const [isSent, setIsSent] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const send = async () => {
    setIsSending(true);
    setHasFailed(false);
    try {
      await sendVerificationEmail();
      setIsSent(true);
    } catch (error) {
      log.warn('No verification e-mail was sent', error);
      captureException(error);
      setHasFailed(true);
    } finally {
      setIsSending(false);
    }
  };
  // Reloading the user can end this section altogether. If the address is still unverified,
  // clearing isSent brings back the button that sends another mail.
  const check = async () => {
    await reloadUser();
    setIsSent(false);
  };

  return (
    <View style={styles.verification}>
      {isSent && (
        <Text small color="general.textColorLight">
          {Strings.Profile.SendVerificationEmailSuccess}
        </Text>
      )}
      <SmallError text={hasFailed && Strings.Profile.SendVerificationEmailError} />
      {isSent ? (
        <Button text={t('ProfileScreen.checkVerification')} onPress={() => void check()} />
      ) : (
        <Button
          type="secondary"
          text={t('ProfileScreen.resendVerificationEmail')}
          loading={isSending}
          disabled={isSending}
          onPress={() => void send()}
        />
      )}
    </View>
  );
}

/**
 * Ties three things together: the saved values taken from the profile, the check built for the
 * saved handle, and the form itself. The profile is undefined at first, so the hook also has to
 * work before anything is loaded.
 */
function useProfileForm(profile: Profile | undefined) {
  const [saved, setSaved] = useState(() => toValues(profile));
  // A new picture or follower leaves alone what is being typed.
  const current = toValues(profile);
  // Setting state during rendering makes React start over at once with the new values. The
  // comparison is what ends this: after the update both sides are the same. Without it, every
  // render would ask for another.
  if (!isSame(saved, current)) setSaved(current);

  const originalUsername = saved.handle;
  // Kept in state so that the form gets the same check on each render. It is rebuilt only when the
  // saved handle changes: after a rename from "ann" to "bob" is saved, the check has to take "bob"
  // as the original.
  const [schema, setSchema] = useState(() => ({
    originalUsername,
    check: getValidationSchema({ originalUsername }),
  }));
  if (schema.originalUsername !== originalUsername) {
    setSchema({ originalUsername, check: getValidationSchema({ originalUsername }) });
  }
  const { state, values, errors, checkAll, restart } = useForm({
    initialValues: saved,
    validate: schema.check,
  });

  const [updateProfile] = useUpdateProfileMutation();
  const [isSaving, setIsSaving] = useState(false);
  // Holds back the faults of the fields from the bar until the first attempt to save, so that
  // nobody is scolded while still typing.
  const [hasTried, setHasTried] = useState(false);
  const [saveError, setSaveError] = useState<string>();

  const focusOnFault = useFocusOnFault();
  const save = async () => {
    Keyboard.dismiss();
    setSaveError(undefined);
    setHasTried(true);
    setIsSaving(true);
    try {
      // Returning from inside the try still runs the finally block, so the button stops loading.
      // hasTried stays true, which keeps the first fault visible in the bar.
      if (!(await checkAll())) return focusOnFault();
      // The saved values are not set here. They follow when the profile itself changes, and only
      // then does isChanged turn false.
      await updateProfile({ variables: { input: values } });
      setHasTried(false);
      hapticSuccess();
    } catch (error) {
      setSaveError(error instanceof Error ? error.message : Strings.Profile.GeneralUpdateProfileError);
      captureException(error);
    } finally {
      setIsSaving(false);
    }
  };
  // Clears both sources of the bar's message, the failed save and the faults of the fields, as
  // neither applies to the restored values.
  const discard = () => {
    restart();
    setHasTried(false);
    setSaveError(undefined);
  };
  return {
    state,
    values,
    isChanged: !isSame(values, saved),
    isSaving,
    // The field itself may be out of sight.
    error: saveError ?? (hasTried ? Object.values(errors).find(Boolean) : undefined),
    save,
    discard,
  };
}

/**
 * Derived from the hook, so a changed result there shows up here as a type error.
 */
type SaveBarProps = Pick<
  ReturnType<typeof useProfileForm>,
  'isChanged' | 'isSaving' | 'error' | 'save' | 'discard'
>;

function SaveBar({ isChanged, isSaving, error, save, discard }: SaveBarProps) {
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      <SmallError text={error} />
      <ButtonRow>
        <Button type="secondary" text={t('Common.discardChanges')} onPress={discard} />
        <Button
          text={t('Common.saveChanges')}
          disabled={!isChanged || isSaving}
          loading={isSaving}
          onPress={() => void save()}
        />
      </ButtonRow>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  verification: { width: '100%', gap: 8, marginBottom: 16 },
  bar: { width: '100%', gap: 8, paddingVertical: 12 },
}));

/*
 * Provides the bodies of the login views: the choice of ways in, log in, sign up and password
 * reset. They don't switch views themselves but ask their owner to through onSetRoute. The three
 * forms share Section for the layout and useRequest for running a call and keeping its error. Log
 * in and sign up reach useRequest through useCredentials, which adds the two fields and the check
 * that both are filled.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { login, resetPassword, Strings, signInWithGoogle, signup } from '@/api/account';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { log } from '@/platform/log';
import { Button, SafeTouchable, useBusy } from '@/ui/buttons';
import { ArrowLeftIcon, EnvelopeSimpleIcon, LockSimpleIcon } from '@/ui/icons';
import { ErrorText, Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { Buttons, EmailButton, GoogleButton } from './buttons';
import { getFirbaseReadableErrorMessage } from './errors';
import { TextInput } from './TextInput';

export type LoginView = 'default' | 'signin' | 'signup' | 'passwordReset';

interface SectionProps {
  onSetRoute: (view: LoginView) => void;
}

export const DefaultSection = ({ onSetRoute }: SectionProps) => (
  <Buttons>
    <GoogleButton
      prefixCopy={t('Settings.continueWith')}
      onPress={() => void signInWithGoogle().catch((error) => log.warn('Google sign-in failed', error))}
    />
    <EmailButton prefixCopy="Sign up with" onPress={() => onSetRoute('signup')} />
    <EmailButton prefixCopy="Log in with" hideIcon onPress={() => onSetRoute('signin')} />
  </Buttons>
);

export function EmailLogInSection({ onSetRoute }: SectionProps) {
  // The two field bundles go to the inputs, and what is left (loading, error and onSubmit) goes to
  // Section in one spread.
  const { email, password, ...request } = useCredentials(login);
  return (
    <Section
      title="Log in"
      submit="Log in"
      {...request}
      onBack={() => onSetRoute('default')}
      link="Forgot your password?"
      onLink={() => onSetRoute('passwordReset')}
    >
      <TextInput {...email} placeholder="Email" />
      <TextInput {...password} placeholder="Password" autoComplete="current-password" />
    </Section>
  );
}

export function EmailSignUpSection({ onSetRoute }: SectionProps) {
  const { email, password, ...request } = useCredentials(signup);
  return (
    <Section
      title="Sign up"
      submit="Sign up"
      {...request}
      onBack={() => onSetRoute('default')}
      link="Already have an account?"
      onLink={() => onSetRoute('default')}
    >
      <TextInput {...email} placeholder="Your email address" />
      <TextInput {...password} placeholder="Choose a password" autoComplete="new-password" />
    </Section>
  );
}

/**
 * Needs no password, so it uses useRequest directly and keeps its own email, which starts empty on
 * each mount.
 */
export function ForgotPasswordSection({ onSetRoute }: SectionProps) {
  const [email, setEmail] = useState('');
  const [isSent, setIsSent] = useState(false);
  const { send, ...request } = useRequest();
  const onSubmit = () => {
    // Takes away the success text of an earlier reset, so that a second attempt which fails
    // doesn't show success and an error together.
    setIsSent(false);
    // The flag is set after the await and inside the function given to send. A rejected reset
    // therefore skips it and ends as error text instead.
    void send(async () => {
      await resetPassword(email);
      setIsSent(true);
    });
  };
  return (
    <Section
      title="Password reset"
      submit="Reset password"
      {...request}
      success={isSent && Strings.Profile.PasswordResetEmailSent}
      onSubmit={onSubmit}
      onBack={() => onSetRoute('signin')}
      link="Back to login"
      onLink={() => onSetRoute('signin')}
    >
      <TextInput
        {...emailField}
        value={email}
        onValueChange={setEmail}
        onSubmit={onSubmit}
        placeholder="Email"
      />
    </Section>
  );
}

/**
 * Spread before the form's own value and handlers, so those are added to it. The const assertion
 * keeps 'email-address' and 'email' as literal types, which would otherwise widen to string.
 */
const emailField = {
  Icon: EnvelopeSimpleIcon,
  autoFocus: true,
  keyboardType: 'email-address',
  autoComplete: 'email',
} as const;

/** One request at a time, and what the identity service says when it refuses. */
function useRequest() {
  // Undefined means that there is nothing to report.
  const [error, setError] = useState<string>();
  const { isBusy: loading, oneAtATime } = useBusy();
  // Each attempt first clears the last message, then waits for the request. A rejection of the
  // request is caught here and becomes state, which is why callers can drop the promise with void.
  const send = oneAtATime(async (request: () => Promise<unknown>) => {
    setError(undefined);
    try {
      await request();
    } catch (failure) {
      // The cast is for the type checker alone. With the code "x/y" and the message "[x/y] Wrong
      // password." the player reads "Wrong password.", and without a message a general text.
      setError(getFirbaseReadableErrorMessage(failure as Error));
    }
  });
  return { loading, error, setError, send };
}

/**
 * Keeps the state of an email and password form. The API call comes in as enter, so log in and
 * sign up share everything here but that argument. Both inputs get the same onSubmit as the
 * button, so submitting from either field runs the same check.
 */
function useCredentials(enter: (email: string, password: string) => Promise<unknown>) {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const { loading, error, setError, send } = useRequest();
  const onSubmit = () => {
    // An empty field stops the attempt before any request. The text for that goes into the same
    // error state as a refusal, so the next request that starts clears it.
    if (email && password) void send(() => enter(email, password));
    else setError(Strings.Profile.NoEmailOrPassword);
  };
  return {
    loading,
    error,
    onSubmit,
    email: { ...emailField, value: email, onValueChange: setEmail, onSubmit },
    password: {
      Icon: LockSimpleIcon,
      type: 'password',
      value: password,
      onValueChange: setPassword,
      onSubmit,
    } as const,
  };
}

interface FrameProps {
  title: string;
  children: ReactNode;
  error?: string;
  /**
   * False is allowed so that a caller can write a condition followed by && and the text.
   */
  success?: string | false;
  loading: boolean;
  submit: string;
  onSubmit: () => void;
  onBack: () => void;
  link: string;
  onLink: () => void;
}

/** A title, fields, what came of them, and the ways on and back. */
function Section({ title, children, error, success, link, onLink, ...actions }: FrameProps) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Text bold large accessibilityRole="header" style={styles.centred}>
        {title}
      </Text>
      {children}
      <ErrorText regular style={styles.centred}>
        {error}
      </ErrorText>
      {success && <Text style={styles.centred}>{success}</Text>}
      <View style={styles.row}>
        <SafeTouchable accessibilityLabel={say('Back')} style={styles.back} onPress={actions.onBack}>
          <ArrowLeftIcon size={20} color={styles.backIcon.color} />
        </SafeTouchable>
        <Button
          text={actions.submit}
          loading={actions.loading}
          onPress={actions.onSubmit}
          style={styles.submit}
        />
      </View>
      <SafeTouchable accessibilityRole="link" style={styles.link} onPress={onLink}>
        <Text style={styles.linkText}>{link}</Text>
      </SafeTouchable>
    </View>
  );
}

/**
 * backIcon is not applied as a style. It carries the theme's colour to the arrow, which takes its
 * colour as a prop.
 */
const useStyles = makeStyles((theme) => ({
  section: { width: '100%', gap: 12 },
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row', gap: 8, width: '100%' },
  back: {
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: theme.button.secondary.background,
  },
  backIcon: { color: theme.button.secondary.text },
  submit: { flex: 1 },
  link: { alignSelf: 'center', padding: 8 },
  linkText: { color: theme.subtleTextColor, textAlign: 'center' },
}));

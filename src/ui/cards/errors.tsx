import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '@/i18n';
import { Button } from '../buttons';
import { WarningCircleIcon } from '../icons';
import { ErrorText, Text } from '../text';
import { makeStyles, useTheme } from '../theme';

interface SmallErrorProps {
  text?: string | false;
  largeIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A red line under a field or in a section. */
export function SmallError({ text, largeIcon, style }: SmallErrorProps) {
  const styles = useStyles();
  const { errorColor } = useTheme().general;
  return (
    <View style={[text ? styles.line : styles.silent, style]}>
      {text && <WarningCircleIcon size={largeIcon ? 24 : 17} weight="fill" color={errorColor} />}
      <View style={styles.text}>
        <ErrorText small>{text}</ErrorText>
      </View>
    </View>
  );
}

type Retry = () => unknown;

/** What fails again says so where it failed before. */
export function RetryButton({ onRetry }: { onRetry: Retry }) {
  const retry = async () => onRetry();
  const onPress = () => void retry().catch(() => undefined);
  return <Button small noFullWidth type="secondary" text={t('Common.tryAgain')} onPress={onPress} />;
}

interface ErrorStateProps {
  title?: string;
  text?: string;
  onRetry?: Retry;
  /** Other ways out. */
  children?: ReactNode;
}

/** Stands in for a list or a section that could not be loaded. */
export function ErrorState({ title, text, onRetry, children }: ErrorStateProps) {
  const styles = useStyles();
  return (
    <View accessibilityRole="alert" style={styles.box}>
      <Text bold style={styles.centred}>
        {title ?? t('Common.somethingWentWrong')}
      </Text>
      {text && (
        <Text small style={styles.centred}>
          {text}
        </Text>
      )}
      {onRetry && <RetryButton onRetry={onRetry} />}
      {children}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  line: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
  silent: { position: 'absolute' },
  box: {
    width: '100%',
    alignItems: 'center',
    gap: 12,
    padding: 20,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.errorState.border,
    backgroundColor: theme.errorState.background,
  },
  centred: { textAlign: 'center' },
}));

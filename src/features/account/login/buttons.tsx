/*
 * Draws the outlined buttons that lead into an account and the column that spaces them.
 * GoogleButton and EmailButton add a name and a picture to the caller's props and leave the rest
 * to WayIn. It keeps no state: loading and disabled come from the caller, and neither sets the
 * other.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '@/i18n';
import { SafeTouchable } from '@/ui/buttons';
import { EnvelopeSimpleIcon, Spinner } from '@/ui/icons';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { GoogleLogo } from './GoogleLogo';

interface Props {
  onPress: () => void;
  prefixCopy?: string;
  loading?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const GoogleButton = (props: Props) => (
  <WayIn {...props} name="Google" picture={<GoogleLogo size={20} />} />
);

export const EmailButton = ({ hideIcon, ...props }: Props & { hideIcon?: boolean }) => (
  <WayIn {...props} name="Email" picture={!hideIcon && <EnvelopeSimpleIcon size={20} color="#000" />} />
);

function WayIn({ name, picture, prefixCopy, ...props }: Props & { name: string; picture: ReactNode }) {
  const { colors, listBorderColor } = useTheme();
  // The same string is the visible text and the name for screen readers, so the button keeps its
  // name while the spinner replaces the text. A prefix of "Log in with" and the name "Email" give
  // "Log in with Email".
  const label = `${prefixCopy ?? t('Settings.signInWith')} ${name}`;
  return (
    <SafeTouchable
      accessibilityLabel={label}
      aria-busy={Boolean(props.loading)}
      disabled={props.disabled}
      onPress={props.onPress}
      style={[
        styles.button,
        { borderColor: listBorderColor },
        props.disabled && styles.disabled,
        props.style,
      ]}
    >
      <View style={styles.picture}>{picture}</View>
      {props.loading ? (
        <Spinner size="small" color={colors.gray700} />
      ) : (
        <Text medium style={{ color: colors.gray700 }}>
          {label}
        </Text>
      )}
    </SafeTouchable>
  );
}

export const Buttons = ({ children }: { children: ReactNode }) => (
  <View style={styles.buttons}>{children}</View>
);

/**
 * The picture is positioned absolutely, out of the layout, so the label stays centred on the full
 * width with or without an icon.
 */
const styles = StyleSheet.create({
  button: {
    width: '100%',
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    backgroundColor: '#fff',
  },
  disabled: { opacity: 0.5 },
  picture: { position: 'absolute', left: 12 },
  buttons: { width: '100%', alignItems: 'center', gap: 8 },
});

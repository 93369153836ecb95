import { StyleSheet, View } from 'react-native';
import { useProfile } from '@/api/profile';
import { Spinner } from '../icons';
import { useTheme } from '../theme';
import { AvatarCircle } from './AvatarCircle';

interface AvatarProps {
  /** The signed-in user's own picture unless given. */
  url?: string | null;
  withoutProfileFallback?: boolean;
  size?: number;
  XL?: boolean;
  small?: boolean;
  withBorder?: boolean;
  online?: boolean;
  loading?: boolean;
  withoutMargin?: boolean;
}

/** The signed-in user's picture; it can't be pressed. */
export function Avatar({ url, size, XL, small, withBorder, loading, ...props }: AvatarProps) {
  const theme = useTheme();
  const own = useProfile().data?.profile.avatarUrl;
  return (
    <AvatarCircle
      url={url ?? (props.withoutProfileFallback ? undefined : own)}
      size={size ?? (XL ? 100 : small ? 28 : 44)}
      borderWidth={withBorder ? 1 : 0}
      borderColor={theme.home.avatarBorder}
      showGreenDot={props.online}
      style={!props.withoutMargin && styles.margin}
    >
      {loading && (
        <View style={styles.spinner}>
          <Spinner color="#fff" />
        </View>
      )}
    </AvatarCircle>
  );
}

const styles = StyleSheet.create({
  margin: { marginRight: 8 },
  spinner: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});

import { View } from 'react-native';
import { usePaddedSafeAreaInsets } from '../layout';
import { Text } from '../text';
import { makeStyles } from '../theme';
import { NotificationToast } from './NotificationToast';
import { show } from './notices';

export interface ToastOptions {
  type?: 'success' | 'error';
  title?: string;
  message?: string;
  onPress?: () => void;
}

/** Tells at the top of the screen how an operation went. */
export function showToast({ onPress, ...toast }: ToastOptions) {
  show(<Band {...toast} />, onPress);
}

/** Shows a message that came while the app is open. */
export function showInAppNotification({
  title = 'Stackory',
  message,
  onPress,
}: Pick<ToastOptions, 'title' | 'message' | 'onPress'>) {
  show(<NotificationToast title={title} description={message} />, onPress);
}

function Band({ type, title, message }: ToastOptions) {
  const styles = useStyles();
  const { top } = usePaddedSafeAreaInsets();
  return (
    <View style={[styles.band, type === 'error' && styles.error, { paddingTop: top + 12 }]}>
      {title && (
        <Text bold white style={styles.line}>
          {title}
        </Text>
      )}
      {message && (
        <Text white style={styles.line}>
          {message}
        </Text>
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  band: { gap: 2, paddingHorizontal: 20, paddingBottom: 14, backgroundColor: theme.colors.green },
  error: { backgroundColor: theme.colors.red100 },
  line: { textAlign: 'center' },
}));

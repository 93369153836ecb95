import { View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { getTitleForSession } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { say } from '@/i18n/phrases';
import { useHomeNavigation } from '@/navigation';
import { SafeTouchable } from '@/ui/buttons';
import { CameraIcon, CaretRightIcon, PlusIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

const BUTTON_SIZE = 34;

interface Props {
  session: Session;
  onOpen: (params?: { openAddButton: true }) => void;
}

/** The running session, at hand wherever the player is. */
export function LiveBanner({ session, onOpen }: Props) {
  const styles = useStyles();
  const { white } = useTheme().colors;
  const { user } = useAuthContext();
  const navigation = useHomeNavigation();
  return (
    <View>
      <SafeTouchable
        style={[styles.banner, user && styles.besideButtons]}
        testID="LiveBanner"
        onPress={() => onOpen()}
      >
        <View style={styles.dot} />
        {/* Like the tabs below it, it leaves the screen its room when letters are large. */}
        <Text medium white numberOfLines={1} maxFontSizeMultiplier={1.4} style={styles.title}>
          Live {getTitleForSession(session)}
        </Text>
        {!user && <CaretRightIcon size={16} color={white} />}
      </SafeTouchable>
      {/* Screen readers don't find a button within a button, so these lie on the bar. */}
      {user && (
        <View style={styles.buttons}>
          <SafeTouchable
            accessibilityLabel={say('Post a picture')}
            style={styles.button}
            hitSlop={6}
            onPress={() => navigation.navigate('CreatePost', { session, openCamera: true })}
          >
            <CameraIcon size={18} color={white} />
          </SafeTouchable>
          <SafeTouchable
            accessibilityLabel={say('Add to the session')}
            style={styles.button}
            hitSlop={6}
            onPress={() => onOpen({ openAddButton: true })}
          >
            <PlusIcon size={18} color={white} />
          </SafeTouchable>
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ liveSessionBanner: colors }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 16,
    backgroundColor: colors.background,
  },
  dot: {
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: colors.online.border,
    backgroundColor: colors.online.background,
  },
  title: { flex: 1 },
  besideButtons: { paddingRight: 16 + 2 * (BUTTON_SIZE + 10) },
  buttons: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    pointerEvents: 'box-none',
  },
  button: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: colors.button,
  },
}));

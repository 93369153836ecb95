/*
 * Draws a player's avatar with the story ring, the handle below it and, if asked for, a badge on
 * the ring's lower right. The press on the avatar and the press on the add badge go to separate
 * callbacks. Sizes are worked out from the avatar size plus the ring, so the small and the large
 * form share one layout.
 */
import { View } from 'react-native';
import { say } from '@/i18n/phrases';
import { AvatarCircle } from '@/ui/avatar';
import { SafeTouchable } from '@/ui/buttons';
import { Icon, PlusIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

export const STORY_AVATAR_SIZE = 60;
const STORY_AVATAR_SIZE_SMALL = 40;
/** The ring makes the picture larger by this much. */
const RING = 9;

interface StoryAvatarProps {
  handle: string | null;
  avatarUrl: string | null;
  /**
   * Without items the avatar can't be pressed. The add badge lies outside that touchable and still
   * works, so a player with no story yet can begin one.
   */
  hasItems: boolean;
  hasNewItems: boolean;
  onPress: () => void;
  /** Offers to add to the story. */
  onAddPress?: () => void;
  small?: boolean;
  isSuggested?: boolean;
}

export function StoryAvatar({ handle, avatarUrl, hasItems, hasNewItems, ...props }: StoryAvatarProps) {
  const styles = useStyles();
  // The whole is 60 + 9 = 69 wide, or 40 + 9 = 49 when small. A longer handle is cut to that
  // width.
  const size = props.small ? STORY_AVATAR_SIZE_SMALL : STORY_AVATAR_SIZE;
  return (
    <View style={{ width: size + RING }}>
      <SafeTouchable disabled={!hasItems} style={styles.column} onPress={props.onPress}>
        <AvatarCircle url={avatarUrl} size={size} showStoryBorder storyHasNewItems={hasNewItems} />
        <Text mini numberOfLines={1} maxFontSizeMultiplier={1.4}>
          {handle}
        </Text>
      </SafeTouchable>
      {props.onAddPress && (
        <SafeTouchable
          accessibilityLabel={say('Add a post')}
          hitSlop={6}
          style={[styles.badge, styles.add, { top: size + RING - BADGE }]}
          onPress={props.onAddPress}
        >
          <PlusIcon size={12} weight="bold" color="#fff" />
        </SafeTouchable>
      )}
      {props.isSuggested && (
        <View pointerEvents="none" style={[styles.badge, styles.public, { top: size + RING - BADGE }]}>
          <Icon name="Public" size={14} color="#fff" />
        </View>
      )}
    </View>
  );
}

/**
 * The badge's top is size + RING - BADGE, so 69 - 22 = 47, or 27 when small. This sets its lower
 * edge level with the ring's, whatever height the handle takes below. The component may use the
 * constant above this line because it runs after the module has loaded.
 */
const BADGE = 22;

const useStyles = makeStyles((theme) => ({
  column: { alignItems: 'center', gap: 4 },
  badge: {
    position: 'absolute',
    right: 0,
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    borderWidth: 2,
    borderColor: theme.backgroundColor,
    alignItems: 'center',
    justifyContent: 'center',
  },
  add: { backgroundColor: theme.colors.purple },
  public: { backgroundColor: theme.colors.gray600 },
}));

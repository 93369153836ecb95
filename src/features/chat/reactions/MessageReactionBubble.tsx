import { say } from '@/i18n/phrases';
import { Touchable } from '@/ui/buttons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import type { ChatMessageItem } from '../types';
import { summarizeReactions } from './reactors';

interface MessageReactionBubbleProps {
  likes: ChatMessageItem['likes'];
  onPress: () => void;
}

/** How a message was received. */
export function MessageReactionBubble({ likes, onPress }: MessageReactionBubbleProps) {
  const styles = useStyles();
  const { emojis, total } = summarizeReactions(likes);
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={`${say('React')}: ${emojis.join(' ')} ${total}`}
      activeOpacity={0.7}
      hitSlop={6}
      style={styles.pill}
      onPress={onPress}
    >
      {emojis.map((emoji) => (
        <Text key={emoji} allowFontScaling={false} style={styles.emoji}>
          {emoji}
        </Text>
      ))}
      <Text mini medium allowFontScaling={false} color="general.textColorLight">
        {total}
      </Text>
    </Touchable>
  );
}

const useStyles = makeStyles((theme) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 24,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: theme.chat.emojiBubble.background,
  },
  emoji: { fontSize: 12, lineHeight: 16 },
}));

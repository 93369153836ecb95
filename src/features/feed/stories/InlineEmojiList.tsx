/*
 * Draws a dark panel with three centred rows of round emoji buttons, the last place in the top row
 * being a plus button. It keeps no state and sends nothing: a press hands the emoji to the parent,
 * and the plus asks the parent to open the full picker.
 */
import { View } from 'react-native';
import { say } from '@/i18n/phrases';
import { SafeTouchable } from '@/ui/buttons';
import { PlusIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

/**
 * The rows are drawn in reverse, so this one ends up at the bottom. The first emoji of a row is
 * the row's key and each emoji is its button's key, so neither may repeat.
 */
const ROW_1 = ['❤️', '👍', '🍀', '🚀', '🔥'];
const ROW_2 = ['😂', '😮‍💨', '🫠', '🙏', '💪'];
/**
 * Holds four, because the plus button fills the fifth place. Thus all rows are equally wide: 5 ×
 * 48 + 4 × 12 = 288.
 */
const ROW_3 = ['👨‍🍳', '🤑', '🏆', '🎣'];

interface InlineEmojiListProps {
  onEmojiPress: (emoji: string) => void;
  onOpenReactionPicker: () => void;
}

/** The reactions that fit most stories. */
export function InlineEmojiList({ onEmojiPress, onOpenReactionPicker }: InlineEmojiListProps) {
  const styles = useStyles();
  return (
    <View style={styles.panel}>
      {[ROW_3, ROW_2, ROW_1].map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map((emoji) => (
            <SafeTouchable
              key={emoji}
              accessibilityLabel={emoji}
              style={styles.button}
              onPress={() => onEmojiPress(emoji)}
            >
              <Text allowFontScaling={false} style={styles.emoji}>
                {emoji}
              </Text>
            </SafeTouchable>
          ))}
          {row === ROW_3 && (
            <SafeTouchable
              accessibilityLabel={say('Add a reaction')}
              style={styles.button}
              onPress={onOpenReactionPicker}
            >
              <PlusIcon size={24} color="#fff" />
            </SafeTouchable>
          )}
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  panel: {
    gap: 12,
    paddingVertical: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  button: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#2a2a33',
  },
  emoji: { fontSize: 26, lineHeight: 34 },
}));

import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { SafeTouchable, type SafeTouchableProps } from '@/ui/buttons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { getReaction, type ReactionCount } from './reactions';

interface ReactionChipsProps {
  counts: readonly ReactionCount[];
  onToggle: (type: string, isGiven: boolean) => void;
  onOpenList: () => void;
  /** Behind the last one. */
  children?: ReactNode;
}

/** How often each reaction was given, on one line that scrolls. */
export function ReactionChips({ counts, onToggle, onOpenList, children }: ReactionChipsProps) {
  const styles = useStyles();
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
    >
      {counts.map(({ type, count, isSelf }) => (
        <Chip
          key={type}
          accessibilityLabel={`${getReaction(type)} ${count}`}
          aria-pressed={isSelf}
          style={[isSelf && styles.self, count === 0 && styles.faint]}
          onPress={() => onToggle(type, isSelf)}
          onLongPress={onOpenList}
        >
          <Text small>{getReaction(type)}</Text>
          {count > 0 && (
            <Text small medium color={`post.emoji.${isSelf ? 'self' : 'default'}.text`}>
              {count}
            </Text>
          )}
        </Chip>
      ))}
      {children}
    </ScrollView>
  );
}

export function Chip({ style, ...props }: SafeTouchableProps) {
  const styles = useStyles();
  return <SafeTouchable {...props} style={[styles.chip, style]} />;
}

const useStyles = makeStyles(({ post: { emoji } }) => ({
  chips: { gap: 4 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: emoji.default.border,
    backgroundColor: emoji.default.background,
  },
  self: { borderColor: emoji.self.border, backgroundColor: emoji.self.background },
  faint: { opacity: 0.6 },
}));

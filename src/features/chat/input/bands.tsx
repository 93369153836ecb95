/*
 * Draws the bands above the text field that show which message is being answered or edited. Both
 * hand the message and the participants on to one shared quote, which shows the sender's name and
 * the text. Only the answer's band has its own cancel button; an edit is cancelled with the button
 * beside the text field.
 */
import { View } from 'react-native';
import { t } from '@/i18n';
import { Touchable } from '@/ui/buttons';
import { XIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { getQuotedName, getQuotedText } from '../quote';
import type { ChatMessageItem, ChatParticipant } from '../types';

interface QuoteProps {
  message: ChatMessageItem;
  /**
   * The sender's name is looked up among these by the message's sender id.
   */
  participants: readonly ChatParticipant[];
}

/** The message that is being answered. */
export function ChatInputReplyTo({ onRemoveReply, ...quote }: QuoteProps & { onRemoveReply?: () => void }) {
  const styles = useStyles();
  const { textColorLight } = useTheme().general;
  return (
    <View style={styles.band} testID="ChatInputReplyTo">
      <Quote {...quote} />
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('Common.cancel')}
        hitSlop={8}
        onPress={onRemoveReply}
      >
        <XIcon size={20} color={textColorLight} />
      </Touchable>
    </View>
  );
}

/** The own message that is being changed. */
export function ChatInputEditingMessage(quote: QuoteProps) {
  const styles = useStyles();
  return (
    <View style={[styles.band, styles.titled]} testID="ChatInputEditingMessage">
      <Text bold small>
        Editing message
      </Text>
      <Quote {...quote} />
    </View>
  );
}

/**
 * Name and text are cut to one line each, so a long message can't push the text field down.
 */
function Quote({ message, participants }: QuoteProps) {
  const styles = useStyles();
  return (
    <View style={styles.quote}>
      <View style={styles.accent} />
      <View style={styles.fill}>
        <Text mini medium numberOfLines={1}>
          {getQuotedName(participants, message.senderId)}
        </Text>
        <Text mini numberOfLines={1} color="general.textColorLight">
          {getQuotedText(message.message)}
        </Text>
      </View>
    </View>
  );
}

/**
 * In the edit band `titled` comes after `band` and turns its row into a column, with the title
 * above the quote. The quote may shrink, which keeps a long text from pushing the cancel button
 * out. The accent bar needs no height of its own: the row stretches it to that of the two lines.
 */
const useStyles = makeStyles((theme) => ({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: theme.chat.inputBackground,
    backgroundColor: theme.chat.utilityBackground,
  },
  titled: { flexDirection: 'column', alignItems: 'stretch', gap: 4 },
  quote: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', gap: 8 },
  accent: { width: 4, borderRadius: 2, backgroundColor: theme.colors.purple },
  fill: { flex: 1 },
}));

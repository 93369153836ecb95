/*
 * Shows the quoted message inside the bubble of its answer: an accent bar, the sender's name over
 * at most two lines of text, and a thumbnail if there is a photo. The side is that of the answer,
 * not of the quoted sender, so the colours fit the bubble around it.
 */
import { View } from 'react-native';
import { Image } from '@/ui/icons';
import { isVideo } from '@/ui/media';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { getQuotedName, getQuotedText } from '../quote';
import type { ChatMessageItem, ChatParticipant } from '../types';

interface ReplyPreviewProps {
  message: NonNullable<ChatMessageItem['repliedToMessage']>;
  participants: readonly ChatParticipant[];
  side: 'me' | 'other';
}

/** The message that this one answers. */
export function ReplyPreview({ message, participants, side }: ReplyPreviewProps) {
  const styles = useStyles();
  // The first address that isn't a video's: with a video first and a photo second, the second is
  // shown. With videos alone, or an empty list, no thumbnail is drawn.
  const photo = message.imgUris.find((uri) => !isVideo(uri));
  return (
    <View style={[styles.preview, styles[side]]}>
      <View style={styles.accent} />
      <View style={styles.texts}>
        <Text mini medium numberOfLines={1} color={`chat.message.text.${side}`}>
          {getQuotedName(participants, message.senderId)}
        </Text>
        <Text mini numberOfLines={2} color={`chat.message.text.${side}`} style={styles.faint}>
          {getQuotedText(message.message)}
        </Text>
      </View>
      {photo && <Image source={{ uri: photo }} contentFit="cover" style={styles.photo} />}
    </View>
  );
}

/**
 * Just the texts may shrink, so a long quote gives up width before the bar or the 48 wide photo
 * does.
 */
const useStyles = makeStyles(({ chat, colors }) => ({
  preview: {
    minWidth: 150,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 8,
    padding: 6,
    borderRadius: 8,
  },
  me: { backgroundColor: chat.replyPreview.background.me },
  other: { backgroundColor: chat.replyPreview.background.other },
  accent: { alignSelf: 'stretch', width: 3, borderRadius: 2, backgroundColor: colors.purple },
  texts: { flexGrow: 1, flexShrink: 1 },
  faint: { opacity: 0.8 },
  photo: { width: 48, height: 48, borderRadius: 4 },
}));

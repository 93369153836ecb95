import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { RichText, Text } from '@/ui/text';
import { hasOnlyMarks } from '../quote';
import { parseMessageWithUrls } from './parseMessageWithUrls';
import { useHandleUrlPress } from './useHandleUrlPress';

interface MessageTextProps {
  text: string;
  side: 'me' | 'other';
  /** A link answers it as the rest of the message does. */
  onLongPress: () => void;
  /** The press that is ending was a long one. */
  wasHeld: RefObject<boolean>;
}

/** On the last line the time has its place. */
const timeWidth = { me: 44, other: 28 };
/** Hebrew and Arabic letters before any others: such a line ends at the left, and the time stands below it. */
const runsLeft = /^[^a-z\u00aa-\u058f]*[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc]/i;

export const MessageText = ({ text, side, ...presses }: MessageTextProps) => (
  // A row that is used again keeps what it read from a text, with the colours of that side.
  <Text key={side} color={`chat.message.text.${side}`} style={runsLeft.test(text) && styles.aboveTime}>
    {hasOnlyMarks(text)
      ? text
      : parseMessageWithUrls(text).map(({ type, content }, place) => {
          const key = `${place} ${type}`;
          return type === 'url' ? (
            <Link key={key} url={content} side={side} {...presses} />
          ) : (
            <RichText key={key} useBoldInsteadOfMedium value={content} color={`chat.message.text.${side}`} />
          );
        })}
    <View style={{ width: timeWidth[side], height: 14 }} />
  </Text>
);

const styles = StyleSheet.create({ aboveTime: { paddingBottom: 14 } });

function Link({ url, side, onLongPress, wasHeld }: Omit<MessageTextProps, 'text'> & { url: string }) {
  const handleUrlPress = useHandleUrlPress();
  return (
    <Text
      underline
      color={`chat.message.link.${side}`}
      accessibilityRole="link"
      onPress={() => wasHeld.current || handleUrlPress(url)}
      onLongPress={onLongPress}
    >
      {url}
    </Text>
  );
}

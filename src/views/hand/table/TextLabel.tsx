import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/ui/text';
import { useReplayerLayoutContext } from './layout';

interface TextLabelProps {
  text: string;
  /** On a felt of usual size. */
  fontSize: number;
  color?: string;
  bold?: boolean;
  /** On a dark ground. */
  showBox?: boolean;
  /** A longer text is written smaller. */
  maxWidth?: number;
  /** It is measured, where letters differ too much to be counted. */
  isName?: boolean;
  /** In parts of the font's size. */
  lineHeight?: number;
  style?: StyleProp<ViewStyle>;
}

/** No letter is wider than this on average, in parts of its size. */
const LETTER_WIDTH = 0.6;

export function TextLabel({
  text,
  color = '#222',
  bold,
  showBox,
  maxWidth,
  isName,
  lineHeight = 1.2,
  style,
  ...props
}: TextLabelProps) {
  const { scale } = useReplayerLayoutContext();
  const padding = showBox ? 3 * scale : 0;
  const widest =
    maxWidth && !isName ? (maxWidth - 2 * padding) / (text.length * LETTER_WIDTH) : Number.POSITIVE_INFINITY;
  const fontSize = Math.min(props.fontSize * scale, widest);
  return (
    <View
      style={[
        { maxWidth, paddingHorizontal: padding, paddingTop: padding / 3, borderRadius: 4 * scale },
        showBox && styles.box,
        style,
      ]}
    >
      <Text
        bold={bold}
        numberOfLines={1}
        adjustsFontSizeToFit={isName}
        minimumFontScale={0.7}
        allowFontScaling={false}
        style={{ fontSize, lineHeight: props.fontSize * scale * lineHeight, color }}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ box: { backgroundColor: '#000000cc' } });

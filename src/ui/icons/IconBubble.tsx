import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Picture } from './types';

interface IconBubbleProps {
  color: string;
  Icon: Picture;
  style?: StyleProp<ViewStyle>;
}

/** A white sign on a small round badge. */
export const IconBubble = ({ color, Icon, style }: IconBubbleProps) => (
  <View style={[styles.bubble, { backgroundColor: color }, style]}>
    <Icon size={14} color="#fff" />
  </View>
);

const styles = StyleSheet.create({
  bubble: {
    width: 24,
    height: 24,
    marginRight: 12,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/*
 * Draws a round button that grows with the felt and hands its press to the caller.
 */
import { StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { Touchable } from '@/ui/buttons';
import { Text } from '@/ui/text';
import { colors } from '@/ui/theme';
import { RELATIVE_PLAYER_CONTAINER_WIDTH, useReplayerLayoutContext } from './layout';

/** Offers a straddle to the seat beside it. */
export function StraddleOptionButton({ onPress }: { onPress?: () => void }) {
  const { capsule, scale } = useReplayerLayoutContext();
  // Half a seat's width: 26 on a felt of 200. As line height the same number centres the single
  // line of text from top to bottom.
  const size = (capsule.width * RELATIVE_PLAYER_CONTAINER_WIDTH) / 2;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t('HomeScreen.straddle')}
      hitSlop={8}
      onPress={onPress}
      style={[styles.button, { width: size, height: size, borderRadius: size / 2 }]}
    >
      <Text
        bold
        white
        numberOfLines={1}
        allowFontScaling={false}
        style={{ fontSize: 7 * scale, lineHeight: size }}
      >
        Strad
      </Text>
    </Touchable>
  );
}

/**
 * The border gets its opacity from two hex digits appended to the colour, which works only while
 * white is written with six.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: `${colors.white}cc`,
    backgroundColor: '#41269F',
  },
});

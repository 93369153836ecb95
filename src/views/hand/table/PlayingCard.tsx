/*
 * Draws a single card's face from a code such as "Ah", the rank as text above the suit's icon,
 * with height, text and icon all sized from the width.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { say } from '@/i18n/phrases';
import { Icon, type IconName } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { BOARD_CARD_HEIGHT, BOARD_CARD_WIDTH } from './layout';

const SUIT_ICONS: Record<string, IconName> = {
  s: 'CardSpade',
  c: 'CardClub',
  d: 'CardDiamond',
  h: 'CardHeart',
};
const RED_SUITS = 'dh';

interface PlayingCardProps {
  /** Its code; "x" stands for a rank or suit that isn't known. */
  card?: string;
  width?: number;
  /** What is below may be covered. */
  contentToTop?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A card's face, with a question mark for an unknown suit. */
export function PlayingCard({
  card = '',
  width = 1.2 * BOARD_CARD_WIDTH,
  contentToTop,
  style,
}: PlayingCardProps) {
  const styles = useStyles();
  // Destructuring takes the first two characters, so a rank must be a single one. "Ah" gives "A"
  // and "h"; an empty code falls back to "X" and "x", which leads to the faded rank and the
  // unknown icon below.
  const [rank = 'X', suit = 'x'] = card.replace('[', '').replace(']', '');
  // Any letter but the four finds nothing here, whatever the type says, hence the fallback icon
  // and its pale colour further down.
  const icon = SUIT_ICONS[suit.toLowerCase()];
  const color = RED_SUITS.includes(suit.toLowerCase()) ? '#DC2626' : '#0A0A0A';
  // A width of 28 gives a height of 35.27 and corners of 3.5. The caller's style comes later in
  // the list and can override this.
  const size = { width, height: (width * BOARD_CARD_HEIGHT) / BOARD_CARD_WIDTH, borderRadius: width / 8 };
  const fontSize = width * 0.58;
  return (
    <View
      role="img"
      aria-label={card || say('Unknown card')}
      style={[styles.card, size, contentToTop && styles.toTop, style]}
    >
      <Text
        bold
        allowFontScaling={false}
        style={{ fontSize, lineHeight: fontSize, color, opacity: /x/i.test(rank) ? 0.5 : 1 }}
      >
        {rank}
      </Text>
      <Icon name={icon ?? 'CardUnknown'} size={width * 0.42} color={icon ? color : '#00000055'} />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 0.5,
    borderColor: theme.inlineCard.border,
    backgroundColor: theme.inlineCard.background,
  },
  toTop: { justifyContent: 'flex-start' },
}));

import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { makeStyles, useTheme } from '../theme';
import { Text } from './Text';

const signs: Record<string, string> = { s: '♠', c: '♣', d: '♦', h: '♥' };

interface InlineCardProps {
  /** Rank and suit, with or without their brackets: "[As]". */
  card: string;
  /** Sits on a line of small text. */
  small?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A playing card within a line of text. */
export function InlineCard({ card, small, style }: InlineCardProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const scale = Math.min(useWindowDimensions().fontScale, 2.5);
  const [rank, suit, ...rest] = card.replace('[', '').replace(']', '');
  if (!rank || !suit || rest.length) return null;

  const sign = signs[suit];
  const color = suit === 'd' || suit === 'h' ? colors.red200 : colors.black;
  return (
    <View style={[styles.chip, { width: 24 * scale, height: 16 * scale }, small && styles.raised, style]}>
      <Text bold style={styles.letter}>
        {rank.toUpperCase()}
      </Text>
      <Text style={[sign ? styles.sign : styles.letter, { color }]}>
        {sign ?? (suit === 'o' ? 'o' : 'x')}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 2,
    paddingBottom: 1,
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: theme.inlineCard.border,
    backgroundColor: theme.inlineCard.background,
  },
  raised: { marginTop: -2 },
  letter: { fontSize: 12, lineHeight: 14, color: theme.colors.black },
  sign: { fontSize: 7.5, lineHeight: 12 },
}));

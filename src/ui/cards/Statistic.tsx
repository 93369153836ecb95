import { View } from 'react-native';
import { t } from '@/i18n';
import { track } from '@/platform/analytics';
import { InfoIcon } from '../icons';
import { useConfirm } from '../modals';
import { Text } from '../text';
import { makeStyles, useTheme } from '../theme';
import { TouchableCard, type TouchableCardProps } from './Card';

/** Shares the width of its row. */
export function Box({ smaller, style, ...props }: TouchableCardProps & { smaller?: boolean }) {
  const styles = useStyles();
  return <TouchableCard {...props} style={[styles.box, smaller && styles.smaller, style]} />;
}

interface StatisticProps {
  label: string;
  value: string;
  /** Colours the figure by its sign. */
  moneyValue?: number;
  /** What a press explains. */
  hint?: string;
  smaller?: boolean;
  showInfoIcon?: boolean;
  postfix?: string;
}

/** One figure with its name. */
export function Statistic({
  label,
  value,
  moneyValue,
  hint,
  smaller,
  showInfoIcon,
  postfix,
}: StatisticProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { showConfirm } = useConfirm();
  const explain = () => {
    track(`STATS_CARD_${label.toUpperCase()}`);
    showConfirm({ title: label, text: hint, buttons: [{ text: t('Common.gotIt'), type: 'primary' }] });
  };
  return (
    <Box smaller={smaller} disabled={!hint} accessibilityRole={hint ? 'button' : 'none'} onPress={explain}>
      <View style={styles.row}>
        <Text
          small
          medium
          color="colors.gray400"
          numberOfLines={1}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={1.6}
          style={styles.shrink}
        >
          {label}
        </Text>
        {showInfoIcon && <InfoIcon size={12} color={theme.colors.gray400} style={styles.faint} />}
      </View>
      <View style={[styles.row, styles.wrap]}>
        <Text
          medium
          XXL={!smaller}
          XL={smaller}
          moneyValue={moneyValue}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.shrink}
        >
          {value}
        </Text>
        {postfix && (
          <Text medium color="general.textColorLight">
            {postfix}
          </Text>
        )}
      </View>
    </Box>
  );
}

const useStyles = makeStyles(({ stats }) => ({
  box: {
    flex: 1,
    alignSelf: 'stretch',
    // It grows with large letters.
    minHeight: 80,
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderRadius: 8,
    borderWidth: 0,
    boxShadow: 'none',
    backgroundColor: stats.card.background,
  },
  smaller: { minHeight: 72 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  // What follows a long amount goes below it.
  wrap: { flexWrap: 'wrap', columnGap: 8, rowGap: 0 },
  shrink: { flexShrink: 1 },
  faint: { opacity: 0.75 },
}));

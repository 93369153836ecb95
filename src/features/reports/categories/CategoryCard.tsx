import { View } from 'react-native';
import type { AnyStats } from '@/domain/statistics';
import { getDefaultBankrollCurrency } from '@/state/bankrolls';
import { useAppSelector } from '@/state/store';
import { MedalIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { getLabelForStatProperty, readFigure, writeFigure } from '@/views/statistics';
import type { CategoryReport } from './reports';

interface CategoryCardProps {
  category: string;
  stats: AnyStats;
  /** Whether any of its sessions tells them; without blinds nothing can be counted in big ones. */
  hasBlinds: boolean;
  report: CategoryReport;
  /** From 1 on, where the groups are ranked. */
  place?: number;
}

/** The figures of one group. */
export function CategoryCard({ category, stats, hasBlinds, report, place }: CategoryCardProps) {
  const styles = useStyles();
  const currency = useAppSelector(getDefaultBankrollCurrency);
  const profit = writeFigure(stats.profit, 'money', currency);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {place && <Rank place={place} />}
        <Text
          bold
          small={report.size === 'small'}
          large={report.size === 'large'}
          numberOfLines={1}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={1.5}
          style={styles.name}
        >
          {report.write?.(category) ?? category}
        </Text>
        <Text bold maxFontSizeMultiplier={1.5} moneyValue={profit.moneyValue}>
          {profit.value}
        </Text>
      </View>
      {report.lines.map(([of, look, label], index) => {
        const isKnown = hasBlinds || !of.startsWith('bb');
        const { value, moneyValue } = writeFigure(
          isKnown ? readFigure(stats, of) : Number.NaN,
          look,
          currency,
        );
        return (
          <View key={of} style={[styles.line, index % 2 === 1 && styles.shaded]}>
            <Text small color="stats.card.report.label" style={styles.label}>
              {label ?? getLabelForStatProperty(of)}:
            </Text>
            <Text small medium moneyValue={moneyValue}>
              {value}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const medals = ['#f6b93b', '#636e72', '#cd7f32'];

function Rank({ place }: { place: number }) {
  const styles = useStyles();
  const medal = medals[place - 1];
  return (
    <View style={[styles.rank, medal !== undefined && styles.medal]}>
      {medal ? (
        <MedalIcon size={18} weight="fill" color={medal} />
      ) : (
        <Text mini bold withoutLineHeight maxFontSizeMultiplier={1} color="stats.card.report.rankText">
          #{place}
        </Text>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, stats: { card } }) => ({
  card: { width: '100%', borderRadius: 12, overflow: 'hidden', backgroundColor: card.background },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  name: { flex: 1 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 6,
    paddingHorizontal: 12,
  },
  shaded: { backgroundColor: card.report.alternateRow },
  label: { flexShrink: 1 },
  rank: {
    minWidth: 28,
    height: 28,
    paddingHorizontal: 4,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: card.report.rankBackground,
  },
  // Silver would be lost on the dark theme's gray.
  medal: { backgroundColor: colors.gray150 },
}));

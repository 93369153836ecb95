/*
 * Draws one year of a period report as a header with the year's total and a fold with a row per
 * week or month. The weekly and monthly shapes share this card and are told apart by the
 * properties they have. The card keeps no state: the parent says whether it is open and which
 * figure to show. Header and rows read the same figure from their own stats but treat zero
 * differently.
 */
import { View } from 'react-native';
import type {
  AnyStats,
  ReportMonthRow,
  ReportMonthYear,
  ReportWeekRow,
  ReportWeekYear,
} from '@/domain/statistics';
import { t } from '@/i18n';
import { getDefaultBankrollCurrency } from '@/state/bankrolls';
import { useAppSelector } from '@/state/store';
import { Touchable } from '@/ui/buttons';
import { CaretDownIcon, CaretUpIcon } from '@/ui/icons';
import { Fold } from '@/ui/misc';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { readFigure, writeFigure } from '@/views/statistics';
import type { Figure } from './reports';

interface YearCardProps {
  year: ReportWeekYear | ReportMonthYear;
  figure: Figure;
  isOpen: boolean;
  onToggle: () => void;
}

/** A year that unfolds into its weeks or months. */
export function YearCard({ year, figure, isOpen, onToggle }: YearCardProps) {
  const styles = useStyles();
  const { chevronColor } = useTheme().stats;
  const Caret = isOpen ? CaretUpIcon : CaretDownIcon;
  // Only weekly years have weeks; the check narrows the type, and the rows below are told apart in
  // the same way by weekNumber.
  const periods: (ReportWeekRow | ReportMonthRow)[] = 'weeks' in year ? year.weeks : year.months;
  // A year without stats of its own gets a header without a total. Rows 0, 2, 4 and so on are
  // shaded, beginning with the first.
  return (
    <View style={styles.card}>
      <Touchable accessibilityRole="button" aria-expanded={isOpen} style={styles.header} onPress={onToggle}>
        <Text bold style={styles.fill}>
          {year.label}
        </Text>
        {'stats' in year && <Total stats={year.stats} figure={figure} />}
        <Caret size={16} weight="bold" color={chevronColor} />
      </Touchable>
      <Fold isOpen={isOpen}>
        {periods.map((period, index) => (
          <View key={period.label} style={[styles.row, index % 2 === 0 && styles.shaded]}>
            <Text style={styles.fill}>
              {'weekNumber' in period ? (
                <>
                  {t('Common.week')} {period.weekNumber} <Text small>({period.label})</Text>
                </>
              ) : (
                period.label
              )}
            </Text>
            <Value stats={period.stats} figure={figure} />
          </View>
        ))}
      </Fold>
    </View>
  );
}

function Total({ stats, figure }: { stats: AnyStats; figure: Figure }) {
  const currency = useAppSelector(getDefaultBankrollCurrency);
  const amount = readFigure(stats, figure.of);
  // A total that is NaN or infinite, as a division by zero gives, is left out. So is 0, unless the
  // figure asks for it: a year of cash games that broke even shows its profit, one in the general
  // report does not.
  if (!Number.isFinite(amount) || !(amount || figure.showsZeroTotal)) return null;
  // The total may be written in another way than the rows: sessions use 'count' in a row and
  // 'whole' here.
  const { value, moneyValue } = writeFigure(amount, figure.total ?? figure.look, currency);
  return (
    <Text medium moneyValue={moneyValue}>
      {value}
    </Text>
  );
}

function Value({ stats, figure }: { stats?: AnyStats; figure: Figure }) {
  const currency = useAppSelector(getDefaultBankrollCurrency);
  const amount = stats && readFigure(stats, figure.of);
  // Missing stats, 0 and NaN are all falsy and become a dash, so a month without sessions keeps
  // its row. Unlike the total, a row does not look at showsZeroTotal.
  const { value, moneyValue } = amount ? writeFigure(amount, figure.look, currency) : { value: '-' };
  return <Text moneyValue={moneyValue}>{value}</Text>;
}

const useStyles = makeStyles(({ stats: { card } }) => ({
  card: { width: '100%', borderRadius: 12, overflow: 'hidden', backgroundColor: card.background },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10, paddingHorizontal: 16 },
  shaded: { backgroundColor: card.report.alternateRow },
}));

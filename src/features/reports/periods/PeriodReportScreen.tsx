/*
 * Shows one statistic per week or month, grouped by year. The route's name picks an entry of
 * periodReports, whose calculate turns the route's sessions into a report through useStats; until
 * that exists a spinner stands in its place. The figure picked in the action sheet is state of the
 * screen and goes down to the year cards, so picking another rewrites rows and totals without a
 * new calculation. Which years are unfolded is tied to the report they were chosen in.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { toggleValue } from '@/domain/lists';
import type { ReportMonthData, ReportWeekData } from '@/domain/statistics';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { getWeeksStartOnMonday } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { Button } from '@/ui/buttons';
import { CaretUpDownIcon, Spinner } from '@/ui/icons';
import { useActionSheet } from '@/ui/modals';
import { ScreenBody } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { FilterNotice, getLabelForStatProperty, useStats } from '@/views/statistics';
import { ClosingCard } from '../ClosingCard';
import { ReportFrame } from '../ReportFrame';
import { type Figure, type PeriodReport, periodReports } from './reports';
import { YearCard } from './YearCard';

/**
 * Taken from the keys of periodReports, so that a route's name can be looked up there without a
 * check.
 */
type PeriodRoute = keyof typeof periodReports;

/** One figure of every week or month, from now back to the first session. */
export function PeriodReportScreen({ route }: Pick<ScreenProps<PeriodRoute>, 'route'>) {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  const { sessions, filterNoticeTotalNbOfSessions: total } = route.params;
  // The annotation widens the entry to the common type: the monthly entries have no isWeekly,
  // which then reads as undefined.
  const { title, figures, calculate, isWeekly }: PeriodReport = periodReports[route.name];
  const report = useStats(sessions, calculate, 0);
  const [openYears, toggle] = useOpenYears(report);
  // The first entry of a list is the figure shown at the start, so a list must not be empty.
  const [figure, setFigure] = useState(figures[0]!);

  // Years without sessions are skipped while drawing but keep their place in the list, so index
  // means the same here as in useOpenYears. The text for an empty report waits for the report,
  // since every() is not reached while it is undefined.
  return (
    <ReportFrame route={route.name} title={title()} withSettings={isWeekly}>
      <ScreenBody contentContainerStyle={styles.content}>
        {total > 0 && <FilterNotice showing={sessions.length} total={total} />}
        {!report && <Spinner color={iconColor} style={styles.spinner} />}
        {report?.years.every(({ isEmpty }) => isEmpty) && (
          <Text style={styles.empty}>{isWeekly ? 'No data.' : t('SessionScreen.nothingToShow')}</Text>
        )}
        {report && <CurrentStat figures={figures} figure={figure} onPick={setFigure} />}
        {report?.years.map(
          (year, index) =>
            !year.isEmpty && (
              <YearCard
                key={year.label}
                year={year}
                figure={figure}
                isOpen={openYears.includes(index)}
                onToggle={() => toggle(index)}
              />
            ),
        )}
        {report && isWeekly && <WeekStartNote />}
        {(report || !isWeekly) && <ClosingCard route={route.name} />}
      </ScreenBody>
    </ReportFrame>
  );
}

/** The newest year with sessions at first, and again whenever the figures are new. */
function useOpenYears(report?: ReportWeekData | ReportMonthData) {
  const [chosen, setChosen] = useState<{ of?: typeof report; years: number[] }>();
  // A choice counts only for the report it was made in, compared by identity, so a new report
  // falls back to the default without an effect. The second check covers the start, when report
  // and chosen are both undefined. If the first year is empty and the second is not, the default
  // is [1]; without a report or without sessions it is [-1], which matches no card.
  const years =
    chosen?.of === report && chosen
      ? chosen.years
      : [report?.years.findIndex(({ isEmpty }) => !isEmpty) ?? -1];
  // Starts from the years open now, default included, so the first tap on another year does not
  // lose the one that was open by itself.
  const toggle = (year: number) => setChosen({ of: report, years: toggleValue(years, year) });
  return [years, toggle] as const;
}

interface CurrentStatProps {
  figures: readonly Figure[];
  figure: Figure;
  onPick: (figure: Figure) => void;
}

/** Which figure the rows show, and the way to another. */
function CurrentStat({ figures, figure, onPick }: CurrentStatProps) {
  const styles = useStyles();
  const { showActionSheet } = useActionSheet();
  // Hands back the whole figure and not just its name, because the cards also need its look and
  // its rules for totals.
  const pick = () =>
    showActionSheet({
      options: [
        figures.map((each) => ({ text: getLabelForStatProperty(each.of), onPress: () => onPick(each) })),
      ],
    });
  return (
    <View style={[styles.card, styles.current]}>
      <Text style={styles.fill}>
        {t('StatisticsScreen.currentlyShowing')} <Text bold>{getLabelForStatProperty(figure.of)}</Text>
      </Text>
      <Button
        small
        noFullWidth
        accessibilityLabel={t('StatisticsScreen.currentlyShowing')}
        Icon={CaretUpDownIcon}
        style={styles.pick}
        onPress={pick}
      />
    </View>
  );
}

function WeekStartNote() {
  const styles = useStyles();
  // Read from the store, so the note changes together with the setting.
  const day = useAppSelector(getWeeksStartOnMonday) ? 'Monday' : 'Sunday';
  return (
    <View style={styles.card}>
      <Text small color="stats.subtleText">
        {`Weeks are currently starting on ${day}. You can change this under settings.`}
      </Text>
    </View>
  );
}

const useStyles = makeStyles(({ stats, colors }) => ({
  content: { gap: 12 },
  spinner: { marginVertical: 48 },
  empty: { textAlign: 'center', marginVertical: 32 },
  card: { width: '100%', padding: 12, borderRadius: 12, backgroundColor: stats.card.background },
  current: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  pick: { backgroundColor: colors.gray700 },
}));

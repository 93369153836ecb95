import { FlashList } from '@shopify/flash-list';
import { useMemo } from 'react';
import { View } from 'react-native';
import { getBigBlind } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import type { ScreenProps } from '@/navigation';
import { useFigures } from '@/state/figures';
import { useScreenBottomInset } from '@/ui/layout';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { FilterNotice, useStatsInput } from '@/views/statistics';
import { ClosingCard } from '../ClosingCard';
import { ReportFrame } from '../ReportFrame';
import { CategoryCard } from './CategoryCard';
import { type CategoryReport, categoryReports } from './reports';

type CategoryRoute = keyof typeof categoryReports;

/** The sessions by venue, game, weekday, stake or buy-in: a card for each group. */
export function CategoryReportScreen({ route }: Pick<ScreenProps<CategoryRoute>, 'route'>) {
  const styles = useStyles();
  const paddingBottom = useScreenBottomInset();
  const { sessions, filterNoticeTotalNbOfSessions: total } = route.params;
  const report: CategoryReport = categoryReports[route.name];
  const rows = useRows(report, sessions);

  return (
    <ReportFrame route={route.name} title={report.title()} withSettings={Boolean(report.order)}>
      <FlashList
        style={styles.list}
        contentContainerStyle={{ paddingBottom }}
        showsVerticalScrollIndicator={false}
        data={rows}
        keyExtractor={({ category }) => category}
        renderItem={({ item, index }) => (
          <CategoryCard {...item} report={report} place={report.order ? undefined : index + 1} />
        )}
        ItemSeparatorComponent={() => <View style={styles.gap} />}
        ListHeaderComponent={
          total > 0 ? <FilterNotice showing={sessions.length} total={total} style={styles.notice} /> : null
        }
        ListEmptyComponent={<Text style={styles.empty}>No data.</Text>}
        ListFooterComponent={
          <View style={styles.footer}>
            <ClosingCard route={route.name} />
          </View>
        }
      />
    </ReportFrame>
  );
}

function useRows({ calculate, groupBy, order }: CategoryReport, sessions: Session[]) {
  const figures = useFigures();
  const stats = useStatsInput(sessions);
  return useMemo(() => {
    const input = { ...stats, categoryExtractor: groupBy };
    const withBlinds = new Set(sessions.filter((session) => getBigBlind(session) > 0).map(groupBy));
    const names = order?.(input);
    return calculate(input, figures)
      .map((row) => ({ ...row, hasBlinds: withBlinds.has(row.category) }))
      .sort((a, b) =>
        names ? names.indexOf(a.category) - names.indexOf(b.category) : b.stats.profit - a.stats.profit,
      );
  }, [calculate, groupBy, order, sessions, stats, figures]);
}

const useStyles = makeStyles(() => ({
  list: { flex: 1, width: '100%' },
  notice: { marginBottom: 12 },
  gap: { height: 12 },
  empty: { textAlign: 'center', marginVertical: 32 },
  footer: { marginTop: 12 },
}));

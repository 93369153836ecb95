import { type ComponentRef, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getTitleForSession } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import type { ChartData } from '@/domain/statistics';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { track } from '@/platform/analytics';
import { useFigures } from '@/state/figures';
import { Touchable } from '@/ui/buttons';
import { ChartModal, DetailedChart, describeChart } from '@/ui/charts';
import { ArrowsOutSimpleIcon, type Picture, ShareNetworkIcon } from '@/ui/icons';
import { useShareImage } from '@/ui/share-image';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';

interface SessionChartCardProps {
  chartData: ChartData;
  session: Session;
}

/** The player's stack over the session. */
export function SessionChartCard({ chartData, session }: SessionChartCardProps) {
  const theme = useTheme();
  const { formatTimeForLocale } = useFigures();
  const ref = useRef<ComponentRef<typeof View>>(null);
  const [isOpen, setIsOpen] = useState(false);
  const { showShareImage, capturing } = useShareImage();
  const series = useMemo(
    () => chartData.data.map(({ date, value }) => ({ x: date.getTime(), y: value })),
    [chartData],
  );
  if (series.length < 2) return null;

  const open = () => {
    track('SHOW_CHART_MODAL');
    setIsOpen(true);
  };
  return (
    <View
      ref={ref}
      collapsable={false}
      style={[styles.card, { backgroundColor: theme.stats.card.background }]}
    >
      <View style={styles.header}>
        <Text
          small
          color="colors.gray400"
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.8}
          style={styles.title}
        >
          {t('StatisticsScreen.chipGraph')} {getTitleForSession(session)}
        </Text>
        {!capturing && (
          <>
            <Action name={say('Full screen')} Icon={ArrowsOutSimpleIcon} onPress={open} />
            <Action
              name={t('Common.share')}
              Icon={ShareNetworkIcon}
              onPress={() => void showShareImage({ ref })}
            />
          </>
        )}
      </View>
      <View style={styles.graph}>
        <DetailedChart
          data={series}
          currency={chartData.currency}
          curveType="linear"
          tickCount={3}
          label={describeChart(chartData, formatTimeForLocale)}
          onPress={open}
        />
      </View>
      <ChartModal
        mode="chips"
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        chartData={chartData}
        showing={0}
        total={0}
      />
    </View>
  );
}

interface ActionProps {
  name: string;
  Icon: Picture;
  onPress: () => void;
}

function Action({ name, Icon, onPress }: ActionProps) {
  const theme = useTheme();
  return (
    <Touchable accessibilityRole="button" accessibilityLabel={name} hitSlop={10} onPress={onPress}>
      <Icon size={18} color={theme.colors.gray400} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 12, paddingBottom: 4 },
  title: { flex: 1 },
  graph: { height: 120 },
});

import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChartPoint } from '@/domain/statistics';
import { formatDate } from '@/domain/time';
import { t } from '@/i18n';
import { webAddress } from '@/i18n/addresses';
import { say } from '@/i18n/phrases';
import { track } from '@/platform/analytics';
import { hapticSoft, Touchable } from '../buttons';
import { ArrowsOutSimpleIcon } from '../icons';
import { Text } from '../text';
import { useTheme } from '../theme';
import { ChartModal, type ChartModalProps } from './ChartModal';
import { describeChart } from './describeChart';
import { LineGraph } from './LineGraph';
import { ChartSelectionDot } from './SelectionDot';

interface ChartCardProps extends Omit<ChartModalProps, 'visible' | 'onClose'> {
  /** Gets the point under the finger, and nothing once it is lifted. */
  setSelectedPoint: (point: ChartPoint | undefined) => void;
  withoutFullscreenIcon?: boolean;
}

/** A series over time, to be followed with a finger. */
export function ChartCard({ setSelectedPoint, withoutFullscreenIcon, ...chart }: ChartCardProps) {
  const theme = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const select = useThrottled(setSelectedPoint);
  const { data, currency } = chart.chartData;
  const [first] = data;
  const last = data.at(-1);
  if (!first || !last) return null;

  const open = () => {
    track('SHOW_CHART_MODAL');
    setIsOpen(true);
  };
  return (
    <View style={[styles.card, { backgroundColor: theme.stats.card.background }]}>
      <View style={styles.header}>
        <Text small medium color="colors.gray400" numberOfLines={1} adjustsFontSizeToFit>
          {t(chart.mode === 'chips' ? 'StatisticsScreen.chipsOverTime' : 'StatisticsScreen.profitOverTime')}
        </Text>
        {!withoutFullscreenIcon && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={say('Full screen')}
            hitSlop={24}
            onPress={open}
          >
            <ArrowsOutSimpleIcon size={18} color={theme.colors.gray400} />
          </Touchable>
        )}
      </View>
      <View accessible role="img" aria-label={describeChart(chart.chartData)}>
        <LineGraph
          animated
          interpolated
          enablePanGesture
          showYAxis
          mode={chart.mode}
          panGestureDelay={0}
          verticalPadding={12}
          currency={currency}
          points={data}
          color={theme.colors.purple}
          SelectionDot={ChartSelectionDot}
          onGestureStart={hapticSoft}
          onPointSelected={select}
          onGestureEnd={select}
          style={styles.graph}
        />
      </View>
      {chart.mode !== 'chips' && (
        <View style={styles.footer}>
          {[formatDate(first.date, 'P'), new URL(webAddress).host, formatDate(last.date, 'P')].map(
            (text, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: both dates may be the same.
              <Text key={place} mini medium color="colors.gray400" maxFontSizeMultiplier={1.2}>
                {text}
              </Text>
            ),
          )}
        </View>
      )}
      <ChartModal {...chart} visible={isOpen} onClose={() => setIsOpen(false)} />
    </View>
  );
}

const PAUSE = 100;

/** Passes a point on at most ten times a second, and the end at once. */
function useThrottled(pass: (point: ChartPoint | undefined) => void) {
  const throttled = useMemo(() => {
    let waiting: ChartPoint | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const rest = () => {
      timer = setTimeout(() => {
        timer = undefined;
        if (!waiting) return;
        pass(waiting);
        waiting = undefined;
        rest();
      }, PAUSE);
    };
    const stop = () => {
      clearTimeout(timer);
      timer = undefined;
      waiting = undefined;
    };
    const take = (point?: ChartPoint) => {
      if (!point) stop();
      else if (timer) {
        waiting = point;
        return;
      } else rest();
      pass(point);
    };
    return { take, stop };
  }, [pass]);
  useEffect(() => throttled.stop, [throttled]);
  return throttled.take;
}

const styles = StyleSheet.create({
  card: { width: '100%', marginBottom: 8, paddingBottom: 12, borderRadius: 8, overflow: 'hidden' },
  header: { flexDirection: 'row', justifyContent: 'space-between', padding: 12, paddingBottom: 4 },
  graph: { width: '100%', height: 172 },
  footer: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 12 },
});

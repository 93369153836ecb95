/*
 * Shows one chart in a full-screen sheet, turned by a quarter so that it runs along the height of
 * an upright window. The outer component holds the choice of axes and hands it down; the inner one
 * turns the statistics into bare x and y pairs for the chart and writes the texts for axis,
 * tooltip and screen reader. The pairs keep the order of the statistics, so an index that comes
 * back from a touch finds its point again. Passing no currency on is what switches the drawing to
 * big blinds.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { formatMoney } from '@/domain/money';
import type { ChartData, ChartPoint } from '@/domain/statistics';
import { formatDate } from '@/domain/time';
import { t } from '@/i18n';
import { useFigures } from '@/state/figures';
import { Touchable } from '../buttons';
import { ArrowsClockwiseIcon, InfoIcon, XIcon } from '../icons';
import { usePaddedSafeAreaInsets } from '../layout';
import { BottomSheet, SheetTitle } from '../modals';
import { Text } from '../text';
import { type Theme, useTheme } from '../theme';
import { DetailedChart, type TooltipLabel } from './DetailedChart';
import { describeChart } from './describeChart';

export interface ChartModalProps {
  visible: boolean;
  onClose: () => void;
  chartData: ChartData;
  /** How many sessions are drawn, and of how many. */
  showing: number;
  total: number;
  /** Offers no big blinds. */
  disableBB?: boolean;
  mode?: 'sessions' | 'chips';
}

/** A series as large as the screen allows, on its side. */
export function ChartModal({ visible, onClose, ...chart }: ChartModalProps) {
  // Kept while it is closed.
  const [xByDate, setXByDate] = useState(chart.mode === 'chips');
  // Chips begin by date and in money and stay so, as their header offers neither toggle.
  const [yInBB, setYInBB] = useState(false);
  return (
    <BottomSheet fullScreen visible={visible} onClose={onClose} backdropOpacity={0.6}>
      <Turned {...chart} {...{ xByDate, setXByDate, yInBB, setYInBB }} onClose={onClose} />
    </BottomSheet>
  );
}

interface TurnedProps extends Omit<ChartModalProps, 'visible'> {
  xByDate: boolean;
  setXByDate: (isByDate: boolean) => void;
  yInBB: boolean;
  setYInBB: (isInBB: boolean) => void;
}

function Turned({
  chartData,
  mode = 'sessions',
  xByDate,
  setXByDate,
  yInBB,
  setYInBB,
  ...props
}: TurnedProps) {
  const theme = useTheme();
  const { width, height } = useWindowDimensions();
  const insets = usePaddedSafeAreaInsets();
  const { formatTimeForLocale } = useFigures();
  const isOfChips = mode === 'chips';
  const { data, currency } = chartData;

  // Memoized because the chart lays itself out anew whenever it gets another array. By session,
  // neighbours stand equally far apart: sessions on days 1, 2 and 30 get x 0, 1 and 2, while by
  // date the second gap is 28 times the first.
  const series = useMemo(
    () =>
      data.map(({ date, value, valueInBB }, index) => ({
        x: xByDate ? date.getTime() : index,
        y: yInBB ? valueInBB : value,
      })),
    [data, xByDate, yInBB],
  );
  // Takes numbers as well, since the axis hands over its x values as epoch milliseconds while the
  // tooltip passes a Date.
  const writeDate = (date: Date | number) => (isOfChips ? formatTimeForLocale(date) : formatDate(date, 'PP'));
  const describePoint = (index: number): TooltipLabel => {
    // The index belongs to series, which has one entry for each of data, so the point exists. For
    // the first one data[-1] is undefined, and compare then leaves the change empty.
    const point = data[index]!;
    return {
      date: writeDate(point.date),
      type: isOfChips ? undefined : point.type,
      ...compare(point, data[index - 1], { currency: yInBB ? undefined : currency, theme }),
    };
  };

  // Turned clockwise, the panel has its left edge at the window's top and its right edge at the
  // bottom, hence the top inset on the left. The chart gets the same number as turnedAt; if the
  // two differ, the selected point drifts away from the finger.
  const left = Math.max(insets.top + 8, 24);
  // Width and height change places, and the offsets keep the box centred, because it rotates about
  // its centre. In a window of 400 by 800 the box is 800 by 400 at top 200 and left -200; its
  // centre is the window's, so once turned it covers the window exactly.
  const side = { width: height, height: width, top: (height - width) / 2, left: (width - height) / 2 };
  const padding = { paddingLeft: left, paddingRight: Math.max(insets.bottom + 8, 24) };
  const card = { backgroundColor: theme.stats.card.background };
  return (
    <View style={[styles.panel, side, padding, { backgroundColor: theme.modalBackgroundColor }]}>
      <View style={[styles.header, card]}>
        <SheetTitle small large={false}>
          {t(isOfChips ? 'StatisticsScreen.chipGraph' : 'StatisticsScreen.profitGraph')}
        </SheetTitle>
        {!isOfChips && (
          <Toggle
            text={t(xByDate ? 'StatisticsScreen.xAxisByDate' : 'StatisticsScreen.xAxisBySession')}
            onPress={() => setXByDate(!xByDate)}
          />
        )}
        {!isOfChips && !props.disableBB && (
          <Toggle
            text={t(yInBB ? 'StatisticsScreen.yAxisByBB' : 'StatisticsScreen.yAxisByMoney')}
            onPress={() => setYInBB(!yInBB)}
          />
        )}
        <View style={styles.end}>
          {props.showing !== props.total && <Notice showing={props.showing} total={props.total} />}
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={t('Common.close')}
            hitSlop={32}
            onPress={props.onClose}
          >
            <XIcon size={20} weight="bold" color={theme.dialog.closeIcon} />
          </Touchable>
        </View>
      </View>
      <View
        accessible
        role="img"
        aria-label={describeChart(chartData, writeDate)}
        style={[styles.body, card]}
      >
        <DetailedChart
          data={series}
          currency={yInBB ? undefined : currency}
          curveType={xByDate && !isOfChips ? 'step' : 'linear'}
          xLabelFormatter={xByDate ? writeDate : String}
          describePoint={describePoint}
          turnedAt={left}
        />
      </View>
    </View>
  );
}

/**
 * Rounds the size without its sign, so that gains and losses round alike: 2.5 gives "3 BB" and
 * -2.5 gives "-3 BB", where Math.round(-2.5) would be -2.
 */
const writeBigBlinds = (value: number) => `${value < 0 ? '-' : ''}${Math.round(Math.abs(value))} BB`;

/** A point's value and its change from the one before it; without a currency in big blinds. */
function compare(
  { value, valueInBB }: ChartPoint,
  last: ChartPoint | undefined,
  { currency, theme }: { currency?: string; theme: Theme },
) {
  const { positive, negative, neutral } = theme.money;
  // Without a point before it the change counts from 0, so the first point still gets a colour by
  // its own sign though its text stays empty. With 80 before and 50 now, the change is -30 and
  // takes the negative colour.
  const change = currency ? value - (last?.value ?? 0) : valueInBB - (last?.valueInBB ?? 0);
  const delta = currency
    ? formatMoney({ currency, amount: change, withPlusSign: true })
    : writeBigBlinds(change);
  return {
    profit: currency ? formatMoney({ currency, amount: value }) : writeBigBlinds(valueInBB),
    delta: last ? delta : '',
    deltaColor: change > 0 ? positive : change < 0 ? negative : neutral,
  };
}

/**
 * The text names the axis in force, not the one a press brings.
 */
function Toggle({ text, onPress }: { text: string; onPress: () => void }) {
  const theme = useTheme();
  return (
    <Touchable accessibilityRole="button" hitSlop={16} style={styles.toggle} onPress={onPress}>
      <ArrowsClockwiseIcon size={16} color={theme.general.iconColor} />
      <Text small>{text}</Text>
    </Touchable>
  );
}

function Notice({ showing, total }: Pick<ChartModalProps, 'showing' | 'total'>) {
  const { informationIcon } = useTheme().chart.modal;
  return (
    <View style={styles.toggle}>
      <InfoIcon size={16} color={informationIcon} />
      <Text small medium color="chart.modal.informationText">
        {t('StatisticsScreen.showingDataForXYSessions', { selected: showing, total })}
      </Text>
    </View>
  );
}

/**
 * The angle belongs with the swapped sides, the paddings and turnedAt in Turned; none of them fits
 * another rotation.
 */
const styles = StyleSheet.create({
  panel: { position: 'absolute', paddingVertical: 16, transform: [{ rotate: '90deg' }] },
  header: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  end: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: 16 },
  body: { flex: 1, overflow: 'hidden', borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
});

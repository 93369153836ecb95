/*
 * Draws one card of the yearly review, made to be captured as a picture. The finished sessions
 * from the store are narrowed to the slide's kind, then to 2023, and given to the slide's
 * calculate; the result fills the profit, the chart and the figures below it. The outer component
 * only sets the light theme, and the picture ref sits on the card's root view so that the whole
 * card can be captured.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import type { ViewRef } from '@/platform/capture';
import { getDefaultBankrollCurrency } from '@/state/bankrolls';
import { useFigures } from '@/state/figures';
import { getFinishedSessions } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import { Statistic } from '@/ui/cards';
import { ChartCard } from '@/ui/charts';
import { AppMark, Spinner } from '@/ui/icons';
import { Text } from '@/ui/text';
import { light, makeStyles, ThemeContext } from '@/ui/theme';
import { readFigure, useStats, writeFigure } from '@/views/statistics';
import { getChart, type Slide } from './slides';

/** Without the very moments of midnight in Brussels, wherever the player is. */
const YEAR = [
  { type: 'afterDate', date: Date.parse('2022-12-31T23:00:00.001Z') },
  { type: 'beforeDate', date: Date.parse('2023-12-31T23:00:00.000Z') },
] as const;

/**
 * The chart card wants a handler for selected points; here a selection has no effect.
 */
const untouched = () => undefined;

/** The player's year on a card that looks the same in both themes. */
export function ShareableCard({ slide, picture }: { slide: Slide; picture: ViewRef }) {
  return (
    <ThemeContext value={light}>
      <Card slide={slide} picture={picture} />
    </ThemeContext>
  );
}

/**
 * Apart from ShareableCard because a hook sees only the providers above the component that calls
 * it: called there, useStyles would not get the light theme.
 */
function Card({ slide, picture }: { slide: Slide; picture: ViewRef }) {
  const styles = useStyles();
  // Without collapsable={false} Android may flatten the view away and leave the ref nothing to
  // capture. Touches pass the card by, so its chart does not react to them.
  return (
    <View ref={picture} collapsable={false} pointerEvents="none" style={styles.card}>
      <Text medium color="colors.gray400">
        {slide.title}
      </Text>
      <View style={styles.content}>
        <Performance slide={slide} />
      </View>
      <View style={styles.row}>
        <AppMark size={20} />
        <Text medium style={styles.fill}>
          Stackory
        </Text>
        <Text small medium color="colors.gray400">
          2023 Wrapped 🎉
        </Text>
      </View>
    </View>
  );
}

function Performance({ slide: { kind, icons, calculate, figures } }: { slide: Slide }) {
  const styles = useStyles();
  const currency = useAppSelector(getDefaultBankrollCurrency);
  const finished = useAppSelector(getFinishedSessions);
  const { applySessionFilters } = useFigures();
  // A slide without a kind keeps all finished sessions. Both memos hold on to their arrays, since
  // filter makes a new one on each call and the calculation would be given new input on every
  // render.
  const sessions = useMemo(() => finished.filter(({ type }) => !kind || type === kind), [finished, kind]);
  // Copied because YEAR is a readonly tuple.
  const ofYear = useMemo(() => applySessionFilters([...YEAR], sessions), [applySessionFilters, sessions]);
  const stats = useStats(ofYear, calculate);

  // Stays below the hooks, which must run on every render. After it the stats are known to exist.
  if (!stats) return <Spinner color={light.general.iconColor} />;
  // The overall slide has no kind and so never shows this text.
  if (kind && sessions.length < 2) {
    return (
      <Text color="general.textColorLight" style={styles.centred}>
        Not enough data.
      </Text>
    );
  }
  const profit = writeFigure(stats.profit, 'money', currency);
  return (
    <>
      <View style={styles.row}>
        <Statistic label="Total Profit" {...profit} />
        {icons.map((Icon, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change.
          <Icon key={place} size={40} />
        ))}
      </View>
      <ChartCard
        withoutFullscreenIcon
        chartData={getChart(stats)}
        showing={ofYear.length}
        total={ofYear.length}
        setSelectedPoint={untouched}
      />
      <View style={styles.row}>
        {figures.map(([label, of, look]) => (
          <Statistic key={of} label={label} {...writeFigure(readFigure(stats, of), look, currency)} />
        ))}
      </View>
    </>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  card: { flex: 1, gap: 12, padding: 16, borderRadius: 16, backgroundColor: colors.white },
  content: { flex: 1, justifyContent: 'center', gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  centred: { textAlign: 'center' },
}));

import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { type ComponentRef, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { HeatMapLabel } from '@/domain/statistics';
import { now } from '@/domain/time';
import { say } from '@/i18n/phrases';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

const ROWS = 7;
const CELL = 12;
const STEP = CELL + 2;

interface HeatMapProps {
  /** A value for each day since the first one. */
  data: readonly number[];
  startDate: Date;
  labels: readonly HeatMapLabel[];
  /** Marks the days to come of this week as well. */
  showStreakRestOfWeek: boolean;
}

/** A column for each week, the current one in view. */
export function HeatMap({ data, startDate, labels, showStreakRestOfWeek }: HeatMapProps) {
  const styles = useStyles();
  const theme = useTheme().heatMap;
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);

  const columns = Math.ceil(data.length / ROWS);
  const rest = Array.from({ length: columns * ROWS - data.length }, () => (showStreakRestOfWeek ? 0.25 : 0));
  const strongest = Math.max(...data);
  const today = differenceInCalendarDays(now(), startDate);
  const paths = new Map<string, string>();
  for (const [day, value] of [...data, ...rest].entries()) {
    const strength = strongest && Math.min(1, value / strongest);
    const color = strength ? theme.cell + toHex(strength) : day === today ? theme.today : theme.empty;
    paths.set(color, (paths.get(color) ?? '') + drawCell(Math.floor(day / ROWS) * STEP, (day % ROWS) * STEP));
  }
  return (
    <ScrollView
      ref={scroll}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.content}
      onContentSizeChange={() => scroll.current?.scrollToEnd({ animated: false })}
    >
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={say('The days played in the last year')}
        // The arrow keys scroll what has the focus.
        tabIndex={0}
      >
        <View style={styles.labels}>
          {labels.map(({ label, cols }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a year has the same month at both ends.
            <View key={place} style={{ width: cols * STEP }}>
              <Text mini maxFontSizeMultiplier={1.5} color="general.textColorLight" style={styles.label}>
                {label}
              </Text>
            </View>
          ))}
        </View>
        <Svg width={columns * STEP - 2} height={ROWS * STEP - 2}>
          {[...paths].map(([color, path]) => (
            <Path key={color} fill={color} d={path} />
          ))}
        </Svg>
      </View>
    </ScrollView>
  );
}

const toHex = (share: number) =>
  Math.round(share * 255)
    .toString(16)
    .padStart(2, '0');

const drawCell = (x: number, y: number) =>
  `M${x + 2} ${y}h8a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2z`;

const useStyles = makeStyles(() => ({
  // The last month's name may be wider than its only week.
  content: { paddingHorizontal: 16 },
  labels: { flexDirection: 'row', marginBottom: 4 },
  label: { width: 3 * STEP },
}));

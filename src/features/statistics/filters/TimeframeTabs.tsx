import { TIMEFRAMES, type Timeframe } from '@/domain/statistics';
import { Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

const longestFirst = [...TIMEFRAMES].reverse();

interface TimeframeTabsProps {
  timeframe?: Timeframe;
  setTimeframe: (timeframe: Timeframe) => void;
}

export function TimeframeTabs({ timeframe, setTimeframe }: TimeframeTabsProps) {
  const styles = useStyles();
  return (
    <Row accessibilityRole="tablist" style={styles.tabs}>
      {longestFirst.map((name) => (
        <Touchable
          key={name}
          accessibilityRole="tab"
          aria-selected={name === timeframe}
          style={[styles.tab, name === timeframe && styles.selected]}
          onPress={() => setTimeframe(name)}
        >
          <Text small medium numberOfLines={1} maxFontSizeMultiplier={1.4}>
            {name}
          </Text>
        </Touchable>
      ))}
    </Row>
  );
}

const useStyles = makeStyles((theme) => ({
  tabs: { gap: 6, marginBottom: 12 },
  tab: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 8,
    borderWidth: 1.5,
    borderColor: 'transparent',
    borderRadius: 8,
    backgroundColor: theme.cards.background,
  },
  selected: { borderColor: theme.colors.purple },
}));

/*
 * Shows the controls for one segment of a hand range: a line with its color and name, and a line
 * to select it for painting, edit its hands as text or remove it. It keeps no state. Each edit
 * goes to the caller as a partial change, and the new segment comes back as a prop.
 */
import { View } from 'react-native';
import { getHandsFromRange, type HandRangeSegment } from '@/domain/ranges';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Touchable } from '@/ui/buttons';
import { HandTapIcon, TrashIcon } from '@/ui/icons';
import { Input, selectOnFocus } from '@/ui/inputs';
import { makeStyles, useTheme } from '@/ui/theme';

interface SegmentFieldsProps {
  segment: HandRangeSegment;
  /**
   * Segments act as radio buttons: the caller marks one at a time as the target for taps on the
   * chart.
   */
  isSelected: boolean;
  onSelect: () => void;
  /**
   * Gets only the fields that changed; the caller lays them over the segment, so what is left out
   * stays.
   */
  onChange: (changes: Partial<HandRangeSegment>) => void;
  /**
   * Only asks for the picker. The caller opens it and remembers which segment it is for.
   */
  onPickColor: () => void;
  /** The last one stays. */
  onRemove?: () => void;
}

/** One color of the chart: what it stands for, and its hands as text. */
export function SegmentFields({ segment, isSelected, onSelect, onChange, ...actions }: SegmentFieldsProps) {
  const styles = useStyles();
  // Typing in the range field sends the text and the hands read from it in one change. The chart
  // paints from `hands` and the field shows `range`, so sending one without the other would let
  // them drift apart. The text is stored as typed, even half finished, or the cursor would fight
  // with a rewritten value.
  const { general, input } = useTheme();
  return (
    <View style={styles.segment}>
      <View style={styles.line}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={say('Color')}
          onPress={actions.onPickColor}
          style={styles.button}
        >
          <View style={[styles.swatch, { backgroundColor: segment.color }]} />
        </Touchable>
        <Input
          accessibilityLabel={t('HomeScreen.name')}
          placeholder="Name"
          value={segment.name}
          {...(segment.name.startsWith('Untitled') && selectOnFocus)}
          onChangeText={(name) => onChange({ name })}
          style={styles.field}
        />
      </View>
      <View style={styles.line}>
        <Touchable
          accessibilityRole="radio"
          accessibilityLabel={say('Paint with this color')}
          aria-checked={isSelected}
          onPress={onSelect}
          style={styles.button}
        >
          <HandTapIcon
            size={26}
            weight={isSelected ? 'fill' : 'regular'}
            color={isSelected ? general.textColor : input.placeholder}
          />
        </Touchable>
        <Input
          accessibilityLabel={say('Range')}
          autoCorrect={false}
          autoCapitalize="none"
          spellCheck={false}
          value={segment.range}
          onChangeText={(range) => onChange({ range, hands: getHandsFromRange(range) })}
          style={styles.field}
        />
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t('Common.delete')}
          disabled={!actions.onRemove}
          onPress={actions.onRemove}
          style={[styles.button, !actions.onRemove && styles.disabled]}
        >
          <TrashIcon size={22} color={general.textColor} />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * `minWidth: 0` lets a field shrink beside the buttons in a browser, where an input otherwise
 * keeps its own width. The buttons are 44 wide for the finger, though the icons in them are
 * smaller.
 */
const useStyles = makeStyles(({ input }) => ({
  segment: { width: '100%', gap: 8, paddingHorizontal: 12, marginBottom: 20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.3 },
  swatch: { width: 28, height: 28, borderRadius: 14, borderWidth: 1, borderColor: '#00000022' },
  field: {
    flex: 1,
    minWidth: 0,
    borderRadius: input.border.radius,
    borderWidth: input.border.width,
    borderColor: input.border.color,
    backgroundColor: input.background,
  },
}));

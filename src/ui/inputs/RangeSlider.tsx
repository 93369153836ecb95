import { useRef, useState } from 'react';
import { View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { makeStyles } from '../theme';

type Range = readonly [left: number, right: number];

interface RangeSliderProps {
  low: number;
  high: number;
  step: number;
  /** A value outside the range stands at its nearest end. */
  values: Range;
  /** Follows the finger. */
  onSlide: (values: Range) => void;
  onSlidingEnd: (values: Range) => void;
}

const thumb = 24;
const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

/** Chooses a stretch of a range with a thumb at each of its ends. Readers pass over it to the fields beside it. */
export function RangeSlider({ low, high, step, ...props }: RangeSliderProps) {
  const styles = useStyles();
  const [width, setWidth] = useState(0);
  const isRightHeld = useRef(false);
  const left = clamp(props.values[0], low, high);
  const right = clamp(props.values[1], low, high);
  const room = Math.max(1, width - thumb);
  const placeOf = (value: number) => ((value - low) / (high - low)) * room;

  const grab = ({ x, translationX }: { x: number; translationX: number }) => {
    const toLeft = Math.abs(x - translationX - thumb / 2 - placeOf(left));
    const toRight = Math.abs(x - translationX - thumb / 2 - placeOf(right));
    // Of two thumbs on one spot the one that can go there follows.
    isRightHeld.current = toLeft === toRight ? translationX > 0 : toRight < toLeft;
  };
  const valuesAt = ({ x }: { x: number }): Range => {
    const share = clamp((x - thumb / 2) / room, 0, 1);
    const steps = Math.round((share * (high - low)) / step);
    // Without the trace that adding up decimals leaves.
    const value = share === 1 ? high : Math.min(Number((low + steps * step).toPrecision(15)), high);
    return isRightHeld.current ? [left, Math.max(left, value)] : [Math.min(value, right), right];
  };
  // A finger that scrolls the page leaves it alone.
  const slide = usePanGesture({
    runOnJS: true,
    activeOffsetX: [-4, 4],
    failOffsetY: [-12, 12],
    onActivate: grab,
    onUpdate: (event) => props.onSlide(valuesAt(event)),
    onDeactivate: (event) => props.onSlidingEnd(valuesAt(event)),
  });

  return (
    <GestureDetector gesture={slide}>
      <View
        aria-hidden
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.slider}
      >
        <View style={styles.track} />
        <View
          style={[styles.chosen, { left: placeOf(left) + thumb / 2, width: placeOf(right) - placeOf(left) }]}
        />
        <View style={[styles.thumb, { left: placeOf(left) }]} />
        <View style={[styles.thumb, { left: placeOf(right) }]} />
      </View>
    </GestureDetector>
  );
}

const useStyles = makeStyles((theme) => ({
  slider: { width: '100%', height: 44, justifyContent: 'center' },
  track: {
    height: 4,
    marginHorizontal: thumb / 2,
    borderRadius: 2,
    backgroundColor: theme.colors.gray400,
    opacity: 0.4,
  },
  chosen: { position: 'absolute', height: 4, backgroundColor: theme.colors.purple },
  thumb: {
    position: 'absolute',
    width: thumb,
    height: thumb,
    borderRadius: thumb / 2,
    borderWidth: 2,
    borderColor: theme.backgroundColor,
    backgroundColor: theme.colors.purple,
  },
}));

import { useState } from 'react';
import { View } from 'react-native';
import {
  GestureDetector,
  useCompetingGestures,
  usePanGesture,
  useTapGesture,
} from 'react-native-gesture-handler';
import { makeStyles } from '../theme';
import { adjustable } from './adjustable';

interface SliderProps {
  value: number;
  onValueChange: (value: number) => void;
  maximum: number;
  accessibilityLabel: string;
}

const thumb = 24;

/** Chooses a whole number from 0 up. */
export function Slider({ value, onValueChange, maximum, accessibilityLabel }: SliderProps) {
  const styles = useStyles();
  const [width, setWidth] = useState(0);
  const share = Math.min(Math.max(value / maximum, 0), 1);
  const set = (next: number) => onValueChange(Math.min(Math.max(Math.round(next), 0), maximum));

  const follow = ({ x }: { x: number }) => set(((x - thumb / 2) / (width - thumb)) * maximum);
  // A finger that scrolls the page leaves it alone.
  const slide = usePanGesture({
    runOnJS: true,
    activeOffsetX: [-4, 4],
    failOffsetY: [-12, 12],
    onUpdate: follow,
  });
  const tap = useTapGesture({ runOnJS: true, onActivate: follow });
  return (
    <GestureDetector gesture={useCompetingGestures(slide, tap)}>
      <View
        {...adjustable({ label: accessibilityLabel, value, maximum, onChange: onValueChange })}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.slider}
      >
        <View style={styles.track}>
          <View style={[styles.filled, { width: `${share * 100}%` }]} />
        </View>
        <View style={[styles.thumb, { left: share * Math.max(0, width - thumb) }]} />
      </View>
    </GestureDetector>
  );
}

const useStyles = makeStyles((theme) => ({
  slider: { width: '100%', height: 40, justifyContent: 'center' },
  track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: theme.switch.track.disabled },
  filled: { height: 4, backgroundColor: theme.colors.purple },
  thumb: {
    position: 'absolute',
    width: thumb,
    height: thumb,
    borderRadius: thumb / 2,
    backgroundColor: theme.colors.purple,
  },
}));

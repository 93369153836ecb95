import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { makeStyles } from '../theme';
import { useWalkthrough } from './steps';
import { Tooltip } from './Tooltip';

export type Frame = { x: number; y: number; width: number; height: number };

const corner = 8;
const arrow = 12;
const side = 16;

/** Dims the screen but for the frame, and explains what is in it where there is more room beside it. */
export function Spotlight({ frame }: { frame: Frame }) {
  const styles = useStyles();
  const { currentStep } = useWalkthrough();
  const window = useWindowDimensions();
  // What is explained may have been scrolled away; its explanation stays on the screen.
  const top = Math.min(Math.max(frame.y, 0), window.height);
  const bottom = Math.min(Math.max(frame.y + frame.height, 0), window.height);
  const isBelow = window.height - bottom > top;
  const middle = frame.x + frame.width / 2;
  const arrowLeft = Math.min(
    window.width - side - corner - 2 * arrow,
    Math.max(side + corner, middle - arrow),
  );
  // The frame was measured in the window, whose top may be taken by a bar.
  const layer = useRef<ComponentRef<typeof View>>(null);
  const [offset, setOffset] = useState(0);
  useEffect(() => layer.current?.measureInWindow((_, y) => setOffset(y)), []);
  return (
    <View
      ref={layer}
      style={[StyleSheet.absoluteFill, { top: -offset }]}
      onStartShouldSetResponder={() => true}
    >
      <CutOut frame={frame} />
      <View
        style={[styles.place, isBelow ? { top: bottom + arrow } : { bottom: window.height - top + arrow }]}
      >
        <View role="dialog" aria-modal aria-label={currentStep?.text} style={styles.card}>
          <Tooltip />
        </View>
        <View style={[styles.arrow, isBelow ? styles.up : styles.down, { left: arrowLeft - side }]} />
      </View>
    </View>
  );
}

/** A frame whose border is so wide that it covers the rest of the screen; inside, its corners stay round. */
function CutOut({ frame }: { frame: Frame }) {
  const styles = useStyles();
  const { width, height } = useWindowDimensions();
  const border = 2 * Math.max(width, height);
  const shown = useSharedValue(frame);
  useEffect(() => shown.set(withTiming(frame, { duration: 300 })), [frame, shown]);
  const style = useAnimatedStyle(() => {
    const { x, y, width, height } = shown.get();
    return { left: x - border, top: y - border, width: width + 2 * border, height: height + 2 * border };
  });
  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          borderWidth: border,
          borderRadius: border + corner,
          borderColor: '#000000a6',
        },
        style,
      ]}
    >
      <View style={styles.edge} />
    </Animated.View>
  );
}

const useStyles = makeStyles((theme) => ({
  // On a black page nothing else would show where the frame ends.
  edge: { ...StyleSheet.absoluteFill, borderWidth: 1, borderRadius: corner, borderColor: '#ffffff59' },
  place: { position: 'absolute', left: side, right: side },
  card: { padding: 16, borderRadius: corner, backgroundColor: theme.modal.background },
  arrow: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftWidth: arrow,
    borderRightWidth: arrow,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  up: { top: 2 - arrow, borderBottomWidth: arrow, borderBottomColor: theme.modal.background },
  down: { bottom: 2 - arrow, borderTopWidth: arrow, borderTopColor: theme.modal.background },
}));

/*
 * Turns a downward drag on a scrolled-up list into a refresh. A touch that begins at the top
 * stores its height, each move turns the distance into a pull, and the release compares that pull
 * with the threshold, then clears both. The spinner's place and opacity follow from the pull, or
 * from `refreshing` once the owner sets it.
 */
import { useState } from 'react';
import { type GestureResponderEvent, type RefreshControlProps, View } from 'react-native';
import { say } from '@/i18n/phrases';
import { Spinner } from '../icons';
import { makeStyles, useTheme } from '../theme';

/**
 * The pull is half the finger's way, so 144 pixels of dragging are needed to reach this.
 */
const enough = 72;

/** React Native's own does nothing in a browser. Like that one it is put around the list it belongs to. */
export function RefreshControl({ refreshing, onRefresh, enabled, ...props }: RefreshControlProps) {
  const styles = useStyles();
  const theme = useTheme();
  // Undefined while no pull is under way, which makes `move` ignore touches that began further
  // down the list.
  const [start, setStart] = useState<number>();
  const [pulled, setPulled] = useState(0);

  const begin = (event: GestureResponderEvent) => {
    if (enabled !== false && !refreshing && isAtTop(event)) setStart(heightOf(event));
  };
  const move = (event: GestureResponderEvent) => {
    if (start !== undefined) setPulled(Math.max(0, (heightOf(event) - start) / 2));
  };
  const end = () => {
    // Judged by the stored pull, as the lifted finger is no longer among the event's touches.
    if (pulled >= enough) onRefresh?.();
    setStart(undefined);
    setPulled(0);
  };

  // A pull of 36 shows the spinner half opaque with its top at -12; from 72 on it rests at 24,
  // plus any offset.
  const shown = refreshing ? enough : Math.min(pulled, enough);
  // Below what lies over the list.
  const top = (props.progressViewOffset ?? 0) + shown - 48;
  return (
    <View style={[props.style, styles.list]} onTouchStart={begin} onTouchMove={move} onTouchEnd={end}>
      {props.children}
      {shown > 0 && (
        <View style={[styles.spinner, { top, opacity: shown / enough }]}>
          <Spinner accessibilityLabel={say('Refreshing')} animating color={theme.purpleText} />
        </View>
      )}
    </View>
  );
}

const heightOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches[0]?.pageY ?? 0;

/** Nothing that holds the touched place has been scrolled down. */
function isAtTop(event: GestureResponderEvent) {
  const list = event.currentTarget as unknown as Element;
  let place = event.target as unknown as Element | null;
  // The climb ends at the list itself, so only scrollable elements inside it count.
  while (place && place !== list) {
    if (place.scrollTop > 0) return false;
    place = place.parentElement;
  }
  return true;
}

const useStyles = makeStyles((theme) => ({
  list: { overflow: 'hidden', ...{ overscrollBehaviorY: 'contain' } },
  spinner: {
    position: 'absolute',
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: theme.card.background,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
    pointerEvents: 'none',
  },
}));

import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { RangeSlider } from '@/ui/inputs';
import { Row } from '@/ui/layout';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { getStepSize } from './boundaries';

interface IntervalSliderProps {
  title: string;
  low: number;
  high: number;
  from: number;
  to: number;
  onSlidingEnd: (from: number, to: number) => void;
  /** The fields for both ends, which follow the thumbs. */
  children: (from: number, to: number) => readonly [ReactNode, ReactNode];
}

/** A slider over a fixed range, and under it a field for each end. */
export function IntervalSlider({ title, low, high, onSlidingEnd, ...props }: IntervalSliderProps) {
  const styles = useStyles();
  // The screen hears of it when the finger lifts: it counts all sessions anew.
  const [drag, setDrag] = useState<readonly [number, number]>();
  const [from, to] = drag ?? [props.from, props.to];
  const [left, right] = props.children(from, to);
  return (
    <View style={styles.interval}>
      <Text medium>{title}</Text>
      <RangeSlider
        low={low}
        high={high}
        step={getStepSize(low, high)}
        values={[from, to]}
        onSlide={setDrag}
        onSlidingEnd={(values) => {
          setDrag(undefined);
          onSlidingEnd(...values);
        }}
      />
      <Row style={styles.fields}>
        <View style={styles.field}>{left}</View>
        <View style={styles.field}>{right}</View>
      </Row>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  interval: { width: '100%', paddingTop: 20, paddingBottom: 12 },
  fields: { gap: 12 },
  field: { flex: 1 },
}));

/*
 * Draws the charts from made-up series that are built once, when the module loads. Both ChartCards
 * report the selected point to the same state, and the text above them shows the value of the
 * latest one.
 */
import { useState } from 'react';
import { sources } from '@/domain/sources';
import type { ChartPoint } from '@/domain/statistics';
import { ChartCard, LineGraph } from '@/ui/charts';
import { Text } from '@/ui/text';
import { Specimen } from '../Specimen';

/**
 * The last value lies one step before now and the first as many steps back as there are values:
 * ten values three days apart run from 30 days ago to 3 days ago. Places 0, 3, 6 and so on are
 * tournaments, the rest cash games.
 */
const series = (step: number, ...values: number[]): ChartPoint[] =>
  values.map((value, index) => ({
    value,
    valueInBB: value / 5,
    date: new Date(sources.now() + (index - values.length) * step),
    type: index % 3 ? 'Cashgame' : 'Tournament',
  }));

const DAY = 86_400_000;
const profit = { currency: 'EUR', data: series(3 * DAY, 0, 240, 180, -320, -90, 410, 1250, 980, 1630, 1410) };
const chips = { currency: 'chips', data: series(DAY / 24, 20_000, 26_500, 18_000, 41_000, 39_500, 0) };
/**
 * Sines of the day instead of random numbers give the same 200 values at each load.
 */
const long = series(
  DAY,
  ...Array.from({ length: 200 }, (_, day) => 400 * Math.sin(day / 20) + 6 * day + 40 * Math.sin(day * 7)),
);

export function ChartsPage() {
  const [point, setPoint] = useState<ChartPoint>();
  return (
    <>
      <Specimen title="ChartCard">
        <Text testID="selected">{point ? `${point.value}` : 'drag over the chart'}</Text>
        <ChartCard chartData={profit} setSelectedPoint={setPoint} showing={9} total={12} />
        <ChartCard mode="chips" chartData={chips} setSelectedPoint={setPoint} showing={0} total={0} />
      </Specimen>
      <Specimen title="LineGraph">
        <LineGraph
          animated
          enableIndicator
          indicatorPulsating
          enableFadeInMask
          showZeroLine
          showMinMaxLabel
          color="#6238EB"
          points={long}
          verticalPadding={16}
          gradientFillColors={['#6238EB55', '#6238EB00']}
          style={{ height: 140 }}
        />
        <LineGraph points={profit.data} color="#16a085" enableFadeInMask style={{ height: 60 }} />
      </Specimen>
    </>
  );
}

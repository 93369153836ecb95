export { ChartCard } from './ChartCard';
export { ChartModal } from './ChartModal';
export { type ChartDatum, DetailedChart, type TooltipLabel } from './DetailedChart';
export { describeChart } from './describeChart';
export { LineGraph, StaticLineGraph } from './LineGraph';
export { ChartSelectionDot, SelectionDot } from './SelectionDot';
export type * from './types';

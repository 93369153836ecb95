export { FilterNotice } from './FilterNotice';
export { getLabelForStatProperty, type StatProperty } from './labels';
export { type FigureIn, type Look, writeFigure } from './looks';
export { useEmptyReportAlert } from './useEmptyReportAlert';
export { useStats, useStatsInput } from './useStats';

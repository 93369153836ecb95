export { FilterNotice } from './FilterNotice';
export { getLabelForStatProperty, type StatProperty } from './labels';
export { type AnyFigure, type FigureIn, type Look, readFigure, writeFigure } from './looks';
export { useEmptyReportAlert } from './useEmptyReportAlert';
export { useStats, useStatsInput } from './useStats';

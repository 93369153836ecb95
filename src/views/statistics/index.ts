export { FilterNotice } from './FilterNotice';
export { getLabelForStatProperty, type StatProperty } from './labels';
export { useEmptyReportAlert } from './useEmptyReportAlert';
export { useStats } from './useStats';

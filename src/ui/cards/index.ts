export { Card, GrayCard, TouchableCard } from './Card';
export { ErrorState, SmallError } from './errors';
export { Money, Profit } from './Money';
export { ReportSection, ReportSectionTitle } from './ReportSection';
export { Box, Statistic } from './Statistic';

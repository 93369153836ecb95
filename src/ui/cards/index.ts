export { Card, GrayCard, TouchableCard } from './Card';
export { ErrorState, RetryButton, SmallError } from './errors';
export { Money, Profit } from './Money';
export { ReportSection, ReportSectionTitle } from './ReportSection';
export { Box, Statistic } from './Statistic';

export { Card, GrayCard, TouchableCard, type TouchableCardProps } from './Card';
export { ErrorState, SmallError } from './errors';
export { Money, type MoneyProps, Profit, type ProfitProps } from './Money';
export { ReportSection, ReportSectionTitle } from './ReportSection';
export { Box, Statistic } from './Statistic';

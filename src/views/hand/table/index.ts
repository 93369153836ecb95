export { PlayingCard } from './PlayingCard';
export { PokerTable } from './PokerTable';
export type { PokerTableProps } from './StaticSizePokerTable';

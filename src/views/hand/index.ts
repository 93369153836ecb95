export { HandSummary } from './HandSummary';
export { InlineHandCard } from './InlineHandCard';
export { ShareHandModal } from './ShareHandModal';
export { PlayingCard, PokerTable, type PokerTableProps } from './table';
export { useDeleteHand } from './useDeleteHand';
export { useReplayHand } from './useReplayHand';

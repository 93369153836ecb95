export { InlineHandCard } from './InlineHandCard';
export { PlayingCard, PokerTable, type PokerTableProps } from './table';
export { useDeleteHand } from './useDeleteHand';
export { useReplayHand } from './useReplayHand';

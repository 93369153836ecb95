export { InlineHandCard } from './InlineHandCard';
export { useDeleteHand } from './useDeleteHand';

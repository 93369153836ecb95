export { InlineHandCard } from './InlineHandCard';

export { deck, PlayingCard } from './PlayingCard';
export { PlayingCards } from './PlayingCards';

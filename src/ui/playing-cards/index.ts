export { deck, PlayingCard, type PlayingCardProps } from './PlayingCard';
export { PlayingCards } from './PlayingCards';

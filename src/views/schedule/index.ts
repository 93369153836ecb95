export { PlayingDayCard } from './PlayingDayCard';

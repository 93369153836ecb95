export { PlayingHistory, type PlayingHistoryHandle } from './PlayingHistory';

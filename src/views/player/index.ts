export { PlayerList } from './PlayerList';
export { useAskToDeletePlayer } from './useAskToDeletePlayer';

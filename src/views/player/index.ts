export { PlayerList } from './PlayerList';
export { PlayerPicture } from './PlayerPicture';
export { PlayersModal } from './PlayersModal';
export { shortenName } from './shortenName';
export { useAskToDeletePlayer } from './useAskToDeletePlayer';

export { playerAvatarImages } from './playerAvatarImages';

export { Avatar, type AvatarProps } from './Avatar';
export { AvatarCircle, type AvatarCircleProps } from './AvatarCircle';
export { DEFAULT_AVATAR, getAvatarUrl, useAvatarUrl } from './avatarUrl';
export { playerAvatarImages } from './playerAvatarImages';

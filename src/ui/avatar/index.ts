export { Avatar } from './Avatar';
export { AvatarCircle } from './AvatarCircle';
export { DEFAULT_AVATAR, getAvatarUrl, useAvatarUrl } from './avatarUrl';
export { PictureButton } from './PictureButton';

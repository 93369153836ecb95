export { AppMark } from './AppMark';
export * from './glyphs';
export { Icon } from './Icon';
export { IconBubble } from './IconBubble';
export { Image } from './Image';
export {
  AddIcon,
  BackArrowIcon,
  BackIcon,
  CashIcon,
  CloseIcon,
  EditIcon,
  SwitchIcon,
  TourneyIcon,
} from './pictures';
export { Spinner } from './Spinner';
export { getSharedIconSource, type IconName, PNG_ICONS } from './table';
export type { Picture, PictureProps } from './types';

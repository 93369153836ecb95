export { ShareImageProvider } from './ShareImage';
export { useShareImage } from './useShareImage';

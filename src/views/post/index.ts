export { getIconForCategory } from './categoryIcons';
export {
  bountyLook,
  type EventLook,
  getBagLook,
  getBreakLook,
  getBustLook,
  getCashoutLook,
  getExpenseLook,
} from './eventLooks';
export { PhotoCarousel, type PhotoCarouselProps } from './PhotoCarousel';

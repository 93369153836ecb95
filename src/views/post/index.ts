export * from './attributes';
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
export { Tweet, type TweetProps, TweetStatistics } from './Tweet';
export { PostID, SessionUpdateID, type TweetRoot } from './tweetRoot';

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
export { FeedItem, FeedPostItem } from './FeedItem';
export { Break, Bust, ExpenseUpdateView, FeedSessionUpdateItem } from './FeedSessionUpdateItem';
export { ItemContainer, Main } from './ItemContainer';
export { Night } from './Night';
export { PhotoCarousel, type PhotoCarouselProps } from './PhotoCarousel';
export { ReactionPickerProvider, useReactionPicker } from './ReactionPicker';
export * from './reactions';
export { StoryContext, type StoryContextValue, useStoryContext } from './story';
export { Tweet } from './Tweet';
export { TweetStatistics } from './TweetStatistics';
export type { TweetProps } from './tweetProps';
export { PostID, SessionUpdateID, type TweetRoot } from './tweetRoot';
export { useBlockedUser } from './useBlockedUser';
export { withIcon } from './withIcon';

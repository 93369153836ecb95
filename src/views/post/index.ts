export * from './attributes';
export { getIconForCategory } from './categoryIcons';
export { ExpenseTweet } from './ExpenseTweet';
export {
  bountyLook,
  getBagLook,
  getBreakLook,
  getBustLook,
  getCashoutLook,
} from './eventLooks';
export { FeedItem, FeedPostItem } from './FeedItem';
export {
  FeedItemList,
  getFeedItemKind,
  isDrawn,
  SEARCH_HEIGHT,
  TABS_HEIGHT,
  useShownItems,
} from './FeedItemList';
export {
  Break,
  Bust,
  ExpenseUpdateView,
  FeedSessionUpdateItem,
  SessionUpdate,
} from './FeedSessionUpdateItem';
export { ItemContainer, Main } from './ItemContainer';
export { Night } from './Night';
export { PhotoCarousel } from './PhotoCarousel';
export { Pictures, PostForm, usePictures } from './PostForm';
export { getPostProps } from './postProps';
export { ReactionChips } from './ReactionChips';
export { ReactionPickerProvider, useReactionPicker } from './ReactionPicker';
export { ReactionPickerContent } from './ReactionPickerContent';
export * from './reactions';
export { StoryProvider } from './story';
export { Tweet } from './Tweet';
export { TweetStatistics } from './TweetStatistics';
export { PostID, SessionUpdateID, type TweetRoot } from './tweetRoot';
export { forgetPost } from './useDeletePost';
export * from './useFeeds';
export { createImpressionForItem } from './useImpressionRecorder';
export { useSignedIn } from './useReact';
export { withIcon } from './withIcon';

import { createContext, use } from 'react';

/** A post that is told in a story says where its presses lead. */
interface StoryContextValue {
  onPressAvatar: () => void;
  onPressReadMore: () => void;
  onPressLink: () => void;
  /** A film covers the story, or has been closed. */
  onWatch: (isWatching: boolean) => void;
}

const StoryContext = createContext<StoryContextValue | undefined>(undefined);
export const StoryProvider = StoryContext.Provider;
export const useStoryContext = () => use(StoryContext);

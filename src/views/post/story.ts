import { createContext, use } from 'react';
import type { TapGesture } from 'react-native-gesture-handler';

/** A post that is told in a story leaves most touches to it. */
interface StoryContextValue {
  onPressAvatar: () => void;
  onPressReadMore: () => void;
  onPressLink: () => void;
  /** Keeps the story's own gestures away from what can be pressed. */
  dummyGesture: TapGesture;
}

const StoryContext = createContext<StoryContextValue | undefined>(undefined);
export const useStoryContext = () => use(StoryContext);

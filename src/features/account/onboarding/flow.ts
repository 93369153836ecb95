import { type ComponentType, createContext, use } from 'react';

export interface PageProps {
  /** Leads to the following page. */
  next: () => void;
  isLast: boolean;
}

interface Flow {
  /** By their keys, in the order in which they were chosen. */
  selectedFeatures: readonly string[];
  setSelectedFeatures: (features: readonly string[]) => void;
  carouselPages: readonly ComponentType<PageProps>[];
}

export const FlowContext = createContext<Flow>({
  selectedFeatures: [],
  setSelectedFeatures: () => undefined,
  carouselPages: [],
});

/** What the pages of the first steps share. */
export const useOnboardingFlowLogic = () => use(FlowContext);

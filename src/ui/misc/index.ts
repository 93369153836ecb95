export { Below, Cards } from './Below';
export { BlurrableTextInput } from './BlurrableTextInput';
export { Fold } from './Fold';
export { TabLabel } from './TabLabel';
export { type Tab, TabView } from './TabView';
export { useElapsed } from './useElapsed';
export { useLastKnown } from './useLastKnown';
export { useRerenderInterval } from './useRerenderInterval';
export { withRenderQueue } from './withRenderQueue';

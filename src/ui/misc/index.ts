export { BlurrableTextInput } from './BlurrableTextInput';
export { type Tab, TabView } from './TabView';
export { useRerenderInterval } from './useRerenderInterval';
export { withRenderQueue } from './withRenderQueue';

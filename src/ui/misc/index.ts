export { BlurrableTextInput } from './BlurrableTextInput';
export { type Tab, TabView, type TabViewProps } from './TabView';
export { useRerenderInterval } from './useRerenderInterval';
export { withRenderQueue } from './withRenderQueue';

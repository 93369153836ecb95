export { Chevron, PressCard, SectionContainer, SectionListContainer, Seperator } from './containers';
export { FeatureList } from './FeatureList';
export { HomeSectionEmptyState } from './HomeSectionEmptyState';
export { JoinDiscordButton, JoinDiscordSection, joinDiscord } from './JoinDiscordSection';
export { MiniButton } from './MiniButton';
export { SectionTitle } from './SectionTitle';
export { useTurnOffFocusMode } from './useTurnOffFocusMode';

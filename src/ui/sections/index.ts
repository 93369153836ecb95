export { Chevron, PressCard, SectionContainer, SectionListContainer, Seperator } from './containers';
export { FeatureList } from './FeatureList';
export { HomeSectionEmptyState } from './HomeSectionEmptyState';
export { MiniButton } from './MiniButton';
export { SectionTitle, type SectionTitleProps } from './SectionTitle';

export { InlineCard } from './InlineCard';
export { PartialBoldText } from './PartialBoldText';
export { calculateRichTextNodes, RichText } from './RichText';
export {
  PlainScreenContainer,
  ScreenContainer,
  type ScreenContainerProps,
  ScreenTitle,
} from './ScreenContainer';
export { StatusBarPusher } from './StatusBarPusher';
export {
  fontFamilyFromProps,
  fontSizeFromProps,
  getColor,
  getFontFamily,
  getFontSizeAndLineHeight,
  Text,
  type TextProps,
} from './Text';

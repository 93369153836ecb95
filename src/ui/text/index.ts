export { InlineCard } from './InlineCard';
export { PartialBoldText, type PartialBoldTextProps } from './PartialBoldText';
export { calculateRichTextNodes, RichText, type RichTextProps } from './RichText';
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

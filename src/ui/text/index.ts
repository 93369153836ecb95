export { ErrorText } from './ErrorText';
export { Heading } from './Heading';
export { InlineCard } from './InlineCard';
export { PartialBoldText } from './PartialBoldText';
export { PlatformText } from './PlatformText';
export { calculateRichTextNodes, RichText } from './RichText';
export {
  fontFamilyFromProps,
  fontSizeFromProps,
  getColor,
  getFontFamily,
  getFontSizeAndLineHeight,
  Text,
  type TextProps,
} from './Text';

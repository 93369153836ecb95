export { PartialBoldText, type PartialBoldTextProps } from './PartialBoldText';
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

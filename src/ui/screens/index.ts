export { FullScreenLoader } from './FullScreenLoader';
export { HeaderwithWaves } from './HeaderwithWaves';
export { PullToRefresh } from './PullToRefresh';
export { KeyboardAvoidingScreenBody, ScreenBody } from './ScreenBody';
export {
  PlainScreenContainer,
  ScreenContainer,
  type ScreenContainerProps,
  ScreenTitle,
} from './ScreenContainer';
export { ScreenWithHeader } from './ScreenWithHeader';
export { ShareCorner } from './ShareCorner';
export { StatusBarPusher } from './StatusBarPusher';
export { SvgWave, type WaveType } from './SvgWave';
export { useKeyboardAwareScrollToTop, useScrollToBottom, useScrollToTop } from './scrolling';

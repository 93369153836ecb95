export { FullScreenLoader } from './FullScreenLoader';
export { HeaderwithWaves } from './HeaderwithWaves';
export { PullToRefresh } from './PullToRefresh';
export { KeyboardAvoidingScreenBody, ScreenBody } from './ScreenBody';
export { ScreenWithHeader } from './ScreenWithHeader';
export { SvgWave, type WaveType } from './SvgWave';
export { useKeyboardAwareScrollToTop, useScrollToBottom, useScrollToTop } from './scrolling';

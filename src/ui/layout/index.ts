export { AvoidKeyboard } from './AvoidKeyboard';
export { useModalBottomInset, usePaddedSafeAreaInsets, useScreenBottomInset } from './insets';
export { Center, Column, Left, Right, Row, type RowProps } from './rows';

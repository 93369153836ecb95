export { useModalBottomInset, usePaddedSafeAreaInsets, useScreenBottomInset } from './insets';
export { Center, Column, type ColumnProps, Left, Right, Row, type RowProps } from './rows';

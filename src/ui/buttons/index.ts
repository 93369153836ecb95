export { Button, type ButtonProps, type ButtonType } from './Button';
export { ButtonRow } from './ButtonRow';
export { FilterButton } from './FilterButton';
export { hapticFail, hapticSoft, hapticSuccess } from './haptics';
export { Reach } from './Reach';
export { SafeTouchable, type SafeTouchableProps } from './SafeTouchable';
export { ShortcutButton } from './ShortcutButton';
export { Touchable, type TouchableProps } from './Touchable';
export { useOneAtATime, usePressGuard } from './usePressGuard';

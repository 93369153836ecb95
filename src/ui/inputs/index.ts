export { adjustable } from './adjustable';
export { useFault, useFocusOnFault } from './faults';
export { KeyboardUtility, type KeyboardUtilityOption, useAddPicture } from './KeyboardUtility';
export { Input, NumberInput, type NumberInputProps, UnstyledNumberInput } from './NumberInput';
export {
  amountOf,
  cleanAmountString,
  cleanNumberString,
  keepNumberText,
  roundTo,
  showAmount,
} from './numbers';
export { RangeSlider } from './RangeSlider';
export { SearchInput } from './SearchInput';
export { Slider } from './Slider';
export { selectOnFocus } from './selectOnFocus';
export { TextAreaInput } from './TextAreaInput';
export { useAmountState } from './useAmountState';
export { useCardsFormatter } from './useCardsFormatter';
export { useNumberState } from './useNumberState';
export { useSettled } from './useSettled';
export { useSoftInputModeResize } from './useSoftInputModeResize';

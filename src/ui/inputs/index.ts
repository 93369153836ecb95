export {
  KeyboardUtility,
  type KeyboardUtilityOption,
  type KeyboardUtilityProps,
  useAddPicture,
} from './KeyboardUtility';
export {
  Input,
  NumberInput,
  type NumberInputProps,
  UnstyledNumberInput,
  type UnstyledNumberInputProps,
} from './NumberInput';
export { cleanNumberString, roundTo } from './numbers';
export { RangeSlider } from './RangeSlider';
export { Slider } from './Slider';
export { TextAreaInput } from './TextAreaInput';
export { useCardsFormatter } from './useCardsFormatter';
export { type NumberStateOptions, useNumberState } from './useNumberState';
export { useSoftInputModeResize } from './useSoftInputModeResize';

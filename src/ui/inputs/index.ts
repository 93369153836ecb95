export { KeyboardUtility, type KeyboardUtilityOption, useAddPicture } from './KeyboardUtility';
export { Input, NumberInput, type NumberInputProps, UnstyledNumberInput } from './NumberInput';
export { cleanNumberString, roundTo } from './numbers';
export { RangeSlider } from './RangeSlider';
export { Slider } from './Slider';
export { TextAreaInput } from './TextAreaInput';
export { useCardsFormatter } from './useCardsFormatter';
export { useNumberState } from './useNumberState';
export { useSoftInputModeResize } from './useSoftInputModeResize';

export {
  type ActionSheetOption,
  type ActionSheetOptions,
  ActionSheetProvider,
  ButtonContainer,
  CloseIconWrapper,
  Option,
  OptionsGroup,
  useActionSheet,
} from './ActionSheet';
export { BottomSheet, type BottomSheetProps } from './BottomSheet';
export {
  type ConfirmButton,
  type ConfirmOptions,
  ConfirmProvider,
  useConfirm,
  useLoginConfirm,
} from './Confirm';
export { carryIntoSheets } from './contexts';
export { Dialog, type DialogProps } from './Dialog';
export {
  type NativeDatePickerOptions,
  NativeDatePickerProvider,
  useNativeDatePicker,
} from './NativeDatePicker';
export { PickerProvider, type PickerValue, type StringPickerOptions, usePicker } from './Picker';
export * from './pickers';
export { SheetHost } from './SheetHost';
export { createModalService, type HostProps } from './service';
export { useWheelDatePicker, type WheelDatePickerOptions, WheelDatePickerProvider } from './WheelDatePicker';

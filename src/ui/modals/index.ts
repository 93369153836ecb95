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
export { ConfirmModal, type ConfirmModalProps } from './ConfirmModal';
export { CreateNewValueModal, type CreateNewValueModalProps } from './CreateNewValueModal';
export { carryIntoSheets } from './contexts';
export { Dialog, type DialogProps } from './Dialog';
export { Layer } from './Layer';
export { ModalKit } from './ModalKit';
export { ModalProviders } from './ModalProviders';
export {
  type NativeDatePickerOptions,
  NativeDatePickerProvider,
  useNativeDatePicker,
} from './NativeDatePicker';
export { PickerProvider, type PickerValue, type StringPickerOptions, usePicker } from './Picker';
export * from './pickers';
export { SelectModal, type SelectModalProps, SelectSortingMethodModal } from './SelectModal';
export { SheetHost } from './SheetHost';
export { createModalService, type HostProps } from './service';
export { useDelayedState } from './useDelayedState';
export { useWheelDatePicker, type WheelDatePickerOptions, WheelDatePickerProvider } from './WheelDatePicker';

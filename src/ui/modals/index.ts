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
export { BottomSheet } from './BottomSheet';
export {
  type ConfirmOptions,
  ConfirmProvider,
  deleteOrCancel,
  useConfirm,
  useLoginConfirm,
  useTellFailure,
} from './Confirm';
export { ConfirmModal } from './ConfirmModal';
export { CreateNewValueModal } from './CreateNewValueModal';
export { createPickerHook } from './createPickerHook';
export { Dialog } from './Dialog';
export { Layer } from './Layer';
export { LoadingStateModal } from './LoadingStateModal';
export { ModalKit } from './ModalKit';
export { ModalProviders } from './ModalProviders';
export {
  type NativeDatePickerOptions,
  NativeDatePickerProvider,
  useNativeDatePicker,
} from './NativeDatePicker';
export { PickerProvider, type PickerValue, type StringPickerOptions, usePicker } from './Picker';
export { PressShield } from './PressShield';
export { SelectModal, SelectSortingMethodModal } from './SelectModal';
export { SheetHost } from './SheetHost';
export { SheetPanel } from './SheetPanel';
export { SheetTitle } from './SheetTitle';
export { createModalService, type HostProps } from './service';
export { useDelayedState } from './useDelayedState';
export { useWheelDatePicker, type WheelDatePickerOptions, WheelDatePickerProvider } from './WheelDatePicker';

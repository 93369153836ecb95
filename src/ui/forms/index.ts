export { RichText } from '../text';
export { AmountCard, NumberCard, NumberField, SwitchCard, TextCard } from './cards';
export { FormattingOptions } from './FormattingOptions';
export { FormLayout } from './FormLayout';
export { FormBar, FormBody, FormScreen } from './FormScreen';
export { FormTextInput } from './FormTextInput';
export { Form, type FormErrors, useForm, useFormField } from './form';
export { Box, InputCard } from './InputCard';
export {
  type PickedImage,
  useImagePickerState,
  usePickAndUploadImage,
  useTakeAndUploadImage,
} from './pictures';
export { AmountRow, DateRow, FieldRow, NumberRow, SwitchRow } from './rows';
export { TimeCard } from './TimeCard';
export { useFields } from './useFields';
export { useHoldLinks } from './useHoldLinks';
export { useSaveOnce } from './useSaveOnce';

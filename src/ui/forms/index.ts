export { RichText } from '../text';
export { FormattingOptions } from './FormattingOptions';
export { FormLayout } from './FormLayout';
export { FormTextInput } from './FormTextInput';
export { Form, type FormErrors, useForm, useFormField } from './form';
export { Box, InputCard } from './InputCard';
export { useImagePickerState, usePickAndUploadImage, useTakeAndUploadImage } from './pictures';
export { TimeCard } from './TimeCard';

import { createModalService } from './service';

export interface NativeDatePickerOptions {
  /** Receives the chosen day at the chosen hour and minute. */
  onSelect: (date: Date) => void;
  minValue?: Date;
  maxValue?: Date;
  /** Callers name these too; the dialogs always ask for a day and then a time, and start at now. */
  title?: string;
  mode?: string;
  defaultValue?: Date;
}

function NativeDatePicker() {
  return null;
}

export const [NativeDatePickerProvider, useNativeDatePicker] = createModalService<
  'showDatePicker',
  NativeDatePickerOptions
>('showDatePicker', NativeDatePicker);

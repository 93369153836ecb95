import { createModalService } from './service';

export interface WheelDatePickerOptions {
  title?: string;
  message?: string;
  /** Now, unless given. */
  startDate?: Date;
  mode?: 'date' | 'time' | 'datetime';
  min?: Date;
  max?: Date;
  /** The wheel turns past the bounds, but what lies there can't be confirmed. */
  softBoundaries?: boolean;
  onConfirm: (date: Date) => void;
  onCancel?: () => void;
  onModalHide?: () => void;
}

function WheelDatePicker() {
  return null;
}

export const [WheelDatePickerProvider, useWheelDatePicker] = createModalService<
  'showDatePicker',
  WheelDatePickerOptions
>('showDatePicker', WheelDatePicker);

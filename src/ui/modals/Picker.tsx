import type { RootState } from '@/state/store';
import { createModalService } from './service';

export interface PickerValue {
  /** What the callbacks receive. */
  id: string;
  label: string;
  detail?: string;
  iconUri?: string;
  iconSrc?: number;
}
type Value = string | PickerValue;
type ListSelector = (state: RootState) => readonly Value[];

export interface StringPickerOptions {
  title?: string;
  values?: readonly Value[];
  /** The list as the store has it; it comes before `values`. */
  selector?: ListSelector;
  recentValueSelector?: ListSelector;
  /** Keeps the selector's order. */
  withoutSorting?: boolean;
  hint?: string;
  /** Receives the text, or the record's id. */
  onSelect?: (value: string) => void;
  /** Lets the player add a value. */
  onNewValue?: (text: string) => void;
  getNewValueError?: (text: string) => string | undefined;
  newValueInputLabel?: string;
  newValueInputPlaceholder?: string;
  /** Lets the player remove a value by a long press. */
  onDeleteValue?: (value: string) => void;
  getDeleteValueError?: (value: string) => string | undefined;
  /** Lets the player choose none. */
  onEmptyValueSelected?: () => void;
  emptyValueButtonLabel?: string;
}

function Picker() {
  return null;
}

export const [PickerProvider, usePicker] = createModalService<'showStringPicker', StringPickerOptions>(
  'showStringPicker',
  Picker,
);

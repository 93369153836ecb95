import { useMemo } from 'react';
import { type StringPickerOptions, usePicker } from './Picker';

type PickerCall = Pick<
  StringPickerOptions,
  'title' | 'onSelect' | 'emptyValueButtonLabel' | 'onEmptyValueSelected'
>;
type PickerConfig = Omit<StringPickerOptions, keyof PickerCall>;

function usePickerOf(getConfig: () => PickerConfig) {
  const { showStringPicker } = usePicker();
  return useMemo(
    () => ({ show: (call: PickerCall) => showStringPicker({ ...getConfig(), ...call }) }),
    [showStringPicker, getConfig],
  );
}

/** A picker of one list, which may be read when it opens. Its caller adds the title and takes the choice. */
export function createPickerHook(config: PickerConfig | (() => PickerConfig)) {
  const getConfig = typeof config === 'function' ? config : () => config;
  return () => usePickerOf(getConfig);
}

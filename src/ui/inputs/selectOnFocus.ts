import type { TextInputProps } from 'react-native';

/** For fields of numbers: typing replaces the one that stands there. */
export const selectOnFocus: Pick<TextInputProps, 'onFocus' | 'selectTextOnFocus'> = {
  selectTextOnFocus: true,
};

import { type ComponentProps, useEffect, useRef } from 'react';
import { TextInput } from 'react-native';

type BlurrableTextInputProps = ComponentProps<typeof TextInput> & { onBlur: () => void };

/** Also counts as left when it is taken off the screen. */
export function BlurrableTextInput({ onBlur, ...props }: BlurrableTextInputProps) {
  // The first one would know nothing of what was typed since.
  const latest = useRef(onBlur);
  useEffect(() => {
    latest.current = onBlur;
  }, [onBlur]);
  useEffect(() => () => latest.current(), []);
  return <TextInput {...props} onBlur={onBlur} />;
}

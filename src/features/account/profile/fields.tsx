/*
 * Connects the rows of the settings with the profile form: the form supplies value, error and
 * handlers for a name, and the row shows them and reports changes back.
 */
import type { ReactNode } from 'react';
import { useFormField } from '@/ui/forms';
import { SettingsItem, type SettingsItemProps, SettingsSection } from '@/ui/rows';
import type { ProfileValues } from './values';

interface InputGroupProps {
  title: string;
  hint: string;
  children: ReactNode;
}

export const InputGroup = (props: InputGroupProps) => <SettingsSection compact {...props} />;

interface InputProps
  extends Pick<
    SettingsItemProps,
    'placeholder' | 'prefix' | 'returnKeyType' | 'numberOfLines' | 'autoCapitalize'
  > {
  /**
   * Limited to the keys of the form's values, so a misspelt name doesn't compile.
   */
  name: keyof ProfileValues;
  label?: string;
  noBottomBorder?: boolean;
}

/** A row that holds one field of the form. */
export function Input({ name, label, noBottomBorder, ...props }: InputProps) {
  // These come after the spread props in the row, so the form's value and handlers can't be
  // replaced from outside.
  const { value, error, change, leave } = useFormField(name);
  return (
    <SettingsItem
      {...props}
      type="input"
      labelInput
      details={label}
      errorMessage={error}
      value={value}
      onValueChange={change}
      onBlur={leave}
      borderSize={noBottomBorder ? 0 : 1}
    />
  );
}

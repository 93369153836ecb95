import { createContext, use } from 'react';
import { Heading, type TextProps } from '../text';

export const SheetNameContext = createContext<string | undefined>(undefined);

/** What is written on top of a sheet, and its name for screen readers. */
export const SheetTitle = (props: TextProps) => (
  <Heading medium={!props.bold} large {...props} id={use(SheetNameContext)} />
);

import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
} from '@react-navigation/native';
import { type Context, type ReactNode, use, useState } from 'react';
import { ThemeContext } from '../theme';

// biome-ignore lint/suspicious/noExplicitAny: contexts of every kind stand side by side.
type AnyContext = Context<any>;

const carried: AnyContext[] = [
  ThemeContext,
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
];

/**
 * A sheet is drawn by its host, away from the component that opens it. Its content still reads the contexts
 * named here as if it stood in place.
 */
export function carryIntoSheets<Carried extends AnyContext>(context: Carried): Carried {
  carried.push(context);
  return context;
}

/** Wraps a sheet's content in what is true where the hook is called. */
export function useCarriedContexts() {
  const [contexts] = useState(() => [...carried]);
  const values = contexts.map((context) => use(context));
  return (content: ReactNode) => {
    let wrapped = content;
    for (const [place, Carried] of contexts.entries()) {
      wrapped = <Carried value={values[place]}>{wrapped}</Carried>;
    }
    return wrapped;
  };
}

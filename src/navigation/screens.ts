import type { ComponentType } from 'react';
import type { ScreenName, ScreenProps } from './routes';

/** The screens of these routes: `Live: () => LiveScreen`. A screen's modules load when it is first opened. */
export type ScreensOf<Names extends PropertyKey> = {
  [Name in Names & ScreenName]: () => ComponentType<ScreenProps<Name>>;
};

import { captureRef } from 'react-native-view-shot';
import type { ViewRef } from './types';

export type { ViewRef };

/** Answers the address of a PNG that shows what the view shows now. */
export const captureView = (view: ViewRef): Promise<string> =>
  captureRef(view, { format: 'png', result: 'data-uri' });

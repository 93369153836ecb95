/*
 * Places the home page in its tab, two others above.
 */
import { above, within } from './stacks';

export const routes = {
  Home: within('HomeStack')(),
  OptionsModalScreen: above(),
  UnknownScreen: above(),
};

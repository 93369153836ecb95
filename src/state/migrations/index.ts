import type { RootState } from '../types';

/** Brings a stored tree of any older shape into the present one. */
export const migrate = <Tree extends RootState | undefined>(tree: Tree): Tree => tree;

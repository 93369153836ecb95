import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/** What holds a view that is on the screen. With `collapsable={false}`: Android merges one that only groups others. */
export type ViewRef = RefObject<ComponentRef<typeof View> | null>;

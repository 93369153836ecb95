import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/** What holds a view that is on the screen. */
export type ViewRef = RefObject<ComponentRef<typeof View> | null>;

import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

/** A phone has no key that leads through a screen. */
export const useTabOrder = <Item>(_list: RefObject<FlashListRef<Item> | null>): void => undefined;

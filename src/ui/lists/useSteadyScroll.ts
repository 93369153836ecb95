import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

/** On a phone the system keeps the place. */
export const useSteadyScroll = <Item>(_list: RefObject<FlashListRef<Item> | null>): void => undefined;

import { createSelector } from '@reduxjs/toolkit';
import { updateId } from '@/domain/lists';
import { sources } from '@/domain/sources';
import type { NotificationCard, NotificationStackItem, RootState } from '../types';

type State = RootState['notificationStack'];

export const CURRENT_WHATS_NEW_ID = '23';
/** The welcome card of a new account, which the last step of completing the profile marks read. */
export const COMPLETE_PROFILE_ID = (uid: string): string => `complete-profile-${uid}`;

const startedAt = sources.now();
const initialState: State = {
  items: [
    {
      id: `whats-new-${CURRENT_WHATS_NEW_ID}`,
      item: { type: 'whats-new', version: '11' },
      addAt: startedAt,
      readAt: startedAt,
    },
  ],
};

/** A card with a one-time id comes once; until it was read, it can be replaced. */
export const addNotificationStackItem = (
  item: NotificationCard,
  { oneTimeId, replaceInsteadOfSkip }: { oneTimeId?: string; replaceInsteadOfSkip?: boolean } = {},
) => ({
  type: 'ADD_NOTIFICATION_STACK_ITEM' as const,
  item,
  id: oneTimeId ?? sources.newId(),
  replaceInsteadOfSkip,
});
export const setNotificationStackItemRead = (id: string, read = true) => ({
  type: 'SET_NOTIFICATION_STACK_ITEM_READ' as const,
  id,
  read,
});
export const setNotificationStackItemReadForType = (itemType: NotificationCard['type'], read = true) => ({
  type: 'SET_NOTIFICATION_STACK_ITEM_READ_FOR_TYPE' as const,
  itemType,
  read,
});

export function notificationStackReducer(
  state: State = initialState,
  action:
    | ReturnType<
        | typeof addNotificationStackItem
        | typeof setNotificationStackItemRead
        | typeof setNotificationStackItemReadForType
      >
    | { type: 'LOGOUT' },
): State {
  const { items } = state;
  switch (action.type) {
    case 'ADD_NOTIFICATION_STACK_ITEM': {
      const { id, item, replaceInsteadOfSkip } = action;
      const stored = items.find((one) => one.id === id);
      const addAt = sources.now();
      if (!stored) return { items: [...items, { id, item, addAt }] };
      if (stored.readAt || !replaceInsteadOfSkip) return state;
      return { items: updateId(items, id, (one) => ({ ...one, item, addAt })) };
    }
    case 'SET_NOTIFICATION_STACK_ITEM_READ':
      return { items: updateId(items, action.id, (one) => withRead(one, action.read)) };
    case 'SET_NOTIFICATION_STACK_ITEM_READ_FOR_TYPE':
      return {
        items: items.map((one) => (one.item.type === action.itemType ? withRead(one, action.read) : one)),
      };
    case 'LOGOUT':
      return { items: items.filter(({ item }) => item.type !== 'regular') };
    default:
      return state;
  }
}

function withRead({ readAt: _, ...item }: NotificationStackItem, read: boolean): NotificationStackItem {
  return read ? { ...item, readAt: sources.now() } : item;
}

export const getAllNotificationStates = (state: RootState): NotificationStackItem[] =>
  state.notificationStack.items;
export const getUnreadNotificationStates = createSelector([getAllNotificationStates], (items) =>
  items.filter(({ readAt }) => !readAt),
);

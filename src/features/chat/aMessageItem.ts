import { sources } from '@/domain/sources';
import type { ChatMessageItem } from './types';

/** For tests and the gallery: they name what matters, the rest is filled in. */
export const aMessageItem = (fields: Partial<ChatMessageItem> = {}): ChatMessageItem => ({
  type: 'message',
  id: 'message',
  key: fields.id ?? 'message',
  senderId: 'ann',
  message: '',
  imgUris: [],
  imgAspectRatios: [],
  seenByUserIds: [],
  sentAt: new Date(sources.now()),
  edited: false,
  likes: [],
  ...fields,
});

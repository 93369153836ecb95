import type {
  BasicChatFragmentFragment as BasicChat,
  MessageFragmentFragment as Message,
} from '../operations.ts';

/** For tests: they name what matters, the rest is filled in. */
export const aMessage = (fields: Partial<Message> = {}): Message => ({
  __typename: 'Message',
  id: 'message',
  senderId: 'ann',
  text: '',
  imgUris: [],
  imgAspectRatios: [],
  seenByUserIds: [],
  sentAt: 0,
  edited: false,
  likes: [],
  repliedToMessage: null,
  handBlurb: null,
  stakingPackageBlurb: null,
  actionButton: null,
  ...fields,
});

export const aChat = (fields: Partial<BasicChat> = {}): BasicChat => ({
  __typename: 'BasicChat',
  id: 'chat',
  title: 'Friday game',
  subtitle: '',
  blurb: null,
  avatarUrls: [],
  lastMessageAt: 0,
  unreadCount: 0,
  isArchived: false,
  isMuted: false,
  isGroup: false,
  adminIds: [],
  ...fields,
});

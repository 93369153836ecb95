import { useState } from 'react';
import { View } from 'react-native';
import type { BasicChatFragmentFragment as BasicChat } from '@/api/operations';
import { sources } from '@/domain/sources';
import { AllowNotificationsBanner, ErrorBanner } from '@/features/chat/banners';
import { convertHandToHandBlurb, convertPackageToBlurb } from '@/features/chat/cards/blurbs';
import { Conversation } from '@/features/chat/list/Conversation';
import { EmptyState, ErrorState } from '@/features/chat/list/states';
import { ChatMessageShimmer } from '@/features/chat/message/ChatMessageShimmer';
import { ConversationMessage } from '@/features/chat/message/ConversationMessage';
import { TypingMessage } from '@/features/chat/message/TypingMessage';
import type { ChatMessageItem, ChatParticipant, TypingItem } from '@/features/chat/types';
import { ArchiveIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { Specimen } from '../Specimen';
import { hand, stakingPackage } from './ChatsPage';

const aPerson = (id: string, name: string): ChatParticipant => ({
  id,
  name,
  avatarUrl: '',
  isMe: id === 'ann',
});
const ann = aPerson('ann', 'Ann Archer');
const bob = aPerson('bob', 'Bob Baker');
const group = [
  ann,
  bob,
  aPerson('max', 'Maximiliane von Hohenstein-Oberhausen zu Friedrichsruhe'),
  ...['Cleo', 'Dan', 'Eve', 'Finn', 'Gus', 'Hal'].map((name) => aPerson(name, name)),
];

let minutes = 4 * 24 * 60;
const aMessage = (
  senderId: string,
  message: string,
  fields: Partial<ChatMessageItem> = {},
): ChatMessageItem => {
  minutes -= 7;
  return {
    type: 'message',
    id: `${minutes}`,
    key: `${minutes}`,
    senderId,
    message,
    imgUris: [],
    imgAspectRatios: [],
    seenByUserIds: senderId === 'ann' ? ['bob'] : [],
    sentAt: new Date(sources.now() - minutes * 60_000),
    edited: false,
    likes: [],
    ...fields,
  };
};
const photo = '/default-avatar.jpg';
const like = (userId: string, type = '👍') => ({ __typename: 'MessageLike' as const, userId, type });
const answering = (senderId: string, message: string, imgUris: string[] = []) => ({
  repliedToMessage: { id: '1', senderId, message, imgUris },
});

const two = [
  aMessage('bob', 'Hi!'),
  aMessage('bob', 'Do you play the **main event** on Friday? I have [As][Kd] written all over me 😄'),
  aMessage('ann', 'Yes', { edited: true }),
  aMessage(
    'ann',
    'https://example.org/a/very/long/address/of/a/series/that/never/seems/to/end?day=1A all there',
  ),
  aMessage('bob', 'Look at https://example.org and tell me', answering('ann', 'Yes')),
  aMessage('ann', '', { imgUris: [photo], imgAspectRatios: [1.5] }),
  aMessage('bob', 'Nice', {
    ...answering('ann', '', [photo]),
    likes: [like('ann'), like('bob'), like('ann', '😂')],
  }),
  aMessage('ann', '👍👍', { likes: [like('bob', '❤️')], edited: true }),
  aMessage('ann', `${'Come early, the queue was long last year. '.repeat(5)}\n\nSee you there!`),
  aMessage('bob', 'Open your sessions to see how it went.', {
    actionButton: { __typename: 'ActionButton', text: 'Open my sessions', deeplink: 'stackory://home' },
  }),
  aMessage('bob', '', { handBlurb: convertHandToHandBlurb(hand) }),
  aMessage('ann', 'Was this a fold?', { handBlurb: convertHandToHandBlurb(hand), seenByUserIds: [] }),
  aMessage('ann', '', { stakingPackageBlurb: convertPackageToBlurb(stakingPackage), status: 'pending' }),
];
const many = [
  aMessage('max', 'Who drives?'),
  aMessage('max', 'I have room for three', { likes: group.map(({ id }) => like(id)) }),
  aMessage('ann', 'Me please'),
  aMessage('gone', 'I left this group'),
  aMessage('bob', 'Photos of last year', { imgUris: [photo, photo], imgAspectRatios: [1, 1] }),
];

const Messages = ({
  messages,
  participants,
}: {
  messages: ChatMessageItem[];
  participants: ChatParticipant[];
}) => {
  const [last, setLast] = useState('');
  return (
    <View style={{ padding: 12, backgroundColor: useTheme().chat.background }}>
      {messages.map((message, at) => (
        <ConversationMessage
          key={message.id}
          message={message}
          participants={participants}
          messageBeforeIsSameSender={messages[at - 1]?.senderId === message.senderId}
          messageAfterIsSameSender={messages[at + 1]?.senderId === message.senderId}
          showDateLabel={at % 6 === 0}
          onReply={({ id }) => setLast(`Reply to ${id}`)}
          onEdit={({ id }) => setLast(`Edit ${id}`)}
        />
      ))}
      <Text mini>{last}</Text>
    </View>
  );
};

const typing = {
  __typename: 'BasicUser',
  id: 'bob',
  name: 'Bob Baker',
  avatarUrl: null,
} as TypingItem['sender'];

const aChat = (title: string, fields: Partial<BasicChat> = {}): BasicChat => ({
  __typename: 'BasicChat',
  id: title,
  title,
  subtitle: '',
  blurb: 'See you there!',
  avatarUrls: [photo],
  lastMessageAt: sources.now(),
  unreadCount: 0,
  isArchived: false,
  isMuted: false,
  isGroup: false,
  adminIds: [],
  ...fields,
});
const DAY = 86_400_000;

export const MessagesPage = () => (
  <>
    <Specimen title="ConversationMessage">
      <Messages messages={two} participants={[ann, bob]} />
    </Specimen>
    <Specimen title="ConversationMessage in a group">
      <Messages messages={many} participants={group} />
    </Specimen>
    <Specimen title="TypingMessage">
      <View style={{ padding: 12, backgroundColor: useTheme().chat.background }}>
        <TypingMessage isGroup sender={typing} messageBeforeIsSameSender={false} />
        <TypingMessage isGroup={false} sender={typing} messageBeforeIsSameSender={false} />
      </View>
    </Specimen>
    <Specimen title="ChatMessageShimmer">
      <View style={{ height: 480, overflow: 'hidden' }}>
        <ChatMessageShimmer />
      </View>
    </Specimen>
    <Specimen title="Conversation">
      <Conversation conversation={aChat('Bob Baker', { unreadCount: 2 })} />
      <Conversation
        conversation={aChat('Friday game at the harbour, with all who ever came', {
          isGroup: true,
          avatarUrls: [photo, photo, photo],
          blurb: 'Maximiliane: who drives, and who has room for three more people?',
          unreadCount: 250,
          lastMessageAt: sources.now() - DAY,
        })}
      />
      <Conversation
        conversation={aChat('Muted', {
          isMuted: true,
          unreadCount: 3,
          lastMessageAt: sources.now() - 30 * DAY,
        })}
      />
      <Conversation
        conversation={aChat('New', { blurb: null, avatarUrls: [], lastMessageAt: null, isGroup: true })}
      />
    </Specimen>
    <Specimen title="Banners and states">
      <ErrorBanner title="Could not load conversations." />
      <AllowNotificationsBanner title="Allow notifications to receive new messages." />
      <ErrorState title="Something went wrong" description="Please try again later." />
      <EmptyState
        Icon={ArchiveIcon}
        title="No Archived Conversations"
        description="Archived conversations will appear here."
      />
    </Specimen>
  </>
);

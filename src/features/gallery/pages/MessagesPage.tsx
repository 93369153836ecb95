/*
 * Builds two made-up conversations once, when the module loads, and draws them with the real
 * message component, followed by the typing and loading looks. Small builders fill in the common
 * fields and let each message override what it is there to show. A shared clock gives the messages
 * their ids and times, so the order in which they are built matters. The hand, the package and two
 * of the people are exported for use elsewhere.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { aHand } from '@/domain/hand/aHand';
import { sources } from '@/domain/sources';
import { createPackage } from '@/domain/staking';
import { aMessageItem } from '@/features/chat/aMessageItem';
import { convertHandToHandBlurb, convertPackageToBlurb } from '@/features/chat/cards/blurbs';
import { ChatMessageShimmer } from '@/features/chat/message/ChatMessageShimmer';
import { ConversationMessage } from '@/features/chat/message/ConversationMessage';
import { TypingMessage } from '@/features/chat/message/TypingMessage';
import type { ChatMessageItem, ChatParticipant, TypingItem } from '@/features/chat/types';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { Specimen } from '../Specimen';

/**
 * Dated 86_400_000 ms, one day, before the module was loaded.
 */
export const hand = aHand({
  id: 'h1',
  currency: 'EUR',
  timestamp: sources.now() - 86_400_000,
  heroPosition: 'CO',
  cards: { CO: 'AhKdQsJc' },
  extendedData: { _v: '1', potSize: 12_345.5, heroCards: 'AhKdQsJc' },
});

const aStaker = (id: string, percentageBought: number) => ({ id, name: id, percentageBought });

/**
 * The stakers hold 0.25 + 0.15 = 0.4, half of the 0.8 that may be sold.
 */
export const stakingPackage = createPackage({
  name: 'Three weeks of summer series in the desert, all main events',
  currency: 'EUR',
  type: 'SIMPLE',
  maxPercentageSold: 0.8,
  stakers: [aStaker('bob', 0.25), aStaker('cleo', 0.15)],
});

/**
 * Whoever has the id 'ann' is the reader; everybody else is another participant.
 */
const aPerson = (id: string, name: string): ChatParticipant => ({
  id,
  name,
  avatarUrl: '',
  isMe: id === 'ann',
});
export const ann = aPerson('ann', 'Ann Archer');
export const bob = aPerson('bob', 'Bob Baker');
/**
 * Nine people, one with a very long name. The last six use their name as id too, so those names
 * must stay different.
 */
const group = [
  ann,
  bob,
  aPerson('max', 'Maximiliane von Hohenstein-Oberhausen zu Friedrichsruhe'),
  ...['Cleo', 'Dan', 'Eve', 'Finn', 'Gus', 'Hal'].map((name) => aPerson(name, name)),
];

/**
 * Minutes before now, counted down by aMessage across both conversations. It starts at 5760, so
 * the first message is 5753 minutes old and has the id '5753', and the next is 5746.
 */
let minutes = 4 * 24 * 60;
/**
 * Messages must be built from oldest to newest, since each call is seven minutes later than the
 * one before. The fields are spread last and so win over the defaults: a message from ann counts
 * as seen by bob unless seenByUserIds is passed as an empty list.
 */
const aMessage = (senderId: string, message: string, fields: Partial<ChatMessageItem> = {}) => {
  minutes -= 7;
  return aMessageItem({
    id: `${minutes}`,
    senderId,
    message,
    seenByUserIds: senderId === 'ann' ? ['bob'] : [],
    sentAt: new Date(sources.now() - minutes * 60_000),
    ...fields,
  });
};
const photo = '/default-avatar.jpg';
const like = (userId: string, type = '👍') => ({ __typename: 'MessageLike' as const, userId, type });
/**
 * The quote carries its own sender, text and pictures. Its id '1' matches none of the messages
 * built here, so a reply does not depend on the quoted message being in the list.
 */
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
/**
 * The sender 'gone' is not among the participants, which shows a message whose author can't be
 * found. The second message is liked by all nine of the group.
 */
const many = [
  aMessage('max', 'Who drives?'),
  aMessage('max', 'I have room for three', { likes: group.map(({ id }) => like(id)) }),
  aMessage('ann', 'Me please'),
  aMessage('gone', 'I left this group'),
  aMessage('bob', 'Photos of last year', { imgUris: [photo, photo], imgAspectRatios: [1, 1] }),
];

/**
 * Neighbours are compared by sender, so that runs of one person can be told apart. Before the
 * first and after the last message the lookup gives undefined, which equals no sender, so both
 * flags are false there. Date labels fall on positions 0, 6 and 12.
 */
const Messages = ({
  messages,
  participants,
}: {
  messages: ChatMessageItem[];
  participants: ChatParticipant[];
}) => {
  // Names the message last chosen for a reply or an edit, as the visible proof that the callback
  // ran.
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

/**
 * The theme hook is called inside the markup, so that specimen must not become conditional.
 */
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
  </>
);

import { aHand } from '@/domain/hand/aHand';
import { sources } from '@/domain/sources';
import { createPackage } from '@/domain/staking';
import { ChatInputEditingMessage } from '@/features/chat/input/bands';
import { ChatInputImageGallery } from '@/features/chat/input/ChatInputImageGallery';
import { ChatInputUtility } from '@/features/chat/input/ChatInputUtility';
import { ChatInputHandPreview, ChatInputStakingPackagePreview } from '@/features/chat/input/cardPreviews';
import type { ChatMessageItem } from '@/features/chat/types';
import { Specimen } from '../Specimen';

export const hand = aHand({
  id: 'h1',
  currency: 'EUR',
  timestamp: sources.now() - 86_400_000,
  heroPosition: 'CO',
  cards: { CO: 'AhKdQsJc' },
  extendedData: { _v: '1', potSize: 12_345.5, heroCards: 'AhKdQsJc' },
});

const aStaker = (id: string, percentageBought: number) => ({ id, name: id, percentageBought });

export const stakingPackage = createPackage({
  name: 'Three weeks of summer series in the desert, all main events',
  currency: 'EUR',
  type: 'SIMPLE',
  maxPercentageSold: 0.8,
  stakers: [aStaker('bob', 0.25), aStaker('cleo', 0.15)],
});

const aMessage = (message: string): ChatMessageItem => ({
  type: 'message',
  id: message,
  key: message,
  senderId: 'bob',
  message,
  imgUris: [],
  imgAspectRatios: [],
  seenByUserIds: [],
  sentAt: new Date(sources.now()),
  edited: false,
  likes: [],
});
const participants = [
  { id: 'ann', name: 'Ann', avatarUrl: '', isMe: true },
  { id: 'bob', name: 'Bartholomew von Hohenstein-Oberhausen', avatarUrl: '', isMe: false },
];

const ignore = () => undefined;

export const ChatsPage = () => (
  <>
    <Specimen title="Input previews">
      <ChatInputHandPreview hand={hand} onRemove={ignore} />
      <ChatInputHandPreview hand={aHand({ heroPosition: 'BB' })} onRemove={ignore} />
      <ChatInputStakingPackagePreview stakingPackage={stakingPackage} onRemove={ignore} />
    </Specimen>
    <Specimen title="A sent message is changed">
      <ChatInputEditingMessage message={{ ...aMessage(''), senderId: 'ann' }} participants={participants} />
      <ChatInputImageGallery
        images={[3, 1, 0.5].map((aspectRatio) => ({
          uri: `/default-avatar.jpg?${aspectRatio}`,
          aspectRatio,
        }))}
        onRemoveImage={ignore}
      />
    </Specimen>
    <Specimen title="ChatInputUtility">
      <ChatInputUtility
        participants={participants}
        replyingToMessage={aMessage('Are you coming to the final table tonight, or do you have to play on?')}
        onOpenHandPicker={(choose) => choose(hand)}
        onOpenStakingPackagePicker={(choose) => choose(stakingPackage)}
        onSend={async () => true}
      />
    </Specimen>
  </>
);

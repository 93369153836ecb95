/*
 * Shows the chat's conversations, banners, states and input previews with sample data, without a
 * server or a state of its own. The people, the hand and the package come from MessagesPage, so a
 * change there shows here as well. Chats and messages come from builder functions that are given
 * just the fields that matter to a sample.
 */
import { aChat } from '@/api/chat/aMessage';
import { aHand } from '@/domain/hand/aHand';
import { sources } from '@/domain/sources';
import { aMessageItem } from '@/features/chat/aMessageItem';
import { AllowNotificationsBanner, ErrorBanner } from '@/features/chat/banners';
import { ChatInputEditingMessage } from '@/features/chat/input/bands';
import { ChatInputImageGallery } from '@/features/chat/input/ChatInputImageGallery';
import { ChatInputUtility } from '@/features/chat/input/ChatInputUtility';
import { ChatInputHandPreview, ChatInputStakingPackagePreview } from '@/features/chat/input/cardPreviews';
import { Conversation } from '@/features/chat/list/Conversation';
import { EmptyState, ErrorState } from '@/features/chat/list/states';
import { ArchiveIcon } from '@/ui/icons';
import { Specimen } from '../Specimen';
import { ann, bob, hand, stakingPackage } from './MessagesPage';

const photo = '/default-avatar.jpg';
const DAY = 86_400_000;
/**
 * The time is taken once, when the module loads. Where this is spread, a field that is to differ
 * must come after it: the muted chat sets lastMessageAt again, to 30 days ago.
 */
const latest = { blurb: 'See you there!', avatarUrls: [photo], lastMessageAt: sources.now() };

/**
 * Stands in for each removal on this page, so a preview stays where it is after its button was
 * pressed.
 */
const ignore = () => undefined;

/**
 * The conversations cover the extremes: a long title and blurb, 250 unread messages, and a new
 * chat whose lastMessageAt is null. The three images of the gallery share one file, but the aspect
 * ratio in the query gives each an address of its own. In ChatInputUtility the pickers open
 * nothing and choose the sample at once, and onSend resolves straight away with hasArrived true,
 * so the whole path of a message can be tried without sending one.
 */
export const ChatsPage = () => (
  <>
    <Specimen title="Conversation">
      <Conversation conversation={aChat({ ...latest, title: 'Bob Baker', unreadCount: 2 })} />
      <Conversation
        conversation={aChat({
          title: 'Friday game at the harbour, with all who ever came',
          isGroup: true,
          avatarUrls: [photo, photo, photo],
          blurb: 'Maximiliane: who drives, and who has room for three more people?',
          unreadCount: 250,
          lastMessageAt: sources.now() - DAY,
        })}
      />
      <Conversation
        conversation={aChat({
          ...latest,
          title: 'Muted',
          isMuted: true,
          unreadCount: 3,
          lastMessageAt: sources.now() - 30 * DAY,
        })}
      />
      <Conversation conversation={aChat({ title: 'New', lastMessageAt: null, isGroup: true })} />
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
    <Specimen title="Input previews">
      <ChatInputHandPreview hand={hand} onRemove={ignore} />
      <ChatInputHandPreview hand={aHand({ heroPosition: 'BB' })} onRemove={ignore} />
      <ChatInputStakingPackagePreview stakingPackage={stakingPackage} onRemove={ignore} />
    </Specimen>
    <Specimen title="A sent message is changed">
      <ChatInputEditingMessage message={aMessageItem()} participants={[ann, bob]} />
      <ChatInputImageGallery
        images={[3, 1, 0.5].map((aspectRatio) => ({
          uri: `${photo}?${aspectRatio}`,
          aspectRatio,
        }))}
        onRemoveImage={ignore}
      />
    </Specimen>
    <Specimen title="ChatInputUtility">
      <ChatInputUtility
        participants={[ann, bob]}
        replyingToMessage={aMessageItem({
          senderId: 'bob',
          message: 'Are you coming to the final table tonight, or do you have to play on?',
        })}
        onOpenHandPicker={(choose) => choose(hand)}
        onOpenStakingPackagePicker={(choose) => choose(stakingPackage)}
        onSend={async () => ({ hasArrived: true })}
      />
    </Specimen>
  </>
);

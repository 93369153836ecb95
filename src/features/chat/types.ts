import type { Attempt } from '@/api/chat';
import type {
  BasicUserFragmentFragment as BasicUser,
  MessageFragmentFragment as Message,
} from '@/api/operations';
import type { PickedImage } from '@/ui/forms';

export type { ChatTarget } from '@/navigation/routes/chat';

export type PublicHandBlurb = NonNullable<Message['handBlurb']>;
export type StakingPackageBlurb = NonNullable<Message['stakingPackageBlurb']>;

export interface ChatParticipant {
  id: string;
  avatarUrl: string;
  /** Empty when the player has none. */
  name: string;
  isMe: boolean;
}

/** A message as it is drawn. */
export interface ChatMessageItem {
  type: 'message';
  id: string;
  /** Stays when the server gives the message its id. */
  key: string;
  senderId: string;
  message: string;
  imgUris: string[];
  imgAspectRatios: number[];
  seenByUserIds: string[];
  sentAt: Date;
  /** Not on the server yet. */
  status?: 'pending';
  edited: boolean;
  likes: Message['likes'];
  repliedToMessage?: {
    id: string;
    senderId: string;
    message: string;
    imgUris: string[];
    actionButton?: Message['actionButton'];
  };
  handBlurb?: PublicHandBlurb | null;
  stakingPackageBlurb?: StakingPackageBlurb | null;
  actionButton?: Message['actionButton'];
}

export interface TypingItem {
  type: 'typing';
  sender: BasicUser;
  senderId: string;
}

/** What became of a message or of another text for one. */
export interface Outcome {
  hasArrived: boolean;
  /** It may have arrived all the same. */
  doubt?: Attempt;
}

/** What the player sends. */
export interface OutgoingMessage {
  text: string;
  images: readonly PickedImage[];
  replyingToMessage?: ChatMessageItem;
  handId?: string;
  stakingPackageId?: string;
  /** Hears of the request before it goes out. */
  onTry?: (attempt: Attempt) => void;
}

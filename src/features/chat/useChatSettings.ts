import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { loadNewest } from '@/api/chat';
import {
  ArchiveChatDocument,
  type BasicChatFragmentFragment as BasicChat,
  type ChatFragmentFragment as Chat,
  ClearChatDocument,
  GetProfileDocument,
  LeaveChatDocument,
  MuteChatDocument,
  type UserSearchResultFragmentFragment as UserSearchResult,
} from '@/api/operations';
import { refreshQueries } from '@/api/refreshQueries';
import { log } from '@/platform/log';
import { useFeatureFlag } from '@/state/remote-config';
import { isDevModeEnabled } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import {
  ArchiveIcon,
  BellIcon,
  BellSlashIcon,
  PencilSimpleIcon,
  TrashIcon,
  UsersIcon,
  UsersThreeIcon,
  XCircleIcon,
} from '@/ui/icons';
import { useActionSheet } from '@/ui/modals';
import { showToast } from '@/ui/toast';

interface ChatSettingsCallbacks {
  onLeaveChat?: () => void;
  onArchiveChat?: () => void;
  onEditMembers?: (chatId: string, currentMembers: UserSearchResult[], adminIds: string[]) => void;
  onViewMembers?: (members: UserSearchResult[], adminIds: string[]) => void;
  onEditTitle?: (title: string) => void;
}

/** What the player can do with a conversation. Only a whole one, not that of a list, tells its members. */
export function useChatSettings(conversation?: BasicChat | Chat, callbacks: ChatSettingsCallbacks = {}) {
  const client = useApolloClient();
  const { showActionSheet } = useActionSheet();
  const isDeveloper = useAppSelector(isDevModeEnabled);
  const canClear = useFeatureFlag('clear_chat_dev') && isDeveloper;

  const change = async <Input>(
    mutation: TypedDocumentNode<unknown, { input: Input }>,
    input: Input,
    texts: { failure?: string; success?: string } = {},
  ): Promise<boolean> => {
    try {
      await client.mutate({ mutation, variables: { input } });
      void refreshQueries(client, 'Chats', 'Chat');
      if (texts.success) showToast({ type: 'success', title: texts.success });
      return true;
    } catch (error) {
      log.warn('A conversation could not be changed', error);
      if (texts.failure) showToast({ type: 'error', title: texts.failure });
      return false;
    }
  };

  const show = (chat = conversation): void => {
    if (!chat) return;
    const { id: chatId, title, isGroup, isMuted, isArchived } = chat;
    const ownId = client.readQuery({ query: GetProfileDocument })?.profile.id;
    const adminIds = chat.adminIds ?? [];
    const isAdmin = ownId !== undefined && adminIds.includes(ownId);
    const members = isGroup && 'participants' in chat ? chat.participants : undefined;

    const mute = async () => {
      const failure = `Failed to ${isMuted ? 'unmute' : 'mute'} chat`;
      await change(MuteChatDocument, { chatId, muted: !isMuted }, { failure });
    };
    const archive = async () => {
      const failure = `Failed to ${isArchived ? 'unarchive' : 'archive'} chat`;
      const isDone = await change(ArchiveChatDocument, { chatId, archived: !isArchived }, { failure });
      if (isDone && !isArchived) callbacks.onArchiveChat?.();
    };
    const leave = async () => {
      if (await change(LeaveChatDocument, { chatId })) callbacks.onLeaveChat?.();
    };
    const clear = async () => {
      const texts = { success: 'Chat cleared', failure: 'Failed to clear chat' };
      if (await change(ClearChatDocument, { chatId }, texts))
        await loadNewest(client, chatId).catch(() => undefined);
    };

    showActionSheet({
      title: title ?? undefined,
      titleTextProps: { numberOfLines: 1 },
      text: members && !isAdmin ? nameAdmins(members, adminIds) : undefined,
      options: [
        [
          {
            text: isMuted ? 'Unmute Chat' : 'Mute Chat',
            IconComponent: isMuted ? BellIcon : BellSlashIcon,
            onPress: mute,
          },
          {
            text: isArchived ? 'Unarchive Chat' : 'Archive Chat',
            type: isArchived ? undefined : 'destructive',
            IconComponent: ArchiveIcon,
            onPress: archive,
          },
        ],
        members && {
          text: 'View Members',
          IconComponent: UsersIcon,
          onPress: () => callbacks.onViewMembers?.(members, adminIds),
        },
        members &&
          isAdmin && [
            {
              text: 'Edit Group Name',
              IconComponent: PencilSimpleIcon,
              onPress: () => callbacks.onEditTitle?.(title ?? ''),
            },
            {
              text: 'Edit Members',
              IconComponent: UsersThreeIcon,
              onPress: () => callbacks.onEditMembers?.(chatId, members, adminIds),
            },
          ],
        isGroup &&
          !isAdmin && {
            text: 'Leave Chat',
            type: 'destructive',
            IconComponent: XCircleIcon,
            onPress: leave,
          },
        canClear && {
          text: 'Clear Chat (Dev)',
          type: 'destructive',
          IconComponent: TrashIcon,
          onPress: clear,
        },
      ],
    });
  };
  return { show };
}

function nameAdmins(members: readonly UserSearchResult[], adminIds: readonly string[]): string | undefined {
  const names = members.filter(({ id }) => adminIds.includes(id)).map(({ name, handle }) => name || handle);
  if (!names.length) return undefined;
  return `Admin${names.length > 1 ? 's' : ''}: ${names.join(', ')}. Contact them to manage members.`;
}

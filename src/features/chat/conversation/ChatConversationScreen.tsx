/*
 * Joins the state of one chat to the parts that draw it: header, error banner, message list, input
 * and name dialog. `useEnrichedChat` supplies the messages and participants and the calls that
 * send, edit and refresh. The screen itself holds which message is being answered or edited: the
 * list and the input set these, and the input is told of both. What the input sends comes back
 * through `send`, which makes it an edit or a new message. Once the chat is gone, the screen
 * removes itself from the stack and has the chats refreshed.
 */
import { useApolloClient } from '@apollo/client/react';
import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { refreshChats } from '@/api/chat';
import { say } from '@/i18n/phrases';
import {
  type ScreenProps,
  useChatStackNavigation,
  usePick,
  useReturnFromBackgroundOrFocus,
} from '@/navigation';
import { SafeTouchable } from '@/ui/buttons';
import { BellSlashIcon, DotsThreeVerticalIcon } from '@/ui/icons';
import { useSteadyCallback } from '@/ui/misc/useSteadyCallback';
import { ScreenContainer } from '@/ui/screens';
import { makeStyles, useTheme } from '@/ui/theme';
import { ErrorBanner } from '../banners';
import { ChatInputUtility } from '../input/ChatInputUtility';
import { ChatMessageShimmer } from '../message/ChatMessageShimmer';
import { useEnrichedChat, useMarkSeen, useTypingReporter } from '../state';
import type { ChatMessageItem, Outcome, OutgoingMessage } from '../types';
import { useChatSettings } from '../useChatSettings';
import { ConversationHeader } from './ConversationHeader';
import { EditChatTitleModal } from './EditChatTitleModal';
import { MessageList, type MessageListHandle } from './MessageList';
import { useGroupName } from './useGroupName';

/** One conversation: what was said, and where the next message is written. */
export function ChatConversationScreen({ route }: ScreenProps<'ChatConversation'>) {
  const navigation = useChatStackNavigation();
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  // It may be opened again with the person instead of the chat, or the other way round.
  const [target] = useState(route.params.target);
  const chat = useEnrichedChat(target);
  // The conversation can be undefined while the screen is already drawn. So its id is read with
  // `?.` here, and the corner with the menu button waits for it.
  const { chat: conversation, messages, participants } = chat;
  const { setIsTyping } = useTypingReporter(conversation?.id);
  const [answered, setAnswered] = useState<ChatMessageItem>();
  const [edited, setEdited] = useState<ChatMessageItem>();
  // Empty as long as there are no messages or participants, since the list isn't mounted then; a
  // request to scroll to the bottom does nothing in that case.
  const list = useRef<MessageListHandle>(null);
  // Wraps the input's callbacks before they travel as params to the screens where a hand or a
  // package is picked.
  const pick = usePick();
  useMarkSeen(chat);
  useReturnFromBackgroundOrFocus(() => void chat.refresh());

  /** Other screens may lie above, or this one has been left already. */
  const leave = () =>
    navigation.dispatch((state) => {
      // Found by key, as going back would close whatever lies on top. From A, this screen and B,
      // the routes A and B remain and the index becomes 1, which is B. If this screen has been
      // left already, nothing is filtered out.
      const routes = state.routes.filter(({ key }) => key !== route.key);
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
  const client = useApolloClient();
  // As an effect event it uses the `leave` and `client` of the latest render without being a
  // dependency. The effect below therefore runs when `isGone` changes and not at each render.
  const onGone = useEffectEvent(() => {
    leave();
    void refreshChats(client);
  });
  useEffect(() => {
    if (chat.isGone) onGone();
  }, [chat.isGone]);

  // `ask` goes to the settings menu and `dialog` to the modal at the end, so the two share the
  // title and the visibility held in this hook.
  const naming = useGroupName(conversation?.id);
  const settings = useChatSettings(conversation, {
    onLeaveChat: leave,
    onArchiveChat: navigation.goBack,
    // The members and admins travel as route params, so the next screen gets them as they were
    // when the menu entry was chosen.
    onEditMembers: (chatId, currentMembers, adminIds) =>
      navigation.navigate('EditChatMembers', { chatId, currentMembers, adminIds }),
    onViewMembers: (members, adminIds) => navigation.navigate('ViewChatMembers', { members, adminIds }),
    onEditTitle: naming.ask,
  });

  // The list needs the same function at each render, which an inline one would not be.
  // `setAnswered` can be passed as it is, because React keeps state setters the same.
  const edit = useSteadyCallback((message: ChatMessageItem) => {
    setEdited(message);
    setAnswered(undefined);
  });
  // An edit passes on the id and the text, and nothing else of the outgoing message. A new message
  // is sent with the id of the message it replies to in place of the message itself. In both cases
  // the mode ends before the request does, and the input gets the outcome as a promise.
  const send = ({ replyingToMessage, ...message }: OutgoingMessage): Promise<Outcome> => {
    if (edited) {
      // Clearing the state doesn't change `edited` within this render, so its id can still be read
      // on the next line.
      setEdited(undefined);
      return chat.edit({ messageId: edited.id, text: message.text });
    }
    setAnswered(undefined);
    return chat.send({ ...message, replyingToMessageId: replyingToMessage?.id });
  };
  return (
    <ScreenContainer
      white
      wide
      withBackButton
      onClose={navigation.goBack}
      topRightComponent={
        conversation && (
          <View style={styles.corner}>
            {conversation.isMuted && (
              <View role="img" accessibilityLabel={say('Muted')}>
                <BellSlashIcon size={20} color={iconColor} />
              </View>
            )}
            <SafeTouchable
              accessibilityLabel={say('More options')}
              hitSlop={12}
              onPress={() => settings.show()}
            >
              <DotsThreeVerticalIcon size={24} weight="bold" color={iconColor} />
            </SafeTouchable>
          </View>
        )
      }
      testID="ChatConversationScreen"
    >
      <ConversationHeader chat={chat} />
      <ErrorBanner title={Boolean(chat.messagesError) && 'Could not load messages.'} />
      <View style={styles.messages}>
        {chat.loading && messages.length === 0 && (
          <View style={styles.shimmer}>
            <ChatMessageShimmer />
          </View>
        )}
        {messages.length > 0 && participants.length > 0 && (
          <MessageList ref={list} chat={chat} onReply={setAnswered} onEdit={edit} />
        )}
      </View>
      <ChatInputUtility
        places={chat.places}
        participants={participants}
        replyingToMessage={answered}
        editingMessage={edited}
        onSend={send}
        onReply={setAnswered}
        onEdit={setEdited}
        onRemoveReply={() => setAnswered(undefined)}
        onCancelEdit={() => setEdited(undefined)}
        setIsTyping={setIsTyping}
        onScrollToBottom={() => list.current?.scrollToBottom()}
        onOpenHandPicker={(choose) => navigation.navigate('Hands', { onSelectHand: pick(choose) })}
        onOpenStakingPackagePicker={(choose) =>
          navigation.navigate('PickStakingPackageForChatScreen', { onSelect: pick(choose) })
        }
      />
      <EditChatTitleModal {...naming.dialog} />
    </ScreenContainer>
  );
}

const useStyles = makeStyles((theme) => ({
  corner: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  messages: { flex: 1, alignSelf: 'stretch', backgroundColor: theme.chat.background },
  shimmer: { flex: 1, paddingHorizontal: 12 },
}));

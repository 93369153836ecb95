/*
 * Lists the player's conversations page by page, either all of them or, after a press on the
 * switch in the header, the unread ones. The pages come from usePages; in the unread view they are
 * completed with chats that the cache knows to be unread, and getConversations turns both into the
 * rows. ConversationList draws these, while the footer links to the feedback channel and, if the
 * loaded pages hold an archived chat, to the archive.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { latestChats } from '@/api/chat';
import { ChatsDocument, useChatsQuery } from '@/api/operations';
import { usePages } from '@/api/usePages';
import { none } from '@/domain/lists';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useChatStackNavigation, useChatsSheet } from '@/navigation';
import { SafeTouchable, Touchable } from '@/ui/buttons';
import { ArchiveIcon, ChatCircleIcon, ListBulletsIcon, PencilLineIcon } from '@/ui/icons';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { joinDiscord, MiniButton } from '@/ui/sections';
import { PartialBoldText, Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { getConversations } from '../conversations';
import { ConversationList } from './ConversationList';
import { EmptyState } from './states';

/** The player's conversations. Behind them lies the app. */
export function ChatConversationListScreen() {
  const styles = useStyles();
  const theme = useTheme();
  const navigation = useChatStackNavigation();
  const { close } = useChatsSheet();
  const { user } = useAuthContext();
  // This one flag selects the server's list, decides whether the cache is read as well, and names
  // the list below ("true" or "false"), so that switching begins another list instead of going on
  // in the old one.
  const [unreadOnly, setUnreadOnly] = useState(false);
  // With the switch off the input is empty instead of `unreadOnly: false`. A change of the input
  // asks for another list, so pages.results holds either all chats or the unread ones, not a mix.
  const pages = usePages(ChatsDocument, {
    input: unreadOnly ? { unreadOnly } : {},
    limit: 50,
    getList: ({ chats }) => chats,
    count: 'length',
    isLive: true,
    skip: !user,
  });
  // The server's list of unread ones lacks those to which a message has come since.
  const { data } = useChatsQuery({
    variables: latestChats,
    fetchPolicy: 'cache-only',
    skip: !unreadOnly || !user,
  });
  // The query above reads only the cache, so data is undefined until something has stored an
  // answer for latestChats. In the full view `none` is used whatever the cache holds, because its
  // chats would only repeat what the pages bring.
  const known = (unreadOnly && data?.chats) || none;
  // If the pages hold a and b, and the cache knows a with 2 unread, c with 1 and d with 0, only c
  // is added: a is there already and d is read. getConversations then gets a, b and c.
  const conversations = useMemo(() => {
    // Leaving out ids that the pages already have matters because the list uses the id as the key
    // of a row, and a duplicate would give two rows the same key.
    const ids = new Set(pages.results.map(({ id }) => id));
    const unread = known.filter(({ id, unreadCount }) => unreadCount > 0 && !ids.has(id));
    return getConversations([...pages.results, ...unread]);
  }, [pages.results, known]);
  return (
    <ScreenContainer
      white
      wide
      withBackButton
      onClose={close}
      topRightComponent={
        <View style={styles.buttons}>
          <SafeTouchable
            accessibilityRole="switch"
            accessibilityLabel={say('Unread')}
            aria-checked={unreadOnly}
            hitSlop={12}
            onPress={() => setUnreadOnly(!unreadOnly)}
          >
            <ListBulletsIcon
              size={22}
              color={unreadOnly ? theme.button.primary.background : theme.general.textColor}
            />
          </SafeTouchable>
          <SafeTouchable
            accessibilityLabel={say('New chat')}
            hitSlop={12}
            onPress={() => navigation.navigate('CreateChatStack', { screen: 'CreateChat' })}
          >
            <PencilLineIcon size={24} color={theme.general.textColor} />
          </SafeTouchable>
        </View>
      }
      testID="ChatConversationListScreen"
    >
      {/* The word has to fit between the buttons. */}
      <ScreenTitle maxFontSizeMultiplier={1.35}>Conversations</ScreenTitle>
      <ConversationList
        withNotifications
        name={`${unreadOnly}`}
        pages={{ ...pages, results: conversations }}
        failure="Could not load conversations."
        emptyState={
          unreadOnly ? (
            <EmptyState
              Icon={ChatCircleIcon}
              title="No unread messages"
              description="You're all caught up!"
            />
          ) : (
            <EmptyState
              Icon={ChatCircleIcon}
              title={t('Chats.noConversationsYet')}
              description="Start a conversation with another user."
            />
          )
        }
        footer={<Footer hasArchive={pages.results.some(({ isArchived }) => isArchived)} />}
      />
    </ScreenContainer>
  );
}

/**
 * `hasArchive` is worked out from the loaded pages, before getConversations has made rows of them.
 * It can therefore turn true later, when a further page brings the first archived chat.
 */
function Footer({ hasArchive }: { hasArchive: boolean }) {
  const styles = useStyles();
  const { textColor } = useTheme().general;
  const navigation = useChatStackNavigation();
  return (
    <View style={styles.footer}>
      <Touchable accessibilityRole="link" style={styles.feedback} onPress={joinDiscord}>
        <PartialBoldText
          small
          color="general.textColorLight"
          style={styles.centred}
          content="Stackory conversations is currently in **beta**. Got feedback? We'd love to hear from you in our **Discord** ->"
        />
      </Touchable>
      {hasArchive && (
        <MiniButton onPress={() => navigation.navigate('ChatArchivedConversations')}>
          <ArchiveIcon size={16} color={textColor} />
          <Text small>View Archive</Text>
        </MiniButton>
      )}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  footer: { alignItems: 'center', gap: 16, paddingVertical: 24 },
  feedback: { maxWidth: '60%', opacity: 0.75 },
  centred: { textAlign: 'center' },
}));

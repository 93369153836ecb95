import { ScrollView, View } from 'react-native';
import { useAddMessageReaction, useDeleteMessageReaction } from '@/api/chat';
import { t } from '@/i18n';
import { log } from '@/platform/log';
import { AvatarCircle } from '@/ui/avatar';
import { hapticSoft, Touchable } from '@/ui/buttons';
import { CloseIcon } from '@/ui/icons';
import { CloseIconWrapper, Dialog, SheetTitle } from '@/ui/modals';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import type { ChatMessageItem, ChatParticipant } from '../types';
import { getReactors } from './reactors';

const EMOJIS = ['👍', '❤️', '😂', '😮', '😢', '🙏'];

interface MessageReactionModalProps {
  visible: boolean;
  onClose: () => void;
  messageId: string;
  likes: ChatMessageItem['likes'];
  participants: readonly ChatParticipant[];
  currentUserId?: string;
}

/** Lets the player react to a message, and tells who did. */
export function MessageReactionModal({
  visible,
  onClose,
  messageId,
  likes,
  ...people
}: MessageReactionModalProps) {
  const styles = useStyles();
  const { closeIcon } = useTheme().actionSheet;
  const add = useAddMessageReaction();
  const remove = useDeleteMessageReaction();
  const isOwn = (emoji: string) =>
    likes.some(({ type, userId }) => type === emoji && userId === people.currentUserId);

  const handleToggleReaction = (type: string) => {
    hapticSoft();
    const change = isOwn(type) ? remove : add;
    change({ messageId, type }).catch((error) => log.info('A reaction did not arrive', error));
    onClose();
  };
  return (
    <Dialog visible={visible} withoutClose onDialogClose={onClose}>
      <Dialog.Content style={styles.content}>
        <View style={styles.header}>
          <SheetTitle bold>React to message</SheetTitle>
          <CloseIconWrapper accessibilityLabel={t('Common.close')} onPress={onClose}>
            <CloseIcon size={24} color={closeIcon.icon} />
          </CloseIconWrapper>
        </View>
        <View style={styles.tiles}>
          {EMOJIS.map((emoji) => (
            <Touchable
              key={emoji}
              accessibilityRole="button"
              accessibilityLabel={emoji}
              aria-pressed={isOwn(emoji)}
              style={[styles.tile, isOwn(emoji) && styles.own]}
              onPress={() => handleToggleReaction(emoji)}
            >
              <Text allowFontScaling={false} style={styles.emoji}>
                {emoji}
              </Text>
            </Touchable>
          ))}
        </View>
        <Reactors likes={likes} participants={people.participants} />
      </Dialog.Content>
    </Dialog>
  );
}

const MOST_SHOWN = 5;

function Reactors({ likes, participants }: Pick<MessageReactionModalProps, 'likes' | 'participants'>) {
  const styles = useStyles();
  const ring = useTheme().actionSheet.button.background;
  const reactors = getReactors(likes, participants);
  if (!reactors.length) return null;
  return (
    <ScrollView style={styles.list} showsVerticalScrollIndicator={false}>
      {reactors.map(([emoji, people], place) => (
        <View key={emoji} style={[styles.row, place > 0 && styles.divided]}>
          <Text style={styles.given}>{emoji}</Text>
          <View style={styles.count}>
            <Text mini medium color="general.textColorLight">
              {people.length}
            </Text>
          </View>
          <View
            accessible
            accessibilityLabel={people.map(({ name }) => name).join(', ')}
            style={styles.people}
          >
            {people.slice(0, MOST_SHOWN).map(({ id, avatarUrl }, place) => (
              <AvatarCircle
                key={id}
                url={avatarUrl}
                size={24}
                borderWidth={2}
                borderColor={ring}
                style={[{ zIndex: MOST_SHOWN - place }, place > 0 && styles.overlapping]}
              />
            ))}
            {people.length > MOST_SHOWN && (
              <View style={styles.more}>
                <Text tiny medium allowFontScaling={false}>
                  +{people.length - MOST_SHOWN}
                </Text>
              </View>
            )}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ actionSheet: { button }, general }) => ({
  content: { gap: 16, paddingHorizontal: 16 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tiles: { flexDirection: 'row', justifyContent: 'space-between' },
  tile: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 2,
    borderColor: button.borderColor,
    backgroundColor: button.background,
  },
  own: { borderColor: general.textColorLight },
  emoji: { fontSize: 22, lineHeight: 28 },
  list: { maxHeight: 400, borderRadius: 8, backgroundColor: button.background },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 10 },
  divided: { borderTopWidth: 1, borderTopColor: button.borderColor },
  given: { fontSize: 18, lineHeight: 24 },
  count: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: button.borderColor },
  people: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  overlapping: { marginLeft: -8 },
  more: {
    width: 24,
    height: 24,
    marginLeft: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: button.borderColor,
  },
}));

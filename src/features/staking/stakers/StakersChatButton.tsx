import { StyleSheet, View } from 'react-native';
import { useCreateGroup } from '@/api/chat';
import { getStakerIdsForPackage, type StakingPackage } from '@/domain/staking';
import { useOpenConversation } from '@/navigation';
import { log } from '@/platform/log';
import { changePackage } from '@/state/packages';
import { useAppDispatch } from '@/state/store';
import { Button, useBusy } from '@/ui/buttons';
import { GrayCard } from '@/ui/cards';
import { ChatCircleIcon, Spinner } from '@/ui/icons';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { showToast } from '@/ui/toast';

/** Leads to the conversation of all stakers who use the app. One alone needs no group. */
export function StakersChatButton({ pkg }: { pkg: StakingPackage }) {
  const { textColor } = useTheme().general;
  const openConversation = useOpenConversation();
  const { create, isCreating } = useCreateStakersChat(pkg, openConversation);
  const count = getStakerIdsForPackage(pkg).length;
  if (count < 2) return null;

  const { chatId } = pkg;
  const stakers = `your ${count} stakers`;
  return (
    <GrayCard>
      <View style={styles.title}>
        <ChatCircleIcon size={20} color={textColor} />
        <Text medium>{chatId ? 'Stakers Group Chat' : 'Create Stakers Group Chat'}</Text>
      </View>
      <Text small color="general.textColorLight">
        {chatId
          ? `Stay connected with ${stakers}. Share updates, discuss strategy, and build community.`
          : `Connect directly with ${stakers} in a group chat. Perfect for sharing updates, discussing hands, and building a stronger community around your package.`}
      </Text>
      {chatId && <Button text="Open Stakers Chat" onPress={() => openConversation(chatId)} />}
      {!chatId && isCreating && <Spinner color={textColor} style={styles.spinner} />}
      {!chatId && !isCreating && <Button text="Create Group Chat" onPress={() => void create()} />}
    </GrayCard>
  );
}

function useCreateStakersChat(pkg: StakingPackage, open: (chatId: string) => void) {
  const dispatch = useAppDispatch();
  const createGroup = useCreateGroup();
  const { isBusy: isCreating, oneAtATime } = useBusy();

  const create = oneAtATime(async () => {
    try {
      const chat = await createGroup({ userIds: getStakerIdsForPackage(pkg), title: pkg.name });
      if (!chat) return;
      dispatch(changePackage(pkg.id, (now) => ({ ...now, chatId: chat.id })));
      open(chat.id);
    } catch (error) {
      log.warn('Error creating stakers chat:', error);
      showToast({
        type: 'error',
        title: 'Failed to create group chat',
        message: 'Check your internet connection or try again later.',
      });
    }
  });
  return { create, isCreating };
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  spinner: { height: 44 },
});

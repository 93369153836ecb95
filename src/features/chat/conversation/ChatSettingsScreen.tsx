/*
 * Shows who a conversation is with, above two rows for clearing and removing it. Avatar, title and
 * subtitle come from the same hook that feeds the conversation screen, here with the chat from the
 * route. The rows have no press handler, so the one action wired up here is going back.
 */
import { View } from 'react-native';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { TrashIcon } from '@/ui/icons';
import { SettingsItem, SettingsSection } from '@/ui/rows';
import { ScreenBody, ScreenContainer } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { ChatAvatar } from '../ChatAvatar';
import { useEnrichedChat } from '../state';

/** What would end a conversation. No button leads here, and its rows can't be pressed. */
export function ChatSettingsScreen({ navigation, route }: ScreenProps<'ChatSettings'>) {
  const styles = useStyles();
  const { rose600 } = useTheme().colors.tw;
  const { avatarUrls, title, subtitle } = useEnrichedChat(route.params.chat);
  // What both rows share, `disabled` included. It is spread before the label and the border, so a
  // prop written after it on a row wins over the one from here.
  const sign = { compact: true, disabled: true, Icon: TrashIcon, iconColor: rose600 };
  return (
    <ScreenContainer withBackButton onClose={navigation.goBack} testID="ChatSettingsScreen">
      <View style={styles.header}>
        <ChatAvatar avatarUrls={avatarUrls} size={32} />
        <View style={styles.texts}>
          <Text medium numberOfLines={1}>
            {title}
          </Text>
          {subtitle !== '' && (
            <Text small color="general.textColorLight" numberOfLines={1}>
              {subtitle}
            </Text>
          )}
        </View>
      </View>
      <ScreenBody>
        <SettingsSection compact>
          <SettingsItem {...sign} label={t('Chats.clearChatHistory')} />
          <SettingsItem {...sign} label={t('Chats.removeThisChat')} borderSize={0} />
        </SettingsSection>
      </ScreenBody>
    </ScreenContainer>
  );
}

/**
 * The texts take the width that the avatar leaves, so a long title is cut to one line within the
 * header instead of widening it.
 */
const useStyles = makeStyles(() => ({
  header: {
    width: '80%',
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 12,
  },
  texts: { flex: 1 },
}));

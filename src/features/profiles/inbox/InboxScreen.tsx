import { FlashList } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';
import { inboxVariables, useMarkAllAsRead, useShownMessages } from '@/api/inbox';
import { useInboxQuery } from '@/api/operations';
import { clearAllNotifications } from '@/api/push';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { useTrackingEvent } from '@/platform/analytics';
import { log } from '@/platform/log';
import { hapticSuccess, SafeTouchable, useOneAtATime } from '@/ui/buttons';
import { ListChecksIcon, Spinner } from '@/ui/icons';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { ErrorState, LoadingState } from '@/views/user';
import { InboxMessageCard } from './InboxMessageCard';

export function InboxScreen({ navigation }: ScreenProps<'Inbox'>) {
  useTrackingEvent('OPEN_INBOX');
  const { data, loading, refetch } = useInboxQuery({
    variables: inboxVariables,
    notifyOnNetworkStatusChange: true,
  });

  const messages = useShownMessages(data);

  const getPlaceholder = () => {
    if (data) return <NoNotifications />;
    if (loading) return <LoadingState />;
    return <ErrorState onRetry={refetch} />;
  };
  return (
    <ScreenContainer
      wide
      withBackButton
      onClose={navigation.goBack}
      topRightComponent={<MarkAllAsRead onDone={() => navigation.isFocused() && navigation.goBack()} />}
      testID="InboxScreen"
    >
      <ScreenTitle>{t('Inbox.screenTitle')}</ScreenTitle>
      <FlashList
        data={messages}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <InboxMessageCard message={item} />}
        ListEmptyComponent={getPlaceholder()}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
    </ScreenContainer>
  );
}

function MarkAllAsRead({ onDone }: { onDone: () => void }) {
  const { textColorLight } = useTheme().general;
  const [markAllAsRead, { loading }] = useMarkAllAsRead();
  const oneAtATime = useOneAtATime();
  const mark = oneAtATime(async () => {
    void clearAllNotifications();
    try {
      await markAllAsRead();
    } catch (error) {
      log.warn('The messages were not marked as read', error);
      return;
    }
    hapticSuccess();
    onDone();
  });
  return (
    <SafeTouchable
      accessibilityLabel={t('Inbox.markAllAsRead')}
      aria-busy={loading}
      hitSlop={12}
      onPress={() => void mark()}
    >
      {loading ? (
        <Spinner size={24} color={textColorLight} />
      ) : (
        <ListChecksIcon size={24} color={textColorLight} />
      )}
    </SafeTouchable>
  );
}

const NoNotifications = () => (
  <Text color="general.textColorLight" style={styles.none}>
    {t('Inbox.noNotificationsYet')}
  </Text>
);

const styles = StyleSheet.create({
  list: { flex: 1, alignSelf: 'stretch' },
  content: { paddingHorizontal: 8, paddingBottom: 36 },
  none: { marginTop: 32, textAlign: 'center' },
});

import { View } from 'react-native';
import { type InboxMessage, useMarkAsRead } from '@/api/inbox';
import { formatDistanceShortAndFuzzy, now } from '@/domain/time';
import { say } from '@/i18n/phrases';
import { getDeeplinkForMessage, useOpenAppLink } from '@/navigation';
import { track } from '@/platform/analytics';
import { log } from '@/platform/log';
import { AvatarCircle } from '@/ui/avatar';
import { SafeTouchable } from '@/ui/buttons';
import { PartialBoldText, Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { markSubject } from './markSubject';

/** Leads to what the message is about. */
export function InboxMessageCard({ message }: { message: InboxMessage }) {
  const styles = useStyles();
  const openAppLink = useOpenAppLink();
  const [markAsRead] = useMarkAsRead();
  const { id, read, subjectUser } = message;
  const text = message.message ?? '';
  const age = formatDistanceShortAndFuzzy(new Date(message.createdAt), now());

  const open = () => {
    track('PRESS_INBOX_MESSAGE');
    markAsRead({ variables: { input: { id } } }).catch((error) =>
      log.info('A message was not marked as read', error),
    );
    const link = getDeeplinkForMessage(message);
    if (link) openAppLink(link);
  };
  return (
    <SafeTouchable
      accessibilityLabel={[!read && say('unread'), text, age].filter(Boolean).join(', ')}
      activeOpacity={0.7}
      style={styles.card}
      onPress={open}
    >
      <View style={[styles.dot, read && styles.hidden]} />
      {subjectUser && <AvatarCircle url={subjectUser.avatarUrl} size={38} />}
      <PartialBoldText numberOfLines={4} content={markSubject(text, subjectUser)} style={styles.text} />
      <Text small color="general.textColorLight" style={styles.age}>
        {age}
      </Text>
    </SafeTouchable>
  );
}

const useStyles = makeStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    minHeight: 58,
    marginBottom: 4,
    padding: 9,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: theme.notification.border,
    backgroundColor: theme.notification.background,
  },
  dot: { width: 6, height: 6, marginTop: 7, borderRadius: 3, backgroundColor: theme.purpleText },
  hidden: { opacity: 0 },
  text: { flex: 1, alignSelf: 'center' },
  age: { opacity: 0.5 },
}));

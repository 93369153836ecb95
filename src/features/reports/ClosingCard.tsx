import { View } from 'react-native';
import { t } from '@/i18n';
import type { ScreenName } from '@/navigation';
import { Button } from '@/ui/buttons';
import { JoinDiscordSection, joinDiscord } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

/** Closes the reports on cash games and tournaments. */
function FeedbackCard() {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Text medium>{t('Common.cantFindWhatYouAreLookingFor')}</Text>
      <Text small>{t('FeedbackCard.text')}</Text>
      <Button type="secondary" text={t('Settings.chatWithUs')} onPress={joinDiscord} />
    </View>
  );
}

/** The last thing in a report: somebody to ask. */
export const ClosingCard = ({ route }: { route: ScreenName }) =>
  route.startsWith('General') ? <JoinDiscordSection /> : <FeedbackCard />;

const useStyles = makeStyles(({ feedbackCard }) => ({
  card: { width: '100%', gap: 12, padding: 16, borderRadius: 12, backgroundColor: feedbackCard.background },
}));

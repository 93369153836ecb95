/*
 * Stands in for the feed of followed players while nobody is signed in: a card with the ways to an
 * account, and below it a note on privacy. It takes no props and keeps no state, as the feed
 * screen decides when to show it.
 */
import { ScrollView, View } from 'react-native';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { Button, ButtonRow } from '@/ui/buttons';
import { Card } from '@/ui/cards';
import { IconBubble, ShieldCheckIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

/** What a player without an account misses. */
export function FeedLoginState() {
  const styles = useStyles();
  const { green } = useTheme().colors;
  const navigation = useHomeNavigation();
  // Signing up and signing in both start on the same screen, so the two buttons differ only in
  // text and look.
  const openLogin = () => navigation.navigate('LoginScreen');
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Card style={styles.card}>
        <Text bold large>
          {t('FeedLoginState.signInToConnect')}
        </Text>
        <Text>{t('FeedLoginState.startSharing')}</Text>
        <ButtonRow>
          <Button type="secondary" text={t('Common.signUp')} onPress={openLogin} />
          <Button text={t('Common.signIn')} onPress={openLogin} />
        </ButtonRow>
      </Card>
      <View style={styles.privacy}>
        <View style={styles.line}>
          <IconBubble Icon={ShieldCheckIcon} color={green} style={styles.bubble} />
          <Text medium>{t('FeedLoginState.privacyFirst')}</Text>
        </View>
        <Text small color="general.textColorLight">
          {t('FeedLoginState.dataIsPrivate')}
        </Text>
      </View>
    </ScrollView>
  );
}

/**
 * With `flexGrow` the page fills at least the whole height, which lets short content stand in the
 * middle while longer content can still scroll. The bubble gives up its own margin because the
 * line's gap of 8 already parts it from the text.
 */
const useStyles = makeStyles(() => ({
  page: { flexGrow: 1, justifyContent: 'center', gap: 24, padding: 16 },
  card: { gap: 12, padding: 16 },
  privacy: { gap: 8, paddingHorizontal: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bubble: { marginRight: 0 },
}));

import { ScrollView } from 'react-native';
import { t } from '@/i18n';
import { restartApp } from '@/platform/host';
import { Button } from '@/ui/buttons';
import { ScreenContainer } from '@/ui/screens';
import { joinDiscord } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { FallingChips } from './FallingChips';

interface Props {
  title: string;
  paragraphs: string[];
  testID: string;
}

/** Stands in the whole app's place. It needs neither navigation nor the player's records. */
export function StartupProblem({ title, paragraphs, testID }: Props) {
  const styles = useStyles();
  return (
    <ScreenContainer white testID={testID}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.page}>
        <FallingChips />
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        {paragraphs.map((paragraph) => (
          <Text key={paragraph} style={styles.paragraph}>
            {paragraph}
          </Text>
        ))}
        <Button text={t('StartupErrorScreen.restartStackory')} onPress={restartApp} style={styles.first} />
        <Button type="secondary" text={t('Common.joinDiscord')} onPress={joinDiscord} />
      </ScrollView>
    </ScreenContainer>
  );
}

const useStyles = makeStyles((theme) => ({
  scroll: { width: '100%' },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 40,
  },
  title: { fontFamily: theme.font.family.bold, fontSize: 28, lineHeight: 34, textAlign: 'center' },
  paragraph: { textAlign: 'center', maxWidth: 360 },
  first: { marginTop: 16 },
}));

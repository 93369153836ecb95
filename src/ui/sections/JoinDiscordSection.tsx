/*
 * Offers the way to the community: a function that opens the invitation, a button that calls it,
 * and a box that puts a question beside that button. All three are exported, so the button or the
 * bare action can be used without the box.
 */
import { View } from 'react-native';
import { t } from '@/i18n';
import { openOutside } from '@/platform/browser';
import { communityInvitation } from '@/platform/settings';
import { Button } from '../buttons';
import { hasLargeText } from '../device';
import { Text } from '../text';
import { makeStyles } from '../theme';

export const joinDiscord = (): void => openOutside(communityInvitation);

export const JoinDiscordButton = () => (
  <Button
    type="secondary"
    noFullWidth
    small
    iconName="DiscordDuotone"
    text={t('Common.joinDiscord')}
    onPress={joinDiscord}
  />
);

/** The last thing on a long screen: somebody to ask. */
export function JoinDiscordSection() {
  const styles = useStyles();
  return (
    <View style={[styles.box, hasLargeText() && styles.wrapping]}>
      <Text small medium style={[styles.question, hasLargeText() && styles.wide]}>
        {t('Common.cantFindWhatYouAreLookingFor')}
      </Text>
      <JoinDiscordButton />
    </View>
  );
}

/**
 * With large text the question claims the full width and the button moves to a line below it. That
 * takes both `wrapping` and `wide`: without the wrap the two would stay in one row.
 */
const useStyles = makeStyles((theme) => ({
  box: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.post.background,
  },
  wrapping: { flexWrap: 'wrap' },
  question: { flex: 1 },
  wide: { flexBasis: '100%' },
}));

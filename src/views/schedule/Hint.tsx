import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { Button } from '@/ui/buttons';
import type { Picture } from '@/ui/icons';
import { joinDiscord } from '@/ui/sections';
import { Text } from '@/ui/text';

interface HintProps {
  Icon?: Picture;
  iconSize?: number;
  title: string;
  text: string;
  button?: string;
}

/** What is missing, and where to tell of it. */
export const Hint = ({ Icon, iconSize, title, text, button = t('Common.joinDiscord') }: HintProps) => (
  <View style={styles.hint}>
    {Icon && <Icon size={iconSize} color="#bbb" />}
    <Text medium color="calendar.emptySchedule.text" style={styles.text}>
      {title}
    </Text>
    <Text small color="calendar.emptySchedule.text" style={styles.text}>
      {text}
    </Text>
    <Button type="secondaryLight" noFullWidth text={button} onPress={joinDiscord} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  hint: { alignItems: 'center', gap: 6, paddingVertical: 24 },
  text: { maxWidth: 320, textAlign: 'center' },
  button: { marginTop: 8 },
});

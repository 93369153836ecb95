/*
 * Draws a note as a card with a lock line above the text, or a placeholder when the text is empty.
 * The card is no input itself: a press hands the title, the text and the callback to NoteScreen.
 * The parent owns the text, so an edit shows here once it passes a new value.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { LockSimpleIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

interface NoteProps {
  value?: string;
  /** Of the screen on which it is written. */
  title?: string;
  onChangeText: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** A private note; a press opens it to be written. */
export function Note({ value = '', title, onChangeText, style }: NoteProps) {
  const styles = useStyles();
  const theme = useTheme();
  const navigation = useHomeNavigation();
  // The note is handed over as it stands at the press, and a later change of value does not reach
  // these params. The callback travels with them, which makes the params impossible to serialise.
  const write = () => navigation.navigate('NoteScreen', { title, note: value, onChange: onChangeText });
  return (
    <Touchable accessibilityRole="button" activeOpacity={0.7} style={[styles.box, style]} onPress={write}>
      <View style={styles.header}>
        <LockSimpleIcon size={12} color={theme.general.textColorLight} />
        <Text mini color="general.textColorLight">
          {t('Settings.theseNotesAreAlwaysPrivate')}
        </Text>
      </View>
      <Text color={value ? undefined : 'general.textColorLight'}>
        {value || t('Settings.notesPlaceholderShort')}
      </Text>
    </Touchable>
  );
}

const useStyles = makeStyles((theme) => ({
  box: {
    alignSelf: 'stretch',
    minHeight: 250,
    gap: 12,
    padding: 14,
    borderRadius: 12,
    backgroundColor: theme.stats.card.background,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6 },
}));

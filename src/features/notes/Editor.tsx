import type { ComponentProps } from 'react';
import { TextInput } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { AvoidKeyboard, usePaddedSafeAreaInsets } from '@/ui/layout';
import { makeStyles, useTheme } from '@/ui/theme';

/** A page to write on. It scrolls with the caret. */
export function Editor({
  placeholder = t('Settings.notesPlaceholderLong'),
  ...props
}: ComponentProps<typeof TextInput>) {
  const styles = useStyles();
  const theme = useTheme();
  const { bottom } = usePaddedSafeAreaInsets();
  return (
    <AvoidKeyboard keyboardVerticalOffset={-bottom} style={styles.page}>
      <TextInput
        multiline
        accessibilityLabel={say('Note')}
        textAlignVertical="top"
        placeholder={placeholder}
        placeholderTextColor={theme.input.placeholder}
        {...props}
        style={[styles.text, { marginBottom: bottom }]}
      />
    </AvoidKeyboard>
  );
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1 },
  text: {
    flex: 1,
    paddingHorizontal: 20,
    paddingBottom: 20,
    fontFamily: theme.font.family.regular,
    fontSize: theme.font.size.regular.fontSize,
    lineHeight: 20,
    color: theme.general.textColor,
    outlineWidth: 0,
  },
}));

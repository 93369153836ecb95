import { useCallback } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { t } from '@/i18n';
import { getRecentEmojis, setRecentEmojis } from '@/state/device';
import { useAppDispatch, useAppSelector } from '@/state/store';
import type { EmojiEntry } from '@/state/types';
import { EmojiPicker, useEmojiTable } from '@/ui/emojis';
import { CloseIcon } from '@/ui/icons';
import { AvoidKeyboard } from '@/ui/layout';
import { CloseIconWrapper, SheetPanel, SheetTitle } from '@/ui/modals';
import { dark, ThemeContext, useTheme } from '@/ui/theme';

export interface ReactionPickerOptions {
  onSelect: (emoji: string) => unknown;
}

interface ReactionPickerContentProps {
  options?: ReactionPickerOptions;
  /** Answers `false` when it is closing already: then a second press chooses nothing. */
  onClose: () => unknown;
  bottomInset: number;
  forceDarkMode?: boolean;
  small?: boolean;
}

/** The sheet's body, for whoever lays it over something else than the app. */
export function ReactionPickerContent({ forceDarkMode, ...props }: ReactionPickerContentProps) {
  const theme = useTheme();
  return (
    <ThemeContext value={forceDarkMode ? dark : theme}>
      <Panel {...props} />
    </ThemeContext>
  );
}

function Panel({ options, onClose, bottomInset, small }: Omit<ReactionPickerContentProps, 'forceDarkMode'>) {
  const theme = useTheme();
  const window = useWindowDimensions();
  const dispatch = useAppDispatch();
  const recent = useAppSelector(getRecentEmojis);
  const table = useEmojiTable();
  const select = useCallback(
    ({ emoji }: EmojiEntry) => {
      if (onClose() !== false) options?.onSelect(emoji);
    },
    [onClose, options],
  );
  const remember = useCallback((list: EmojiEntry[]) => dispatch(setRecentEmojis(list)), [dispatch]);
  return (
    <AvoidKeyboard style={styles.whole}>
      <SheetPanel
        color={theme.modal.background}
        style={[styles.panel, { height: window.height * (small ? 0.45 : 0.6), paddingBottom: bottomInset }]}
      >
        <SheetTitle large={false} style={styles.title}>
          {t('Social.reaction')}
        </SheetTitle>
        <EmojiPicker
          {...table}
          recent={recent}
          perLine={9}
          autoFocus={false}
          onSelect={select}
          onChangeRecent={remember}
        />
        <CloseIconWrapper accessibilityLabel={t('Common.close')} style={styles.close} onPress={onClose}>
          <CloseIcon size={24} color={theme.actionSheet.closeIcon.icon} />
        </CloseIconWrapper>
      </SheetPanel>
    </AvoidKeyboard>
  );
}

const styles = StyleSheet.create({
  whole: { flexShrink: 1 },
  panel: { paddingHorizontal: 24, paddingTop: 18 },
  title: { marginBottom: 16 },
  close: { position: 'absolute', top: 12, right: 16 },
});

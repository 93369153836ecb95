/*
 * Shows the theme, the language and the time format as rows that read their setting from the store
 * and change it on a press. Theme and language open a picker and store what is chosen there. The
 * time format has only two values, so a press switches it at once and then offers a restart.
 */
import { getLanguageTextForLanguage, setLanguage, t } from '@/i18n';
import { track } from '@/platform/analytics';
import { restartApp } from '@/platform/host';
import { useTimeFormat } from '@/state/figures';
import {
  getAppLanguage,
  getDarkMode,
  sendSettings,
  setAppLanguage,
  setDarkMode,
  setTimeFormat,
} from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import type { SettingsState } from '@/state/types';
import { hapticSuccess } from '@/ui/buttons';
import { ClockIcon, SunHorizonIcon } from '@/ui/icons';
import { useConfirm } from '@/ui/modals';
import { Rows } from '@/ui/settings';
import { colors } from '@/ui/theme';
import { getCountryFlagForLanguage, useDarkModePicker, useLanguagePicker } from '@/views/pickers';

type Mode = NonNullable<SettingsState['darkMode']>;
type Language = NonNullable<SettingsState['appLanguage']>;

/**
 * Holds the translation key for each mode and also decides, through `isMode`, what counts as one.
 * A new mode therefore needs an entry here to get a label.
 */
const modes = { light: 'Settings.light', dark: 'Settings.dark', auto: 'Settings.auto' } as const;
const isMode = (mode: string): mode is Mode => mode in modes;

/**
 * Translates at every call and not once at load, so the label can follow a change of language. An
 * unknown mode gives undefined, which the caller has to cover; the row below falls back to an
 * empty label.
 */
export const getDarkModeLabel = (mode: string): string | undefined =>
  isMode(mode) ? t(modes[mode]) : undefined;

/** How the app looks, and in which language it speaks. */
export function Appearance() {
  const mode = useAppSelector(getDarkMode);
  const language = useAppSelector(getAppLanguage);
  const timeFormat = useTimeFormat();
  // The handlers come from hooks that are called inside this array. The rows must therefore be
  // built in the same order on every render; one that is left out under a condition would break
  // React's rule for hooks.
  return (
    <Rows
      rows={[
        {
          Icon: SunHorizonIcon,
          iconColor: colors.purple,
          label: getDarkModeLabel(mode) ?? '',
          details: t('Settings.darkModeSettings'),
          onPress: useChooseTheme(),
        },
        {
          iconSrc: getCountryFlagForLanguage(language),
          label: getLanguageTextForLanguage(language),
          details: t('Settings.changeLanguage'),
          onPress: useChooseLanguage(),
        },
        {
          Icon: ClockIcon,
          iconColor: colors.gray600,
          label: timeFormat === '12h' ? 'AM/PM' : '24 Hour',
          details: 'Change time format',
          onPress: useSwitchTimeFormat(),
        },
      ]}
    />
  );
}

function useChooseTheme() {
  const dispatch = useAppDispatch();
  const picker = useDarkModePicker();
  const choose = (mode: string) => {
    // Whatever is neither 'auto' nor 'dark' is tracked as light.
    track(mode === 'auto' ? 'SET_THEME_AUTO' : mode === 'dark' ? 'SET_THEME_DARK' : 'SET_THEME_LIGHT');
    // The picker hands over a plain string and the cast checks nothing at run time, so its options
    // have to be keys of `modes`.
    dispatch(setDarkMode(mode as Mode));
    hapticSuccess();
  };
  return () => picker.show({ title: t('Settings.selectATheme'), onSelect: choose });
}

function useChooseLanguage() {
  const dispatch = useAppDispatch();
  const picker = useLanguagePicker();
  const choose = (appLanguage: string) => {
    track('SET_LANGUAGE', { appLanguage });
    // Has to come before `sendSettings`, which is given no language and so depends on the store
    // already holding the new one.
    dispatch(setAppLanguage(appLanguage as Language));
    // The language alone doesn't travel, and the next sign-in would bring the old one back.
    dispatch(sendSettings());
    // The store and the translations each keep the language for themselves, so a change has to
    // reach both.
    setLanguage(appLanguage);
    hapticSuccess();
  };
  return () => picker.show({ title: `${t('Settings.chooseYourLanguage')} (BETA)`, onSelect: choose });
}

function useSwitchTimeFormat() {
  const dispatch = useAppDispatch();
  const timeFormat = useTimeFormat();
  const { showConfirm } = useConfirm();
  return () => {
    // Stored before the dialog opens, so 'Not right now' doesn't take it back; the buttons decide
    // only about the restart. '12h' becomes '24h', and anything else becomes '12h'.
    dispatch(setTimeFormat(timeFormat === '12h' ? '24h' : '12h'));
    showConfirm({
      title: 'Restart app to apply changes',
      text: 'You will need to restart the app to apply the time formatchanges.',
      buttons: [
        { text: 'Not right now', type: 'cancel' },
        { text: 'Restart', onPress: restartApp },
      ],
    });
  };
}

import { createSelector } from '@reduxjs/toolkit';
import { countEach } from '@/domain/lists';
import { getBankrollName, getSymbolForCurrency, readTypedAmount } from '@/domain/money';
import { isValidStake, type Session } from '@/domain/session';
import {
  getAllLanguages,
  getLanguage,
  getLanguageTextForLanguage,
  getLanguageTextForLanguageInOwnLanguage,
  t,
} from '@/i18n';
import { getBankrolls } from '@/state/bankrolls';
import { getLastSupportedCurrenciesFromCurrencyRates } from '@/state/currency-rates';
import {
  addGame,
  addLocation,
  addStake,
  getAllGameOptions,
  getAllLocations,
  getSortedStakes,
  removeGame,
  removeLocation,
  removeStake,
} from '@/state/lists';
import { getRecentLocationsFromSessions, getSessions } from '@/state/sessions';
import { store } from '@/state/store';
import { flags, getCurrencyFlag, languageFlags } from '@/ui/flags';
import { createPickerHook, type PickerValue } from '@/ui/modals';

export const useBlindsPicker = createPickerHook({
  selector: getSortedStakes,
  withoutSorting: true,
  onNewValue: (value) => store.dispatch(addStake(value)),
  readNewValue: (typed) => typed.replace(/[\d.,]+/g, readTypedAmount),
  getNewValueError: (value) => (isValidStake(value) ? undefined : 'This is not a valid set of blinds.'),
  onDeleteValue: (value) => store.dispatch(removeStake(value)),
  newValueInputLabel: 'Blinds',
  newValueInputPlaceholder: 'ie. "10/20"',
});

/** Each name with the number of sessions that use it. */
function withSessionCounts(
  names: readonly string[],
  used: readonly (string | null | undefined)[],
): PickerValue[] {
  const counts = countEach(used);
  return names.map((name) => {
    const count = counts.get(name);
    return { id: name, label: name, detail: `${count ?? 'No'} ${count === 1 ? 'session' : 'sessions'}` };
  });
}

const refuseWhileUsed = (isUsed: (session: Session) => boolean, settingsPage: string) =>
  getSessions(store.getState()).some(isUsed)
    ? `You can't remove this value, as there are still some sessions using it. Please edit these sessions first or go to '${settingsPage}' under settings.`
    : undefined;

const longPressHint = (settingsPage: string) =>
  `You can long press to remove unused values. To rename or bulk edit sessions, go to '${settingsPage}' under settings.`;

export const useGamePicker = createPickerHook({
  selector: createSelector([getAllGameOptions, getSessions], (games, sessions) =>
    withSessionCounts(
      games,
      sessions.map(({ game }) => game),
    ),
  ),
  hint: longPressHint('edit games'),
  onNewValue: (value) => store.dispatch(addGame(value)),
  readNewValue: (typed) => typed.trim(),
  getNewValueError: (value) => (value ? undefined : 'This is not a valid game.'),
  onDeleteValue: (value) => store.dispatch(removeGame(value)),
  getDeleteValueError: (value) => refuseWhileUsed(({ game }) => game === value, 'edit games'),
  newValueInputLabel: 'Game',
  newValueInputPlaceholder: 'ie. "NLHE"',
});

export const useVenuePicker = createPickerHook({
  selector: createSelector([getAllLocations, getSessions], (locations, sessions) =>
    withSessionCounts(
      locations,
      sessions.map(({ location }) => location),
    ),
  ),
  recentValueSelector: getRecentLocationsFromSessions,
  hint: longPressHint('edit venues'),
  onNewValue: (value) => store.dispatch(addLocation(value)),
  readNewValue: (typed) => typed.trim(),
  getNewValueError: (value) => (value ? undefined : 'This is not a valid location.'),
  onDeleteValue: (value) => store.dispatch(removeLocation(value)),
  getDeleteValueError: (value) => refuseWhileUsed(({ location }) => location === value, 'edit locations'),
  newValueInputLabel: 'Venue',
  newValueInputPlaceholder: 'ie. "Bellagio, LV"',
});

const smallestTable = 2;
export const tableSizes = Array.from({ length: 10 }, (_, place) => `${place + smallestTable}-handed table`);
/** 1 for a text that is no table size. */
export const tableSizeToNumber = (text: string): number => tableSizes.indexOf(text) + smallestTable;

export const useTablePicker = createPickerHook({ values: tableSizes });
/** A hand has a small blind, a big blind and a button. */
export const useHandTablePicker = createPickerHook({ values: tableSizes.slice(1) });
export const useHandGamePicker = createPickerHook({
  values: ["No Limit Hold'em", 'Pot Limit Omaha', 'PLO5'],
});
export const useStraddlePicker = createPickerHook({
  values: ['None', '1 Straddle', '2 Straddles', 'Button Mississippi', 'Button Straddle'],
});
export const useBankrollPicker = createPickerHook(() => ({
  values: getBankrolls(store.getState()).map((bankroll) => ({
    id: bankroll.id,
    label: getBankrollName(bankroll),
  })),
}));

/** "Euro": how the app's language calls one unit of it. */
function getCurrencyName(currency: string): string {
  const one = new Intl.NumberFormat(getLanguage(), {
    style: 'currency',
    currency,
    currencyDisplay: 'name',
    minimumFractionDigits: 0,
    maximumFractionDigits: 0,
  }).format(1);
  // Phones write "US Dollar 1".
  const name = one.replace(/^[\d\s]+|[\d\s]+$/g, '');
  return name.charAt(0).toUpperCase() + name.slice(1);
}

export const useCurrencyPicker = createPickerHook({
  selector: createSelector([getLastSupportedCurrenciesFromCurrencyRates], (currencies) =>
    currencies
      .map((code) => ({
        id: code,
        label: `${code} (${getSymbolForCurrency(code)})`,
        detail: getCurrencyName(code),
        iconSrc: getCurrencyFlag(code) ?? flags.$$$,
      }))
      .sort((a, b) => (a.label < b.label ? -1 : 1)),
  ),
});

/** The flag of the country for which a language is named; English and what has none fly the dollar's. */
export const getCountryFlagForLanguage = (language: string): number | undefined =>
  languageFlags[language] ?? getCurrencyFlag('USD');

export const useLanguagePicker = createPickerHook(() => ({
  values: getAllLanguages().map((code) => ({
    id: code,
    label: getLanguageTextForLanguage(code),
    detail: getLanguageTextForLanguageInOwnLanguage(code),
    iconSrc: getCountryFlagForLanguage(code),
  })),
}));

export const useDarkModePicker = createPickerHook(() => ({
  values: (['light', 'dark', 'auto'] as const).map((mode) => ({
    id: mode,
    label: t(`Settings.${mode}`),
    detail: t(`Settings.${mode}Description`),
  })),
}));

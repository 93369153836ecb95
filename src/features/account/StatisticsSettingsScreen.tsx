/*
 * Lets a player choose how statistics are counted. The three switches pair a selector with its
 * setter and hold no state of their own here. The number of hands per hour is typed text, so
 * HandsPerHour keeps two flags beside the stored number: one lets the field stand empty, the other
 * marks a number that came back after a zero.
 */
import { useState } from 'react';
import { t } from '@/i18n';
import {
  getEnableMultiTable,
  getHandsPerHour,
  getIncludeExpenses,
  getWeeksStartOnMonday,
  setEnableMultiTable,
  setHandsPerHour,
  setIncludeExpenses,
  setWeeksStartOnMonday,
} from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Choice, SettingsPage, Toggle } from '@/ui/settings';

export function StatisticsSettingsScreen() {
  return (
    <SettingsPage title={t('Settings.statisticsSettingsTitle')} testID="StatisticsSettingsScreen">
      <Toggle
        label={t('Settings.includeExpenses')}
        hint={t('Settings.includeExpensesHint')}
        read={getIncludeExpenses}
        change={setIncludeExpenses}
      />
      <Toggle
        label="Multi-tabling"
        hint="When enabled and you play 2 sessions simultaneously for 1 hour, your overall playing time will be counted as 1 hour."
        read={getEnableMultiTable}
        change={setEnableMultiTable}
      />
      <Toggle
        label={t('Settings.weeksStartOnMonday')}
        hint={t('Settings.weeksStartOnMondayHint')}
        read={getWeeksStartOnMonday}
        change={setWeeksStartOnMonday}
      />
      <HandsPerHour />
    </SettingsPage>
  );
}

function HandsPerHour() {
  const dispatch = useAppDispatch();
  const handsPerHour = useAppSelector(getHandsPerHour);
  const [isCleared, setIsCleared] = useState(false);
  // A zero brings the old number back. The digits that follow it begin a new one.
  const [isBack, setIsBack] = useState(false);
  const shown = isCleared ? '' : String(handsPerHour);
  const edit = (text: string) => {
    // With 25 stored, clearing the field and typing 0 shows 25 again. A 3 typed next arrives as
    // 253, and cutting off the shown 25 leaves 3 as the new number.
    const typed = isBack && text.startsWith(shown) ? text.slice(shown.length) : text;
    const digits = typed.replace(/[^0-9]/g, '');
    const count = Number(digits);
    setIsCleared(!digits);
    setIsBack(digits !== '' && count === 0);
    // Neither an empty field nor a zero reaches the store, nor does a row of digits so long that
    // Number gives Infinity.
    if (count > 0 && Number.isFinite(count)) dispatch(setHandsPerHour(count));
  };
  const label = t('Settings.handsPerHourLabel');
  return (
    <Choice
      type="input"
      label={label}
      placeholder={label}
      hint={t('Settings.handsPerHourHint')}
      keyboardType="number-pad"
      value={shown}
      onValueChange={edit}
    />
  );
}

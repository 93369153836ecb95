import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatDate, now } from '@/domain/time';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Button, ButtonRow } from '../buttons';
import { Text } from '../text';
import { useTheme } from '../theme';
import { BottomSheet } from './BottomSheet';
import { DateWheel } from './DateWheel';
import { keepWithin } from './dateParts';
import { MonthCalendar } from './MonthCalendar';
import { PressShield } from './PressShield';
import { SheetPanel } from './SheetPanel';
import { createModalService, type HostProps } from './service';

export interface NativeDatePickerOptions {
  /** Receives the chosen day at the chosen hour and minute. */
  onSelect: (date: Date) => void;
  minValue?: Date;
  maxValue?: Date;
  /** Where it begins, so that a correction of the time keeps the day. Now, unless given. */
  defaultValue?: Date;
  /** Callers name these too; the picker always asks for a day and then a time. */
  title?: string;
  mode?: string;
}

function NativeDatePicker({ options, showing, visible, hide }: HostProps<NativeDatePickerOptions>) {
  const select = (date: Date) => {
    if (hide()) options.onSelect(date);
  };
  return (
    <BottomSheet
      visible={visible}
      label={options.title ?? say('Date and time')}
      showing={showing}
      onClose={hide}
    >
      <DayThenTime
        key={showing}
        start={options.defaultValue}
        min={options.minValue}
        max={options.maxValue}
        onSelect={select}
        onDismiss={hide}
      />
    </BottomSheet>
  );
}

export const [NativeDatePickerProvider, useNativeDatePicker] = createModalService(
  'showDatePicker',
  NativeDatePicker,
);

interface StepsProps {
  start?: Date;
  min?: Date;
  max?: Date;
  onSelect: (date: Date) => void;
  onDismiss: () => void;
}

function DayThenTime({ start = now(), min, max, onSelect, onDismiss }: StepsProps) {
  const theme = useTheme();
  const [date, setDate] = useState(() => keepWithin(start, { min, max }));
  const [hasDay, setHasDay] = useState(false);
  const [isSpinning, setSpinning] = useState(false);
  const confirm = () => {
    if (hasDay) return onSelect(date);
    // The day may have come closer to a bound than the time of day allows.
    setDate(keepWithin(date, { min, max }));
    setHasDay(true);
  };
  return (
    <SheetPanel color={theme.modal.background} style={styles.panel}>
      {hasDay ? (
        <>
          <Text medium large>
            {formatDate(date, 'PPPP')}
          </Text>
          <DateWheel
            parts={['hour', 'minute']}
            date={date}
            onDate={setDate}
            onSpin={setSpinning}
            min={min}
            max={max}
          />
        </>
      ) : (
        <MonthCalendar date={date} onDate={setDate} min={min} max={max} />
      )}
      <ButtonRow>
        <Button type="cancel" text={t('Common.cancel')} onPress={onDismiss} />
        <Button text={t('Common.confirm')} disabled={isSpinning} onPress={confirm} />
      </ButtonRow>
      {/* The second of two quick presses on the day would take the time unseen. */}
      <PressShield depth={hasDay ? 1 : 2} />
    </SheetPanel>
  );
}

const styles = StyleSheet.create({ panel: { gap: 16 } });

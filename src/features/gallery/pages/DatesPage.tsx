/*
 * Opens the wheel and the native date pickers with various options and writes down what they call
 * back. Each callback adds an entry to one list, which the text at the top shows in order, so a
 * test can read both what was called and in which sequence.
 */
import { useState } from 'react';
import { formatDate } from '@/domain/time';
import { Button } from '@/ui/buttons';
import { useNativeDatePicker, useWheelDatePicker, type WheelDatePickerOptions } from '@/ui/modals';
import { Text } from '@/ui/text';
import { Specimen } from '../Specimen';

/**
 * Months count from zero: these bounds run from 10 March 18:30 to 20 June 23:00 in local time, and
 * startDate, 15 March 20:45, lies between them.
 */
const bounds = { min: new Date(2026, 2, 10, 18, 30), max: new Date(2026, 5, 20, 23, 0) };
const startDate = new Date(2026, 2, 15, 20, 45);

export function DatesPage() {
  const wheel = useWheelDatePicker();
  const native = useNativeDatePicker();
  const [calls, setCalls] = useState<string[]>([]);
  // Builds on the latest list, so two callbacks before the next render, such as a confirm and a
  // hide, both stay in it.
  const note = (call: string) => setCalls((all) => [...all, call]);
  const write = (date: Date) => formatDate(date, 'yyyy-MM-dd HH:mm');

  // Each key is the text of its button. An empty object leaves everything but the callbacks to the
  // picker's own defaults.
  const wheels: Record<string, Partial<WheelDatePickerOptions>> = {
    'A day': { mode: 'date', title: 'Start of the period', startDate },
    'A time': { mode: 'time', title: 'End time', startDate },
    'Both, from now': {},
    'Hard bounds': { mode: 'datetime', title: 'When did you re-buy?', startDate, ...bounds },
    'Soft bounds': {
      title: 'When did you re-buy?',
      message: 'The session was running from March to June.',
      startDate,
      softBoundaries: true,
      ...bounds,
    },
  };
  return (
    <>
      <Text accessibilityLiveRegion="polite" testID="calls">
        {calls.join(', ') || 'Nothing called yet'}
      </Text>
      <Specimen title="useWheelDatePicker">
        {Object.entries(wheels).map(([name, options]) => (
          <Button
            key={name}
            type="secondary"
            text={name}
            onPress={() =>
              wheel.showDatePicker({
                ...options,
                // The callbacks come after the spread options, so no entry of wheels can replace
                // them.
                onConfirm: (date) => note(write(date)),
                onCancel: () => note('cancelled'),
                onModalHide: () => note('hidden'),
              })
            }
          />
        ))}
      </Specimen>
      <Specimen title="useNativeDatePicker">
        <Button
          type="secondary"
          text="A day, then a time"
          onPress={() => native.showDatePicker({ onSelect: (date) => note(write(date)) })}
        />
        <Button
          type="secondary"
          text="Not later than now"
          onPress={() =>
            native.showDatePicker({ maxValue: new Date(), onSelect: (date) => note(write(date)) })
          }
        />
      </Specimen>
    </>
  );
}

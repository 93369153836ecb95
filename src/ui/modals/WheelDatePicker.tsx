import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { formatDate, now } from '@/domain/time';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Button, ButtonRow } from '../buttons';
import { ErrorText, Text } from '../text';
import { useTheme } from '../theme';
import { BottomSheet } from './BottomSheet';
import { DateWheel } from './DateWheel';
import { type DatePart, keepWithin } from './dateParts';
import { SheetPanel } from './SheetPanel';
import { SheetTitle } from './SheetTitle';
import { createModalService, type HostProps } from './service';

export interface WheelDatePickerOptions {
  title?: string;
  message?: string;
  /** Now, unless given. */
  startDate?: Date;
  /** A day and a time, unless given. */
  mode?: 'date' | 'time' | 'datetime';
  min?: Date;
  max?: Date;
  /** The wheel turns past the bounds, but what lies there can't be confirmed. */
  softBoundaries?: boolean;
  onConfirm: (date: Date) => void;
  onCancel?: () => void;
  onModalHide?: () => void;
}

function WheelDatePicker({ options, showing, visible, hide }: HostProps<WheelDatePickerOptions>) {
  const cancel = () => {
    if (hide()) options.onCancel?.();
  };
  const confirm = (date: Date) => {
    if (hide()) options.onConfirm(date);
  };
  return (
    <BottomSheet
      visible={visible}
      label={say('Date and time')}
      showing={showing}
      onClose={cancel}
      onHidden={options.onModalHide}
    >
      <WheelPanel key={showing} options={options} onCancel={cancel} onConfirm={confirm} />
    </BottomSheet>
  );
}

export const [WheelDatePickerProvider, useWheelDatePicker] = createModalService(
  'showDatePicker',
  WheelDatePicker,
);

const day: DatePart[] = ['month', 'day', 'year'];
const time: DatePart[] = ['hour', 'minute'];
const partsOf = { date: day, time, datetime: [...day, ...time] };

interface PanelProps {
  options: WheelDatePickerOptions;
  onCancel: () => void;
  onConfirm: (date: Date) => void;
}

function WheelPanel({ options, onCancel, onConfirm }: PanelProps) {
  const { title, message, mode = 'datetime', min, max, softBoundaries } = options;
  const hardBounds = softBoundaries ? {} : { min, max };
  const theme = useTheme();
  const [date, setDate] = useState(() => keepWithin(options.startDate ?? now(), hardBounds));
  const [isSpinning, setSpinning] = useState(false);
  useEffect(() => Keyboard.dismiss(), []);

  const isOutside = Boolean(softBoundaries && ((min && date < min) || (max && date > max)));
  const write = (bound = now()) => formatDate(bound, 'PP');
  return (
    <SheetPanel color={theme.modal.background} style={styles.panel}>
      {title && <SheetTitle>{title}</SheetTitle>}
      {message && <Text small>{message}</Text>}
      <ErrorText small red100>
        {isOutside && `Date should be between ${write(min)} and ${write(max)}.`}
      </ErrorText>
      <DateWheel parts={partsOf[mode]} date={date} onDate={setDate} onSpin={setSpinning} {...hardBounds} />
      <ButtonRow>
        <Button type="cancel" text={t('Common.cancel')} onPress={onCancel} />
        <Button
          text={t('Common.confirm')}
          disabled={isOutside || isSpinning}
          onPress={() => onConfirm(date)}
        />
      </ButtonRow>
    </SheetPanel>
  );
}

const styles = StyleSheet.create({ panel: { gap: 12 } });

import { getOptionalIntegerError } from '@/domain/session';
import { hapticSoft } from '@/ui/buttons';
import { NumberRow } from '@/ui/forms';
import { SettingsItem } from '@/ui/rows';

interface RowProps<Value> {
  caption: string;
  value: Value;
  onChange: (value: Value) => void;
  isLast?: boolean;
}

/** How often a player may buy into a tournament: 1 to 10 times. */
export function BulletsRow({ caption, value, onChange, isLast }: RowProps<number>) {
  const count = (step: number) => () => {
    hapticSoft();
    onChange(Math.min(10, Math.max(1, value + step)));
  };
  return (
    <SettingsItem
      type="counter"
      label={String(value)}
      details={caption}
      borderSize={isLast ? 0 : 1}
      onCountMin={count(-1)}
      onCountPlus={count(1)}
    />
  );
}

/** The markup's text. Left empty, there is none. */
export const MarkupRow = (row: RowProps<string>) => (
  <NumberRow
    precision={4}
    placeholder="e.g. 1.10"
    errorMessage={getOptionalIntegerError(row.value)}
    {...row}
  />
);

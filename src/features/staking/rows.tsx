import type { ComponentProps } from 'react';
import { getOptionalIntegerError } from '@/domain/session';
import { hapticSoft } from '@/ui/buttons';
import { NumberRow } from '@/ui/forms';
import { SettingsItem } from '@/ui/rows';

interface BulletsRowProps {
  caption: string;
  value: number;
  onChange: (value: number) => void;
}

/** How often a player may buy into a tournament: 1 to 10 times. */
export function BulletsRow({ caption, value, onChange }: BulletsRowProps) {
  const count = (step: number) => () => {
    hapticSoft();
    onChange(Math.min(10, Math.max(1, value + step)));
  };
  return (
    <SettingsItem
      type="counter"
      label={String(value)}
      details={caption}
      onCountMin={count(-1)}
      onCountPlus={count(1)}
    />
  );
}

/** The markup's text. Left empty, there is none. */
export const MarkupRow = (row: ComponentProps<typeof NumberRow>) => (
  <NumberRow
    precision={4}
    placeholder="e.g. 1.10"
    errorMessage={getOptionalIntegerError(row.value)}
    {...row}
  />
);

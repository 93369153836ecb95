import { useState } from 'react';
import { useHoldLinks } from './useHoldLinks';

/**
 * The fields of a form. Given as an object, they follow the record that they come from until the player has changed
 * them; a function tells them once, as the form opens.
 */
export function useFields<Fields extends object>(stored: Fields | (() => Fields)) {
  const [atOpening] = useState(stored);
  const [changed, setChanged] = useState<Partial<Fields>>({});
  const change = (changes: Partial<Fields>) => setChanged((last) => ({ ...last, ...changes }));
  const untouched: Fields = typeof stored === 'function' ? (atOpening as Fields) : stored;
  const fields: Fields = { ...untouched, ...changed };
  useHoldLinks((Object.keys(changed) as (keyof Fields)[]).some((name) => fields[name] !== untouched[name]));
  /** Ties a card or a row to its field: `<AmountCard {...bind('amount')} />`. */
  const bind = <Name extends keyof Fields>(name: Name) => ({
    value: fields[name],
    onChange: (value: Fields[Name]) => {
      const changes: Partial<Fields> = {};
      changes[name] = value;
      change(changes);
    },
  });
  return { fields, changed, change, bind };
}

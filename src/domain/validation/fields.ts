import { z } from 'zod';
import { sources } from '../sources.ts';
import { toDate } from '../time/index.ts';

export const text = z.string().min(1);
/** May be empty, and is where there is none. */
export const freeText = z.string().catch('');
export const number = z.number();
export const id = text.default(() => sources.newId());

/** A date or a date with its time, as ISO-8601 text. */
export const moment = z
  .string()
  .refine((value) => /^\d{4}-\d\d-\d\d/.test(value) && !Number.isNaN(toDate(value).getTime()));

/** Entries that can't be read are left out; the others must not be lost with them. */
export const listOf = <Entry extends z.ZodType>(entry: Entry) =>
  z
    .array(z.unknown())
    .catch([])
    .transform((entries) =>
      entries.flatMap((value): z.output<Entry>[] => {
        const { success, data } = entry.safeParse(value);
        return success ? [data] : [];
      }),
    );

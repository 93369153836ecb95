import type { z } from 'zod';
import type { Hand } from '../hand/types.ts';
import type { AnySession, HandV1, HandV2 } from '../migrations/types.ts';
import type { Player } from '../player/types.ts';
import {
  handSchemaV1,
  handSchemaV2,
  playerSchema,
  sessionSchemaV1,
  sessionSchemaV2,
  sessionSchemaV3,
} from './schemas.ts';

export * from './schemas.ts';

/** A record from outside as it may enter, or what is wrong with it. No record at all has neither. */
export interface Checked<Accepted> {
  record?: Accepted;
  breach?: string;
}

function check<Accepted>(schema: z.ZodType, record: unknown): Checked<Accepted> {
  if (record === undefined || record === null) return {};
  const { data, error } = schema.safeParse(record, { reportInput: true });
  return error ? { breach: describe(error.issues[0]!) } : { record: data as Accepted };
}

/** "expenses[2].amount" is required */
function describe({ path, code, input }: z.core.$ZodIssue): string {
  const place = path.map((name) => (typeof name === 'number' ? `[${name}]` : `.${String(name)}`)).join('');
  const rules: Partial<Record<typeof code, string>> = {
    too_small: 'must not be empty',
    invalid_value: 'is not one of the allowed values',
    custom: 'is not a date in ISO-8601 form',
  };
  const rule = input === undefined ? 'is required' : (rules[code] ?? 'is of the wrong kind');
  return `"${place.slice(1) || 'record'}" ${rule}`;
}

const versionOf = (record: unknown) => (record as { version?: unknown } | undefined | null)?.version;

const SESSION_SCHEMAS = new Map<unknown, z.ZodType>([
  [2, sessionSchemaV2],
  [3, sessionSchemaV3],
]);

export const validateSessionRaw = (record: unknown): Checked<AnySession> =>
  check(SESSION_SCHEMAS.get(versionOf(record)) ?? sessionSchemaV1, record);

export const validatePlayerRaw = (record: unknown): Checked<Player> => check(playerSchema, record);

/** Hands of the present version are the app's own, and pass as they are. */
export const validateHandRaw = (record: unknown): Checked<HandV1 | HandV2 | Hand> =>
  versionOf(record) === 3
    ? { record: record as Hand }
    : check(versionOf(record) === 2 ? handSchemaV2 : handSchemaV1, record);

/** What is wrong with a rejected session is handed to `onBreach`. */
export function validateSession(
  session: unknown,
  onBreach?: (breach: string) => void,
): AnySession | undefined {
  const { record, breach } = validateSessionRaw(session);
  if (breach) onBreach?.(breach);
  return record;
}

export const validateSessionOrThrow = (session: unknown): AnySession | undefined =>
  validateSession(session, (breach) => {
    throw new Error(`Invalid session: ${breach}`);
  });

export const validatePlayer = (player: unknown): Player | undefined => validatePlayerRaw(player).record;

export const validateHand = (hand: unknown): HandV1 | HandV2 | Hand | undefined =>
  validateHandRaw(hand).record;

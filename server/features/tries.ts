import { type Context, refuse } from '../context.ts';

/** So many in a row cost a sender nothing. */
const FREE = 5;
/**
 * And an e-mail address, whoever asks for it: one sender has to wait long before that, so that no stranger keeps its
 * owner out.
 */
const FREE_FOR_ALL = 1000;
/** Times are in milliseconds. From the first try that isn't free, each doubles the wait. */
const FIRST_WAIT = 15_000;
const LONGEST_WAIT = 15 * 60_000;
/** A sender who has tried nothing for so long begins anew. */
const PAUSE = 60 * 60_000;
/** No try counts for longer. */
const MEMORY = 24 * 60 * 60_000;

type Purpose = 'log-in' | 'new-password';

const inWords = (seconds: number) => {
  const [count, unit] = seconds > 60 ? [Math.ceil(seconds / 60), 'minute'] : [seconds, 'second'];
  return count === 1 ? `1 ${unit}` : `${count} ${unit}s`;
};

/** Ends the request while this e-mail address, with an account or not, or its sender has to wait. */
export function checkWait({ sql, sender, now }: Context, purpose: Purpose, email: string) {
  const rows = sql.all`
    SELECT ${FREE_FOR_ALL} AS free, count(*) AS count, max(at) AS last FROM tries WHERE purpose = ${purpose} AND email = ${email}
    UNION ALL
    SELECT ${FREE}, count(*), max(at) FROM tries WHERE purpose = ${purpose} AND sender = ${sender}`;
  const ends = rows.map(({ free, count, last }) => {
    const costly = Number(count) - Number(free);
    return costly > 0 ? Number(last) + Math.min(FIRST_WAIT * 2 ** (costly - 1), LONGEST_WAIT) : 0;
  });
  const seconds = Math.ceil((Math.max(...ends) - now()) / 1000);
  if (seconds > 0) refuse(`Too many tries. Please wait ${inWords(seconds)}.`, 'too-many-requests');
}

export function noteTry({ sql, sender, now }: Context, purpose: Purpose, email: string) {
  sql.run`DELETE FROM tries WHERE at < ${now() - MEMORY}`;
  // Only tries in a row count for a sender: a family or a card room shares one address, and now and then somebody there
  // gives up.
  sql.run`UPDATE tries SET sender = ''
    WHERE sender = ${sender} AND (SELECT max(at) FROM tries WHERE sender = ${sender}) < ${now() - PAUSE}`;
  sql.run`INSERT INTO tries VALUES (${purpose}, ${email}, ${sender}, ${now()})`;
}

/** Only its own: who knows one password could else go on guessing another. */
export const forgetTries = ({ sql }: Context, email: string) =>
  sql.run`DELETE FROM tries WHERE email = ${email}`;

import type { Expense, Session, SessionEvent } from '../src/domain/session/types.ts';

const WORDS = 'villain called the river with top pair thin value it’s a good fold turned nut flush'.split(
  ' ',
);

/** Plausible sessions of about 1.5 kB each, the same ones on every run. */
export function manySessions(count: number): Session[] {
  let seed = 88172645;
  const below = (limit: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % limit;
  };
  const pick = <Item>(list: readonly Item[]) => list[below(list.length)] as Item;
  const list = <Item>(length: number, make: () => Item) => Array.from({ length }, make);
  const newId = () => list(4, () => below(2147483647).toString(16).padStart(8, '0')).join('-');
  const iso = (time: number) => new Date(time).toISOString().replace(/\.\d+/, '');

  return Array.from({ length: count }, (_, at): Session => {
    const start = Date.UTC(2012, 0, 1) + at * 8 * 3600_000;
    const minutes = 60 + below(500);
    const moment = () => iso(start + below(minutes) * 60_000);
    const buyin = pick([100, 200, 500]);
    const end = iso(start + minutes * 60_000);
    return {
      id: newId(),
      version: 3,
      type: 'Cashgame',
      environment: 'Live',
      location: pick(['Casino Nord', 'Home game', 'Card Club 21']),
      game: pick(["No Limit Hold'em", 'Pot Limit Omaha']),
      stake: pick(['1/2', '2/5', '5/10']),
      tableSize: 9,
      currency: 'EUR',
      start: iso(start),
      end,
      keywords: pick(['live, deep', 'late']),
      note: list(below(80), () => pick(WORDS)).join(' '),
      expenses: list(
        1 + below(5),
        (): Expense => ({ id: newId(), category: 'rebuy', amount: buyin, timestamp: moment() }),
      ),
      events: [
        ...list(
          below(6),
          (): SessionEvent => ({ id: newId(), type: 'BREAK', minutes: below(30), timestamp: moment() }),
        ),
        { id: newId(), type: 'CASHOUT', amount: below(3 * buyin), timestamp: end },
      ],
      bounties: [],
      hands: [],
      players: [],
      lastUpdatedAt: start,
    };
  });
}

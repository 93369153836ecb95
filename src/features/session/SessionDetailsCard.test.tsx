import { render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { anExpense, aSession } from '@/domain/session/aSession';
import type { Session } from '@/domain/session/types';
import { sources } from '@/domain/sources';
import { setDiscreteMode } from '@/state/settings';
import { store } from '@/state/store';
import { SessionDetailsCard } from './SessionDetailsCard';

// Before the start there is no timer among the lines.
sources.now = () => Date.parse('2024-06-01T12:00:00Z');

function read(fields: Partial<Session>) {
  const { container } = render(
    <Provider store={store}>
      <SessionDetailsCard session={aSession({ expenses: [anExpense(500)], ...fields })} />
    </Provider>,
  );
  return [...container.querySelectorAll('[dir]')].map((text) => text.textContent).filter(Boolean);
}

const end = '2024-06-01T23:00:00Z';
const cashout = (amount: number): Partial<Session> => ({
  end,
  events: [{ id: 'c', type: 'CASHOUT', timestamp: end, amount }],
});
const tournament = { type: 'Tournament', end } as const;
const food = anExpense(24.5, { category: 'food' });

test.each<[string, Partial<Session>, string[]]>([
  ['running', {}, ['In for', '$500.00', 'No expenses added yet']],
  ['with a meal', { expenses: [anExpense(500), food] }, ['In for', '$500.00', '($524.50 Incl. expenses)']],
  ['even', cashout(500), ['You won', '$0.00', 'in for $500.00, out for $500.00']],
  ['a thousand up', cashout(1500), ['You won', '$1,000.00', 'in for $500.00, out for $1,500']],
  ['lost', cashout(0), ['You lost', '-$500.00', 'in for $500.00, out for $0.00']],
  ['a place', { ...tournament, tournamentRank: 3 }, ['You lost', '-$500.00', '3rd place']],
  [
    'a place in a field',
    { ...tournament, tournamentRank: 21, nrOfTournamentPlayers: 340 },
    ['You lost', '-$500.00', '21st place out of 340 players'],
  ],
  ['no place', { ...tournament, tournamentRank: 0 }, ['You lost', '-$500.00', 'Session finished']],
  [
    'sold shares',
    { ...tournament, tournamentRank: 3, PBT: { stakeMode: 'sold', stakeIn: 100 } },
    ['You lost', '-$400.00', '(After staking & markup)'],
  ],
])('the card of a session: %s', (_, fields, lines) => {
  expect(read(fields)).toEqual(lines);
});

test('focus mode hides the result, not what was put in', () => {
  store.dispatch(setDiscreteMode(true));
  expect(read(cashout(700))).toEqual(['in for $500.00, out for $700.00']);
  expect(read({ ...tournament, tournamentRank: 3 })).toEqual([]);
  expect(read({})).toEqual(['In for', 'No expenses added yet']);
});

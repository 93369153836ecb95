import { fireEvent, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { aHand } from '@/domain/hand/aHand';
import { aSession } from '@/domain/session/aSession';
import { saveHand } from '@/state/hands';
import { addSession, getHandFilters } from '@/state/sessions';
import { store } from '@/state/store';
import { renderScreen } from '../../../../test/render';
import { HandFiltersScreen } from './HandFiltersScreen';

const hand = (id: string, potSize: number, hasHeroWon?: boolean, location?: string) =>
  aHand({ id, location, extendedData: { _v: '1', heroCards: '', potSize, hasHeroWon } });
const press = (role: string, name: string) => userEvent.click(screen.getByRole(role, { name }));
const count = () => /\d+\/\d+/.exec(screen.getByText(/^Chosen filters/).textContent ?? '')?.[0];
const hands = [hand('a', 10, true, 'Aria'), hand('b', 400, false), hand('c', 50)];

beforeEach(() => void store.dispatch({ type: 'RESET' }));

test('hands are chosen from all, counted in the list that is filtered, and one result at a time', async () => {
  for (const each of [...hands, hand('d', 900, true, 'Rio')]) store.dispatch(saveHand(each));
  renderScreen(HandFiltersScreen, { hands });

  expect(count()).toBe('3/3');
  await press('button', 'Result');
  await press('checkbox', 'Hero won');
  expect(count()).toBe('1/3');
  await press('checkbox', 'Hero lost');
  expect([count(), screen.getAllByRole('checkbox', { checked: true }).length]).toEqual(['1/3', 1]);
  await press('checkbox', 'Rio');
  expect(count()).toBe('0/3');
  await press('checkbox', 'Unknown'); // no venue
  expect(count()).toBe('1/3');
  const most = screen.getByRole('textbox', { name: /^Pot size between: to/ });
  await userEvent.clear(most);
  await userEvent.type(most, '60');
  expect(count()).toBe('0/3');
  await press('button', 'Apply filters');
  expect(getHandFilters(store.getState())).toEqual([
    { type: 'location', locations: ['Rio', 'Unknown'] },
    { type: 'potsize', min: undefined, max: 60 },
    { type: 'result', result: 'lose' },
  ]);
});

test('a day limits its own side alone, also where the first or the last session was', async () => {
  // The first began later in the evening than the last.
  for (const start of ['2024-01-10T21:00', '2024-01-12T18:00']) {
    store.dispatch(addSession(aSession({ id: start, start, end: start })));
  }
  const days = ['2024-01-09', '2024-01-10', '2024-01-12', '2024-01-20'];
  const played = days.map((day) => aHand({ id: day, timestamp: Date.parse(`${day}T20:00`) }));
  renderScreen(HandFiltersScreen, { hands: played });
  const choose = async (side: 'from' | 'to', turns = 0) => {
    const [from, to] = screen.getAllByRole('button', { name: /, 2024$/ });
    await userEvent.click(side === 'from' ? from! : to!);
    for (let turn = 0; turn < Math.abs(turns); turn++) {
      const key = turns > 0 ? 'ArrowUp' : 'ArrowDown';
      fireEvent.keyDown(screen.getByRole('slider', { name: 'day' }), { key });
    }
    await press('button', 'Confirm');
    return count();
  };
  expect(await choose('from', 2)).toBe('2/4');
  expect(await choose('from', -2)).toBe('3/4');
  expect(await choose('to')).toBe('2/4');
});

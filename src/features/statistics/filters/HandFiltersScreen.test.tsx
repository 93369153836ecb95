import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { aHand } from '@/domain/hand/aHand';
import { saveHand } from '@/state/hands';
import { getHandFilters } from '@/state/sessions';
import { store } from '@/state/store';
import { renderScreen } from '../../../../test/render';
import { HandFiltersScreen } from './HandFiltersScreen';

const hand = (id: string, potSize: number, hasHeroWon?: boolean, location?: string) =>
  aHand({ id, location, extendedData: { _v: '1', heroCards: '', potSize, hasHeroWon } });
const hands = [hand('a', 10, true, 'Aria'), hand('b', 400, false), hand('c', 50)];

test('hands are chosen from all, counted in the list that is filtered, and one result at a time', async () => {
  for (const each of [...hands, hand('d', 900, true, 'Rio')]) store.dispatch(saveHand(each));
  renderScreen(HandFiltersScreen, { hands });
  const press = (role: string, name: string) => userEvent.click(screen.getByRole(role, { name }));
  const count = () => /\d+\/\d+/.exec(screen.getByText(/^Chosen filters/).textContent ?? '')?.[0];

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

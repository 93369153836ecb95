import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { aSession } from '@/domain/session/aSession';
import { addLocation, getLocations } from '@/state/lists';
import { addSession } from '@/state/sessions';
import { store } from '@/state/store';
import { callInApp } from '../../../test/render';
import { useVenuePicker } from './pickers';

test.each([
  ['Wynn ', 'Wynn', 1], // as a phone's keyboard writes it
  ['Rio', 'Rio', 0],
  ['Rio ', 'Rio', 0],
  ['Card Casino', 'Card Casino ', 0], // stored with a blank, as some older ones are
  ['Home', 'Home', 0], // known from a session alone
])('a venue typed as "%s" is "%s", and no second one that looks the same', async (typed, chosen, added) => {
  store.dispatch({ type: 'RESET' });
  store.dispatch(addLocation('Card Casino '));
  store.dispatch(addSession(aSession({ location: 'Home' })));
  const before = getLocations(store.getState()).length;
  const onSelect = jest.fn();
  const { show } = callInApp(useVenuePicker);
  act(() => show({ onSelect }));
  await userEvent.click(screen.getByRole('button', { name: 'Add a value' }));
  await userEvent.type(screen.getByPlaceholderText(/Bellagio/), typed);
  await userEvent.click(screen.getByRole('button', { name: 'Add & select' }));
  expect(onSelect.mock.calls).toEqual([[chosen]]);
  expect(getLocations(store.getState())).toHaveLength(before + added);
});

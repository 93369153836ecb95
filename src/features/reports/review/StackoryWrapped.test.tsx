/*
 * Renders the whole review with sessions around both ends of the year, then shares the first card
 * twice: once with a camera that fails and once with one that works.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { aSession } from '@/domain/session/aSession';
import { camera } from '@/platform/capture/double';
import { handedOver } from '@/platform/sharing/double';
import { store } from '@/state/store';
import { Notifier } from '@/ui/toast';
import { renderInApp } from '../../../../test/render';
import { StackoryWrapped } from './StackoryWrapped';

const playedAt = (start: string) => aSession({ id: start, start, end: '2024-01-01T06:00:00Z' });

test('the cards count the sessions of the year, and a card goes out under its name', async () => {
  // The first and last start lie exactly on the limits and are left out; the two in between are
  // one millisecond inside, which gives the 2 expected below.
  const sessions = [
    playedAt('2022-12-31T23:00:00.000Z'),
    playedAt('2022-12-31T23:00:00.001Z'),
    playedAt('2023-12-31T22:59:59.999Z'),
    playedAt('2023-12-31T23:00:00.000Z'),
  ];
  store.dispatch({ type: 'RAW_SET_SESSIONS', sessions });
  renderInApp(
    <>
      <StackoryWrapped />
      <Notifier />
    </>,
  );
  // More than one card has this label; the first match belongs to the overall slide.
  const [total] = await screen.findAllByText('Total Sessions');
  expect(total!.parentElement?.nextSibling?.textContent).toBe('2');
  expect(await screen.findByText('Not enough data.')).toBeTruthy(); // of tournaments

  const share = screen.getByRole('button', { name: 'Share' });
  // The double fails when its picture is an error, which must lead to the toast and leave the
  // button usable for the second try.
  camera.picture = new Error('No memory');
  await userEvent.click(share);
  expect(await screen.findByText('The picture could not be made.')).toBeTruthy();
  camera.picture = 'view.png';
  await userEvent.click(share);
  expect(handedOver.pictures).toEqual([{ uri: 'file:///StackoryWrapped2023.png' }]);
});

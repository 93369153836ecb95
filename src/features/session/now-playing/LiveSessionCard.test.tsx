import { screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { aSession } from '@/domain/session/aSession';
import { sources } from '@/domain/sources';
import { navigation, renderInApp } from '../../../../test/render';
import { LiveSessionCard } from './LiveSessionCard';

test('screen readers hear the time of a running session, and find its buttons beside it', async () => {
  sources.now = () => Date.parse('2024-06-01T20:05:06Z');
  const session = aSession({ type: 'Tournament', mttName: 'Main Event', start: '2024-06-01T18:00:00Z' });
  renderInApp(<LiveSessionCard session={session} />);

  const card = screen.getByRole('button', { name: /Main Event.*Time played: 02:05:06/ });
  expect(within(card).queryByRole('button')).toBeNull();
  await userEvent.click(screen.getByRole('button', { name: 'Write an update' }));
  await userEvent.click(card);
  expect(navigation.navigate.mock.calls.map(([name]) => name)).toEqual(['CreatePost', 'Live']);
});

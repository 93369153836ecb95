import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { anExpense, aSession } from '@/domain/session/aSession';
import type { SessionEvent } from '@/domain/session/types';
import { addSession, getSessionById } from '@/state/sessions';
import { store, useAppSelector } from '@/state/store';
import { renderInApp } from '../../../../test/render';
import { TimelineView } from './TimelineView';

const Timeline = () => (
  <TimelineView session={useAppSelector((state) => getSessionById(state, 'session'))!} />
);

test('a break tells of the field, with nothing else in it', () => {
  const field = { playersLeft: 120, totalEntries: 345 };
  const events: SessionEvent[] = [
    { id: 'break', type: 'BREAK', timestamp: '2024-06-01T22:00:00Z', minutes: 15, ...field },
  ];
  renderInApp(<TimelineView session={aSession({ type: 'Tournament', events })} />);
  expect(screen.getByText(/ - for 15 mins - 120 \/ 345 players left/)).toBeTruthy();
});

test('a bag can be taken back after the night, which stays as a break that has a menu', async () => {
  const events: SessionEvent[] = [
    { id: 'bag', type: 'BAGGED', timestamp: '2024-06-01T22:00:00Z' },
    { id: 'night', type: 'BREAK', timestamp: '2024-06-01T22:00:01Z', minutes: 840 },
    { id: 'empty', type: 'BREAK', timestamp: '2024-06-02T13:00:00Z', minutes: 0 },
  ];
  store.dispatch(addSession(aSession({ type: 'Tournament', events, expenses: [anExpense(100)] })));
  renderInApp(<Timeline />);
  expect(screen.getByText('Play resumed')).toBeTruthy();
  const menus = () => screen.getAllByRole('button', { name: 'Options' });
  const answer = async (question: RegExp, name: string) => {
    await screen.findByText(question);
    await userEvent.click(screen.getAllByRole('button', { name }).at(-1)!);
  };
  expect(menus()).toHaveLength(2);
  await userEvent.click(menus()[0]!);
  await answer(/^Delete$/, 'Delete');
  await answer(/delete this/, 'Delete');
  await answer(/remove this event/, 'Remove');
  expect(await screen.findByText(/for 840 mins/)).toBeTruthy();
  expect(menus()).toHaveLength(2);
});

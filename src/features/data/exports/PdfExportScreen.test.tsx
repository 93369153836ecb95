import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { aSession } from '@/domain/session/aSession';
import { sources } from '@/domain/sources';
import { addSessions } from '@/state/sessions';
import { store } from '@/state/store';
import { renderInApp } from '../../../../test/render';
import { PdfExportScreen } from './PdfExportScreen';

test('an export holds its first and its last day whole, and only the chosen kind of sessions', async () => {
  sources.now = () => Date.parse('2024-06-12T12:00');
  const starts = ['2024-05-12T00:00', '2024-06-10T20:00', '2024-06-10T23:59', '2024-06-11T00:00'];
  store.dispatch(addSessions(starts.map((start) => aSession({ id: start, start, end: start }))));
  renderInApp(<PdfExportScreen />);
  await userEvent.click(screen.getByRole('tab', { name: 'Custom' }));
  await screen.findByRole('button', { name: 'Generate 4 PDFs' });
  await userEvent.click(screen.getByRole('button', { name: /End date/ }));
  await userEvent.click(await screen.findByRole('radio', { name: /June 10/ }));
  for (const _ of ['day', 'time']) await userEvent.click(screen.getByRole('button', { name: 'Confirm' }));
  await screen.findByRole('button', { name: 'Generate 3 PDFs' });
  await userEvent.click(screen.getByRole('radio', { name: 'Only Tournaments' }));
  await screen.findByRole('button', { name: 'Generate 0 PDFs' });
});

import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { aSession } from '@/domain/session/aSession';
import { renderInApp } from '../../../test/render';
import { FloatingActionButton } from './FloatingActionButton';
import { MorePane } from './MorePane';

const nothing = () => undefined;

test.each([
  ['running', undefined, 2],
  ['finished', '2024-06-01T23:00:00Z', 0], // its prize would count twice
])('how many menus ship a %s tournament', async (_, end, offers) => {
  const session = aSession({ type: 'Tournament', isMultiDay: true, end });
  renderInApp(
    <>
      <MorePane
        {...{ session, isBusy: false, onScanning: nothing, onExport: nothing, onScrollToTop: nothing }}
      />
      <FloatingActionButton session={session} />
    </>,
  );
  await userEvent.click(screen.getByRole('button', { name: 'Add an action' }));
  await screen.findByText('Scan tournament ticket');
  expect(screen.queryAllByText('Ship it')).toHaveLength(offers);
});

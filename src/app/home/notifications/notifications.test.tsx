import { NavigationContainerRefContext } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { leavePage } from '@/navigation/links/leavePage';
import { reviews } from '@/platform/store-review/double';
import { addNotificationStackItem } from '@/state/device';
import { getFeedbackSectionAnswer } from '@/state/settings';
import { store } from '@/state/store';
import type { NotificationCard } from '@/state/types';
import { SheetHost } from '@/ui/modals';
import { SmartNotificationStackSection } from './SmartNotificationStackSection';

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
const mockReport = jest.fn(async (_request: unknown) => ({}));
jest.mock('@/api/operations', () => ({ useReportFeedbackMutation: () => [mockReport] }));
const mockOpenLink = jest.fn();
jest.mock('@/navigation', () => ({
  ...jest.requireActual('@/navigation/afterTransition'),
  useOpenAppLink: () => mockOpenLink,
}));

const put = (...cards: NotificationCard[]) =>
  act(() => {
    for (const card of cards) store.dispatch(addNotificationStackItem(card));
  });
const show = () =>
  render(
    <Provider store={store}>
      <SmartNotificationStackSection />
    </Provider>,
  );
const button = (name: string | RegExp) => screen.getByRole('button', { name });

test('closing a card uncovers the one below it', async () => {
  const link = { buttonText: 'Go', deepLink: 'stackory://streaks' };
  put(
    { type: 'regular', title: 'Lowest', description: '', ...link, disableSkip: true },
    { type: 'regular', title: 'Middle', description: '', buttonText: 'Leads nowhere' },
    { type: 'regular', title: 'Top', description: '', ...link },
  );
  show();
  expect(screen.getByText('Top')).toBeTruthy();
  await userEvent.click(button('Go'));
  expect(mockOpenLink).toHaveBeenCalledWith('stackory://streaks');
  await screen.findByText('Middle');
  expect(screen.queryByText('Leads nowhere')).toBeNull();

  await userEvent.click(button('Close notification, 2 unread'));
  await userEvent.click(button('Go'));
  await act(() => new Promise((done) => setTimeout(done, 600)));
  expect(screen.getByText('Lowest')).toBeTruthy();
  expect(screen.queryByRole('button', { name: /Close/ })).toBeNull();
});

test('however the player closes the feedback dialog, the answer counts; a link only takes it away', async () => {
  const onAction = new Set<(event: object) => void>();
  const app = {
    addListener: (_: string, listener: () => void) => onAction.add(listener) && (() => undefined),
  };
  put({ type: 'feedback' });
  render(
    <Provider store={store}>
      <NavigationContainerRefContext value={app as never}>
        <SheetHost>
          <SmartNotificationStackSection />
        </SheetHost>
      </NavigationContainerRefContext>
    </Provider>,
  );
  await userEvent.click(button('No'));
  await userEvent.type(screen.getByRole('textbox'), 'More cards');
  await act(async () =>
    leavePage(app as never, () => {
      for (const tell of onAction) tell({ data: { noop: false } });
    }),
  );
  await waitFor(() => expect(screen.queryByRole('textbox')).toBeNull());
  expect([mockReport.mock.calls, getFeedbackSectionAnswer(store.getState())]).toEqual([[], undefined]);

  await userEvent.click(button('No'));
  await userEvent.click(button('Close'));
  expect(mockReport).toHaveBeenCalledWith({
    variables: { input: { enjoyStackory: false, feedback: 'More cards' } },
  });
  expect(getFeedbackSectionAnswer(store.getState())).toMatchObject({ enjoyStackory: 'no' });
  await waitFor(() => expect(screen.queryByText('Are you enjoying Stackory?')).toBeNull());
});

test('a review prompt that fails closes the card all the same', async () => {
  reviews.fails = true;
  mockReport.mockRejectedValueOnce(new Error('offline'));
  put({ type: 'feedback' });
  show();
  await userEvent.click(button('Yes'));
  await waitFor(() => expect(screen.queryByText('Are you enjoying Stackory?')).toBeNull());
  expect(reviews.asked).toBe(1);
  expect(getFeedbackSectionAnswer(store.getState())).toMatchObject({ enjoyStackory: 'yes' });
});

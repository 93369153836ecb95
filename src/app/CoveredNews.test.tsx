import { act, render, screen } from '@testing-library/react';
import { getSelectedSocialTab, setSocialScreenTab } from '@/state/settings';
import { store, useAppSelector } from '@/state/store';
import { CoveredNews } from './CoveredNews';

const Tab = () => <i>{useAppSelector(getSelectedSocialTab)}</i>;
const draw = (isCovered: boolean) => (
  <CoveredNews isCovered={isCovered}>
    <Tab />
  </CoveredNews>
);
const choose = (tab: 'feed' | 'explore') => act(() => void store.dispatch(setSocialScreenTab(tab)));
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('a covered screen follows the records a little later, and before it is seen again', async () => {
  jest.useFakeTimers();
  choose('feed');
  const { rerender } = render(draw(false));
  choose('explore');
  expect(screen.getByText('explore')).toBeTruthy();

  rerender(draw(true));
  choose('feed');
  expect(screen.getByText('explore')).toBeTruthy();
  await wait(1000);
  expect(screen.getByText('feed')).toBeTruthy();

  choose('explore');
  rerender(draw(false));
  await wait(0);
  expect(screen.getByText('explore')).toBeTruthy();
});

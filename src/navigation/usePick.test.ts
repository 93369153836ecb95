import { renderHook } from '@testing-library/react';
import { usePick } from './usePick';

test('a choice comes back once, to the last opening, while its opener is there', () => {
  const chosen: string[] = [];
  const { result, rerender, unmount } = renderHook(usePick);
  const openFor = (seat: string) => result.current((player: string) => chosen.push(`${player} to ${seat}`));

  const left = openFor('seat 1');
  const choose = openFor('seat 2');
  rerender();
  left('Ann');
  choose('Ben');
  choose('Cy');
  expect(chosen).toEqual(['Ben to seat 2']);

  const late = openFor('seat 3');
  unmount();
  late('Ann');
  expect(chosen).toHaveLength(1);
});

/*
 * Checks the keys of stored answers, the limit on how many are kept and the drawing of a stored
 * one. A double holds the files and is emptied before each test, and a counter takes the place of
 * the clock.
 */
import { screen } from '@testing-library/react';
import { exportToText } from '@/domain/hand';
import { aHand } from '@/domain/hand/aHand';
import { sources } from '@/domain/sources';
import { files } from '@/platform/file-store/double';
import { renderScreen } from '../../../../test/render';
import { createHandHash, getCacheIndex, updateCacheIndex } from './answers';
import { ExploitAnalysisScreen } from './ExploitAnalysisScreen';

/**
 * Each call gives a later time, so no two reads tie and their order is certain. The count runs on
 * from test to test.
 */
let time = 0;
beforeEach(() => {
  files.clear();
  sources.now = () => ++time;
});

// '22ci' is 96354 in base 36, which is (97 * 31 + 98) * 31 + 99 for the letters of 'abc'.
test.each([
  ['', '0'],
  ['abc', '22ci'],
  ['polygenelubricants', 'zik0zk'], // the lowest number of 32 bits, which has no positive twin there
])('the answer about "%s" has the key %s', (text, key) => {
  expect(createHandHash(text)).toBe(`exploit_analysis_${key}`);
});

test('the ten answers that were read last are kept', async () => {
  const keys = Array.from({ length: 11 }, (_, at) => `exploit_analysis_${at}`);
  for (const key of keys.slice(0, 10)) {
    files.set(key, 'Fold.');
    await updateCacheIndex(key);
  }
  // Reading key 0 again makes it recent, so key 10, the eleventh, pushes out key 1 together with
  // its file.
  await updateCacheIndex(keys[0]!);
  await updateCacheIndex(keys[10]!);
  expect((await getCacheIndex()).map(({ key }) => key)).toEqual([...keys.slice(2, 10), keys[0], keys[10]]);
  expect(files.has(keys[1]!)).toBe(false);
  expect(files.has(keys[0]!)).toBe(true);
});

test('a kept answer is shown without a request', async () => {
  const hand = aHand({ actions: 'SB BET 1, BB RAISE 2' });
  const text = '## Preflop\n\n- **Raise** &amp; [run](https://run.example)\n- [don’t](javascript:alert)';
  files.set(createHandHash(exportToText(hand)), text);
  renderScreen(ExploitAnalysisScreen, { hand });
  expect(await screen.findByRole('heading', { name: 'Preflop' })).toBeTruthy();
  expect(screen.getByText('Raise').closest('[dir]')?.parentElement?.textContent).toContain('Raise & run');
  expect(screen.getAllByRole('link').map((link) => link.textContent)).toEqual(['run']);
  // The test stored the file without an index entry, so it was showing the answer that added one.
  expect(await getCacheIndex()).toHaveLength(1);
});

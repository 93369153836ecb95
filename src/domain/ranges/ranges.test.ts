/*
 * Checks that ranges are read and written in the expected notation, that written text reads back
 * to the same hands, and that taps keep a segment's hands and range in agreement. The order of the
 * written entries counts as well.
 */
import { createSegment, getHandsFromRange, getRangeFromHands, RangeWithSuited, toggleHand } from './index.ts';

const hands = (text: string) => text.split(' ').filter(Boolean);

// An end hand stops the climb only when a step reaches it: A9s-A2s and QQ-QQ therefore run on to
// AKs and AA.
test.each([
  ['22-99', '22 33 44 55 66 77 88 99'],
  ['A2s-A4s', 'A2s A3s A4s'],
  ['A9s-A2s', 'A9s ATs AJs AQs AKs'],
  ['QQ-QQ', 'QQ KK AA'],
  ['KQs+ AKs+ AA+', 'KQs AKs AA'],
  ['T9s+', 'T9s JTs QJs KQs AKs'],
  ['K9s+ J9s+', 'K9s KTs KJs KQs J9s JTs'],
  ['AK T9+', 'AKo AKs T9o T9s JTo JTs QJo QJs KQo KQs'],
  ['A2s-A4o xQJS,  AQ,KQ', 'A2s A3s A4s QJs AQo AQs'],
  ['KA A10s ', ''],
])('%s reads as %s', (range, expected) => {
  expect(getHandsFromRange(range)).toEqual(hands(expected));
});

// Hands of equal strength keep the order given, so A2s before or after A2o makes two different
// texts.
test.each([
  ['22 33 44 55 66 77 88 99', '22-99'],
  ['AA 22 33 55 66', 'AA 55-66 22-33'],
  ['T9s JTs J9s', 'J9s+ T9s-JTs'],
  ['QJs KQs', 'QJs-KQs'],
  ['KQs AKs AQs', 'AQs+ KQs+'],
  ['K9o K9s KTo KTs KJo KJs KQo KQs', 'K9+'],
  ['A2s A2o A3o', 'A2o-A3o A2s'],
  ['A2o A3o A2s', 'A2s A2o-A3o'],
  ['AKo AKs', 'AK'],
  ['', ''],
])('%s are written %s', (held, range) => {
  const given = hands(held);
  expect(getRangeFromHands(given)).toBe(range);
  // Sorting must not touch the caller's list.
  expect(given).toEqual(hands(held));
});

test('what is written reads back', () => {
  expect(getRangeFromHands(getHandsFromRange('22+ QJo+ AJ+ ATs KQ JTs+'))).toBe('AJo+ ATs+ QJo+ JTs+ 22+');
  const chart = RangeWithSuited.flat();
  expect(new Set(chart).size).toBe(169);
  for (let round = 0; round < 50; round++) {
    // Takes two of any five neighbouring places, shifted by the round, with the same choice on
    // each run.
    const some = chart.filter((_, at) => (at * 7919 + round * 104729) % 5 < 2);
    expect(getHandsFromRange(getRangeFromHands(some)).sort()).toEqual([...some].sort());
  }
});

// "2:" marks a double tap. In the last row 2:TT adds TT to AA, then 2:JJ removes JJ to AA, so the
// AA held before goes too.
test.each([
  // before, taps, after
  ['', 'T9s', 'T9s'],
  ['tt+', 'TT', 'JJ+'],
  ['', '2:T9s', 'T9s+'],
  ['T9s+', '2:T9s', ''],
  ['K9s+', '2:KJs', 'K9s-KTs'],
  ['22 AA', '2:TT 2:JJ', 'TT 22'],
])('%p after taps on %s reads %p', (range, taps, expected) => {
  const segment = { ...createSegment(), range, hands: getHandsFromRange(range) };
  const tapped = hands(taps).reduce(
    (painted, tap) => toggleHand(tap.replace('2:', ''), painted, tap.startsWith('2:')),
    segment,
  );
  expect(tapped.range).toBe(expected);
  expect([...tapped.hands].sort()).toEqual(getHandsFromRange(expected).sort());
});

import { enterRank, enterSuit, eraseCard, focusSlot, openSlots } from './cardSlots';

/** "+" is the slot after the last card, a number any other, "<" the backspace. */
function press(slots: ReturnType<typeof openSlots>, keys: string) {
  return [...keys].reduce((entered, key) => {
    if (key === '<') return eraseCard(entered);
    if (key === '+') return focusSlot(entered, entered.cards.length);
    if (/[0-4]/.test(key)) return focusSlot(entered, Number(key));
    return /[hcdsx]/.test(key) ? enterSuit(entered, key) : enterRank(entered, key);
  }, slots);
}

test.each([
  ['an empty seat', openSlots('', 0, 5), 'AhKs', 'AhKs'],
  ['the turn', openSlots('AhKs2d', 5, 5, 3), '7c', 'AhKs2d7cxx'],
  ['ranks first', openSlots('', 0, 5), 'AK', 'AxKx'],
  ['a suit alone', openSlots('', 0, 5), 'h', 'xh'],
  ['another rank for a card', openSlots('AhKs', 0, 5), 'Q', 'QhKs'],
  ['more than there is room for', openSlots('AhKs', 0, 2, 1), 'JQ', 'AhQs'],
  ['back from the end', openSlots('AhKs', 0, 5), '+<<', 'Ah'],
  ['back in the middle', openSlots('AhKs2d', 0, 5, 1), '<', 'Ahxx2d'],
  ['back where nothing is', openSlots('', 0, 5), '<<A', 'Ax'],
])('cards are entered: %s', (_, slots, keys, cards) => {
  expect(press(slots, keys).cards.join('')).toBe(cards);
});

import { screen } from '@testing-library/react';
import { extendHandInfo } from '@/domain/hand';
import { aHand } from '@/domain/hand/aHand';
import { renderInApp } from '../../../../test/render';
import { TimelineHandView } from './TimelineHandView';

const won = 'SB BET 1, BB RAISE 2, BTN RAISE 6, SB FOLD, BB FOLD';
test.each([
  [{ cards: { BTN: 'AhAd' } }, '📈 Pair in BTN'],
  [{ cards: { BTN: 'AxKx' } }, '📈 AK in BTN'],
  [{ cards: { BTN: 'xxxx' } }, '📈 Unknown hand in BTN'],
  [{}, '📈 Unknown hand in BTN'],
])('of %o a session says "%s"', (known, title) => {
  renderInApp(<TimelineHandView hand={extendHandInfo(aHand({ actions: won, ...known }))} />);
  expect(screen.getByText(/ in BTN/).textContent).toBe(title);
});

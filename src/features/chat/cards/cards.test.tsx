/*
 * Tests the path from a record to its card: a hand or package is turned into a blurb, the blurb is
 * drawn, and a press on the card navigates. The first tests look at the blurbs alone and at the
 * text of a drawn card. The last one puts three cards into a fake chats sheet and reads from the
 * mocked dispatch where each press leads.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { aHand } from '@/domain/hand/aHand';
import { createPackage } from '@/domain/staking';
import { ChatsSheetContext, type ChatsSheetState, isLink } from '@/navigation';
import { savePackage } from '@/state/packages';
import { store } from '@/state/store';
import { renderInApp } from '../../../../test/render';
import { convertHandToHandBlurb, convertPackageToBlurb } from './blurbs';
import { HandBlurbMessage } from './HandBlurbMessage';
import { StakingPackageBlurbMessage } from './StakingPackageBlurbMessage';

/**
 * Each number in `sold` is the fraction one staker bought; its position serves as the id, which
 * keeps the ids within a package distinct.
 */
const aPackage = (maxPercentageSold: number, sold: number[] = []) =>
  createPackage({
    name: 'Summer',
    currency: 'EUR',
    type: 'SIMPLE',
    maxPercentageSold,
    stakers: sold.map((percentageBought, at) => ({ id: `${at}`, name: 'Bob', percentageBought })),
  });

// A card takes two characters, so the eight x's of the second row count as 4 cards, while the
// description still comes from the hero's cards.
test.each([
  ['AhKd', { BTN: 'AhKd' }, { description: 'AK in BTN', heroCardString: 'AhKd', nrOfCards: 2, potSize: 9 }],
  ['AhKd', { BB: 'xxxxxxxx' }, { description: 'AK in BTN', nrOfCards: 4 }],
  [undefined, {}, { description: 'Unknown hand in BTN', heroCardString: '', nrOfCards: 2, potSize: 0 }],
])('a hand with %s as a message tells it', (heroCards, cards, told) => {
  const extendedData = heroCards && { _v: '1', potSize: 9, heroCards };
  expect(convertHandToHandBlurb(aHand({ cards, extendedData: extendedData || undefined }))).toMatchObject({
    ...told,
    currency: null,
  });
});

test.each([
  [{ name: 'Ann', handle: 'ann' }, 'Ann'],
  [{ name: null, handle: 'ann' }, 'ann'],
  [undefined, 'Unknown'],
])('the seller %j of a package is %s', (owner, ownerName) => {
  expect(convertPackageToBlurb(aPackage(1), owner).ownerName).toBe(ownerName);
});

// The first row leaves 0.8 - 0.4 = 0.4. In the last one 0.6 is sold of 0.5, and the card says 0%
// instead of a negative share.
test.each([
  [0.8, [0.25, 0.15], '40% / 80%'],
  [0.5, [0.375], '12.5% / 50%'],
  [0.5, [0.4, 0.2], '0% / 50%'],
])('of %d offered and %j sold a card says %s', (offered, sold, text) => {
  renderInApp(
    <StakingPackageBlurbMessage stakingPackageBlurb={convertPackageToBlurb(aPackage(offered, sold))} />,
  );
  expect(document.body.textContent).toContain(text);
});

test('a press leaves the chats for the hand, the own package or somebody else’s', () => {
  jest.useFakeTimers();
  const dispatch = jest.fn();
  const close = jest.fn();
  const app = { isReady: () => true, addListener: () => () => undefined, dispatch };
  const sheet = { close, mainNavigationRef: { current: app } };
  const own = aPackage(1);
  store.dispatch(savePackage(own));
  // The first package alone is in the store. That is the one difference that sends its card to
  // 'StakingPackage' and the other to 'PublicPackage'.
  const packages = [own, aPackage(1)];
  renderInApp(
    <ChatsSheetContext value={sheet as never as ChatsSheetState}>
      <HandBlurbMessage handBlurb={convertHandToHandBlurb(aHand({ id: 'h1' }))} />
      {packages.map((pkg) => (
        <StakingPackageBlurbMessage key={pkg.id} stakingPackageBlurb={convertPackageToBlurb(pkg)} />
      ))}
    </ChatsSheetContext>,
  );
  const opened = screen.getAllByRole('button').map((card) => {
    // Forgets the calls of the card before, so that the check right after the click and the last
    // call read below belong to this card.
    dispatch.mockClear();
    fireEvent.click(card);
    expect(dispatch).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(300));
    // A form below the chats may ask first.
    expect(dispatch.mock.calls.every(([action]) => isLink(action))).toBe(true);
    // As text, the action can be searched for a screen and its params however deep they are
    // nested.
    return JSON.stringify(dispatch.mock.calls.at(-1));
  });
  expect(close).toHaveBeenCalledTimes(3);
  expect(opened).toEqual([
    expect.stringContaining('"PublicHand","params":{"handRef":"h1"}'),
    expect.stringContaining(`"StakingPackage","params":{"pkgId":"${own.id}"}`),
    expect.stringContaining(`"PublicPackage","params":{"pkgId":"${packages[1]!.id}"}`),
  ]);
});

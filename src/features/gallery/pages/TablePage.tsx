/*
 * Draws playing cards, and a poker table at chosen moments of made-up hands. The hands are built
 * once, when the module loads, from strings of actions, and each moment names a hand and the props
 * to show it with. Moment turns the history of that hand into table props and passes them to
 * PokerTable. The seat of the dealer button is state of each Moment, so a drop on one table leaves
 * the others alone.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { getPositionsForNbOfSeats, getTableStateProps } from '@/domain/hand';
import { aHand } from '@/domain/hand/aHand';
import { DEFAULT_AVATAR } from '@/ui/avatar';
import { Row } from '@/ui/layout';
import { PlayingCard, PokerTable, type PokerTableProps } from '@/views/hand';
import { Specimen } from '../Specimen';

const all = (nbOfSeats: number) => getPositionsForNbOfSeats(nbOfSeats);

const blinds = aHand({
  nbOfSeats: 9,
  heroPosition: 'HJ',
  actions: 'SB BET 1, BB RAISE 2',
  cards: { HJ: 'AhKx' },
});

/**
 * Amounts are totals for the street: the SB has posted 1 and calls 6, not 5. BTN and SB put in 6 +
 * 12 + 40.5 = 58.5 each, which with the 2 of the BB makes 119. The aces of the BTN beat the kings
 * of the SB.
 */
const showdown = aHand({
  nbOfSeats: 3,
  actions:
    'SB BET 1, BB RAISE 2, BTN RAISE 6, SB CALL 6, BB FOLD, FLOP, SB CHECK, BTN BET 12, SB CALL 12, TURN, SB CHECK, BTN CHECK, RIVER, SB BET 40.5, BTN CALL 40.5, SHOWDOWN, SB SHOW, BTN SHOW',
  cards: { BTN: 'AhAd', SB: 'KhKd', BB: '7c2d' },
  board: 'Qc7c2d9s2h',
  effectiveStackSize: 200,
});

/**
 * Three all-in sizes make three pots before the flop. Five players match 11300, which with the
 * folded 1000 gives 57500; four add 11400 each, 45600; three add 13450 each, 40350. A card takes
 * two characters, so five cards take ten.
 */
const sidePots = aHand({
  nbOfSeats: 6,
  heroPosition: 'CO',
  game: 'PLO5',
  actions:
    'SB BET 500, BB RAISE 1000, LJ ALLIN 11300, HJ ALLIN 22700, CO CALL 22700, BTN ALLIN 36150, SB CALL 36150, BB FOLD, CO CALL 36150, FLOP, SB BET 20000',
  cards: { CO: 'AhAdKhKd9s', LJ: 'Ts9s8d7d6x', SB: 'xxxxxxxxxx' },
  board: 'Qc7c',
  effectiveStackSize: 120_000,
});

/**
 * UTG is all in for 1250, which eight players match for a main pot of 10000. MP+1 is all in for
 * 3300, so seven of them add 2050 each to a side pot of 14350.
 */
const raised = aHand({
  nbOfSeats: 9,
  heroPosition: 'MP',
  buttonSeatIndex: 7,
  actions:
    'SB BET 50, BB RAISE 100, UTG ALLIN 1250, MP CALL 1250, MP+1 ALLIN 3300, LJ CALL 3300, HJ FOLD, CO CALL 3300, BTN CALL 3300, SB CALL 3300, BB CALL 3300, MP CALL 3300, FLOP, SB BET 4000, BB CALL 4000, MP CALL 4000, LJ RAISE 12500, CO CALL 12500, BTN FOLD',
  cards: { MP: 'AhAdKsKc', CO: 'xxxxxxxx' },
  board: 'Qc7c2d',
  effectiveStackSize: 40_000,
});

const names = ['Annabella Q.', 'Bartholomew', 'Wim', 'WWWWWWWWW', 'Konstantin', 'Jo'];
/**
 * The first two positions are cut off and the blinds named at the end, since they act last before
 * the flop. With 12345678 from each of eleven seats, 135802458 is in and each stack keeps
 * 75308643. The six names are dealt out by remainder, so the seat at index 6 gets the first one
 * again.
 */
const millions = aHand({
  nbOfSeats: 11,
  heroPosition: 'LJ',
  buttonSeatIndex: 3,
  actions: `SB BET 500000, BB RAISE 1000000, ${[...all(11).slice(2), 'SB', 'BB']
    .map((position) => `${position} CALL 12345678`)
    .join(', ')}`,
  seatInfo: Object.fromEntries(
    all(11).map((position, at) => [
      position,
      { playerName: names[at % names.length], startingStack: 87_654_321 },
    ]),
  ),
});

/**
 * Titles serve as React keys below, so they must differ.
 */
const moments: (Partial<PokerTableProps> & {
  title: string;
  hand: typeof blinds;
  /**
   * Picks a point in the actions. In the showdown hand 14 lies on the river: counted from 0, that
   * entry is the call of 40.5, right before SHOWDOWN.
   */
  at?: number;
  editing?: boolean;
})[] = [
  {
    title: '9 seats: the blinds are posted; straddles; the dealer button can be dragged',
    hand: blinds,
    showStraddles: true,
    location: 'Grand Casino',
    stake: '1/2',
    currency: 'EUR',
    defaultPlayerAvatar: `${DEFAULT_AVATAR}?own`,
    onPlayerClicked: () => undefined,
    onBoardPress: () => undefined,
  },
  { title: '3 seats: won at the showdown', hand: showdown, editing: false, stake: '1/2' },
  { title: '3 seats: on the river, cards hidden', hand: showdown, at: 14, hideNonHeroHoleCards: true },
  {
    title: '6 seats: side pots, five cards',
    hand: sidePots,
    location: 'Grand Casino Summer Festival Main Event',
    stake: '500/1000/1000',
  },
  {
    title: '9 seats: a side pot, a raise, four cards',
    hand: raised,
    location: 'Grand Casino',
    stake: '50/100',
    currency: 'USD',
  },
  {
    title: '11 seats: millions in front of everybody',
    hand: millions,
    location: 'Sunday Deepstack Championship Event',
    stake: '500000/1000000',
  },
];

export const TablePage = () => (
  <>
    <Specimen title="PlayingCard: known, without its suit, without its rank, a board card nobody wrote down, unknown">
      <Row leftAlign style={{ gap: 6 }}>
        {['Ah', 'Td', '9c', 'Qx', 'xs', '?x', 'xx', ''].map((card) => (
          <PlayingCard key={card} card={card} />
        ))}
      </Row>
    </Specimen>
    {moments.map((moment) => (
      <Moment key={moment.title} {...moment} />
    ))}
  </>
);

/**
 * The props named here steer the moment itself. The rest are spread last on PokerTable, so they
 * win over the computed ones.
 */
function Moment({ title, hand: { history }, at, editing = true, ...props }: (typeof moments)[number]) {
  const { height } = useWindowDimensions();
  const [buttonSeatIndex, setButton] = useState(history.buttonSeatIndex);
  // Worked out on each render from a copy of the history, so a dropped button changes the table
  // while the hand, which two moments share, stays as it was.
  const table = getTableStateProps({ ...history, buttonSeatIndex }, at, [], false, editing);
  return (
    <Specimen title={title}>
      <View style={{ height: height - 340 }}>
        <PokerTable
          {...table}
          board={table.dealtCommunityCards}
          onDealerButtonDropped={setButton}
          {...props}
        />
      </View>
    </Specimen>
  );
}

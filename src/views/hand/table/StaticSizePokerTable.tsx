/*
 * Lays out a whole table for one moment of a hand at a given width and height. The size yields the
 * felt, and the felt with the number of players yields the places for seats, bets, straddle offers
 * and the dealer button. The felt also goes down through a context, from which the parts take
 * their scale. Seats, felt, print and pots are memoised because the records are new for every
 * moment, so places, context value and callbacks have to keep their identity between renders.
 * Later siblings are painted over earlier ones, so the order of the elements matters.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ComponentProps, memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TableSeatState } from '@/domain/hand';
import { isSame } from '@/domain/memo';
import { formatStake, getSymbolForCurrency } from '@/domain/money';
import { useSteadyCallback } from '@/ui/misc/useSteadyCallback';
import { ChipStack } from './ChipStack';
import { CommunityCards } from './CommunityCards';
import { DealerButton } from './DealerButton';
import { Element } from './Element';
import {
  getCapsule,
  getPotRows,
  LOCATION_TEXT_FONT_SIZE,
  placeSeats,
  ReplayerLayoutContext,
  type SeatPlaces,
  type Size,
  STAKE_TEXT_FONT_SIZE,
  useReplayerLayoutContext,
} from './layout';
import { PlayerSeat } from './PlayerSeat';
import { StraddleOptionButton } from './StraddleOptionButton';
import { splitLocation } from './splitLocation';
import { TextLabel } from './TextLabel';

export interface PokerTableProps {
  /** By seat. */
  players: readonly TableSeatState[];
  /**
   * Left out, it counts as the first seat; an index without a seat draws no button.
   */
  dealerSeatIndex?: number;
  /** Cards of each seat. */
  holeCards?: number;
  board: readonly string[];
  upcomingCommunityCards: readonly string[];
  /** Else they are faded. */
  hideUndealtCards?: boolean;
  /** The main pot first. */
  potSizes?: readonly number[];
  /** The tournament or the venue. */
  location?: string;
  stake?: string;
  currency?: string;
  showStraddles?: boolean;
  /** Others' cards are backs until these players show them. */
  hideNonHeroHoleCards?: boolean;
  /** The hero's picture. */
  defaultPlayerAvatar?: string;
  onPlayerClicked?: (seatIndex: number) => void;
  onPlayerLongClicked?: (seatIndex: number) => void;
  onStraddleClicked?: (seatIndex: number) => void;
  /** Without it the dealer button stays where it is. */
  onDealerButtonDropped?: (seatIndex: number) => void;
  onBoardPress?: () => void;
}

export function StaticSizePokerTable({ width, height, players, ...props }: PokerTableProps & Size) {
  const { dealerSeatIndex = 0, potSizes = [], holeCards = 2 } = props;
  // The context value needs a stable identity, or all that reads it would be drawn again with each
  // action. An area 252 wide gives a felt of 200, with half a seat, 26, on either side.
  const layout = useMemo(() => ({ tableCapsuleAssetSize: getCapsule({ width, height }) }), [width, height]);
  const capsule = layout.tableCapsuleAssetSize;
  // Depends on the number of players, not on their array, which is new for each moment. Entry n
  // belongs to seat n, so a place's index also finds its player.
  const places = useMemo(() => placeSeats(players.length, capsule), [players.length, capsule]);
  // A high pile reaches the amount above it, which then lies over the pile.
  const upwards = useMemo(() => [...places].sort((a, b) => b.chips.y - a.chips.y), [places]);
  // This lookup needs the places in seat order, which is why the sort above works on a copy. The
  // button is keyed by its seat, so a new dealer mounts a new one.
  const dealer = places[dealerSeatIndex];
  // The caller may pass new functions each time. A seat that is not drawn again keeps the one it
  // got, so that one has to stay the same and still reach the latest handler.
  const onPress = useSteadyCallback(props.onPlayerClicked);
  const onLongPress = useSteadyCallback(props.onPlayerLongClicked);
  const onStraddle = useSteadyCallback(props.onStraddleClicked);
  const onDrop = useSteadyCallback(props.onDealerButtonDropped);
  const onBoardPress = useSteadyCallback(props.onBoardPress);
  return (
    <ReplayerLayoutContext value={layout}>
      <View style={{ width, height }}>
        <Table />
        <Place location={props.location} stake={props.stake} currency={props.currency} />
        {places.map((place) => (
          <Seat
            key={place.index}
            place={place}
            player={players[place.index]!}
            nrOfPlayerCards={holeCards}
            defaultPlayerAvatar={props.defaultPlayerAvatar}
            hideNonHeroHoleCards={props.hideNonHeroHoleCards}
            onPress={onPress}
            onLongPress={onLongPress}
          />
        ))}
        {upwards.map(({ index, chips }) => (
          <Element key={index} untouchable standing {...chips}>
            <ChipStack amount={players[index]!.currentInvestment} showInSinglePile />
          </Element>
        ))}
        <Element x={capsule.width / 2} y={capsule.height / 2}>
          <CommunityCards
            board={props.board}
            upcomingCommunityCards={props.upcomingCommunityCards}
            hideUndealtCards={props.hideUndealtCards}
            onPress={onBoardPress}
          />
        </Element>
        <Pots sizes={potSizes} />
        {props.showStraddles &&
          places
            .filter(({ index }) => players[index]!.canStraddle)
            .map(({ index, straddle }) => (
              <Element key={index} {...straddle}>
                <StraddleOptionButton onPress={() => onStraddle?.(index)} />
              </Element>
            ))}
        {dealer && (
          <DealerButton key={dealerSeatIndex} places={places} index={dealerSeatIndex} onDrop={onDrop} />
        )}
      </View>
    </ReplayerLayoutContext>
  );
}

interface SeatProps extends Omit<ComponentProps<typeof PlayerSeat>, 'onPress' | 'onLongPress'> {
  /**
   * Stays the same object until the felt or the number of players changes.
   */
  place: SeatPlaces;
  onPress?: (seatIndex: number) => void;
  onLongPress?: (seatIndex: number) => void;
}

/** Every moment of a hand has records of its own for all seats; only those are drawn anew that differ. */
const Seat = memo(function Seat({ place: { index, center }, onPress, onLongPress, ...props }: SeatProps) {
  // New closures cost no extra drawing, as they are made only when the seat is drawn anyway.
  // Without a handler the seat gets undefined, not a function that does nothing.
  return (
    <Element {...center}>
      <PlayerSeat
        {...props}
        onPress={onPress && (() => onPress(index))}
        onLongPress={onLongPress && (() => onLongPress(index))}
      />
    </Element>
  );
}, isSame);

const Table = memo(function Table() {
  const { capsule, scale } = useReplayerLayoutContext();
  // The felt itself is placed within the table's area, so its own offset counts here; things that
  // lie on it are placed from its corner and leave that offset out.
  const { x: left, y: top, width, height } = capsule;
  // Half the width as radius turns both ends of an upright felt into semicircles.
  const look = { left, top, width, height, borderRadius: width / 2, borderWidth: 7 * scale };
  return (
    <View style={[styles.table, look]}>
      <LinearGradient colors={['#1f8a5f', '#12583b']} style={StyleSheet.absoluteFill} />
    </View>
  );
});

type PlaceProps = Pick<PokerTableProps, 'location' | 'stake' | 'currency'>;

/** Where and for how much is played, printed on the felt above the board. */
const Place = memo(function Place({ location, stake, currency }: PlaceProps) {
  const { capsule, scale } = useReplayerLayoutContext();
  const print = { color: '#fff', maxWidth: 0.54 * capsule.width };
  return (
    <Element untouchable standing x={capsule.width / 2} y={capsule.height / 2 - 18 * scale}>
      {splitLocation(location).map((line, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: both lines may say the same.
        <TextLabel key={at} text={line} fontSize={LOCATION_TEXT_FONT_SIZE} {...print} />
      ))}
      {stake && (
        <TextLabel
          text={(currency ? getSymbolForCurrency(currency) : '') + formatStake(stake)}
          fontSize={STAKE_TEXT_FONT_SIZE}
          style={{ marginTop: 2 * scale }}
          {...print}
        />
      )}
    </Element>
  );
});

/** Below the board. */
const Pots = memo(function Pots({ sizes }: { sizes: readonly number[] }) {
  // The sizes may be a new array on each render, even the empty default, so React's own comparison
  // by identity would not spare a redraw.
  const { capsule, scale } = useReplayerLayoutContext();
  // No pots give no rows. At scale 1 the rows stand 47, 76 and 105 below the middle. With six pots
  // the main one lies between two side pots, so each pot of that row has two neighbours.
  return getPotRows(sizes).map((row, at) => (
    <Element
      // biome-ignore lint/suspicious/noArrayIndexKey: a pot is known by its place alone.
      key={at}
      untouchable
      standing
      x={capsule.width / 2}
      y={capsule.height / 2 + (47 + 29 * at) * scale}
    >
      <View style={[styles.pots, { gap: 4 * scale }]}>
        {row.map((size, side) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: so is this one.
          <ChipStack key={side} amount={size} neighbours={row.length - 1} />
        ))}
      </View>
    </Element>
  ));
}, isSame);

/**
 * Clipping keeps the rectangular gradient inside the felt's rounded border.
 */
const styles = StyleSheet.create({
  table: { position: 'absolute', overflow: 'hidden', borderColor: '#2b2a33' },
  pots: { flexDirection: 'row', alignItems: 'flex-end' },
});

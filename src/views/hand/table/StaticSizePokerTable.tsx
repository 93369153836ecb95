import { LinearGradient } from 'expo-linear-gradient';
import { useMemo } from 'react';
import { View } from 'react-native';
import type { TableSeatState } from '@/domain/hand';
import { formatStake, getSymbolForCurrency } from '@/domain/money';
import { ChipStack } from './ChipStack';
import { CommunityCards } from './CommunityCards';
import { DealerButton } from './DealerButton';
import { Element } from './Element';
import {
  getCapsule,
  LOCATION_TEXT_FONT_SIZE,
  placeSeats,
  ReplayerLayoutContext,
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

export function StaticSizePokerTable({
  width,
  height,
  players,
  dealerSeatIndex = 0,
  ...props
}: PokerTableProps & Size) {
  const layout = useMemo(() => ({ tableCapsuleAssetSize: getCapsule({ width, height }) }), [width, height]);
  const capsule = layout.tableCapsuleAssetSize;
  const seats = useMemo(() => placeSeats(players.length, capsule), [players.length, capsule]);
  const dealer = seats[dealerSeatIndex];
  const { potSizes = [], holeCards = 2 } = props;
  return (
    <ReplayerLayoutContext value={layout}>
      <View style={{ width, height }}>
        <Table />
        <Place location={props.location} stake={props.stake && writeStake(props.stake, props.currency)} />
        {players.map((player, index) => (
          <Element key={player.position} {...seats[index]!.center}>
            <PlayerSeat
              player={player}
              nrOfPlayerCards={holeCards}
              defaultPlayerAvatar={props.defaultPlayerAvatar}
              hideNonHeroHoleCards={props.hideNonHeroHoleCards}
              onPress={props.onPlayerClicked && (() => props.onPlayerClicked?.(index))}
              onLongPress={props.onPlayerLongClicked && (() => props.onPlayerLongClicked?.(index))}
            />
          </Element>
        ))}
        {players.map(({ position, currentInvestment }, index) => (
          <Element key={position} untouchable {...seats[index]!.chips}>
            <ChipStack amount={currentInvestment} showInSinglePile maxWidth={0.26 * capsule.width} />
          </Element>
        ))}
        <Element x={capsule.width / 2} y={capsule.height / 2}>
          <CommunityCards
            board={props.board}
            upcomingCommunityCards={props.upcomingCommunityCards}
            hideUndealtCards={props.hideUndealtCards}
            onPress={props.onBoardPress}
          />
        </Element>
        {potSizes.map((amount, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a pot is known by its place alone.
          <Pot key={index} amount={amount} index={index} count={potSizes.length} />
        ))}
        {props.showStraddles &&
          players.map(
            ({ position, canStraddle }, index) =>
              canStraddle && (
                <Element key={position} {...seats[index]!.straddle}>
                  <StraddleOptionButton onPress={() => props.onStraddleClicked?.(index)} />
                </Element>
              ),
          )}
        {dealer && (
          <Element key={dealerSeatIndex} {...dealer.button}>
            <DealerButton
              center={dealer.button}
              dropZones={seats.map(({ zone }) => zone)}
              onDropOnPlayer={props.onDealerButtonDropped}
            />
          </Element>
        )}
      </View>
    </ReplayerLayoutContext>
  );
}

function Table() {
  const { capsule, scale } = useReplayerLayoutContext();
  return (
    <LinearGradient
      colors={['#1f8a5f', '#12583b']}
      style={{
        position: 'absolute',
        left: capsule.x,
        top: capsule.y,
        width: capsule.width,
        height: capsule.height,
        borderRadius: capsule.width / 2,
        borderWidth: 7 * scale,
        borderColor: '#2b2a33',
      }}
    />
  );
}

const writeStake = (stake: string, currency: string | undefined) =>
  (currency ? getSymbolForCurrency(currency) : '') + formatStake(stake);

/** Where and for how much is played, printed on the felt. */
function Place({ location, stake }: { location?: string; stake?: string }) {
  const { capsule, scale } = useReplayerLayoutContext();
  const lines = splitLocation(location);
  return (
    <Element untouchable below x={capsule.width / 2} y={0.3 * capsule.height}>
      {lines.map((line) => (
        <TextLabel
          key={line}
          text={line}
          fontSize={LOCATION_TEXT_FONT_SIZE}
          color="#fff"
          maxWidth={0.62 * capsule.width}
        />
      ))}
      {stake && (
        <TextLabel
          text={stake}
          fontSize={STAKE_TEXT_FONT_SIZE}
          color="#fff"
          style={{ marginTop: 2 * scale }}
        />
      )}
    </Element>
  );
}

/** The main pot lies below the board, the side pots in pairs below it. */
function Pot({ amount, index, count }: { amount: number; index: number; count: number }) {
  const { capsule, scale } = useReplayerLayoutContext();
  const row = Math.floor((index + 1) / 2);
  const side = index === 0 || count < 1 + 2 * row ? 0 : index % 2 ? -1 : 1;
  return (
    <Element
      untouchable
      below
      x={capsule.width * (0.5 + 0.13 * side)}
      y={capsule.height * (0.5 + 0.1 * row) + 28 * scale}
    >
      <ChipStack amount={amount} maxWidth={0.25 * capsule.width} />
    </Element>
  );
}

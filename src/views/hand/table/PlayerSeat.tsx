import { StyleSheet, View } from 'react-native';
import type { TableSeatState } from '@/domain/hand';
import { t } from '@/i18n';
import { DEFAULT_AVATAR, getAvatarUrl } from '@/ui/avatar';
import { Touchable } from '@/ui/buttons';
import { Icon, Image } from '@/ui/icons';
import { Text } from '@/ui/text';
import { colors } from '@/ui/theme';
import { formatNumber } from './formatNumber';
import {
  DEFAULT_PLAYER_AVATAR_SCALE,
  DEFAULT_PLAYER_CONTAINER_RATIO,
  DEFAULT_PLAYER_INFO_BOX_RATIO,
  PLAYER_BOX_NAME_FONT_SIZE,
  PLAYER_BOX_STACK_FONT_SIZE,
  RELATIVE_BOARD_CARD_WIDTH,
  RELATIVE_PLAYER_CONTAINER_WIDTH,
  useReplayerLayoutContext,
} from './layout';
import { TablePlayingCard } from './TablePlayingCard';
import { TextLabel } from './TextLabel';

interface PlayerSeatProps {
  player: TableSeatState;
  nrOfPlayerCards: number;
  /** The hero's picture. */
  defaultPlayerAvatar?: string;
  /** Others' cards are backs until these players show them. */
  hideNonHeroHoleCards?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
}

export function PlayerSeat({ player, nrOfPlayerCards, onPress, onLongPress, ...props }: PlayerSeatProps) {
  const { capsule, scale } = useReplayerLayoutContext();
  const width = capsule.width * RELATIVE_PLAYER_CONTAINER_WIDTH;
  const isHero = player.name === 'HERO';
  const isHidden = props.hideNonHeroHoleCards && !isHero && !player.hasShown;
  const look = { borderWidth: (player.active ? 3 : 2) * scale };
  const infoHeight = width / DEFAULT_PLAYER_INFO_BOX_RATIO;
  const textWidth = width - 2 * look.borderWidth - 2 * scale;
  const stack = player.currentStack;
  return (
    <Touchable
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={`${player.name || t('EquityVsHandScreen.player')} ${formatNumber(stack)}`}
      activeOpacity={0.7}
      disabled={!onPress && !onLongPress}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[
        styles.seat,
        { width, height: width / DEFAULT_PLAYER_CONTAINER_RATIO },
        !player.involved && styles.folded,
      ]}
    >
      <SeatAvatar
        picture={(isHero && props.defaultPlayerAvatar) || player.avatar}
        size={width * DEFAULT_PLAYER_AVATAR_SCALE}
        borderWidth={look.borderWidth}
        active={player.active}
      />
      {player.involved && !player.hasMucked && (
        <CardsOfPlayer nrOfPlayerCards={nrOfPlayerCards} cards={isHidden ? [] : player.cards} />
      )}
      <View
        style={[
          styles.info,
          look,
          { width, height: infoHeight, borderRadius: 4 * scale },
          player.active && styles.active,
        ]}
      >
        <TextLabel
          isName
          text={player.name || t('EquityVsHandScreen.player')}
          fontSize={PLAYER_BOX_NAME_FONT_SIZE}
          lineHeight={1.1}
          bold={isHero}
          color={isHero ? '#fff' : '#000'}
          maxWidth={textWidth}
          style={isHero && [styles.hero, { paddingHorizontal: 6 * scale, borderRadius: 6 * scale }]}
        />
        <TextLabel
          text={stack ? formatNumber(stack) : '-'}
          fontSize={PLAYER_BOX_STACK_FONT_SIZE}
          lineHeight={1}
          bold
          maxWidth={textWidth}
        />
      </View>
      {!stack && <AllInButton />}
    </Touchable>
  );
}

/** The plate that a dealer lays before a player who has no more chips. */
function AllInButton() {
  const { capsule, scale } = useReplayerLayoutContext();
  const size = 0.4 * RELATIVE_PLAYER_CONTAINER_WIDTH * capsule.width;
  const letters = { fontSize: 0.24 * size, lineHeight: 0.25 * size };
  return (
    <View style={[styles.allIn, { right: -12 * scale, bottom: -10 * scale }]}>
      <Icon name="AllInTriangle" size={size} color="#dc2626" />
      <Text bold white allowFontScaling={false} style={[styles.allInText, letters]}>
        {'ALL\nIN'}
      </Text>
    </View>
  );
}

interface SeatAvatarProps {
  picture?: string;
  size: number;
  borderWidth: number;
  active: boolean;
}

/** A player without a picture needs no network to be drawn. */
function SeatAvatar({ picture, size, borderWidth, active }: SeatAvatarProps) {
  const uri = getAvatarUrl(picture);
  return (
    <View
      style={[
        styles.avatar,
        { width: size, height: size, borderRadius: size / 2, borderWidth },
        active && styles.active,
      ]}
    >
      <View style={styles.head} />
      <View style={styles.shoulders} />
      {uri !== DEFAULT_AVATAR && <Image source={{ uri }} contentFit="fill" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

/** A fan over the player's picture; where cards are known it reaches higher, so that they can be read. */
function CardsOfPlayer({ nrOfPlayerCards, cards }: { nrOfPlayerCards: number; cards: readonly string[] }) {
  const { capsule, scale } = useReplayerLayoutContext();
  const isKnown = cards.length > 0;
  const width =
    capsule.width * RELATIVE_PLAYER_CONTAINER_WIDTH * (isKnown && nrOfPlayerCards >= 4 ? 1.4 : 0.7);
  const cardWidth = capsule.width * RELATIVE_BOARD_CARD_WIDTH;
  const step = (width - cardWidth) / (nrOfPlayerCards - 1);
  return (
    <View style={[styles.cards, { width, marginBottom: isKnown ? 11 * scale : 0 }]}>
      {Array.from({ length: nrOfPlayerCards }, (_, place) => (
        <TablePlayingCard
          // biome-ignore lint/suspicious/noArrayIndexKey: a card is known by its place alone.
          key={place}
          card={cards[place]}
          contentToTop
          // The next card covers the rest.
          style={[styles.card, { left: place * step, paddingRight: Math.max(0, cardWidth - step) }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  seat: { alignItems: 'center', justifyContent: 'flex-end' },
  folded: { opacity: 0.3 },
  avatar: {
    position: 'absolute',
    top: 0,
    overflow: 'hidden',
    alignItems: 'center',
    borderColor: '#C5C5C5',
    backgroundColor: '#ddd6fe',
  },
  head: {
    position: 'absolute',
    top: '16%',
    width: '36%',
    height: '36%',
    borderRadius: '50%',
    backgroundColor: colors.tw.violet[500],
  },
  shoulders: {
    position: 'absolute',
    top: '60%',
    width: '70%',
    height: '70%',
    borderRadius: '50%',
    backgroundColor: colors.tw.violet[500],
  },
  cards: { height: 0, justifyContent: 'center' },
  card: { position: 'absolute' },
  info: {
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: '#CECCCD',
    backgroundColor: '#F5F5F5',
  },
  active: { borderColor: colors.tw.orange500 },
  hero: { backgroundColor: '#f59e0b' },
  allIn: { position: 'absolute', alignItems: 'center' },
  allInText: { position: 'absolute', bottom: '16%', textAlign: 'center' },
});

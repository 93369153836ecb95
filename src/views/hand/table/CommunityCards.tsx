import { memo } from 'react';
import { isSame } from '@/domain/memo';
import { t } from '@/i18n';
import { Touchable } from '@/ui/buttons';
import { RELATIVE_BOARD_CARD_SPACING, useReplayerLayoutContext } from './layout';
import { EmptyCardSlot, TablePlayingCard } from './TablePlayingCard';

interface CommunityCardsProps {
  board: readonly string[];
  upcomingCommunityCards: readonly string[];
  /** Else they are faded. */
  hideUndealtCards?: boolean;
  onPress?: () => void;
}

export const CommunityCards = memo(function CommunityCards({
  board,
  upcomingCommunityCards,
  hideUndealtCards,
  onPress,
}: CommunityCardsProps) {
  const { capsule } = useReplayerLayoutContext();
  const cards = [...board, ...upcomingCommunityCards];
  const opacity = hideUndealtCards ? 0 : 0.3;
  return (
    <Touchable
      accessibilityRole={onPress ? 'button' : 'image'}
      accessibilityLabel={t('ToolsScreen.board')}
      activeOpacity={0.9}
      disabled={!onPress}
      onPress={onPress}
      style={{ flexDirection: 'row', gap: capsule.width * RELATIVE_BOARD_CARD_SPACING }}
    >
      {Array.from({ length: Math.max(5, cards.length) }, (_, place) =>
        cards[place] === undefined ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slot is known by its place alone.
          <EmptyCardSlot key={place} />
        ) : (
          <TablePlayingCard
            // biome-ignore lint/suspicious/noArrayIndexKey: so is a card.
            key={place}
            card={cards[place]}
            style={place >= board.length && { opacity }}
          />
        ),
      )}
    </Touchable>
  );
}, isSame);

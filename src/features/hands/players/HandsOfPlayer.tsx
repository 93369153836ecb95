/*
 * Picks an opponent's hands out of all stored hands and narrows them down in two steps. The first
 * keeps the hands in which the player has a position, the second applies the VPIP setting. The
 * section lists the result of the second step, while the switch below it depends on the first
 * alone. Pressing the switch writes the setting to the store, and the new value comes back through
 * the selector to filter again.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { getPositionOfPlayer, isVpip } from '@/domain/hand';
import { useOpenPage } from '@/navigation';
import { getHands } from '@/state/hands';
import { getShowOnlyVpipHandsForPlayer, setShowOnlyVpipHandsForPlayer } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Touchable } from '@/ui/buttons';
import { SwitchIcon } from '@/ui/icons';
import { SectionTitle } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { InlineHandCard } from '@/views/hand';

/**
 * The list shows this many hands at most, and "See all" appears only beyond it: 3 hands hide the
 * action, 5 hands show three cards and hand all 5 to the next screen.
 */
const FIRST = 3;

/** The hands that an opponent was linked in; those in which they only paid a blind can be left out. */
export function HandsOfPlayer({ playerId, withList }: { playerId: string; withList: boolean }) {
  const styles = useStyles();
  const theme = useTheme();
  const openPage = useOpenPage();
  const dispatch = useAppDispatch();
  const hands = useAppSelector(getHands);
  // The selector takes no player, so one choice holds for the profiles of all opponents.
  const isVpipOnly = useAppSelector(getShowOnlyVpipHandsForPlayer);
  const own = useMemo(() => hands.filter((hand) => getPositionOfPlayer(hand, playerId)), [hands, playerId]);
  // Starting from own is what allows the non-null assertion: each hand in it has already given a
  // position for this player. With the setting off, the first half of the condition lets every
  // hand through and isVpip is not called.
  const shown = useMemo(
    () => own.filter((hand) => !isVpipOnly || isVpip(hand, getPositionOfPlayer(hand, playerId)!)),
    [own, isVpipOnly, playerId],
  );
  // The switch is tied to own and not to shown. If the filter leaves nothing, "No hands found."
  // appears, but the switch that brings the hands back stays.
  return (
    <>
      {withList && (
        <View style={styles.hands}>
          <SectionTitle
            iconName="CardsDuotone"
            title="Hand Replays"
            rightActionText="See all"
            hideRightAction={shown.length <= FIRST}
            onRightActionPress={() => openPage('Hands', { hands: shown })}
          />
          {shown.slice(0, FIRST).map((hand) => (
            <View key={hand.id} style={styles.card}>
              <InlineHandCard hand={hand} />
            </View>
          ))}
          {!shown.length && <Text color="general.textColorLight">No hands found.</Text>}
        </View>
      )}
      {own.length > 0 && (
        <Touchable
          accessibilityRole="button"
          onPress={() => dispatch(setShowOnlyVpipHandsForPlayer(!isVpipOnly))}
          style={styles.filter}
        >
          <Text small color="general.textColorLight">
            {isVpipOnly ? 'Showing only VPIP hands' : 'Showing all hands regardless of VPIP'}
          </Text>
          <SwitchIcon size={16} color={theme.general.textColorLight} />
        </Touchable>
      )}
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  hands: { width: '100%', gap: 8 },
  card: { borderRadius: 12, backgroundColor: theme.cards.background },
  filter: { alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 6 },
}));

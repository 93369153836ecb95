/*
 * Looks up one of the stored hands by the id in the route and shows it in the replayer, inside the
 * frame for hands. The hand comes from the store on each change, so the screen follows edits and
 * copes with a hand that is no longer there. The menu is a component of its own that receives the
 * hand.
 */
import { StackActions } from '@react-navigation/native';
import type { Hand } from '@/domain/hand/types';
import { say } from '@/i18n/phrases';
import { type ScreenProps, useHomeNavigation, useOpenInTab } from '@/navigation';
import { getHandById } from '@/state/hands';
import { useAppSelector } from '@/state/store';
import { SafeTouchable } from '@/ui/buttons';
import { ArrowLeftIcon, DotsThreeVerticalIcon } from '@/ui/icons';
import { useActionSheet } from '@/ui/modals';
import { useTheme } from '@/ui/theme';
import { useDeleteHand } from '@/views/hand';
import { HandFrame } from '../HandFrame';
import { useHeroAvatarUri } from '../useHeroAvatarUri';
import { HandHistoryReplayer } from './HandHistoryReplayer';

/** A hand of the player's own, to look at once more, to correct or to delete. */
export function HandReplayerScreen({ route }: ScreenProps<'ReplayHand'>) {
  const theme = useTheme();
  const { goBack } = useHomeNavigation();
  // Without a hand, the menu and the replayer are both left out. The back button does not depend
  // on it, so there is still a way off the screen.
  const hand = useAppSelector((state) => getHandById(state, route.params.handId));
  const heroAvatarUri = useHeroAvatarUri();
  return (
    <HandFrame
      testID="HandReplayerScreen"
      buttons={
        <>
          <SafeTouchable accessibilityLabel={say('Back')} hitSlop={16} onPress={goBack}>
            <ArrowLeftIcon size={24} color={theme.general.textColor} />
          </SafeTouchable>
          {hand && <Menu hand={hand} />}
        </>
      }
    >
      {hand && <HandHistoryReplayer allowCopyText hand={hand} heroAvatarUri={heroAvatarUri} />}
    </HandFrame>
  );
}

/**
 * Rendered only when there is a hand. Its hooks need one, and hooks may not be called
 * conditionally, so they could not stand in the screen itself, where the hand may be undefined.
 */
function Menu({ hand }: { hand: Hand }) {
  const theme = useTheme();
  const navigation = useHomeNavigation();
  const openInTab = useOpenInTab();
  const { showActionSheet } = useActionSheet();
  const askToDelete = useDeleteHand(hand, navigation.goBack);

  // The editor closes onto the tab's first screen.
  const edit = () => {
    // Popping comes first, so the stack is already down to its first screen when the editor opens:
    // Hands, Player, ReplayHand becomes just Hands. The hand is passed as the object that was
    // rendered here.
    navigation.dispatch(StackActions.popToTop());
    openInTab('HandEditor', { type: 'CREATE', hand });
  };
  const show = () =>
    showActionSheet({
      options: [
        { text: 'Edit', iconName: 'Edit', onPress: () => edit },
        { text: 'Delete', iconName: 'Trash', type: 'destructive', onPress: () => askToDelete },
      ],
    });
  return (
    <SafeTouchable accessibilityLabel={say('More options')} hitSlop={16} onPress={show}>
      <DotsThreeVerticalIcon size={24} weight="bold" color={theme.general.textColor} />
    </SafeTouchable>
  );
}

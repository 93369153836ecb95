/*
 * Lists the stored opponents and serves two uses, told apart by the onPlayerSelect parameter. With
 * it, a pressed player is handed to the caller and the list closes; without it, the press opens
 * that player's profile. Adding creates the player first and passes the same answering function on
 * to the profile, as its onSave.
 */
import type { Player } from '@/domain/player/types';
import { sources } from '@/domain/sources';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { type ScreenProps, useHomeNavigation, usePick } from '@/navigation';
import { createPlayer } from '@/state/players';
import { useAppDispatch } from '@/state/store';
import { SafeTouchable, usePressGuard } from '@/ui/buttons';
import { AddIcon } from '@/ui/icons';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { useTheme } from '@/ui/theme';
import { PlayerList } from '@/views/player';

/** All opponents. Whoever came here for one gets them back, a new one as well. */
export function PlayerListScreen({ route }: ScreenProps<'Players'>) {
  const theme = useTheme();
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const pick = usePick();
  const guard = usePressGuard();
  // The route can be opened without any parameters, hence the empty fallback.
  const { onPlayerSelect } = route.params ?? {};

  // The list closes before the caller hears of the player, so anything the caller opens in
  // response is not removed by this goBack.
  const answer = (player: Player) => {
    navigation.goBack();
    onPlayerSelect?.(player);
  };
  const open = (player: Player) => navigation.navigate('Player', { playerId: player.id });
  // The id is made here because the profile finds its player in the store by id. The player must
  // therefore be created before the navigation, and is already stored before "Add" is pressed
  // there.
  const add = () => {
    const playerId = sources.newId();
    dispatch(createPlayer(playerId));
    navigation.navigate('Player', { playerId, isNewPlayer: true, onSave: pick(answer) });
  };
  return (
    <ScreenContainer
      white
      withBackButton
      onClose={navigation.goBack}
      topRightComponent={
        <SafeTouchable accessibilityLabel={say('Add player')} hitSlop={16} onPress={add}>
          <AddIcon color={theme.colors.purple} />
        </SafeTouchable>
      }
      testID="PlayerListScreen"
    >
      <ScreenTitle>{t('Settings.playerNotes')}</ScreenTitle>
      <PlayerList onSelect={guard(onPlayerSelect ? answer : open)} />
    </ScreenContainer>
  );
}

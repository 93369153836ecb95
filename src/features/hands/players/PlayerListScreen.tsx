import type { RouteProp } from '@react-navigation/native';
import type { Player } from '@/domain/player/types';
import { t } from '@/i18n';
import { type HomeStackRoutes, useHomeNavigation } from '@/navigation';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { PlayerList } from '@/views/player';

/** All opponents; whoever asked for one gets it back. */
export function PlayerListScreen({ route }: { route: RouteProp<HomeStackRoutes, 'Players'> }) {
  const navigation = useHomeNavigation();
  const { onPlayerSelect } = route.params ?? {};
  const select = (player: Player) => {
    if (!onPlayerSelect) return navigation.navigate('Player', { playerId: player.id });
    onPlayerSelect(player);
    navigation.goBack();
  };
  return (
    <ScreenContainer white withBackButton onClose={navigation.goBack} testID="PlayerListScreen">
      <ScreenTitle>{t('Settings.playerNotes')}</ScreenTitle>
      <PlayerList onSelect={select} />
    </ScreenContainer>
  );
}

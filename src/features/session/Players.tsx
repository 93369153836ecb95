import { useState } from 'react';
import { View } from 'react-native';
import { distinct } from '@/domain/lists';
import type { Session } from '@/domain/session/types';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { getPlayerById } from '@/state/players';
import { addPlayer, removePlayer } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Button } from '@/ui/buttons';
import { UserPlusIcon } from '@/ui/icons';
import { Chevron, PressCard } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { PlayerPicture, PlayersModal, shortenName, useAskToDeletePlayer } from '@/views/player';

/** The opponents of a session, and the way to their notes. */
export function Players({ session }: { session: Session }) {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const [isPicking, setPicking] = useState(false);

  const open = (playerId: string) => {
    track('SESSION_SCREEN_VIEW_PLAYER');
    navigation.navigate('Player', { playerId });
  };
  const pick = () => {
    track('SESSION_SCREEN_ADD_PLAYER');
    setPicking(true);
  };
  const add = (playerId: string) => {
    dispatch(addPlayer(session.id, playerId));
    setPicking(false);
  };
  return (
    <View style={styles.list}>
      {distinct(session.players ?? []).map((id) => (
        <PlayerListItem
          key={id}
          id={id}
          onPress={() => open(id)}
          onDelete={() => dispatch(removePlayer(session.id, id))}
        />
      ))}
      <Button type="secondaryLight" text="Add player note" Icon={UserPlusIcon} iconRight onPress={pick} />
      <PlayersModal visible={isPicking} onClose={() => setPicking(false)} onSelect={add} />
    </View>
  );
}

interface PlayerListItemProps {
  id: string;
  onPress: () => void;
  onDelete: () => void;
}

function PlayerListItem({ id, onPress, onDelete }: PlayerListItemProps) {
  const styles = useStyles();
  const player = useAppSelector((state) => getPlayerById(state, id));
  const askToDelete = useAskToDeletePlayer(onDelete);
  return (
    <PressCard style={styles.player} onPress={onPress} onLongPress={askToDelete}>
      <PlayerPicture player={player} size={32} />
      <View style={styles.texts}>
        <Text medium>{shortenName(player?.name)}</Text>
        {player?.note ? (
          <Text small color="general.textColorLight" numberOfLines={3}>
            {player.note}
          </Text>
        ) : null}
      </View>
      <Chevron />
    </PressCard>
  );
}

const useStyles = makeStyles(() => ({
  list: { alignSelf: 'stretch', gap: 8 },
  player: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 2 },
}));

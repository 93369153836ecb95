/*
 * Edits one opponent, whom it reads from the store by the id in the route. The name is held as a
 * local draft and stored when the field loses focus or "Add" is pressed, whereas the note goes to
 * the store with each change. A picture takes its own way through the upload hook, which writes to
 * the same record. For a new player the screen offers "Add" in place of the menu and leaves out
 * the list of hands.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { type ScreenProps, useHomeNavigation } from '@/navigation';
import { useTrackingEvent } from '@/platform/analytics';
import { deletePlayer, getPlayerById, setNote, updatePlayer } from '@/state/players';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { PictureButton } from '@/ui/avatar';
import { SafeTouchable } from '@/ui/buttons';
import { BlurrableTextInput } from '@/ui/misc';
import { useActionSheet } from '@/ui/modals';
import { ScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { Note } from '@/views/note';
import { PlayerPicture, useAskToDeletePlayer } from '@/views/player';
import { HandsOfPlayer } from './HandsOfPlayer';
import { usePickPlayerPicture } from './usePickPlayerPicture';

/** An opponent, with a private note and the hands they were in. */
export function PlayerScreen({ route }: ScreenProps<'Player'>) {
  const { playerId, isNewPlayer, onSave } = route.params;
  useTrackingEvent('OPEN_PLAYER_PROFILE');
  const styles = useStyles();
  const theme = useTheme();
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const { showActionSheet } = useActionSheet();
  // This can be undefined, for instance once the player is deleted, so the code below reads it
  // with optional access and fallbacks.
  const player = useAppSelector((state) => getPlayerById(state, playerId));
  // Undefined means that nothing was typed since the last save, and the field then shows the
  // stored name. An empty string is a draft like any other, so clearing the field does not make
  // the old name jump back in.
  const [typedName, setTypedName] = useState<string>();
  const { pickPicture, loading } = usePickPlayerPicture(playerId);
  const nbOfHands = player?.hands.length ?? 0;

  // Leaving the field, the screen or the player keeps what was typed.
  const saveName = () => {
    // Reads the store at the moment of saving, not the player of the last render. updatePlayer
    // takes name and picture together, so an outdated avatar here would undo a picture whose
    // upload finished in the meantime. A deleted player is not found and nothing is written.
    const stored = getPlayerById(store.getState(), playerId);
    if (stored && typedName !== undefined && typedName !== stored.name) {
      dispatch(updatePlayer(playerId, typedName, stored.avatar));
    }
    // Dropping the draft makes the field follow the store again. A second save then finds
    // undefined and does nothing.
    setTypedName(undefined);
  };
  const add = () => {
    saveName();
    // Read again after saveName, because the caller should receive the name just typed; the player
    // from the render still carries the earlier one.
    const stored = getPlayerById(store.getState(), playerId);
    if (!stored) return;
    // This screen leaves first. When onSave leads to the list's answer function, that one goes
    // back once more, so the order closes the profile and then the list.
    navigation.goBack();
    onSave?.(stored);
  };
  const askToDelete = useAskToDeletePlayer(() => {
    dispatch(deletePlayer(playerId));
    navigation.goBack();
  });
  const showMenu = () =>
    showActionSheet({
      options: [{ text: 'Delete player', type: 'destructive', onPress: () => askToDelete }],
    });

  // The header depends on isNewPlayer: an existing player gets the menu, a new one gets "Add" and
  // a focused name field with its text selected. HandsOfPlayer is rendered for both, and withList
  // turns off just its list.
  return (
    <ScreenContainer
      white
      withBackButton
      onClose={navigation.goBack}
      onMorePress={isNewPlayer ? undefined : showMenu}
      topRightComponent={
        isNewPlayer && (
          <SafeTouchable hitSlop={16} onPress={add}>
            <Text medium color="purpleText">
              Add
            </Text>
          </SafeTouchable>
        )
      }
      testID="PlayerScreen"
    >
      <ScreenTitle>{t('Settings.editPlayer')}</ScreenTitle>
      <ScreenBody contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <PictureButton
            accessibilityLabel={say('Change picture')}
            disabled={loading}
            onPress={() => void pickPicture()}
          >
            <PlayerPicture player={player} size={75} loading={loading} />
          </PictureButton>
          <View style={styles.texts}>
            <BlurrableTextInput
              accessibilityLabel={t('HomeScreen.name')}
              placeholder="Name"
              placeholderTextColor={theme.input.placeholder}
              autoFocus={isNewPlayer}
              selectTextOnFocus={isNewPlayer}
              value={typedName ?? player?.name ?? ''}
              onChangeText={setTypedName}
              onBlur={saveName}
              style={styles.name}
            />
            <Text small color="general.textColorLight">
              {nbOfHands} {nbOfHands === 1 ? 'hand' : 'hands'}
            </Text>
          </View>
        </View>
        <Note
          title={t('Settings.playerNotes')}
          value={player?.note}
          onChangeText={(note) => dispatch(setNote(playerId, note))}
        />
        <HandsOfPlayer playerId={playerId} withList={!isNewPlayer} />
      </ScreenBody>
    </ScreenContainer>
  );
}

const useStyles = makeStyles((theme) => ({
  content: { gap: 20 },
  header: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
  name: {
    width: '100%',
    height: 36,
    padding: 0,
    fontFamily: theme.font.family.bold,
    fontSize: theme.font.size.XL.fontSize,
    color: theme.general.textColor,
    outlineWidth: 0,
  },
}));

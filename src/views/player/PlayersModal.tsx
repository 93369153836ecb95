import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Player } from '@/domain/player/types';
import { sources } from '@/domain/sources';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { afterTransition, useHomeNavigation } from '@/navigation';
import { createPlayer } from '@/state/players';
import { useAppDispatch } from '@/state/store';
import { SafeTouchable } from '@/ui/buttons';
import { UserPlusIcon, XIcon } from '@/ui/icons';
import { AvoidKeyboard } from '@/ui/layout';
import { BottomSheet, ModalKit } from '@/ui/modals';
import { useTheme } from '@/ui/theme';
import { PlayerList } from './PlayerList';

interface PlayersModalProps {
  visible: boolean;
  onClose: () => void;
  /** Gets an existing opponent or a new one, who is named after that. */
  onSelect: (playerId: string) => void;
}

export function PlayersModal({ visible, onClose, onSelect }: PlayersModalProps) {
  const { general, colors } = useTheme();
  const { height } = useWindowDimensions();
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();

  const choose = ({ id }: Player) => onSelect(id);
  const add = () => {
    const playerId = sources.newId();
    dispatch(createPlayer(playerId));
    onSelect(playerId);
    // The sheet that closes would take the focus from the name.
    afterTransition(() => navigation.navigate('Player', { playerId, isNewPlayer: true }));
  };
  return (
    <BottomSheet visible={visible} onClose={onClose} backdropOpacity={0.5}>
      <AvoidKeyboard style={styles.whole}>
        <ModalKit.Container landscape style={{ height: height * 0.9 }}>
          <View style={styles.header}>
            <SafeTouchable accessibilityLabel={t('Common.close')} hitSlop={12} onPress={onClose}>
              <XIcon size={24} color={general.textColor} />
            </SafeTouchable>
            <ModalKit.Title>Players</ModalKit.Title>
            <SafeTouchable accessibilityLabel={say('Add player')} hitSlop={12} onPress={add}>
              <UserPlusIcon size={24} color={colors.purple} />
            </SafeTouchable>
          </View>
          <PlayerList onSelect={choose} />
        </ModalKit.Container>
      </AvoidKeyboard>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  whole: { flexShrink: 1 },
  header: { width: '100%', flexDirection: 'row', justifyContent: 'space-between', marginBottom: 16 },
});

import { useState } from 'react';
import { View } from 'react-native';
import type { SessionKind } from '@/domain/session/types';
import { t } from '@/i18n';
import { afterTransition, useHomeNavigation } from '@/navigation';
import { getDisableSessionLiveOrPastDialog, setDisableSessionLiveOrPastDialog } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { SafeTouchable, Touchable } from '@/ui/buttons';
import { CheckIcon, Icon, type IconName } from '@/ui/icons';
import { Dialog } from '@/ui/modals';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

/** "Unknown" leaves the choice to the next screen. */
export type TypeToStart = SessionKind | 'Unknown';

const labels: Record<TypeToStart, string> = {
  Cashgame: 'Cash game',
  Tournament: 'Tournament',
  Unknown: 'Session',
};

interface SessionLiveOrPastDialogProps {
  /** Without one the dialog is hidden. */
  type: TypeToStart | undefined;
  onClose: () => void;
}

/** Asks whether the session is about to be played or was played already. */
export function SessionLiveOrPastDialog({ type, onClose }: SessionLiveOrPastDialogProps) {
  const styles = useStyles();
  const { successColor } = useTheme().general;
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const isSkipped = useAppSelector(getDisableSessionLiveOrPastDialog);
  // While the dialog closes, its texts stay.
  const [shownType, setShownType] = useState<TypeToStart>('Unknown');
  if (type && type !== shownType) setShownType(type);

  const create = (completed: boolean) => {
    if (!type) return;
    onClose();
    const params = type === 'Unknown' ? { completed } : { type, completed };
    afterTransition(() => navigation.navigate('CreateSession', params));
  };

  return (
    <Dialog visible={Boolean(type)} label={t('HomeScreen.newSession')} onDialogClose={onClose} withoutClose>
      <Dialog.Content style={styles.content}>
        <View style={styles.tiles}>
          <Tile icon="PlayDuotone" title="Start New" type={shownType} onPress={() => create(false)} />
          <Tile icon="HistoryDuotone" title="Add Completed" type={shownType} onPress={() => create(true)} />
        </View>
        <Touchable
          accessibilityRole="checkbox"
          aria-checked={isSkipped}
          hitSlop={8}
          style={styles.skip}
          onPress={() => dispatch(setDisableSessionLiveOrPastDialog(!isSkipped))}
        >
          <Text small color="general.textColorLight">
            Don't ask again
          </Text>
          {isSkipped && <CheckIcon size={16} weight="bold" color={successColor} />}
        </Touchable>
      </Dialog.Content>
    </Dialog>
  );
}

interface TileProps {
  icon: IconName;
  title: string;
  type: TypeToStart;
  onPress: () => void;
}

function Tile({ icon, title, type, onPress }: TileProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <SafeTouchable accessibilityLabel={`${title} ${labels[type]}`} style={styles.tile} onPress={onPress}>
      <Icon name={icon} size={40} color={theme.purpleText} />
      <View>
        <Text medium maxFontSizeMultiplier={1.5} style={styles.centred}>
          {title}
        </Text>
        <Text medium maxFontSizeMultiplier={1.5} style={styles.centred}>
          {labels[type]}
        </Text>
      </View>
    </SafeTouchable>
  );
}

const useStyles = makeStyles((theme) => ({
  content: { gap: 16, paddingHorizontal: 16 },
  tiles: { flexDirection: 'row', gap: 12 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 12,
    paddingVertical: 24,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: theme.home.liveOrPastDialog.button,
  },
  centred: { textAlign: 'center' },
  skip: {
    alignSelf: 'center',
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
}));

import { useRef } from 'react';
import { View } from 'react-native';
import { AppMark, type Picture, UsersIcon } from '@/ui/icons';
import { Dialog, SheetTitle } from '@/ui/modals';
import { PressCard } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

interface FollowerOrManualDialogProps {
  visible: boolean;
  onDialogClose: () => void;
  onFollowerPress: () => void;
  onManualPress: () => void;
}

/** Asks whether a new staker uses the app. The answer is acted on once the sheet has gone. */
export function FollowerOrManualDialog({ visible, onDialogClose, ...props }: FollowerOrManualDialogProps) {
  const styles = useStyles();
  const next = useRef<() => void>(undefined);
  const choose = (act: () => void) => () => {
    next.current = act;
    onDialogClose();
  };
  const actOnChoice = () => {
    next.current?.();
    next.current = undefined;
  };
  return (
    <Dialog visible={visible} onDialogClose={onDialogClose} onModalHide={actOnChoice}>
      <Dialog.Header style={styles.header}>
        <SheetTitle bold>Add staker</SheetTitle>
      </Dialog.Header>
      <Dialog.Content style={styles.choices}>
        <Choice
          Icon={UsersIcon}
          title="Non-Stackory User"
          text="You can still generate a breakdown report after playing the package and send it to them."
          onPress={choose(props.onManualPress)}
        />
        <Choice
          Icon={AppMark}
          title="Stackory User"
          text="Search for any user. You can share live updates and send a profit/loss breakdown of their stake after playing."
          hint="(RECOMMENDED)"
          onPress={choose(props.onFollowerPress)}
        />
      </Dialog.Content>
    </Dialog>
  );
}

interface ChoiceProps {
  Icon: Picture;
  title: string;
  text: string;
  hint?: string;
  onPress: () => void;
}

function Choice({ Icon, title, text, hint, onPress }: ChoiceProps) {
  const styles = useStyles();
  const { purpleText } = useTheme();
  return (
    <PressCard style={styles.choice} onPress={onPress}>
      <View style={styles.picture}>
        <Icon size={32} color={purpleText} />
      </View>
      <View style={styles.texts}>
        <Text medium>{title}</Text>
        <Text small color="general.textColorLight">
          {text}
        </Text>
        {hint && (
          <Text mini bold>
            {hint}
          </Text>
        )}
      </View>
    </PressCard>
  );
}

const useStyles = makeStyles((theme) => ({
  header: { paddingHorizontal: 16 },
  choices: { gap: 12, paddingTop: 16, paddingHorizontal: 16 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  picture: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.cards.backgroundDark,
  },
  texts: { flex: 1, gap: 4 },
}));

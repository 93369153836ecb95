/*
 * Shows a hint about the plus button until a flag in the settings is set. Hide dispatches that
 * flag, and the selector then makes the component render nothing. The flag has to live in the
 * store, because the chat input unmounts the tip whenever its options are open.
 */
import { View } from 'react-native';
import { getHideShareTip, setHideShareTip } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Touchable } from '@/ui/buttons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

/** Shown until the player has had enough of it. */
export function ShareTip() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The selector runs on every render, so the order of hooks stays the same. Another hook must go
  // above this return, not below it.
  if (useAppSelector(getHideShareTip)) return null;
  return (
    <View style={styles.frame}>
      <View style={styles.tip}>
        <Text style={styles.fill}>
          <Text medium>Did you know?</Text>{' '}
          <Text small color="general.textColorLight">
            You can share hands and staking packages with the plus button.
          </Text>
        </Text>
        <Touchable accessibilityRole="button" hitSlop={12} onPress={() => dispatch(setHideShareTip(true))}>
          <Text small medium color="purpleText">
            Hide
          </Text>
        </Touchable>
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  frame: { paddingHorizontal: 12, paddingTop: 12, backgroundColor: theme.chat.utilityBackground },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.chat.inputBackground,
  },
  fill: { flex: 1 },
}));

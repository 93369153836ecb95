import { View } from 'react-native';
import {
  getHideButtonDragTip,
  getHideLongPressPlayerFold,
  setHideButtonDragTip,
  setHideLongPressPlayerFold,
} from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

/** What the table can do beyond presses, until the player has read it. */
export function SeatTips({ hasPlacedButton }: { hasPlacedButton: boolean }) {
  const dispatch = useAppDispatch();
  const knowsFolding = useAppSelector(getHideLongPressPlayerFold);
  const knowsDragging = useAppSelector(getHideButtonDragTip);
  return (
    <>
      {!knowsFolding && (
        <Tip
          text="You can long press on a player to fold all earlier positions and put the action on them."
          onHide={() => dispatch(setHideLongPressPlayerFold(true))}
        />
      )}
      {hasPlacedButton && !knowsDragging && (
        <Tip
          text="You can drag the button on another player to move it."
          onHide={() => dispatch(setHideButtonDragTip(true))}
        />
      )}
    </>
  );
}

function Tip({ text, onHide }: { text: string; onHide: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.tip}>
      <Text mini bold>
        Did you know?
      </Text>
      <Text mini>
        {text}{' '}
        <Text mini bold color="purpleText" accessibilityRole="button" onPress={onHide}>
          Hide
        </Text>
      </Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  tip: { padding: 10, gap: 2, borderRadius: 8, backgroundColor: theme.cards.background },
}));

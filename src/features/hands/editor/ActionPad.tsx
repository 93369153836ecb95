import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getNextStep } from '@/domain/hand';
import type { HandAction, HandHistory, Position } from '@/domain/hand/types';
import { Button, ButtonRow } from '@/ui/buttons';
import { Text } from '@/ui/text';

interface ActionPadProps {
  /** The hand up to the moment at which the next action is entered. */
  history: HandHistory;
  onAction: (action: HandAction) => void;
  /** Asks for an amount; never answers when the player thinks better of it. */
  onGetSizing: () => Promise<number | undefined>;
  /** Asks for the cards of a seat that shows them. */
  onSetCardsForPosition: (position: Position) => Promise<void>;
  onUndo: () => void;
  onSave: () => void;
}

/** What the player whose turn it is can do, or the dealer. */
export function ActionPad({ history, onAction, onUndo, onSave, ...asks }: ActionPadProps) {
  const step = getNextStep(history);

  if (step.kind === 'over') {
    return (
      <Titled title="Hand is Over">
        <Press text="Undo" onPress={onUndo} />
        <Button text="Save" onPress={onSave} />
      </Titled>
    );
  }
  if (step.kind === 'dealer') {
    return (
      <Titled title={step.next.type}>
        <Press text="→" name={`Deal ${step.next.type.toLowerCase()}`} onPress={() => onAction(step.next)} />
      </Titled>
    );
  }

  const { position } = step;
  if (step.kind === 'showdown') {
    const show = async () => {
      if (!history.seatInfo[position]?.cards) await asks.onSetCardsForPosition(position);
      onAction({ type: 'SHOW', position });
    };
    return (
      <View style={styles.pad}>
        <ButtonRow>
          <Press text="Muck" onPress={() => onAction({ type: 'MUCK', position })} />
          <Press text="Show" onPress={show} />
        </ButtonRow>
      </View>
    );
  }

  const bet = async (type: 'BET' | 'RAISE' | 'ALLIN') => {
    const amount = await asks.onGetSizing();
    if (amount && amount > 0) onAction({ type, position, amount });
  };
  return (
    <View style={styles.pad}>
      <ButtonRow>
        <Press text="Fold" onPress={() => onAction({ type: 'FOLD', position })} />
        <Press text={step.canCheck ? 'Check' : 'Call'} onPress={() => onAction(step.stay)} />
      </ButtonRow>
      <ButtonRow>
        <Press
          text={step.isRaise ? 'Raise' : 'Bet'}
          onPress={() => void bet(step.isRaise ? 'RAISE' : 'BET')}
        />
        <Press text="All-in for..." onPress={() => void bet('ALLIN')} />
      </ButtonRow>
    </View>
  );
}

const Press = ({ name, ...props }: { text: string; name?: string; onPress: () => void }) => (
  <Button type="secondaryLight" accessibilityLabel={name} {...props} />
);

const Titled = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.pad}>
    <View style={styles.title}>
      <Text bold accessibilityRole="header">
        {title}
      </Text>
    </View>
    <ButtonRow>{children}</ButtonRow>
  </View>
);

const ROW = 44;
const GAP = 8;
const styles = StyleSheet.create({
  // Always as high as two rows, so that nothing above it moves.
  pad: { width: '100%', height: 2 * ROW + GAP, gap: GAP },
  title: { height: ROW, alignItems: 'center', justifyContent: 'center' },
});

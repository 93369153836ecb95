import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Button, ButtonRow } from '@/ui/buttons';
import { CheckIcon } from '@/ui/icons';
import { showAmount, useAmountState } from '@/ui/inputs';
import { AvoidKeyboard } from '@/ui/layout';
import { BottomSheet, CloseIconWrapper, ModalKit } from '@/ui/modals';

type Answer = (amount: number | undefined) => void;

export interface BetSizeInputHandle {
  /** Never answers when the player thinks better of it. */
  getSizing: () => Promise<number | undefined>;
}

/** Asks for an amount. */
export function BetSizeInput({ ref }: { ref: Ref<BetSizeInputHandle> }) {
  const answer = useRef<Answer>(undefined);
  const [visible, setVisible] = useState(false);
  const [showing, setShowing] = useState(0);
  useImperativeHandle(ref, () => ({
    getSizing: () =>
      new Promise((resolve) => {
        answer.current = resolve;
        setShowing((last) => last + 1);
        setVisible(true);
      }),
  }));
  const close = () => {
    answer.current = undefined;
    setVisible(false);
  };
  const confirm: Answer = (amount) => {
    answer.current?.(amount);
    close();
  };
  return (
    <BottomSheet visible={visible} showing={showing} onClose={close} backdropOpacity={0.5}>
      <AvoidKeyboard>
        <SizingPanel key={showing} onConfirm={confirm} onClose={close} />
      </AvoidKeyboard>
    </BottomSheet>
  );
}

function SizingPanel({ onConfirm, onClose }: { onConfirm: Answer; onClose: () => void }) {
  const [text, amount, setText] = useAmountState();
  const multiply = (factor: number) => {
    const product = (amount ?? 0) * factor;
    // From there on numbers are written with an exponent, which would be read as a small amount.
    if (product && product < 1e21) setText(showAmount(product));
  };
  return (
    <ModalKit.Container>
      <View style={styles.header}>
        <ModalKit.Title style={styles.title}>Set Sizing</ModalKit.Title>
        <CloseIconWrapper accessibilityLabel={t('Common.close')} onPress={onClose} />
      </View>
      <View style={styles.row}>
        <ModalKit.Inputbox
          accessibilityLabel={say('Sizing')}
          placeholder="Enter sizing..."
          autoFocus
          keyboardType="decimal-pad"
          returnKeyType="done"
          value={text}
          onChangeText={setText}
          onSubmitEditing={() => onConfirm(amount)}
          style={styles.field}
        />
        <Button
          noFullWidth
          accessibilityLabel={t('Common.confirm')}
          Icon={CheckIcon}
          onPress={() => onConfirm(amount)}
        />
      </View>
      <ButtonRow>
        <Button small type="secondary" text="x1,000" onPress={() => multiply(1000)} />
        <Button small type="secondary" text="x1,000,000" onPress={() => multiply(1_000_000)} />
      </ButtonRow>
    </ModalKit.Container>
  );
}

const styles = StyleSheet.create({
  header: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, paddingLeft: 32 },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { flex: 1, minWidth: 0 },
});

import { View } from 'react-native';
import { t } from '@/i18n';
import { SafeTouchable } from '@/ui/buttons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

interface StackOptionProps {
  /** Whether the chips were in the stack. */
  value: boolean;
  onChange: (isFromStack: boolean) => void;
}

/** Chips from the stack are missing at the cash-out already, so that they are no new cost. */
export function StackOption({ value, onChange }: StackOptionProps) {
  const styles = useStyles();
  const options: [isFromStack: boolean, name: string][] = [
    [false, t('SessionScreen.paidWithCash')],
    [true, t('SessionScreen.paidFromStack')],
  ];
  return (
    <View style={styles.all}>
      <View accessibilityRole="radiogroup" style={styles.bar}>
        {options.map(([isFromStack, name]) => {
          const isSelected = isFromStack === value;
          return (
            <SafeTouchable
              key={name}
              accessibilityRole="radio"
              aria-checked={isSelected}
              onPress={() => onChange(isFromStack)}
              style={[styles.option, isSelected && styles.selected]}
            >
              <Text
                small
                medium={isSelected}
                color={isSelected ? 'colors.white' : 'expenses.text.default'}
                style={styles.centred}
              >
                {name}
              </Text>
            </SafeTouchable>
          );
        })}
      </View>
      <Text mini color="general.textColorLight" style={styles.centred}>
        {t('SessionScreen.paidFromStackHint')}
      </Text>
    </View>
  );
}

const useStyles = makeStyles(({ expenses }) => ({
  all: { gap: 8 },
  bar: { flexDirection: 'row', padding: 4, borderRadius: 12, backgroundColor: expenses.background },
  option: { flex: 1, justifyContent: 'center', paddingVertical: 10, paddingHorizontal: 4, borderRadius: 9 },
  selected: { backgroundColor: expenses.selectedOption },
  centred: { textAlign: 'center' },
}));

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { calculateICM, type DealRow } from '@/domain/icm';
import { updateAtIndex } from '@/domain/lists';
import { t } from '@/i18n';
import { Button, ButtonRow } from '@/ui/buttons';
import { NumberInput } from '@/ui/inputs';
import { ScreenWithHeader } from '@/ui/screens';
import { Text } from '@/ui/text';

/** With more rows the figures wait for a press. */
const mostLive = 7;

const example: DealRow[] = [
  { stack: 5000, payout: 50 },
  { stack: 3000, payout: 30 },
  { stack: 2000, payout: 20 },
];

/** Splits the prizes of a final table by chips. */
export function DealCalculator() {
  const [rows, setRows] = useState(example);
  const [results, setResults] = useState(() => calculateICM(example));
  const isLive = rows.length <= mostLive;

  const change = (next: DealRow[]) => {
    setRows(next);
    if (next.length <= mostLive) setResults(calculateICM(next));
  };
  const updatePlayer = (at: number, changes: Partial<DealRow>) =>
    change(updateAtIndex(rows, at, (row) => ({ ...row, ...changes })));
  return (
    <ScreenWithHeader
      title={t('ToolsScreen.dealCalculatorTitle')}
      subtitle={t('ToolsScreen.dealCalculatorSubtitle')}
      style={styles.screen}
      testID="DealCalculator"
    >
      <View style={styles.row}>
        {[t('ToolsScreen.stack'), t('ToolsScreen.payout'), t('ToolsScreen.icm')].map((title) => (
          <Text
            key={title}
            bold
            numberOfLines={1}
            adjustsFontSizeToFit
            maxFontSizeMultiplier={1.3}
            style={styles.cell}
          >
            {title}
          </Text>
        ))}
      </View>
      {rows.map((row, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is the prize of its place.
        <View key={at} style={styles.row}>
          <Amount
            name={t('ToolsScreen.stack')}
            place={at + 1}
            value={row.stack}
            onChange={(stack) => updatePlayer(at, { stack })}
          />
          <Amount
            name={t('ToolsScreen.payout')}
            place={at + 1}
            value={row.payout}
            onChange={(payout) => updatePlayer(at, { payout })}
          />
          <Text
            medium
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.5}
            maxFontSizeMultiplier={1.3}
            style={styles.cell}
          >
            {results[at]?.icm.toFixed(2) ?? '0'}
          </Text>
        </View>
      ))}
      <ButtonRow>
        <Button
          type="secondary"
          text={t('ToolsScreen.addPlayer')}
          onPress={() => change([...rows, { stack: 0, payout: 0 }])}
        />
        <Button
          type="secondary"
          text={t('ToolsScreen.removePlayer')}
          onPress={() => change(rows.slice(0, -1))}
        />
      </ButtonRow>
      {!isLive && (
        <Button
          text={t('ToolsScreen.dealCalculatorCalculate')}
          onPress={() => setResults(calculateICM(rows))}
        />
      )}
    </ScreenWithHeader>
  );
}

interface AmountProps {
  name: string;
  place: number;
  value: number;
  onChange: (value: number) => void;
}

const Amount = ({ name, place, value, onChange }: AmountProps) => (
  <View style={styles.cell}>
    <NumberInput
      accessibilityLabel={`${name} ${place}`}
      placeholder={name}
      // Chips of a final table take up the whole field.
      maxFontSizeMultiplier={1}
      clearOnFocus
      value={value}
      onChangeValue={onChange}
      onClear={() => onChange(0)}
    />
  </View>
);

const styles = StyleSheet.create({
  screen: { gap: 12 },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  cell: { flex: 1, minWidth: 0 },
});

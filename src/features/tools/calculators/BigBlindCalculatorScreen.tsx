import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useTrackingEvent } from '@/platform/analytics';
import { Card, Statistic } from '@/ui/cards';
import { amountOf } from '@/ui/inputs';
import { Row } from '@/ui/layout';
import { ScreenWithHeader } from '@/ui/screens';
import { Text } from '@/ui/text';
import { LegacyNumberInput } from './LegacyNumberInput';

const example = { buyin: '200', sb: '1', bb: '2', ante: '0', size: '9' };

/** How long a stack lasts. */
export function BigBlindCalculatorScreen() {
  useTrackingEvent('OPEN_BB_CALCULATOR');
  const [typed, setTyped] = useState(example);
  const numberIn = (label: keyof typeof example) => amountOf(typed[label]) ?? 0;
  const stack = numberIn('buyin');
  const bigBlind = numberIn('bb');
  const orbit = numberIn('sb') + bigBlind + numberIn('ante') * numberIn('size');

  const line = (label: keyof typeof example, name: string, prefix?: string) => (
    <LegacyNumberInput
      label={label}
      name={name}
      prefix={prefix}
      text={typed[label]}
      onUpdate={(text) => setTyped((all) => ({ ...all, [label]: text }))}
    />
  );
  return (
    <ScreenWithHeader
      title={t('ToolsScreen.bigBlindCalculator')}
      subtitle={t('ToolsScreen.bigBlindCalculatorSubtitle')}
      style={styles.screen}
      testID="BigBlindCalculatorScreen"
    >
      <Card style={styles.card}>
        <Text small color="general.textColorLight">
          {t('ToolsScreen.stackInfo')}
        </Text>
        {line('buyin', say('Chip stack'), '$')}
        {line('sb', say('Small blind'), '$')}
        {line('bb', say('Big blind'), '$')}
        {line('ante', say('Ante'), '$')}
        {line('size', t('Common.tablesize'))}
      </Card>
      <Row style={styles.results}>
        <Statistic label="BBs" value={bigBlind ? String(Math.round(stack / bigBlind)) : '-'} />
        <Statistic label="M-value" value={orbit ? (stack / orbit).toFixed(1) : '-'} />
      </Row>
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  screen: { gap: 12 },
  card: { width: '100%', padding: 16, gap: 4 },
  results: { gap: 12 },
});

import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FoundSessions } from '@/domain/imports';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { getCopiedText } from '@/platform/clipboard';
import { log } from '@/platform/log';
import { useAppDispatch } from '@/state/store';
import { Button } from '@/ui/buttons';
import { LoadingStateModal } from '@/ui/modals';
import { ScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { addFoundSessions } from './addImport';

interface CopiedTextScreenProps {
  /** Of the app that the text comes from. */
  name: string;
  steps: string[];
  parse: (text: string) => FoundSessions;
  /** What events call it. */
  event: string;
  texts: Record<'button' | 'loadingTitle' | 'loadingText' | 'empty' | 'success' | 'unreadable', string>;
  /** Stands above the button. */
  children?: ReactNode;
  testID: string;
}

/** Until the notice has come up: the work would hold it. */
const untilShown = 750;

/** Brings the sessions along that the player copied from another app. */
export function CopiedTextScreen({ name, steps, parse, event, texts, ...props }: CopiedTextScreenProps) {
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const [isImporting, setImporting] = useState(false);
  const [outcome, setOutcome] = useState('');

  const importText = (text: string): string => {
    if (!text.trim()) {
      track(`IMPORT_FROM_${event}_NOTHING`);
      return texts.empty;
    }
    const found = parse(text);
    if (!found.sessions.length) throw new Error('Nothing was recognised');
    dispatch(addFoundSessions(found));
    track(`IMPORT_FROM_${event}_SUCCESS`);
    const { sessionsFailed } = found;
    return sessionsFailed
      ? `Failed to parse ${sessionsFailed} sessions. All others were imported successfully.`
      : texts.success;
  };
  const start = () => {
    track(`START_IMPORT_FROM_${event}`);
    setOutcome('');
    setImporting(true);
  };
  const run = useEffectEvent(async () => {
    const text = await getCopiedText().catch(() => undefined);
    try {
      setOutcome(text === undefined ? 'Your clipboard could not be read.' : importText(text));
    } catch {
      // The failure's text may quote what was copied.
      log.warn('A copied text could not be imported', event);
      track(`IMPORT_FROM_${event}_FAILED`);
      setOutcome(texts.unreadable);
    }
    setImporting(false);
  });
  useEffect(() => {
    if (!isImporting) return;
    const timer = setTimeout(run, untilShown);
    return () => clearTimeout(timer);
  }, [isImporting]);

  return (
    <ScreenContainer white withBackButton onClose={navigation.goBack} testID={props.testID}>
      <ScreenTitle>{name}</ScreenTitle>
      <ScreenBody>
        <Steps steps={steps} />
        {props.children}
        <Button type="secondary" text={texts.button} onPress={start} />
        <Text
          small
          numberOfLines={10}
          color="general.textColorLight"
          accessibilityLiveRegion="polite"
          style={styles.outcome}
        >
          {outcome}
        </Text>
      </ScreenBody>
      <LoadingStateModal visible={isImporting} title={texts.loadingTitle} text={texts.loadingText} />
    </ScreenContainer>
  );
}

const Steps = ({ steps }: { steps: string[] }) => (
  <View style={styles.steps}>
    {steps.map((step, place) => (
      <View key={step} style={styles.step}>
        <Text bold XL style={styles.number}>
          {place + 1}
        </Text>
        <Text small style={styles.text}>
          {step}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  steps: { width: '100%', gap: 20, marginBottom: 24 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  number: { width: 32, textAlign: 'center' },
  text: { flex: 1 },
  outcome: { marginTop: 16, textAlign: 'center' },
});

import { FlashList } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { ImportResult } from '@/domain/imports';
import { orderByStart } from '@/domain/session';
import { t } from '@/i18n';
import { type ScreenProps, useOpenInTab } from '@/navigation';
import { track } from '@/platform/analytics';
import { pickFile } from '@/platform/files';
import { log } from '@/platform/log';
import { useAppDispatch } from '@/state/store';
import { Button, ButtonRow, hapticSuccess, useOneAtATime } from '@/ui/buttons';
import { openLink } from '@/ui/device';
import { UploadSimpleIcon } from '@/ui/icons';
import { useScreenBottomInset } from '@/ui/layout';
import { FullScreenLoader, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { JoinDiscordButton, joinDiscord } from '@/ui/sections';
import { ErrorText, Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { showToast } from '@/ui/toast';
import { SessionCard } from '@/views/session';
import { addImport } from './addImport';
import { type ImportParser, parsers } from './sources';

/** Until the loader is drawn: the work holds everything up. */
const untilDrawn = 100;

/** What phones and browsers take a CSV file for. */
const csvTypes = [
  'text/csv',
  'text/comma-separated-values',
  'text/tab-separated-values',
  'text/plain',
  'application/csv',
  'application/octet-stream',
  'application/vnd.ms-excel',
];

/** Brings the sessions of another app's file along, once the player has seen what was found. */
export function DataImportScreen({ route, navigation }: ScreenProps<'DataImportScreen'>) {
  const styles = useStyles();
  const parser = parsers[route.params.source];
  const { found, sessionsFailed, error, isReading, choose } = useFile(parser);
  const { isImporting, start } = useImport(found);
  return (
    <>
      <ScreenContainer white withBackButton onClose={navigation.goBack} testID="DataImportScreen">
        <ScreenTitle style={styles.title}>{parser.name} Import</ScreenTitle>
        {!found && <UploadPanel helpLink={parser.helpLink} onChoose={choose} />}
        {sessionsFailed > 0 && <Failure title={`Failed to parse ${sessionsFailed} sessions.`} />}
        {error && <Failure title="Something went wrong while reading the file." details={error} />}
        {found && <Preview found={found} onAdd={start} onCancel={navigation.goBack} />}
      </ScreenContainer>
      {(isReading || isImporting) && <FullScreenLoader label={t('ImportDataCTA.importingData')} />}
    </>
  );
}

function useFile({ parse, event }: ImportParser) {
  const [found, setFound] = useState<ImportResult>();
  const [sessionsFailed, setSessionsFailed] = useState(0);
  const [error, setError] = useState<string>();
  const [isReading, setReading] = useState(false);
  const oneAtATime = useOneAtATime();

  const read = (text: string) => {
    track(`START_IMPORT_FROM_${event}`);
    try {
      const result = parse(text.trim());
      track(`IMPORT_FROM_${event}_SUCCESS`);
      return result;
    } catch (failure) {
      track(`IMPORT_FROM_${event}_FAILED`);
      throw failure;
    }
  };
  const choose = oneAtATime(async () => {
    setSessionsFailed(0);
    setError(undefined);
    try {
      await pickFile(csvTypes, async (file) => {
        setReading(true);
        await new Promise((drawn) => setTimeout(drawn, untilDrawn));
        const result = read(await file.text());
        const sessions = orderByStart(result.sessions);
        setSessionsFailed(result.sessionsFailed);
        if (sessions.length) setFound({ ...result, sessions });
        else if (!result.sessionsFailed) setError('There are no sessions in it.');
      });
    } catch (failure) {
      // Its text quotes the player's file.
      log.warn('A file could not be imported', event);
      setError(String(failure));
    }
    setReading(false);
  });
  return { found, sessionsFailed, error, isReading, choose };
}

function useImport(found: ImportResult | undefined) {
  const dispatch = useAppDispatch();
  const openInTab = useOpenInTab();
  const [step, setStep] = useState<'importing' | 'done'>();

  const next = useEffectEvent(() => {
    if (step === 'importing' && found) {
      try {
        dispatch(addImport(found));
        setStep('done');
      } catch (error) {
        log.error('An import failed', error);
        showToast({ type: 'error', message: t('ImportDataCTA.somethingWentWrong') });
        setStep(undefined);
      }
    } else {
      hapticSuccess();
      openInTab('Home', undefined);
    }
  });
  useEffect(() => {
    if (!step) return;
    const timer = setTimeout(next, untilDrawn);
    return () => clearTimeout(timer);
  }, [step]);

  return { isImporting: step !== undefined, start: () => setStep('importing') };
}

function UploadPanel({ helpLink, onChoose }: { helpLink?: string; onChoose: () => void }) {
  const styles = useStyles();
  const { general } = useTheme();
  return (
    <View style={styles.panel}>
      <UploadSimpleIcon size={40} color={general.textColorLight} />
      <Text medium>Upload CSV</Text>
      <Text small color="general.textColorLight" style={styles.centred}>
        Select your CSV file to import your data.
      </Text>
      <ButtonRow style={styles.buttons}>
        {helpLink && <Button type="secondary" text="Help" onPress={() => openLink(helpLink)} />}
        <Button text="Choose File" onPress={onChoose} />
      </ButtonRow>
    </View>
  );
}

function Failure({ title, details }: { title: string; details?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.failure}>
      <Text accessibilityLiveRegion="polite" style={styles.centred}>
        {title}
      </Text>
      <ErrorText small numberOfLines={6} style={styles.centred}>
        {details}
      </ErrorText>
      <JoinDiscordButton />
    </View>
  );
}

interface PreviewProps {
  found: ImportResult;
  onAdd: () => void;
  onCancel: () => void;
}

function Preview({ found: { sessions }, onAdd, onCancel }: PreviewProps) {
  const styles = useStyles();
  const paddingBottom = useScreenBottomInset();
  return (
    <>
      <FlashList
        style={styles.list}
        showsVerticalScrollIndicator={false}
        data={sessions}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <SessionCard session={item} clickable={false} style={styles.card} />}
      />
      <View style={[styles.footer, { paddingBottom }]}>
        <Button text={t('Settings.addXSessions', { count: sessions.length })} onPress={onAdd} />
        <ButtonRow>
          <Button type="secondary" text={t('Settings.help')} onPress={joinDiscord} />
          <Button type="secondary" text={t('Common.cancel')} onPress={onCancel} />
        </ButtonRow>
      </View>
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  title: { marginBottom: 16 },
  centred: { textAlign: 'center' },
  panel: {
    width: '100%',
    alignItems: 'center',
    gap: 8,
    padding: 20,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.card.border,
  },
  buttons: { marginTop: 8 },
  failure: { width: '100%', alignItems: 'center', gap: 8, paddingVertical: 16 },
  list: { flex: 1, width: '100%' },
  card: { marginBottom: 8 },
  footer: { width: '100%', gap: 8, paddingTop: 12 },
}));

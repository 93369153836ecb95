import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { awaitRecords } from '@/api/sync';
import { t } from '@/i18n';
import { afterTransition, type ScreenProps } from '@/navigation';
import { log } from '@/platform/log';
import { Button } from '@/ui/buttons';
import { useLoginConfirm } from '@/ui/modals';
import { SettingsPage } from '@/ui/settings';
import { Text } from '@/ui/text';
import { shareMessage } from '@/ui/toast';
import { exportStatetoCSV, uploadCsvExport } from './exportSessions';
import { ProgressCircle } from './ProgressCircle';

const needsAccount = 'You need to be signed in to export your sessions.';

/** Mails take the title for their subject. */
const share = (link: string) =>
  void shareMessage(link, t('FinishCSVExportScreen.dialogSubject'), t('FinishCSVExportScreen.dialogTitle'));

/** Puts the player's sessions where their link can be shared, and shares it. */
export function FinishCSVExportScreen({ route, navigation }: ScreenProps<'FinishCSVExport'>) {
  const { user, initializing } = useAuthContext();
  const { showLoginConfirm } = useLoginConfirm();
  const userId = user?.uid;
  const { progress, link, error } = useUpload(userId, route.params);

  const isSignedOut = !userId && !initializing;
  useEffect(() => {
    if (isSignedOut) return afterTransition(() => showLoginConfirm({ text: needsAccount }));
  }, [isSignedOut, showLoginConfirm]);

  const problem = isSignedOut ? needsAccount : error && `${t('FinishCSVExportScreen.uploadError')} ${error}`;
  return (
    <SettingsPage title={t('Settings.csvExportTitle')} testID="FinishCSVExportScreen">
      <View style={styles.content}>
        {problem ? (
          <>
            <Text style={styles.centred}>{problem}</Text>
            <Button
              text={t('FinishCSVExportScreen.back')}
              onPress={() => navigation.dispatch(StackActions.popToTop())}
            />
          </>
        ) : link ? (
          <>
            <Text style={styles.centred}>{t('FinishCSVExportScreen.generatedDownloadLink')}</Text>
            <Button type="secondary" text={t('FinishCSVExportScreen.shareUrl')} onPress={() => share(link)} />
          </>
        ) : (
          <ProgressCircle progress={progress} />
        )}
      </View>
    </SettingsPage>
  );
}

/** Begins once there is an account to keep the file in. */
function useUpload(userId: string | undefined, params: ScreenProps<'FinishCSVExport'>['route']['params']) {
  const [progress, setProgress] = useState(0);
  const [link, setLink] = useState<string>();
  const [error, setError] = useState<string>();

  const start = useEffectEvent(async (uid: string) => {
    const fail = (problem: unknown) => {
      log.warn('The sessions were not exported', problem);
      setError(problem instanceof Error ? problem.message : String(problem));
    };
    try {
      await awaitRecords();
      uploadCsvExport(uid, exportStatetoCSV(params.columns, params.timespan), {
        onProgressUpdate: setProgress,
        onError: fail,
        onReady: setLink,
      });
    } catch (problem) {
      fail(problem);
    }
  });
  useEffect(() => {
    // The years of some players take a while to write: not while the screen still moves.
    if (userId) return afterTransition(() => void start(userId));
  }, [userId]);
  useEffect(() => {
    if (link) share(link);
  }, [link]);
  return { progress, link, error };
}

const styles = StyleSheet.create({
  content: { width: '100%', alignItems: 'center', gap: 24, paddingTop: 48 },
  centred: { textAlign: 'center' },
});

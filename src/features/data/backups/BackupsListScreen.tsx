import { useEffect, useEffectEvent, useState } from 'react';
import { useAuthContext } from '@/api/auth';
import { type BackupEntry, createBackup, getBackups, getNextAutoBackupDate } from '@/api/backups';
import { awaitRecords } from '@/api/sync';
import { t } from '@/i18n';
import { afterTransition, useSettingsStackNavigation } from '@/navigation';
import { log } from '@/platform/log';
import { isAutomaticBackupsEnabled, setAutomaticBackups } from '@/state/settings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useRetryEffect } from '@/state/useRetryEffect';
import { Button, hapticSuccess } from '@/ui/buttons';
import { ErrorState } from '@/ui/cards';
import { ClockCounterClockwiseIcon, FilesIcon } from '@/ui/icons';
import { SettingsItem, SettingsLoadingItem, SettingsSection } from '@/ui/rows';
import { FullScreenLoader, useKeyboardAwareScrollToTop } from '@/ui/screens';
import { Choice, SettingsPage } from '@/ui/settings';
import { SettingsProfileItem } from '@/views/user';
import { formatBackupDate, formatCounts } from './format';
import { useAsync } from './useAsync';
import { useBackupActionScheet } from './useBackupActionScheet';

export function BackupsListScreen() {
  const userId = useAuthContext().user?.uid;
  // Each account has its own, and what is under way for one shows nothing to the next.
  return userId ? <Backups key={userId} userId={userId} /> : <SignedOut />;
}

function SignedOut() {
  const navigation = useSettingsStackNavigation();
  return (
    <SettingsPage title="Backups" testID="BackupsListScreen">
      <Button text="Sign in" onPress={() => navigation.navigate('LoginScreen')} />
    </SettingsPage>
  );
}

function Backups({ userId }: { userId: string }) {
  const { ref, scrollToTop } = useKeyboardAwareScrollToTop();
  const [backups, { error, run }] = useAsync(getBackups);
  const refresh = () => run(userId);
  const { showActionSheetForBackup, isDeleting, isRestoring } = useBackupActionScheet({
    userId,
    scrollToTop,
    refresh,
  });
  const load = useEffectEvent(() => void refresh());
  useEffect(() => afterTransition(load), []);
  useRetryEffect(() => void (error && load()));

  return (
    <>
      <SettingsPage title="Backups" testID="BackupsListScreen" bodyRef={ref}>
        <SettingsSection hint={t('Settings.backupAccountHint')}>
          <SettingsProfileItem borderSize={0} />
        </SettingsSection>
        <AutomaticBackups newest={backups?.[0]} />
        <NewBackup userId={userId} onStart={scrollToTop} refresh={refresh} />
        {error && !isDeleting ? (
          <ErrorState onRetry={load} />
        ) : (
          <SettingsSection>
            {isDeleting || !backups ? (
              <SettingsLoadingItem />
            ) : (
              backups.map((backup, place) => (
                <SettingsItem
                  key={backup.id}
                  Icon={FilesIcon}
                  label={formatBackupDate(backup.data.timestamp)}
                  labelNumberOfLines={2}
                  details={formatCounts(backup)}
                  borderSize={place < backups.length - 1 ? 1 : 0}
                  onPress={() => showActionSheetForBackup(backup)}
                />
              ))
            )}
          </SettingsSection>
        )}
      </SettingsPage>
      {isRestoring && <FullScreenLoader label={t('Settings.restoringBackup')} />}
    </>
  );
}

function AutomaticBackups({ newest }: { newest: BackupEntry | undefined }) {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(isAutomaticBackupsEnabled);
  const next = isOn && getNextAutoBackupDate(newest);
  const schedule = next
    ? `\n\n${t('Settings.yourNextAutomaticBackupIsScheduledFor')} ${formatBackupDate(next)}.`
    : '';
  return (
    <Choice
      type="switch"
      Icon={ClockCounterClockwiseIcon}
      label={t('Settings.automaticBackups')}
      hint={`${t('Settings.automaticBackupHint')} ${schedule}`}
      value={isOn}
      onPress={() => dispatch(setAutomaticBackups(!isOn))}
    />
  );
}

interface NewBackupProps {
  userId: string;
  onStart: () => void;
  refresh: () => Promise<void>;
}

function NewBackup({ userId, onStart, refresh }: NewBackupProps) {
  const [running, setRunning] = useState(0);
  const [outcome, setOutcome] = useState<'done' | 'failed'>();

  const create = async () => {
    onStart();
    setRunning((count) => count + 1);
    setOutcome(undefined);
    try {
      await awaitRecords();
      await createBackup({ userId, automaticBackup: false });
      await refresh();
      setOutcome('done');
      hapticSuccess();
    } catch (error) {
      log.warn('No backup was made', error);
      setOutcome('failed');
    } finally {
      setRunning((count) => count - 1);
    }
  };
  return (
    <SettingsSection
      error={t(outcome === 'failed' ? 'Settings.issueWithBackup' : 'Settings.backupsDeprecatedHint')}
      hint={outcome === 'done' ? t('Settings.backupSuccessful') : undefined}
    >
      <Button text={t('Settings.createNewBackup')} loading={running > 0} onPress={() => void create()} />
    </SettingsSection>
  );
}

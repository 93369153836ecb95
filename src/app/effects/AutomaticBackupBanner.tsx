import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { createBackup, getLastBackup, shouldCreateAutomaticBackup } from '@/api/backups';
import { awaitRecords, syncWithServer } from '@/api/sync';
import { t } from '@/i18n';
import { TAB_BAR_HEIGHT } from '@/navigation';
import { captureException } from '@/platform/crash-reports';
import { isAutomaticBackupsEnabled } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { useFromBackgroundEffect } from '@/state/useAppState';
import { SafeTouchable } from '@/ui/buttons';
import { CheckIcon, Spinner, XIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { useSpaceBelowTabs } from '../Footer';

const STAY = 3000;

/** Backs the player's records up when that is due and they return to the app. */
export function AutomaticBackupBanner() {
  const userId = useAuthContext().user?.uid;
  const isOn = useAppSelector(isAutomaticBackupsEnabled);
  const isBusy = useRef(false);
  const [phase, setPhase] = useState<'working' | 'done'>();

  async function backUp() {
    if (!userId || !isOn || isBusy.current) return;
    isBusy.current = true;
    try {
      await awaitRecords();
      if (await shouldCreateAutomaticBackup(await getLastBackup(userId))) {
        setPhase('working');
        // For days there will be no newer one: what other devices did meanwhile belongs in it.
        await syncWithServer({ atOnce: true });
        await createBackup({ userId, automaticBackup: true });
        setPhase('done');
      }
    } catch (error) {
      captureException(error);
      setPhase(undefined);
    }
    isBusy.current = false;
  }
  useFromBackgroundEffect(() => void backUp());

  useEffect(() => {
    if (phase !== 'done') return;
    const timer = setTimeout(() => setPhase(undefined), STAY);
    return () => clearTimeout(timer);
  }, [phase]);

  return phase && <Banner isWorking={phase === 'working'} onClose={() => setPhase(undefined)} />;
}

function Banner({ isWorking, onClose }: { isWorking: boolean; onClose: () => void }) {
  const styles = useStyles();
  const { white } = useTheme().colors;
  const bottom = useSpaceBelowTabs() + TAB_BAR_HEIGHT + 8;
  return (
    <View testID="AutomaticBackupBanner" accessibilityRole="alert" style={[styles.banner, { bottom }]}>
      {isWorking ? <Spinner size="small" color={white} /> : <CheckIcon size={20} color={white} />}
      <Text white style={styles.text}>
        {isWorking ? 'Creating automatic backup...' : 'Successfully created a new backup'}
      </Text>
      {!isWorking && (
        <SafeTouchable accessibilityLabel={t('Common.close')} hitSlop={12} onPress={onClose}>
          <XIcon size={18} color={white} />
        </SafeTouchable>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  banner: {
    position: 'absolute',
    left: 8,
    right: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: colors.gray700,
    boxShadow: '0 4px 16px #00000080',
  },
  text: { flex: 1 },
}));

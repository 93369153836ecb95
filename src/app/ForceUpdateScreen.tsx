import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { isOlderVersion } from '@/domain/versions';
import { t } from '@/i18n';
import { openOutside } from '@/platform/browser';
import { hideSplash } from '@/platform/host';
import { appId, appVersion } from '@/platform/settings';
import { getLastSupportedVersion, getLatestActiveVersion } from '@/state/remote-config';
import { Button, SafeTouchable } from '@/ui/buttons';
import { DownloadSimpleIcon } from '@/ui/icons';
import { PlainScreenContainer, StatusBarPusher } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

const isOlderThan = (version: string | undefined) => Boolean(version && isOlderVersion(appVersion, version));

function findUpdate() {
  if (isOlderThan(getLastSupportedVersion())) return 'mandatory';
  return isOlderThan(getLatestActiveVersion()) ? 'advised' : undefined;
}

/** Stands before the app while a newer version is due. What the maker sets now counts from the next start. */
export function ForceUpdateScreen({ children }: { children: ReactNode }) {
  const [update, setUpdate] = useState(findUpdate);
  if (!update) return children;
  return <UpdateScreen onSkip={update === 'advised' ? () => setUpdate(undefined) : undefined} />;
}

function UpdateScreen({ onSkip }: { onSkip?: () => void }) {
  const styles = useStyles();
  const { colors } = useTheme();
  useEffect(hideSplash, []);
  return (
    <PlainScreenContainer testID="ForceUpdateScreen">
      <StatusBarPusher />
      <View style={styles.middle}>
        <DownloadSimpleIcon size={72} color={colors.purple} weight="duotone" />
        <Text large bold accessibilityRole="header">
          {t('forceUpdate.updateAvailable')}
        </Text>
        <Text style={styles.text}>{t('forceUpdate.pleaseUpdateDescription')}</Text>
      </View>
      <View style={styles.actions}>
        <Button
          text={t('forceUpdate.goToTheStore')}
          onPress={() => openOutside(`market://details?id=${appId}`)}
        />
        {onSkip && (
          <SafeTouchable style={styles.skip} onPress={onSkip}>
            <Text small medium>
              {t('forceUpdate.skip')}
            </Text>
          </SafeTouchable>
        )}
      </View>
    </PlainScreenContainer>
  );
}

const useStyles = makeStyles(() => ({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 24 },
  text: { textAlign: 'center' },
  actions: { alignItems: 'center', paddingHorizontal: 24, paddingBottom: 32, gap: 8 },
  skip: { padding: 12 },
}));

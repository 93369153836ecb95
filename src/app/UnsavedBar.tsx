import { useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { t } from '@/i18n';
import { persistor } from '@/state/store';
import { useI18n } from '@/state/useI18n';
import { usePaddedSafeAreaInsets } from '@/ui/layout';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

/** Above everything, for as long as the device takes no records: they would be gone with the next start. */
export function UnsavedBar() {
  useI18n();
  const styles = useStyles();
  const { top } = usePaddedSafeAreaInsets();
  const isFailing = useSyncExternalStore(persistor.subscribe, persistor.isFailing);
  if (!isFailing) return null;
  return (
    // Screens leave the status bar free themselves.
    <View
      testID="UnsavedBar"
      accessibilityRole="alert"
      style={[styles.bar, { paddingTop: top + 8, marginBottom: -top }]}
    >
      <Text white medium style={styles.text}>
        {t('Common.entriesNotKept')}
      </Text>
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  bar: { zIndex: 1, paddingHorizontal: 16, paddingBottom: 8, backgroundColor: colors.red200 },
  text: { textAlign: 'center' },
}));

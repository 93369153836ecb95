import { StyleSheet } from 'react-native';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { SafeTouchable } from '@/ui/buttons';
import { PlusIcon } from '@/ui/icons';
import { CopilotStep } from '@/ui/walkthrough';
import { useFloatingActionButtonActionSheet } from './useFloatingActionButtonActionSheet';

/** Opens the menu of updates from wherever the player has scrolled to. */
export function FloatingActionButton({ session }: { session: Session }) {
  const { showActionSheet } = useFloatingActionButtonActionSheet(session);
  return (
    <CopilotStep name="session-update" order={9} text="Add a session update" style={styles.place}>
      <SafeTouchable
        accessibilityLabel={t('SessionScreen.addAction')}
        activeOpacity={1}
        style={styles.button}
        onPress={showActionSheet}
      >
        <PlusIcon size={34} color="#fff" />
      </SafeTouchable>
    </CopilotStep>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 12, bottom: 12 },
  button: {
    width: 70,
    height: 70,
    borderRadius: 35,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#6138eb',
    boxShadow: '0 4px 20px rgba(0, 0, 0, 0.1)',
    elevation: 2,
  },
});

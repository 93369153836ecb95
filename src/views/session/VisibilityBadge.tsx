import { StyleSheet } from 'react-native';
import type { Session } from '@/domain/session/types';
import { say } from '@/i18n/phrases';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { useTheme } from '@/ui/theme';
import { getShownPermission, permissionLooks } from './permission';
import { useSessionPermissionModal } from './SessionPermissionModal';

/** Who may see the session, in the top right corner of its card; a press changes it. */
export function VisibilityBadge({ session }: { session: Session }) {
  const { textColorLight } = useTheme().general;
  const { showSessionPermissionModal } = useSessionPermissionModal();
  const { icon } = permissionLooks[getShownPermission(session)];
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={`${say(icon)}: ${say('change who can see this session')}`}
      hitSlop={10}
      style={styles.badge}
      onPress={() => showSessionPermissionModal({ session })}
    >
      <Icon name={icon} size={icon === 'Custom' ? 16 : 14} color={textColorLight} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ badge: { position: 'absolute', top: 12, right: 12 } });

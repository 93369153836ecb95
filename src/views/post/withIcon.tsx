import { StyleSheet } from 'react-native';
import { IconBubble } from '@/ui/icons';
import type { EventLook } from './eventLooks';

/** The look of an event as a post takes it. */
export const withIcon = ({ title, badgeType, Icon, color }: EventLook) => ({
  title,
  badgeType,
  renderIcon: () => <IconBubble Icon={Icon} color={color} style={styles.icon} />,
});

const styles = StyleSheet.create({ icon: { marginRight: 4 } });

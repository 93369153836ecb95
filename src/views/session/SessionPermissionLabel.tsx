import { View } from 'react-native';
import { Icon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { getShownPermission, permissionLooks } from './permission';

interface SessionPermissionLabelProps {
  showOnProfile?: boolean;
  isPublic?: boolean;
}

/** Who may see a session. */
export function SessionPermissionLabel({ showOnProfile, isPublic }: SessionPermissionLabelProps) {
  const styles = useStyles();
  const { icon } = useTheme().session.detailsCard.privacy;
  const look = permissionLooks[getShownPermission({ showOnProfile, public: isPublic })];
  return (
    <View style={styles.pill}>
      <Icon name={look.icon} size={14} color={icon} />
      <Text mini color="session.detailsCard.privacy.text">
        {look.name}
      </Text>
    </View>
  );
}

const useStyles = makeStyles(({ session: { detailsCard } }) => ({
  pill: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: detailsCard.privacy.background,
  },
}));

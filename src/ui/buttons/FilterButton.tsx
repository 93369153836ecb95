import { View } from 'react-native';
import { t } from '@/i18n';
import { FunnelSimpleIcon } from '../icons';
import { makeStyles, useTheme } from '../theme';
import { Touchable } from './Touchable';

interface FilterButtonProps {
  /** Shows a dot, since what the filters hide isn't in sight. */
  isFiltering: boolean;
  onPress: () => void;
}

/** Leads from a list to its filters. */
export function FilterButton({ isFiltering, onPress }: FilterButtonProps) {
  const styles = useStyles();
  const { icon } = useTheme().filterButton;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t('StatisticsScreen.filters')}
      style={styles.box}
      onPress={onPress}
    >
      <FunnelSimpleIcon size={20} color={icon} />
      {isFiltering && <View style={styles.dot} />}
    </Touchable>
  );
}

const useStyles = makeStyles((theme) => ({
  box: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: theme.cards.background,
  },
  dot: {
    position: 'absolute',
    top: -3,
    right: -3,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: theme.general.errorColor,
  },
}));

/*
 * Lays a spinner and an optional label over everything in its parent, on a nearly black ground or,
 * with `light`, on the theme's own background.
 */
import { View } from 'react-native';
import { Spinner } from '../icons';
import { Text } from '../text';
import { makeStyles, useTheme } from '../theme';

/** Covers the window while something long is on its way. */
export function FullScreenLoader({ label, light }: { label?: string; light?: boolean }) {
  const styles = useStyles();
  // Ground, spinner and label switch together, as white on a light ground would vanish.
  const { general, colors } = useTheme();
  return (
    <View style={[styles.cover, light && styles.light]}>
      <Spinner size="large" color={light ? general.iconColor : colors.white} />
      {label && <Text style={[styles.label, light && styles.lightLabel]}>{label}</Text>}
    </View>
  );
}

/**
 * `inset: 0` reaches the parent's edges, so the parent has to fill the window.
 */
const useStyles = makeStyles((theme) => ({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.9)',
  },
  light: { backgroundColor: theme.backgroundColor },
  label: { color: '#777', textAlign: 'center' },
  lightLabel: { color: theme.general.textColor },
}));

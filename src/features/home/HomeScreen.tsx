/*
 * Shows a title and one button that switches between the dark and the light theme. The press gives
 * a soft vibration and stores the new setting.
 */
import { Pressable, Text, View } from 'react-native';
import { t } from '@/i18n';
import { vibrate } from '@/platform/haptics';
import { setDarkMode } from '@/state/settings';
import { useAppDispatch } from '@/state/store';
import { makeStyles, useTheme } from '@/ui/theme';

export function HomeScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The theme to switch to, not the current one. It serves as both the label's key and the value
  // to store: under the dark theme the button reads Settings.light and a press stores "light". Any
  // name but "dark" leads to "dark".
  const other = useTheme().name === 'dark' ? 'light' : 'dark';

  const change = () => {
    vibrate('soft');
    dispatch(setDarkMode(other));
  };

  return (
    <View style={styles.screen} testID="HomeScreen">
      <Text style={styles.title}>Stackory</Text>
      <Pressable accessibilityRole="button" style={styles.button} onPress={change}>
        <Text style={styles.label}>{t(`Settings.${other}`)}</Text>
      </Pressable>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    backgroundColor: theme.backgroundColor,
  },
  title: { fontFamily: theme.font.family.medium, fontSize: 28, color: theme.general.textColor },
  button: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: theme.colors.purple,
  },
  label: { fontFamily: theme.font.family.medium, fontSize: 15, color: theme.colors.white },
}));

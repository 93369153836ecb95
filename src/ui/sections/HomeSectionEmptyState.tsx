/*
 * Shows a centred box with an optional faint icon, a description and an optional row of buttons,
 * for a section without entries. The buttons come as plain props, which are spread over this box's
 * defaults.
 */
import { View } from 'react-native';
import { Button, type ButtonProps } from '../buttons';
import { Icon, type IconName } from '../icons';
import { Text } from '../text';
import { makeStyles, useTheme } from '../theme';

interface HomeSectionEmptyStateProps {
  description?: string;
  iconName?: IconName;
  /**
   * Each `text` is also the React key and has to be unique here. A button may replace the
   * secondary type or `noFullWidth` by its own props, while its style is added to the shared one.
   */
  buttons?: readonly ButtonProps[];
}

/** What a section says while it has nothing to list, and what the player can do about it. */
export function HomeSectionEmptyState({
  description = 'Nothing here.',
  iconName,
  buttons,
}: HomeSectionEmptyStateProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.box}>
      {iconName && (
        <Icon name={iconName} size={44} color={theme.general.textColorLight} style={styles.icon} />
      )}
      <Text small color="general.textColorLight" style={styles.description}>
        {description}
      </Text>
      {buttons && buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map((button) => (
            <Button
              key={button.text}
              type="secondary"
              noFullWidth
              {...button}
              style={[styles.button, button.style]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The buttons share their row evenly: two of them in a row 300 wide get (300 - 8) / 2 = 146 each.
 * The icon is drawn stronger in the dark theme than in the others.
 */
const useStyles = makeStyles((theme) => ({
  box: {
    width: '100%',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: theme.importDataCTA.background,
  },
  icon: { opacity: theme.name === 'dark' ? 0.5 : 0.15 },
  description: { textAlign: 'center' },
  buttons: { width: '100%', flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
}));

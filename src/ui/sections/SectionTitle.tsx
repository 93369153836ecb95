/*
 * Draws a section's heading row: icon, title and round add and microphone buttons at the left, a
 * text action at the right. Each control appears only if its handler, or for the action its text,
 * is given. The spoken labels of the controls begin with the title, since several sections on one
 * screen would otherwise offer buttons that sound the same.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Touchable } from '../buttons';
import { Icon, type IconName, MicrophoneIcon, PlusIcon } from '../icons';
import { Text } from '../text';
import { useTheme } from '../theme';

interface SectionTitleProps {
  title: string;
  iconName?: IconName;
  /**
   * Changes the drawing only; the column around it stays 22 wide, so a bigger icon does not shift
   * the title.
   */
  customIconSize?: number;
  onAddPress?: () => void;
  onMicPress?: () => void;
  /**
   * This text decides whether the action is shown, not its handler: with `onRightActionPress`
   * alone nothing appears.
   */
  rightActionText?: string;
  onRightActionPress?: () => void;
  /**
   * Wins over `rightActionText`, so a caller can keep passing the text and switch the action off
   * by a condition.
   */
  hideRightAction?: boolean;
}

/** The line above a section of the home screen. */
export function SectionTitle({ title, iconName, customIconSize = 20, ...props }: SectionTitleProps) {
  const theme = useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        {iconName && (
          <View style={styles.icon}>
            <Icon name={iconName} size={customIconSize} />
          </View>
        )}
        <Text accessibilityRole="header" large medium numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {props.onAddPress && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={`${title}: ${t('Common.add')}`}
            hitSlop={12}
            onPress={props.onAddPress}
            style={[styles.add, { backgroundColor: theme.general.textColorLight }]}
          >
            <PlusIcon size={12} weight="bold" color={theme.backgroundColor} />
          </Touchable>
        )}
        {props.onMicPress && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={`${title}: ${say('speak')}`}
            hitSlop={12}
            onPress={props.onMicPress}
            style={[styles.mic, { backgroundColor: theme.cards.backgroundDark }]}
          >
            <MicrophoneIcon size={14} weight="fill" color={theme.cards.iconColor} />
          </Touchable>
        )}
      </View>
      {props.rightActionText && !props.hideRightAction && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={`${title}: ${props.rightActionText}`}
          hitSlop={12}
          onPress={props.onRightActionPress}
        >
          <Text color="purpleText">{props.rightActionText}</Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * Half the size as radius makes the square round: `circle(20)` has a radius of 10. `as const`
 * keeps 'center' a literal type, as the style types do not accept a plain string.
 */
const circle = (size: number) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

/**
 * Both `left` and `title` may shrink, so a long title is cut to its one line instead of pushing
 * the buttons or the right action out of the row.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  left: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Titles stand in one line, whatever the size of their icons.
  icon: { width: 22, alignItems: 'center', opacity: 0.55 },
  title: { flexShrink: 1 },
  add: circle(20),
  mic: circle(21),
});

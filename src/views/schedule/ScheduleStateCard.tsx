import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button, type ButtonProps } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

interface ScheduleStateCardProps {
  title: string;
  description: string;
  button?: ButtonProps;
  /** Below the button. */
  footnote?: ReactNode;
}

/** What stands in a schedule's place while there is none, and what the player can do about it. */
export function ScheduleStateCard({ title, description, button, footnote }: ScheduleStateCardProps) {
  const styles = useStyles();
  const theme = useTheme();
  const isDark = theme.name === 'dark';
  return (
    <View style={styles.card}>
      <Icon
        name="PlaneDuotone"
        size={64}
        color={isDark ? theme.colors.white : theme.general.textColorLight}
        style={{ opacity: isDark ? 0.75 : 0.15 }}
      />
      <Text medium style={styles.text}>
        {title}
      </Text>
      <Text small color="general.textColorLight" style={styles.text}>
        {description}
      </Text>
      {button && (
        <View style={styles.action}>
          <Button {...button} />
          <Text mini color="general.textColorLight" style={styles.text}>
            {footnote}
          </Text>
        </View>
      )}
    </View>
  );
}

interface ScheduleErrorStateProps {
  refetch?: () => unknown;
  refreshText?: string;
}

/** Stands in a schedule's place that could not be loaded. */
export const ScheduleErrorState = ({
  refetch,
  refreshText = 'Refresh my schedule',
}: ScheduleErrorStateProps) => (
  <ScheduleStateCard
    title="Something went wrong."
    description="Please try again."
    button={refetch && { text: refreshText, onPress: () => void refetch() }}
    footnote="Please get in touch with us if the problem persists."
  />
);

const useStyles = makeStyles((theme) => ({
  card: {
    width: '100%',
    alignItems: 'center',
    gap: 8,
    padding: 20,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: theme.name === 'dark' ? '#222' : theme.listBorderColor,
    backgroundColor: theme.name === 'dark' ? theme.colors.black : theme.colors.white,
  },
  text: { maxWidth: '80%', textAlign: 'center' },
  action: { width: '100%', alignItems: 'center', gap: 12, marginTop: 12 },
}));

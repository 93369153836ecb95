import type { ReactNode } from 'react';
import { View } from 'react-native';
import { t } from '@/i18n';
import { RetryButton } from '@/ui/cards';
import { type Picture, Spinner, UsersThreeIcon, WarningCircleIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

interface ListStateProps {
  Icon: Picture;
  title: string;
  text?: string;
  children?: ReactNode;
}

/** What a list says in place of its rows. */
export function ListState({ Icon, title, text, children }: ListStateProps) {
  const styles = useStyles();
  const { gray400 } = useTheme().colors;
  return (
    <View style={styles.state}>
      <Icon size={64} color={gray400} />
      <Text medium style={styles.centred}>
        {title}
      </Text>
      {text && (
        <Text small color="general.textColorLight" style={styles.centred}>
          {text}
        </Text>
      )}
      {children}
    </View>
  );
}

export const ErrorState = ({ onRetry }: { onRetry?: () => unknown }) => (
  <ListState
    Icon={WarningCircleIcon}
    title="Something went wrong!"
    text="Make sure you have an internet connection or try again later."
  >
    {onRetry && <RetryButton onRetry={onRetry} />}
  </ListState>
);

export function LoadingState() {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  return <Spinner color={iconColor} style={styles.loading} />;
}

export const EmptyState = ({ hasQuery }: { hasQuery: boolean }) =>
  hasQuery ? (
    <ListState
      Icon={UsersThreeIcon}
      title={t('Social.noUsersFound')}
      text={t('Social.noUsersFoundDescription')}
    />
  ) : (
    <ListState
      Icon={UsersThreeIcon}
      title="Search users"
      text="Find and connect with other Stackory users."
    />
  );

const useStyles = makeStyles(() => ({
  state: { alignItems: 'center', gap: 8, paddingVertical: 84, paddingHorizontal: 48 },
  loading: { paddingVertical: 84 },
  centred: { textAlign: 'center' },
}));

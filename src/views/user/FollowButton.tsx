/*
 * Draws the button that follows one user. The request itself is left to useFollowOnce, which
 * returns the press handler and whether a request is under way. Meanwhile a spinner takes the
 * place of the caption.
 */
import { getShownName } from '@/domain/text';
import { hapticSuccess, Touchable } from '@/ui/buttons';
import { Spinner } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { getFollowButtonCopy } from './getFollowButtonCopy';
import type { ListedUser } from './ListedUser';
import { useFollowOnce } from './useFollowOnce';

interface FollowButtonProps {
  user: ListedUser;
  onUserFollowed?: () => void;
  withoutNudge?: boolean;
}

/** Follows a user whom the player doesn't follow yet. */
export function FollowButton({ user, onUserFollowed, withoutNudge }: FollowButtonProps) {
  const styles = useStyles();
  const { textColor } = useTheme().general;
  const { press, loading } = useFollowOnce(user, {
    loginText: 'You need to be signed in to follow users.',
    onStart: hapticSuccess,
    onUserFollowed,
    withoutNudge,
  });
  // The label adds the person to the caption, since the buttons of a list may all read the same.
  // Without a handle no bare "@" is passed on.
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={`${getFollowButtonCopy(user)} ${getShownName(user.handle && `@${user.handle}`, user.name)}`}
      aria-busy={loading}
      hitSlop={4}
      style={styles.button}
      onPress={press}
    >
      {loading ? (
        <Spinner size="small" color={textColor} />
      ) : (
        <Text small medium numberOfLines={1} adjustsFontSizeToFit>
          {getFollowButtonCopy(user)}
        </Text>
      )}
    </Touchable>
  );
}

/**
 * The fixed height and the minimum width keep the button from collapsing around the small spinner.
 */
const useStyles = makeStyles((theme) => ({
  button: {
    minWidth: 80,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: theme.feed.searchResult.button,
  },
}));

/*
 * Draws one person in one of two forms with the same content: a check box in pick mode, otherwise
 * a pressable area with an optional follow button beside it. The hooks run before the form is
 * chosen, and have to stay there, as a row may change its form between renders. What is selected
 * or disabled is up to the caller. The row is memoised, so stable props spare it a redraw.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useProfile } from '@/api/profile';
import { getShownName } from '@/domain/text';
import { useI18n } from '@/state/useI18n';
import { AvatarCircle } from '@/ui/avatar';
import { hapticSoft, SafeTouchable } from '@/ui/buttons';
import { CheckBox } from '@/ui/rows';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { CompanyBadge } from './CompanyBadge';
import { FollowButton } from './FollowButton';
import type { ListedUser } from './ListedUser';
import { useOpenProfile } from './useOpenProfile';

export interface UserResultProps {
  user: ListedUser;
  style?: StyleProp<ViewStyle>;
  /**
   * Hides the button even for users whom the player doesn't follow yet.
   */
  hideFollowButton?: boolean;
  hideBio?: boolean;
  /** Without it the row opens the user's profile. */
  onPress?: (user: ListedUser) => void;
  /** There is nothing to press. */
  readOnly?: boolean;
  /** Pick mode: the row is a box to check. */
  selectable?: boolean;
  /**
   * Counts in pick mode only, where a missing value means unchecked.
   */
  selected?: boolean;
  disabled?: boolean;
  /** Only profiles know the number. */
  showFollowersCount?: boolean;
  onUserFollowed?: () => void;
  /** In the wizard, which asks for notifications by itself. */
  completeProfileMode?: boolean;
}

/** A person, as every list shows them. */
export const UserResult = memo(function UserResult({ user, style, disabled, ...props }: UserResultProps) {
  useI18n();
  const styles = useStyles();
  const openProfile = useOpenProfile(user.handle);
  // Without a loaded profile this compares with undefined and is false.
  const isSelf = useProfile().data?.profile.id === user.id;
  // Later entries win, so the caller's style overrides that of the row, and the faint look
  // overrides both.
  const look = [styles.row, style, disabled && styles.faint];

  if (props.selectable) {
    // Only reports the press. The mark changes when the caller passes a new `selected`.
    const toggle = () => {
      props.onPress?.(user);
      hapticSoft();
    };
    return (
      <CheckBox
        label={getShownName(user.name, user.handle)}
        checked={Boolean(props.selected)}
        disabled={disabled}
        onPress={toggle}
        style={look}
      >
        <Person user={user} {...props} />
      </CheckBox>
    );
  }
  // A handler from the caller replaces the way to the profile. Where there is neither, the
  // touchable below is disabled.
  const press = props.onPress ? () => props.onPress?.(user) : openProfile;
  // The follow button stands beside the touchable and not in it, so that following someone doesn't
  // open their profile as well.
  return (
    <View style={look}>
      <SafeTouchable
        disabled={!press || props.readOnly || props.completeProfileMode}
        style={styles.person}
        onPress={press}
      >
        <Person user={user} {...props} />
      </SafeTouchable>
      {!isSelf && !props.hideFollowButton && !user.isFollowedByMe && (
        <FollowButton
          // A row that is used again shows nobody else's request.
          key={user.id}
          user={user}
          onUserFollowed={props.onUserFollowed}
          withoutNudge={props.completeProfileMode}
        />
      )}
    </View>
  );
});

/**
 * Returns a fragment, so the avatar and the texts become direct children of the box or the
 * touchable, whose row layout and gap then apply to them.
 */
function Person({ user, hideBio, showFollowersCount }: UserResultProps) {
  const styles = useStyles();
  const followers =
    showFollowersCount && user.__typename === 'User' ? `• ${user.followerCount} followers` : '';
  return (
    <>
      <AvatarCircle url={user.avatarUrl} size={32} />
      <View style={styles.texts}>
        <View style={styles.name}>
          <Text medium numberOfLines={1} style={styles.shrink}>
            {getShownName(user.name, user.handle)}
          </Text>
          {user.company && <CompanyBadge small />}
        </View>
        <Text mini numberOfLines={1} color="general.textColorLight">
          {user.handle && `@${user.handle} `}
          {followers}
        </Text>
        {!hideBio && user.bio && (
          <Text small numberOfLines={2}>
            {user.bio}
          </Text>
        )}
      </View>
    </>
  );
}

/**
 * A long name shrinks, so that the badge after it stays in view. The person takes the width that
 * the follow button leaves.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 10,
    backgroundColor: theme.feed.searchResult.background,
  },
  faint: { opacity: 0.5 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
}));

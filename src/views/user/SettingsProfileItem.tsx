/*
 * Draws the account as a row with picture, e-mail address and verification state, and a line below
 * it during a longer sync. The parts read the auth context, the profile and the store for
 * themselves, so no user is passed down between them. Picture and account are separate press
 * targets: one replaces the avatar, the other calls the given handler.
 */
import { StyleSheet, View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { useProfile } from '@/api/profile';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { getIsSyncing } from '@/state/device';
import { useAppSelector } from '@/state/store';
import { Avatar, PictureButton } from '@/ui/avatar';
import { SafeTouchable } from '@/ui/buttons';
import { CaretRightIcon, CheckCircleIcon, Spinner, WarningCircleIcon } from '@/ui/icons';
import { useElapsed } from '@/ui/misc';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { CompanyBadge } from './CompanyBadge';
import { useReplaceAvatar } from './useReplaceAvatar';

interface Props {
  /**
   * Without it the account part is disabled and has no caret, but the picture can still be
   * pressed.
   */
  onPress?: () => void;
  /** The line below the row. */
  borderSize?: number;
}

/** The signed-in player's account, as a row of settings. */
export function SettingsProfileItem({ onPress, borderSize = 1 }: Props) {
  const { settings } = useTheme();
  const { user } = useAuthContext();
  const isSyncing = useAppSelector(getIsSyncing);
  // The border belongs to the outer view, so it stays below the syncing line when that one shows.
  return (
    <View style={{ borderBottomWidth: borderSize, borderBottomColor: settings.itemBorderColor }}>
      <View style={styles.row}>
        <OwnAvatar />
        <SafeTouchable
          accessibilityLabel={user?.email ?? undefined}
          disabled={!onPress}
          activeOpacity={0.75}
          onPress={onPress}
          style={styles.account}
        >
          <View style={styles.texts}>
            <Text medium numberOfLines={1}>
              {user?.email}
            </Text>
            <Verification />
          </View>
          {onPress && <CaretRightIcon size={16} weight="bold" color={settings.itemChevronColor} />}
        </SafeTouchable>
      </View>
      {isSyncing && <SyncingLine />}
    </View>
  );
}

/**
 * Disabled without a user, and also while a picture is being replaced, so that a second press
 * can't start another replacement.
 */
function OwnAvatar() {
  const { user } = useAuthContext();
  const { replace, loading } = useReplaceAvatar();
  return (
    <PictureButton
      accessibilityLabel={say('Change profile picture')}
      disabled={!user || loading}
      onPress={() => void replace()}
    >
      <Avatar withoutMargin loading={loading} />
    </PictureButton>
  );
}

function Verification() {
  const { general } = useTheme();
  const { user } = useAuthContext();
  // False until the profile is there, so the badge may appear a moment after the rest.
  const isCompany = Boolean(useProfile().data?.profile.company);
  // Without a user `emailVerified` is undefined, which counts as not verified for the icon and the
  // text alike.
  return (
    <View style={styles.verification}>
      {user?.emailVerified ? (
        <CheckCircleIcon size={14} weight="fill" color={general.successColor} />
      ) : (
        <WarningCircleIcon size={14} weight="fill" color={general.errorColor} />
      )}
      <Text mini color="settings.itemDetailsTextColor">
        {t(user?.emailVerified ? 'Settings.verifiedAccount' : 'Settings.accountNotVerified')}
      </Text>
      {isCompany && <CompanyBadge small />}
    </View>
  );
}

/** Tells of a sync only when it takes long enough to be noticed. */
function SyncingLine() {
  // The row mounts this only while a sync runs, so the wait begins anew with each one. A sync of
  // 900 ms shows nothing, one of 4000 ms shows the line for about its last 2500.
  if (!useElapsed(1500)) return null;
  return (
    <View style={styles.syncing}>
      <Spinner size={12} />
      <Text small color="general.textColorLight">
        Syncing data...
      </Text>
    </View>
  );
}

/**
 * The syncing line repeats the 14 at the sides of the row, so that its spinner lines up with the
 * picture above.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 14,
  },
  account: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  verification: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  syncing: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    paddingBottom: 10,
  },
});

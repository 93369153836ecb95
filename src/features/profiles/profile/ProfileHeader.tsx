import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { t } from '@/i18n';
import { webAddress } from '@/i18n/addresses';
import { useHomeNavigation } from '@/navigation';
import { AvatarCircle } from '@/ui/avatar';
import { Button, SafeTouchable } from '@/ui/buttons';
import { Image, UsersThreeIcon } from '@/ui/icons';
import { PictureViewer } from '@/ui/media';
import { SvgWave } from '@/ui/screens';
import { Heading, Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { CompanyBadge, ListState, LoadingState } from '@/views/user';
import { ProfileActions } from './ProfileActions';
import { PROFILE_HEADER_BAR_HEIGHT } from './ProfileHeaderBar';
import { ProfileLinks } from './ProfileLinks';
import { type ProfileTabKey, ProfileTabs } from './ProfileTabs';
import type { PublicProfile, User } from './usePublicProfile';

interface ProfileHeaderProps {
  handle: string;
  profile: PublicProfile;
  /** Of the page's head. */
  color: string;
  selectedTabKey: ProfileTabKey;
  onTabChange: (key: ProfileTabKey) => void;
  onRetry: () => void;
}

/** Who it is: all that stands above a profile's tabs. */
export function ProfileHeader({ handle, profile, color, onRetry, ...tabs }: ProfileHeaderProps) {
  const styles = useStyles();
  const { user, loading, error, retry } = profile;
  if (user) {
    return (
      <View style={styles.header}>
        {user.company ? <Banner url={user.company.bannerUrl} color={color} /> : <Wave />}
        <Person user={user} />
        <ProfileTabs isCompany={Boolean(user.company)} {...tabs} />
      </View>
    );
  }
  const retryAll = () => {
    void retry();
    onRetry();
  };
  return (
    <View style={styles.header}>
      <Wave />
      <View style={styles.nobody}>
        {loading && <LoadingState />}
        {!loading && error && <Failed onRetry={retryAll} />}
        {!loading && !error && (
          <ListState Icon={UsersThreeIcon} title={t('Social.noUsersFound')} text={`@${handle}`} />
        )}
      </View>
    </View>
  );
}

/** Its edge runs behind the picture and ends above the name, however wide the window makes it. */
function Wave() {
  const { width } = useWindowDimensions();
  return <SvgWave type="profile" lowerWaveWith={-31 - width * 0.147} />;
}

function Banner({ url, color }: { url: string | null; color: string }) {
  const styles = useStyles();
  return (
    <View style={[styles.banner, { backgroundColor: color }]}>
      {/* Seen while the page is pulled down. */}
      <View style={[styles.aboveBanner, { backgroundColor: color }]} />
      {url && <Image source={{ uri: url }} contentFit="cover" style={styles.picture} />}
    </View>
  );
}

function Failed({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles();
  return (
    <View accessibilityRole="alert" style={styles.failed}>
      <Text bold style={styles.centred}>
        {t('Common.somethingWentWrong')}
      </Text>
      <Text style={styles.centred}>{t('Settings.fetchProfileError')}</Text>
      <Button type="secondary" text={t('Common.tryAgain')} onPress={onRetry} />
    </View>
  );
}

function Person({ user }: { user: User }) {
  const styles = useStyles();
  const place = [user.city, user.country].filter(Boolean).join(', ');
  return (
    <View style={styles.person}>
      <View style={[styles.top, user.company && styles.overBanner]}>
        <Picture url={user.avatarUrl} />
        <ProfileActions user={user} />
      </View>
      <View style={styles.name}>
        <Heading bold large style={styles.shrink}>
          {user.name || user.handle}
        </Heading>
        {user.company && <CompanyBadge />}
      </View>
      <Text color="profileScreen.handle">@{user.handle}</Text>
      <Counts user={user} />
      {user.bio && <Text color="profileScreen.bioText">{user.bio}</Text>}
      {place && (
        <Text small color="profileScreen.handle">
          {place}
        </Text>
      )}
      <Text small color="profileScreen.profileUrl">
        {webAddress.replace(/^https?:\/\//, '')}/@{user.handle}
      </Text>
      <ProfileLinks user={user} />
    </View>
  );
}

function Picture({ url }: { url: string | null }) {
  const { avatarBorder } = useTheme().profileScreen;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <AvatarCircle
        url={url}
        size={88}
        borderWidth={4}
        borderColor={avatarBorder}
        onPress={url ? () => setIsOpen(true) : undefined}
      />
      {url && <PictureViewer visible={isOpen} uris={[url]} onClose={() => setIsOpen(false)} />}
    </>
  );
}

function Counts({ user: { id: userId, followerCount, followingCount } }: { user: User }) {
  const styles = useStyles();
  const { navigate } = useHomeNavigation();
  return (
    <View style={styles.counts}>
      <Count
        count={followerCount}
        label={t('Social.followers')}
        onPress={() => navigate('Followers', { userId })}
      />
      <Count
        count={followingCount}
        label={t('Social.following')}
        onPress={() => navigate('Following', { userId })}
      />
    </View>
  );
}

const Count = ({ count, label, onPress }: { count: number; label: string; onPress: () => void }) => (
  <SafeTouchable hitSlop={8} onPress={onPress}>
    <Text small>
      <Text small medium>
        {count}
      </Text>{' '}
      {label}
    </Text>
  </SafeTouchable>
);

const useStyles = makeStyles(() => ({
  header: { paddingBottom: 16 },
  nobody: { paddingTop: 150, paddingHorizontal: 16 },
  failed: { gap: 12 },
  centred: { textAlign: 'center' },
  banner: { width: '100%', aspectRatio: 2.6, maxHeight: 240 },
  aboveBanner: { position: 'absolute', bottom: '100%', left: 0, right: 0, height: 1000 },
  picture: { width: '100%', height: '100%' },
  person: { gap: 4, paddingHorizontal: 16 },
  top: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: PROFILE_HEADER_BAR_HEIGHT + 20,
    marginBottom: 8,
  },
  overBanner: { marginTop: -48 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4, marginVertical: 4 },
}));

import { ScrollView } from 'react-native';
import { isWebAddress } from '@/domain/text';
import { profileSites } from '@/platform/settings';
import { Touchable } from '@/ui/buttons';
import { openLink } from '@/ui/device';
import {
  ArrowSquareOutIcon,
  InstagramLogoIcon,
  RankingIcon,
  SpadeIcon,
  TwitchLogoIcon,
  XLogoIcon,
  YoutubeLogoIcon,
} from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import type { User } from './usePublicProfile';

const on = (site: string, handle: string | null) =>
  handle && `${site}${encodeURIComponent(handle.replace(/^@/, ''))}`;

const getLinks = (user: User) => [
  { label: 'Hendon Mob', Icon: SpadeIcon, url: user.hendonMobUrl },
  { label: 'Global Poker Index', Icon: RankingIcon, url: user.gpiUrl },
  { label: 'X', Icon: XLogoIcon, url: on(profileSites.x, user.twitterHandle) },
  { label: 'Instagram', Icon: InstagramLogoIcon, url: on(profileSites.instagram, user.instagramHandle) },
  { label: 'Twitch', Icon: TwitchLogoIcon, url: on(profileSites.twitch, user.twitchHandle) },
  { label: 'Youtube', Icon: YoutubeLogoIcon, url: on(profileSites.youtube, user.youtubeHandle) },
];

/** Where else the user can be found. */
export function ProfileLinks({ user }: { user: User }) {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  // Strangers wrote them: what is no web page would not open.
  const links = getLinks(user).filter(({ url }) => isWebAddress(url));
  if (links.length === 0) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.links}
    >
      {links.map(({ label, Icon, url }) => (
        <Touchable
          key={label}
          accessibilityRole="link"
          style={styles.link}
          onPress={() => openLink(String(url))}
        >
          <Icon size={16} color={iconColor} />
          <Text small medium>
            {label}
          </Text>
          <ArrowSquareOutIcon size={14} color={iconColor} />
        </Touchable>
      ))}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ profileScreen: { socialButton } }) => ({
  // From edge to edge, so that a chip that goes on beyond it is seen to.
  bar: { flexGrow: 0, marginTop: 8, marginHorizontal: -16 },
  links: { gap: 8, paddingHorizontal: 16 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 12,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: socialButton.border,
    backgroundColor: socialButton.background,
  },
}));

import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import type { PostFragmentFragment as Post } from '@/api/operations';
import { formatDistanceShortAndFuzzy, now } from '@/domain/time';
import { formatPostDate, formatTimeForLocale, useTimeFormat } from '@/state/figures';
import { AvatarCircle } from '@/ui/avatar';
import { DotsThreeIcon } from '@/ui/icons';
import { useActionSheet, useConfirm } from '@/ui/modals';
import { RichText, Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import type { PostAttribute } from './attributes';
import { PhotoCarousel } from './PhotoCarousel';
import type { TweetRoot } from './tweetRoot';

export interface Like {
  userId: string;
  targetId: string;
  type: string;
}

export interface TweetProps {
  root: TweetRoot;
  /** Without a handle it is the signed-in player. */
  author: {
    avatarUrl?: string | null;
    name?: string | null;
    handle?: string | null;
    isCompany?: boolean | null;
  };
  createdAt: Date;
  /** The time of day instead of the age. */
  exactTime?: boolean;
  text?: string | null;
  /** Cuts a long text short. */
  enableEllipsize?: boolean;
  mediaUrls?: readonly string[];
  /** Width by height, in the order of the media. */
  mediaAspectRatios?: readonly number[];
  /** A table as JSON text. */
  tableJson?: string | null;
  tournamentStop?: Post['tournamentStop'];
  playingDay?: Post['playingDay'];
  webLinks?: readonly { url: string; label: string | null }[];
  statistics?: readonly PostAttribute[];
  /** For the compact form only. */
  title?: string;
  subtitle?: string;
  /** Behind the badge, or behind the date in the compact form. */
  subtitles?: readonly string[];
  badgeType?: string;
  renderIcon?: () => ReactNode;
  renderCompactRightText?: () => ReactNode;
  likes?: readonly Like[];
  /** Reactions that are offered before anybody gave them. */
  suggestedLikes?: readonly string[];
  commentCount?: number;
  /** Others can like and comment. */
  isPublic?: boolean;
  /** As it stands above its own comments: reactions in one row, with a button to share it. */
  expandable?: boolean;
  compact?: boolean;
  hideSessionBanner?: boolean;
  /** What share of the session the viewer has bought. */
  showStakingInfo?: boolean;
  onEdit?: () => void;
  onRemove?: () => void;
}

const badges = new Map([
  ['BOUNTY', 'Won a bounty'],
  ['BREAK', 'On break'],
  ['BAG', 'Bagged'],
  ['CASHED', 'In the money'],
  ['CASHOUT', 'Cashout'],
  ['SHIPPED', 'Won a trophy'],
  ['BUSTED', 'Busted'],
]);

/** A post, or an event of a session told as one. */
export function Tweet(props: TweetProps) {
  const { text, statistics, mediaUrls, isPublic } = props;
  const isEmpty = !text && !statistics?.length && !mediaUrls?.length && !isPublic;
  useTimeFormat();
  return props.compact || isEmpty ? <CompactTweet {...props} /> : <FullTweet {...props} />;
}

function CompactTweet({ createdAt, exactTime, subtitles = [], ...props }: TweetProps) {
  const styles = useStyles();
  return (
    <View style={[styles.post, styles.compact]}>
      {props.renderIcon?.()}
      <View style={styles.fill}>
        <Text medium>{props.title}</Text>
        <Text mini color="post.date">
          {[formatPostDate(createdAt, exactTime), ...subtitles].join(' - ')}
        </Text>
      </View>
      {props.renderCompactRightText?.()}
      <OptionsButton {...props} />
    </View>
  );
}

function FullTweet({ author, createdAt, subtitles = [], ...props }: TweetProps) {
  const styles = useStyles();
  const time = props.exactTime
    ? formatTimeForLocale(createdAt)
    : formatDistanceShortAndFuzzy(createdAt, now());
  return (
    <View style={styles.post}>
      <View>
        <AvatarCircle url={author.avatarUrl} size={40} />
        <View style={styles.icon}>{props.renderIcon?.()}</View>
      </View>
      <View style={styles.body}>
        <View style={styles.header}>
          <Text medium numberOfLines={1} style={styles.shrink}>
            {author.name || author.handle}
          </Text>
          {author.handle && (
            <Text light small numberOfLines={1} color="post.date" style={styles.shrink}>
              @{author.handle}
            </Text>
          )}
          <Text small color="post.date" style={styles.fill}>
            · {time}
          </Text>
          <OptionsButton {...props} />
        </View>
        {props.subtitle && (
          <Text light small color="post.date">
            {props.subtitle}
          </Text>
        )}
        {props.badgeType && (
          <Text mini medium style={styles.badge}>
            {[badges.get(props.badgeType), subtitles.join(' - ')].filter(Boolean).join(' ')}
          </Text>
        )}
        {props.text && <RichText value={props.text} enableMentions />}
        <TweetStatistics statistics={props.statistics} />
        {props.mediaUrls && <PhotoCarousel uris={props.mediaUrls} aspectRatios={props.mediaAspectRatios} />}
      </View>
    </View>
  );
}

export function TweetStatistics({ statistics }: Pick<TweetProps, 'statistics'>) {
  const styles = useStyles();
  if (!statistics?.length) return null;
  return (
    <View style={styles.statistics}>
      {statistics.map(({ label, value, subValue, color }) => (
        <View key={label}>
          <Text bold color={color}>
            {value}
            {subValue && (
              <Text light small>
                {' '}
                {subValue}
              </Text>
            )}
          </Text>
          <Text light small color="post.date">
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

function OptionsButton({ onEdit, onRemove }: Pick<TweetProps, 'onEdit' | 'onRemove'>) {
  const theme = useTheme();
  const { showActionSheet } = useActionSheet();
  const { showConfirm } = useConfirm();
  if (!onEdit && !onRemove) return null;

  const askToDelete = () =>
    showConfirm({
      title: 'Delete',
      text: 'Are you sure you want to delete this post?',
      buttons: [
        { text: 'Delete', type: 'destructive', onPress: () => onRemove },
        { text: 'Cancel', type: 'cancel' },
      ],
    });
  const open = () =>
    showActionSheet({
      title: 'Options',
      options: [
        onEdit && { text: 'Edit', iconName: 'Edit', onPress: () => onEdit },
        onRemove && { text: 'Delete', iconName: 'Trash', type: 'destructive', onPress: () => askToDelete },
      ],
    });
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel="Options" hitSlop={12} onPress={open}>
      <DotsThreeIcon size={20} weight="bold" color={theme.post.date} />
    </TouchableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  post: {
    width: '100%',
    flexDirection: 'row',
    gap: 12,
    padding: 8,
    borderRadius: 8,
    backgroundColor: theme.post.background,
  },
  compact: { alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  icon: { position: 'absolute', top: 24, left: 24 },
  body: { flex: 1, gap: 6 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: theme.badge.background,
  },
  statistics: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, columnGap: 16 },
}));

import { type ComponentRef, useRef } from 'react';
import { View } from 'react-native';
import { useProfile } from '@/api/profile';
import { truthy } from '@/domain/lists';
import { formatShare } from '@/domain/money';
import { getShownName, shorten } from '@/domain/text';
import { formatDistanceShortAndFuzzy, now } from '@/domain/time';
import { t } from '@/i18n';
import { useHomeNavigation, useOpenPage } from '@/navigation';
import { useFigures } from '@/state/figures';
import { AvatarCircle } from '@/ui/avatar';
import { Touchable } from '@/ui/buttons';
import { hasLargeText, openLink } from '@/ui/device';
import { AppMark, CardsIcon, CaretRightIcon, LinkIcon } from '@/ui/icons';
import { useShareImage } from '@/ui/share-image';
import { RichText, Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { PlayingDayCard, TournamentStopCard } from '../schedule';
import { CompanyBadge } from '../user/CompanyBadge';
import { Badge } from './Badge';
import { calculateEllipsizeLengthForMaxHeight } from './cutText';
import { PhotoCarousel } from './PhotoCarousel';
import { Reactions } from './Reactions';
import { useStoryContext } from './story';
import { TweetOptions } from './TweetOptions';
import { TweetStatistics } from './TweetStatistics';
import { TweetTable } from './TweetTable';
import type { TweetProps } from './tweetProps';
import { getTargetId, type TweetRoot } from './tweetRoot';

/** A post, or an event of a session told as one. */
export function Tweet(props: TweetProps) {
  const { text, statistics, mediaUrls, isPublic } = props;
  const isEmpty = !text && !statistics?.length && !mediaUrls?.length && !isPublic;
  return props.compact || isEmpty ? <CompactTweet {...props} /> : <FullTweet {...props} />;
}

function CompactTweet({ createdAt, exactTime, subtitles = [], subtitle, ...props }: TweetProps) {
  const styles = useStyles();
  const { formatPostDate } = useFigures();
  const isInStory = useStoryContext() !== undefined;
  return (
    <View style={[styles.post, styles.compact]}>
      {props.renderIcon?.()}
      <View style={styles.fill}>
        <Text medium>{props.title}</Text>
        <Text mini color="post.date">
          {[formatPostDate(createdAt, exactTime), ...subtitles, subtitle].filter(truthy).join(' - ')}
        </Text>
      </View>
      {props.renderCompactRightText?.()}
      {!isInStory && <TweetOptions {...props} />}
    </View>
  );
}

function FullTweet(props: TweetProps) {
  const { root, author, mediaUrls = [], likes, commentCount, isPublic } = props;
  const styles = useStyles();
  const ref = useRef<ComponentRef<typeof View>>(null);
  const ownHandle = useProfile().data?.profile?.handle;
  const { showShareImage, capturing } = useShareImage();
  const { openProfile, openSession, openComments } = useLinks(root, author.handle);
  const isInStory = useStoryContext() !== undefined;
  const session = root.type === 'SessionUpdate' && !props.hideSessionBanner ? root : undefined;
  const hasReactions = Boolean(likes?.length || isPublic || commentCount);
  return (
    <View ref={ref} collapsable={false} style={styles.post}>
      <View style={styles.left}>
        {session && (
          <Touchable
            aria-hidden
            focusable={false}
            disabled={isInStory}
            style={styles.banner}
            onPress={openSession}
          >
            <Sign Icon={CardsIcon} />
          </Touchable>
        )}
        <AvatarCircle url={author.avatarUrl} size={40} onPress={openProfile} />
        <View style={styles.icon}>{props.renderIcon?.()}</View>
        {props.showStakingInfo && <Stake root={root} />}
      </View>
      <View style={styles.right}>
        {session && (
          <Touchable
            accessibilityRole="button"
            disabled={isInStory}
            style={styles.banner}
            onPress={openSession}
          >
            <Text small medium numberOfLines={1} color="post.date" style={styles.shrink}>
              {t('Tweet.playing')} {session.sessionName}
            </Text>
            <Sign Icon={CaretRightIcon} />
          </Touchable>
        )}
        <Header {...props} isQuiet={capturing || isInStory} onPressName={openProfile} />
        {props.subtitle && (
          <Text light small color="post.date">
            {props.subtitle}
          </Text>
        )}
        {props.badgeType && <Badge type={props.badgeType} subtitles={props.subtitles} />}
        <Body {...props} onReadMore={openComments} />
        <TweetStatistics statistics={props.statistics} />
        <Festival {...props} />
        <PhotoCarousel
          postId={getTargetId(root)}
          uris={mediaUrls}
          aspectRatios={props.mediaAspectRatios}
          disableTouch={isInStory}
        />
        {hasReactions && (
          <Reactions
            {...props}
            capturing={capturing}
            onShare={() => void showShareImage({ ref, handle: ownHandle })}
            onOpenComments={openComments}
          />
        )}
        {capturing && <SharedWith />}
      </View>
    </View>
  );
}

/** Where the parts of a post lead. */
function useLinks(root: TweetRoot, handle: string | null | undefined) {
  const navigation = useHomeNavigation();
  const story = useStoryContext();
  return {
    openProfile() {
      story?.onPressAvatar();
      if (!handle) return;
      const profile = { screen: 'PublicProfileScreen', params: { handle }, initial: false } as const;
      navigation.navigate('SocialStack', profile);
    },
    openSession() {
      if (root.type === 'SessionUpdate') {
        navigation.navigate('PublicSessionScreen', { sessionId: root.sessionId });
      }
    },
    openComments() {
      // It comes back after the comments.
      if (story) return story.onPressReadMore();
      const targetId = getTargetId(root);
      navigation.navigate(
        'CommentsScreen',
        root.type === 'Post'
          ? { postId: targetId, showPost: true, post: root.originalObject }
          : { sessionId: root.sessionId, targetId, showPost: true, session: root.originalObject },
      );
    },
  };
}

function Header(props: TweetProps & { isQuiet: boolean; onPressName: () => void }) {
  const { author, createdAt, exactTime, isQuiet, onPressName } = props;
  const styles = useStyles();
  const { formatTimeForLocale } = useFigures();
  const isInStory = useStoryContext() !== undefined;
  const time = exactTime ? formatTimeForLocale(createdAt) : formatDistanceShortAndFuzzy(createdAt, now());
  return (
    <View style={styles.header}>
      <View style={[styles.names, hasLargeText() && styles.wrapping]}>
        <Text medium numberOfLines={1} style={styles.shrink} onPress={isInStory ? undefined : onPressName}>
          {getShownName(author.name, author.handle)}
        </Text>
        {author.isCompany && <CompanyBadge small />}
        {Boolean(author.handle) && (
          <Text light small numberOfLines={1} color="post.date" style={styles.shrink}>
            @{author.handle}
          </Text>
        )}
        <Text small color="post.date" style={styles.firm}>
          · {time}
        </Text>
      </View>
      {!isQuiet && <TweetOptions {...props} />}
    </View>
  );
}

function Body({ text, onReadMore, ...props }: TweetProps & { onReadMore: () => void }) {
  const styles = useStyles();
  const story = useStoryContext();
  const limit = props.mediaUrls?.length ? 150 : 350;
  const length =
    text && props.enableEllipsize ? calculateEllipsizeLengthForMaxHeight(text, limit) : undefined;
  return (
    <>
      {text && (
        <RichText
          value={length ? shorten(text, length) : text}
          enableMentions
          onPressLink={story?.onPressLink}
        />
      )}
      {length && (
        <Text medium color="purpleText" accessibilityRole="link" onPress={onReadMore}>
          {t('Common.readMore')}
        </Text>
      )}
      {props.webLinks?.map(({ url, label }) => (
        <Touchable
          key={url}
          accessibilityRole="link"
          style={styles.link}
          onPress={() => {
            openLink(url);
            story?.onPressLink();
          }}
        >
          <Text medium color="purpleText" style={styles.shrink}>
            {label || url}
          </Text>
          <Sign Icon={LinkIcon} />
        </Touchable>
      ))}
      {props.tableJson && !length && <TweetTable tableJson={props.tableJson} />}
    </>
  );
}

/** The festival that a post tells of, or one day of it. */
function Festival({ tournamentStop: stop, playingDay: day }: TweetProps) {
  // The keys keep what belongs to one of them out of the next when the post's row is used again.
  if (day) return <PlayingDayCard key={day.reference} inTweet day={day} />;
  return stop && <TournamentStopCard key={stop.reference} compact inTweet disableFavStar stop={stop} />;
}

/** How much of the session the viewer has bought. */
function Stake({ root }: Pick<TweetProps, 'root'>) {
  const styles = useStyles();
  const openPage = useOpenPage();
  const isInStory = useStoryContext() !== undefined;
  const stake = root.type === 'SessionUpdate' ? root.originalObject?.stakingInfo : undefined;
  if (!stake) return null;
  return (
    <Touchable
      accessibilityRole="button"
      disabled={isInStory}
      style={styles.stake}
      onPress={() => openPage('PurchasedPackage', { pkgId: stake.packageId })}
    >
      <Text mini medium maxFontSizeMultiplier={1.4}>
        {formatShare(stake.percentage)}
      </Text>
      <Text mini maxFontSizeMultiplier={1.4} color="post.date">
        stake
      </Text>
    </Touchable>
  );
}

/** Stands on the picture only. */
function SharedWith() {
  const styles = useStyles();
  return (
    <View style={styles.signature}>
      <Text mini color="post.date">
        Shared with
      </Text>
      <AppMark size={10} />
      <Text mini color="post.date">
        Stackory
      </Text>
    </View>
  );
}

function Sign({ Icon }: { Icon: typeof LinkIcon }) {
  const theme = useTheme();
  return <Icon size={14} color={theme.post.date} />;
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
  left: { alignItems: 'flex-end' },
  right: { flex: 1, gap: 6 },
  banner: { minHeight: 16, flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 4 },
  // Laid over the lower right corner of the picture above it.
  icon: { height: 0, top: -16, right: -8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  firm: { flexShrink: 0 },
  names: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  wrapping: { flexWrap: 'wrap' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  stake: { width: 40, alignItems: 'center', marginTop: 12 },
  signature: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', gap: 3 },
}));

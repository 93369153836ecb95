import { ScrollView, View } from 'react-native';
import { useProfile } from '@/api/profile';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useHomeNavigation } from '@/navigation';
import { SafeTouchable, type SafeTouchableProps } from '@/ui/buttons';
import { ChatCircleIcon, type Picture, ShareNetworkIcon, SmileyIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { getReaction, getReactionCounts, type ReactionCount } from './reactions';
import { useStoryContext } from './story';
import type { TweetProps } from './tweetProps';
import { useReact } from './useReact';

interface ReactionsProps
  extends Pick<TweetProps, 'root' | 'likes' | 'suggestedLikes' | 'commentCount' | 'isPublic' | 'expandable'> {
  capturing: boolean;
  onShare: () => void;
  onOpenComments: () => void;
}

/** What others answered to a post, and the ways to answer too. */
export function Reactions({ root, likes = [], suggestedLikes, expandable, ...props }: ReactionsProps) {
  const styles = useStyles();
  const isInStory = useStoryContext() !== undefined;
  const selfUserId = useProfile().data?.profile?.id;
  const { toggle, choose } = useReact(root);
  const openList = useOpenLikes(root);
  const counts = getReactionCounts({ likes, selfUserId, suggestedLikes });
  return (
    <View style={styles.area}>
      {(counts.length > 0 || expandable) && (
        <View style={styles.row}>
          <ScrollView
            horizontal
            bounces={false}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.chips}
          >
            {counts.map((reaction) => (
              <Chip
                key={reaction.type}
                {...reaction}
                onPress={() => toggle(reaction.type, reaction.isSelf)}
                onLongPress={openList}
              />
            ))}
            {expandable && (
              <SafeTouchable accessibilityLabel={say('Add a reaction')} style={styles.chip} onPress={choose}>
                <Text small medium>
                  +
                </Text>
                <Sign Icon={SmileyIcon} />
              </SafeTouchable>
            )}
          </ScrollView>
          {expandable && <Action name={t('Common.share')} Icon={ShareNetworkIcon} onPress={props.onShare} />}
        </View>
      )}
      {!expandable && !props.capturing && !isInStory && (
        <View style={styles.row}>
          {props.isPublic && <Action wide name={say('React')} Icon={SmileyIcon} onPress={choose} />}
          {props.isPublic && props.commentCount !== undefined && (
            <Action
              wide
              name={say('Comments')}
              Icon={ChatCircleIcon}
              count={props.commentCount}
              onPress={props.onOpenComments}
            />
          )}
          <Action name={t('Common.share')} Icon={ShareNetworkIcon} onPress={props.onShare} />
        </View>
      )}
    </View>
  );
}

/** Who gave which reaction. */
function useOpenLikes(root: TweetProps['root']) {
  const navigation = useHomeNavigation();
  return () =>
    navigation.navigate(
      'LikesScreen',
      root.type === 'Post'
        ? { postId: root.id, targetId: root.id }
        : { sessionId: root.sessionId, targetId: root.targetId },
    );
}

function Chip({ type, count, isSelf, ...presses }: ReactionCount & SafeTouchableProps) {
  const styles = useStyles();
  const emoji = getReaction(type);
  const look = isSelf ? 'self' : 'default';
  return (
    <SafeTouchable
      accessibilityLabel={`${emoji} ${count}`}
      aria-pressed={isSelf}
      style={[styles.chip, isSelf && styles.self, count === 0 && styles.faint]}
      {...presses}
    >
      <Text small>{emoji}</Text>
      {count > 0 && (
        <Text small medium color={`post.emoji.${look}.text`}>
          {count}
        </Text>
      )}
    </SafeTouchable>
  );
}

interface ActionProps {
  name: string;
  Icon: Picture;
  count?: number;
  wide?: boolean;
  onPress: () => void;
}

function Action({ name, Icon, count, wide, onPress }: ActionProps) {
  const styles = useStyles();
  return (
    <SafeTouchable
      accessibilityLabel={count ? `${name}: ${count}` : name}
      hitSlop={8}
      style={[styles.action, wide && styles.wide]}
      onPress={onPress}
    >
      <Sign Icon={Icon} />
      {Boolean(count) && (
        <Text small color="post.date">
          {count}
        </Text>
      )}
    </SafeTouchable>
  );
}

function Sign({ Icon }: { Icon: Picture }) {
  const theme = useTheme();
  return <Icon size={18} color={theme.post.date} />;
}

const useStyles = makeStyles(({ post: { emoji } }) => ({
  area: { gap: 8, marginTop: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  chips: { gap: 4 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: emoji.default.border,
    backgroundColor: emoji.default.background,
  },
  self: { borderColor: emoji.self.border, backgroundColor: emoji.self.background },
  faint: { opacity: 0.6 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 4 },
  wide: { flex: 1 },
}));

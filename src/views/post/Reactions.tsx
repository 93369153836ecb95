import { View } from 'react-native';
import { useProfile } from '@/api/profile';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { useHomeNavigation } from '@/navigation';
import { SafeTouchable } from '@/ui/buttons';
import { ChatCircleIcon, type Picture, ShareNetworkIcon, SmileyIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { Chip, ReactionChips } from './ReactionChips';
import { getReactionCounts } from './reactions';
import { useStoryContext } from './story';
import type { TweetProps } from './tweetProps';
import { getLikeTarget, getTargetId } from './tweetRoot';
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
  const navigation = useHomeNavigation();
  const openList = () => navigation.navigate('LikesScreen', getLikeTarget(root));
  const counts = getReactionCounts({ likes, selfUserId, suggestedLikes });
  const { toggle, choose } = useReact(root, counts);
  return (
    <View style={styles.area}>
      {(counts.length > 0 || expandable) && (
        <View style={styles.row}>
          <ReactionChips
            // Of many, some may have been scrolled away, in a row that is used again for another post.
            key={counts.length > 4 ? getTargetId(root) : 'few'}
            counts={counts}
            onToggle={toggle}
            onOpenList={openList}
          >
            {expandable && (
              <Chip accessibilityLabel={say('Add a reaction')} onPress={choose}>
                <Text small medium>
                  +
                </Text>
                <Sign Icon={SmileyIcon} />
              </Chip>
            )}
          </ReactionChips>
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

const useStyles = makeStyles(() => ({
  area: { gap: 8, marginTop: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 4 },
  wide: { flex: 1 },
}));

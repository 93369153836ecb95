/*
 * Draws one row of a reactions list: the avatar, name and handle that open the profile, the sign
 * of the reaction, and the small actions under the name. Undo appears where the like's user id
 * equals that of the loaded profile. It sends the change through changeLike, then has a session's
 * list fetched anew by the refresh that the parent hands in. Meanwhile a spinner stands in the
 * place of the sign.
 */
import { View } from 'react-native';
import { type LikeTarget, useChangeLike } from '@/api/likes';
import type { PostLikesInfoQuery } from '@/api/operations';
import { useProfile } from '@/api/profile';
import { getShownName } from '@/domain/text';
import { log } from '@/platform/log';
import { AvatarCircle } from '@/ui/avatar';
import { hapticSuccess, Touchable, useBusy } from '@/ui/buttons';
import { Spinner } from '@/ui/icons';
import { joinDiscord } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { getReaction } from '@/views/post';
import { useOpenProfile } from '@/views/user';

interface LikeProps {
  /**
   * The type comes from the post query, but rows of a session's likes are drawn with it too, so
   * both queries have to deliver the same fields.
   */
  like: PostLikesInfoQuery['postLikesInfo']['likes'][number];
  target: LikeTarget;
  refresh: () => Promise<unknown>;
}

/** One reaction, which its author can take back. */
export function Like({ like, target, refresh }: LikeProps) {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  const openProfile = useOpenProfile(like.playerHandle);
  // Until the profile has loaded the left side is undefined and equals no id, so Undo stays
  // hidden.
  const isOwn = useProfile().data?.profile.id === like.userId;
  const changeLike = useChangeLike(target);
  const { isBusy: isLeaving, oneAtATime } = useBusy();

  const undo = oneAtATime(async () => {
    try {
      // Names the kind as well as the target, because one user can have several rows here, one for
      // each kind of reaction.
      await changeLike(like.type, false);
      // Reactions to a post leave the list by themselves.
      if ('sessionId' in target) await refresh();
      // Comes after both awaits. A rejection of the change or of the refresh skips it and ends in
      // the log.
      hapticSuccess();
    } catch (error) {
      log.warn('A reaction could not be taken back', error);
    }
  });
  return (
    <View style={styles.row}>
      <AvatarCircle url={like.playerAvatarUrl} size={32} onPress={openProfile} />
      <View style={styles.body}>
        <View style={styles.line}>
          <Text medium numberOfLines={1} style={styles.shrink} onPress={openProfile}>
            {getShownName(like.playerName, like.playerHandle)}
          </Text>
          <Text light small numberOfLines={1} color="post.date" style={styles.shrink} onPress={openProfile}>
            {like.playerHandle && `@${like.playerHandle}`}
          </Text>
        </View>
        <View style={styles.actions}>
          {isOwn && <Action text="Undo" onPress={undo} />}
          <Action text="Report" onPress={joinDiscord} />
        </View>
      </View>
      {isLeaving ? <Spinner color={iconColor} /> : <Text style={styles.sign}>{getReaction(like.type)}</Text>}
    </View>
  );
}

const Action = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable accessibilityRole="button" hitSlop={8} onPress={onPress}>
    <Text mini medium color="post.date">
      {text}
    </Text>
  </Touchable>
);

/**
 * Both texts on the name line may shrink, so a long name and a long handle are cut to one line
 * each instead of pushing the sign out of the row.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 8,
    padding: 12,
    borderRadius: 10,
    backgroundColor: theme.post.background,
  },
  body: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
  actions: { flexDirection: 'row', gap: 16 },
  sign: { fontSize: 28, lineHeight: 36 },
}));

import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AvatarCircle } from '@/ui/avatar';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

interface MessageRowProps {
  id?: string;
  isGroup: boolean;
  /** Beside the last message of a run, in groups. */
  avatar?: { url?: string | null };
  /** Above the first message of a run, in groups. */
  name?: string | null;
  /** How much stands below the bubble that the avatar belongs to. */
  raisedBy?: number;
  /** The player's first message after somebody else's: it keeps more distance. */
  isApart?: boolean;
  children: ReactNode;
}

/** The place of a message, or of the dots that stand for one. */
export function MessageRow({ id, isGroup, avatar, name, raisedBy, isApart, children }: MessageRowProps) {
  const styles = useStyles();
  return (
    <View id={id} style={[styles.row, isApart && styles.apart]}>
      {isGroup && (
        <View style={[styles.avatar, { paddingBottom: raisedBy }]}>
          {avatar && <AvatarCircle url={avatar.url} size={32} />}
        </View>
      )}
      <View style={styles.content}>
        {isGroup && name && (
          <Text mini medium numberOfLines={1} color="general.textColorLight">
            {name}
          </Text>
        )}
        {children}
      </View>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  row: { flexDirection: 'row', gap: 4, marginBottom: 2 },
  apart: { marginTop: 4 },
  avatar: { width: 32, justifyContent: 'flex-end' },
  content: { flex: 1 },
}));

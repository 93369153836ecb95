import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AvatarCircle } from '@/ui/avatar';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

interface Person {
  name?: string | null;
  handle?: string | null;
  avatarUrl?: string | null;
}

interface PersonRowProps {
  person: Person;
  /** At the right end. */
  aside?: ReactNode;
  /** Below the name. */
  children?: ReactNode;
}

/** Who holds a share of a package, or is to get one. */
export function PersonRow({ person: { name, handle, avatarUrl }, aside, children }: PersonRowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <AvatarCircle url={avatarUrl} size={40} />
      <View style={styles.texts}>
        <View style={styles.names}>
          <Text medium numberOfLines={1} style={styles.name}>
            {name || 'Unknown Staker'}
          </Text>
          {handle && (
            <Text small numberOfLines={1} color="general.textColorLight" style={styles.name}>
              @{handle}
            </Text>
          )}
        </View>
        {children}
      </View>
      {aside}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  names: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  name: { flexShrink: 1 },
}));

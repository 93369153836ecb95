import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvatarCircle } from '@/ui/avatar';
import { PersonName } from '@/views/package';

interface Person {
  name?: string | null;
  handle?: string | null;
  avatarUrl?: string | null;
}

interface PersonRowProps {
  person: Person;
  aside?: ReactNode;
  children?: ReactNode;
}

/** Who holds a share of a package, or is to get one. */
export function PersonRow({ person: { name, handle, avatarUrl }, aside, children }: PersonRowProps) {
  return (
    <View style={styles.row}>
      <AvatarCircle url={avatarUrl} size={40} />
      <View style={styles.texts}>
        <PersonName name={name || 'Unknown Staker'} handle={handle} />
        {children}
      </View>
      {aside}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as its content, also on a phone, where `flex: 1` in a column is not.
  row: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});

import { StyleSheet, View } from 'react-native';
import { AvatarCircle } from '@/ui/avatar';
import { SafeTouchable } from '@/ui/buttons';
import { Text } from '@/ui/text';
import { useOpenProfile } from '../user';

export interface PersonProps {
  name: string;
  handle?: string | null;
  avatarUrl?: string | null;
  /** The share of the package, and whatever else sets this person apart. */
  facts?: readonly (string | false)[];
}

/** Whose package or part of a report it is. */
export const PersonName = ({ name, handle, facts = [] }: PersonProps) => (
  <Text>
    <Text medium>{name}</Text>
    {handle && (
      <Text small color="general.textColorLight">
        {` @${handle}`}
      </Text>
    )}
    {facts.map(
      (fact) =>
        fact && (
          <Text key={fact} small color="general.textColorLight">
            {` ${fact}`}
          </Text>
        ),
    )}
  </Text>
);

/** The same with a picture, above the report. It leads to the profile of those who have one. */
export function Person(person: PersonProps) {
  const openProfile = useOpenProfile(person.handle);
  return (
    <SafeTouchable disabled={!openProfile} style={styles.person} onPress={openProfile}>
      <AvatarCircle url={person.avatarUrl} size={36} />
      <View style={styles.name}>
        <PersonName {...person} />
      </View>
    </SafeTouchable>
  );
}

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexShrink: 1 },
});

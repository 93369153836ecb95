import { View } from 'react-native';
import type { ScreenProps } from '@/navigation';
import { AvatarCircle } from '@/ui/avatar';
import { ScreenBody, ScreenContainer } from '@/ui/screens';
import { Heading, Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import type { Person } from './selection';

/** Who belongs to a group. */
export function ViewChatMembersScreen({ navigation, route }: ScreenProps<'ViewChatMembers'>) {
  const { members, adminIds } = route.params;
  const styles = useStyles();
  const isAdmin = ({ id }: Person) => adminIds.includes(id);
  return (
    <ScreenContainer white withBackButton onClose={navigation.goBack} testID="ViewChatMembersScreen">
      <Heading bold style={styles.title}>
        {members.length} {members.length === 1 ? 'member' : 'members'}
      </Heading>
      <ScreenBody contentContainerStyle={styles.sections}>
        <Section title="Admins" people={members.filter(isAdmin)} areAdmins />
        <Section title="Members" people={members.filter((person) => !isAdmin(person))} />
      </ScreenBody>
    </ScreenContainer>
  );
}

interface SectionProps {
  title: string;
  people: readonly Person[];
  areAdmins?: boolean;
}

function Section({ title, people, areAdmins }: SectionProps) {
  const styles = useStyles();
  if (people.length === 0) return null;
  return (
    <View>
      <Text mini medium color="general.textColorLight" accessibilityRole="header" style={styles.section}>
        {title}
      </Text>
      {people.map((person, index) => (
        <View key={person.id} style={[styles.person, index > 0 && styles.line]}>
          <AvatarCircle size={44} url={person.avatarUrl} />
          <View style={styles.names}>
            <Text medium numberOfLines={1}>
              {person.name}
            </Text>
            {person.handle && (
              <Text small numberOfLines={1} color="general.textColorLight">
                @{person.handle}
              </Text>
            )}
          </View>
          {areAdmins && (
            <View style={styles.tag}>
              <Text mini medium color="general.textColorLight">
                Admin
              </Text>
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  title: { marginTop: 17, marginBottom: 24, fontSize: 18 },
  sections: { alignItems: 'stretch', gap: 24 },
  section: { textTransform: 'uppercase', letterSpacing: 0.5, marginBottom: 4 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  line: { borderTopWidth: 1, borderTopColor: theme.home.section.seperator },
  names: { flex: 1 },
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 999,
    backgroundColor: theme.actionSheet.button.background,
  },
}));

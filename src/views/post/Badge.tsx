import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { type BadgeType, badges } from './badges';

/** What kind of event a post tells. */
export function Badge({ type, subtitles = [] }: { type: BadgeType; subtitles?: readonly string[] }) {
  const theme = useTheme();
  const { Icon, color, text } = badges[type];
  return (
    <View style={[styles.badge, { backgroundColor: theme.badge.background }]}>
      <View style={[styles.icon, { backgroundColor: color }]}>
        <Icon size={12} color="#fff" />
      </View>
      <Text mini medium>
        {[text, subtitles.join(' - ')].filter(Boolean).join(' ')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 4,
    paddingRight: 8,
    paddingVertical: 4,
    borderRadius: 6,
  },
  icon: { width: 16, height: 16, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
});

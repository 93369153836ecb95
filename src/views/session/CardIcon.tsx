import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons';
import { colors } from '@/ui/theme';

const backgrounds: Partial<Record<string, string>> = { Cashgame: '#f59e0b', Tournament: '#594bc9' };

/** The badge of a session's type. */
export function CardIcon({ name }: { name: string }) {
  return (
    <View style={[styles.badge, { backgroundColor: backgrounds[name] ?? '#A0A0A0' }]}>
      <Icon name={name} size={16} color={colors.white} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { width: 24, height: 24, borderRadius: 6, alignItems: 'center', justifyContent: 'center' },
});

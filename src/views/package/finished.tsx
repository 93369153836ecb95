import { StyleSheet, View } from 'react-native';
import { say } from '@/i18n/phrases';
import { CheckCircleIcon } from '@/ui/icons';
import { Chevron } from '@/ui/sections';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';

/** Ends a package's row in a list. */
export function FinishedOrChevron({ isFinished }: { isFinished?: boolean | null }) {
  const { textColorLight } = useTheme().general;
  if (!isFinished) return <Chevron size={16} />;
  return (
    <View role="img" accessibilityLabel={say('Finished')}>
      <CheckCircleIcon size={20} color={textColorLight} />
    </View>
  );
}

/** Stands below the title of a package that its player, or the staker who looks at it, is done with. */
export function FinishedMark() {
  const { textColorLight } = useTheme().general;
  return (
    <View style={styles.finished}>
      <CheckCircleIcon size={16} color={textColorLight} />
      <Text small color="general.textColorLight">
        Finished
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  finished: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 16 },
});

/*
 * Draws a list of features, one line each, with an icon in front of the text. Entries marked
 * `negative` get a cross in the error colour, the others a check mark in the success colour.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CheckIcon, XIcon } from '../icons';
import { PartialBoldText } from '../text';
import { useTheme } from '../theme';

/**
 * The text doubles as the React key, so two equal texts in one list would clash.
 */
interface FeatureListProps {
  /** Texts with runs between "**" in bold; each stands once in its list. */
  features: readonly { text: string; negative?: boolean }[];
  style?: StyleProp<ViewStyle>;
}

export function FeatureList({ features, style }: FeatureListProps) {
  const { successColor, errorColor } = useTheme().general;
  return (
    <View style={[styles.list, style]}>
      {features.map(({ text, negative }) => (
        <View key={text} style={styles.line}>
          {negative ? (
            <XIcon size={16} weight="bold" color={errorColor} />
          ) : (
            <CheckIcon size={16} weight="bold" color={successColor} />
          )}
          <PartialBoldText small useBoldInsteadOfMedium content={text} style={styles.text} />
        </View>
      ))}
    </View>
  );
}

/**
 * The text takes the width left beside its icon, so a long one wraps there instead of running out
 * of the box.
 */
const styles = StyleSheet.create({
  list: { gap: 10 },
  line: { flexDirection: 'row', gap: 10 },
  text: { flex: 1 },
});

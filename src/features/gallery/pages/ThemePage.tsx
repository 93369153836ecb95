/*
 * Draws the colours of the current theme as labelled patches. The name, the font and `colors` are
 * set aside; of the rest, plain strings share one heading and each other entry gets its own, with
 * listColors flattening what is nested.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { Specimen } from '../Specimen';

/** Every colour of the theme, by group. */
export function ThemePage() {
  const { name, font, colors, ...rest } = useTheme();
  const isSingle = ([, value]: [string, unknown]) => typeof value === 'string';
  const entries = Object.entries(rest);
  const groups = entries.filter((entry) => !isSingle(entry));
  return [['single colours', Object.fromEntries(entries.filter(isSingle))] as const, ...groups].map(
    ([group, values]) => (
      <Specimen key={group} title={group}>
        <View style={styles.swatches}>
          {listColors(values).map(([path, color]) => (
            <View key={path} style={styles.swatch}>
              <View style={[styles.patch, { backgroundColor: color }]} />
              <Text tiny>{path}</Text>
            </View>
          ))}
        </View>
      </Specimen>
    ),
  );
}

/**
 * Walks nested objects and joins their keys by dots: in the group 'button', a background within
 * secondaryLight is listed as 'secondaryLight.background'. Null, numbers and functions yield no
 * patch.
 */
function listColors(value: unknown, path = ''): [string, string][] {
  if (typeof value === 'string') return [[path, value]];
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([key, inner]) => listColors(inner, path ? `${path}.${key}` : key));
}

const styles = StyleSheet.create({
  swatches: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  swatch: { width: 104, gap: 4 },
  patch: { height: 28, borderRadius: 6, borderWidth: 1, borderColor: '#88888855' },
});

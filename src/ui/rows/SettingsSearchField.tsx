import { StyleSheet, TextInput, View } from 'react-native';
import { MagnifyingGlassIcon } from '../icons';
import { useTheme } from '../theme';

interface SettingsSearchFieldProps {
  query: string;
  onQueryChange: (query: string) => void;
}

/** Above a list of settings rows that it narrows down. */
export function SettingsSearchField({ query, onQueryChange }: SettingsSearchFieldProps) {
  const theme = useTheme();
  const { searchFieldBackgroundColor: backgroundColor, searchFieldIconColor } = theme.settings;
  return (
    <View style={[styles.field, { backgroundColor }]}>
      <MagnifyingGlassIcon size={20} color={searchFieldIconColor} />
      <TextInput
        accessibilityLabel="Search"
        placeholder="Search"
        placeholderTextColor={theme.general.textColorLight}
        value={query}
        onChangeText={onQueryChange}
        style={[styles.text, { fontFamily: theme.font.family.regular, color: theme.general.textColor }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: '100%',
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 10,
  },
  text: { flex: 1, fontSize: 15, paddingVertical: 8, outlineWidth: 0 },
});

/*
 * Dresses the shared search input in the colours of the settings theme; the query lives with the
 * caller, which also does the filtering, as both props are passed straight on.
 */
import { SearchInput } from '../inputs/SearchInput';
import { useTheme } from '../theme';

interface SettingsSearchFieldProps {
  query: string;
  onQueryChange: (query: string) => void;
}

/** Above a list of settings rows that it narrows down. */
export function SettingsSearchField(props: SettingsSearchFieldProps) {
  const { general, settings } = useTheme();
  return (
    <SearchInput
      {...props}
      placeholder="Search"
      placeholderTextColor={general.textColorLight}
      iconColor={settings.searchFieldIconColor}
      style={{ backgroundColor: settings.searchFieldBackgroundColor }}
    />
  );
}

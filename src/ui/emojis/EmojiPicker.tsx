import { FlashList } from '@shopify/flash-list';
import { useCallback, useDeferredValue, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { none } from '@/domain/lists';
import { t } from '@/i18n';
import { type Phrase, say } from '@/i18n/phrases';
import type { EmojiEntry } from '@/state/types';
import { Spinner } from '../icons';
import { SearchInput } from '../inputs';
import { dismissOnDrag, useSeenFirst, useTopOf } from '../lists';
import { useTheme } from '../theme';
import {
  addRecent,
  type CategoryKey,
  categories,
  categoryKeys,
  chunkEmojis,
  type EmojiCategory,
  type EmojiChunk,
  emojiByCategory,
  RECENT,
  SEARCH,
  sortEmojis,
} from './categories';
import { EmojiRow, SectionHeader } from './EmojiRow';
import { searchEmojis } from './search';
import { TabBar } from './TabBar';

interface EmojiPickerProps {
  emojis?: readonly EmojiEntry[];
  /** The ones chosen last, the newest first. */
  recent?: readonly EmojiEntry[];
  perLine?: number;
  autoFocus?: boolean;
  /** More emoji are on their way. */
  loading?: boolean;
  defaultCategory?: CategoryKey;
  enabledCategories?: readonly CategoryKey[];
  onSelect?: (entry: EmojiEntry) => void;
  onChangeRecent?: (recent: EmojiEntry[]) => void;
}

/** A section's name, then its rows. */
type Line = Phrase | EmojiChunk;

/** Finds an emoji by its category or by a word. */
export function EmojiPicker({
  emojis = none,
  recent = none,
  perLine = 8,
  autoFocus = true,
  loading = false,
  defaultCategory = 'sy',
  enabledCategories = categoryKeys,
  onSelect,
  onChangeRecent,
}: EmojiPickerProps) {
  const theme = useTheme();
  const [width, setWidth] = useState(0);
  const [query, setQuery] = useState('');
  const [isFirstView, setFirstView] = useState(true);
  const enabled = categories.filter(({ key }) => enabledCategories.includes(key));
  const [active, setActive] = useState(
    () => enabled.find(({ key }) => key === defaultCategory) ?? enabled[1] ?? categories[0],
  );
  const [first] = enabled;
  const colSize = Math.floor(width / perLine);

  // The letters come first, then what they find.
  const lastQuery = useDeferredValue(query);
  const sought = query && lastQuery;
  const lines = useMemo((): Line[] => {
    const listCategory = ({ key, name }: EmojiCategory): Line[] => {
      const entries = key === RECENT ? recent : sortEmojis(emojiByCategory(name, emojis));
      return [name, ...chunkEmojis(entries, key, perLine)];
    };
    if (sought)
      return ['Search results', ...chunkEmojis(searchEmojis(sought, emojis).matches, SEARCH, perLine)];
    const withRecent = isFirstView && recent.length > 0 && first && first !== active;
    return [...(withRecent ? listCategory(first) : []), ...listCategory(active)];
  }, [sought, emojis, recent, perLine, isFirstView, first, active]);
  const seenFirst = useSeenFirst();
  const list = useTopOf<Line>(sought || active.key);

  const selectEmoji = useCallback(
    (entry: EmojiEntry) => {
      onSelect?.(entry);
      onChangeRecent?.(addRecent(entry, recent));
    },
    [onSelect, onChangeRecent, recent],
  );
  const search = (text: string) => {
    setQuery(text);
    const { written } = searchEmojis(text, emojis);
    if (written) onSelect?.(written);
  };
  const openCategory = (category: EmojiCategory) => {
    setQuery('');
    setFirstView(false);
    setActive(category);
  };

  return (
    <View
      style={[styles.picker, { backgroundColor: theme.emojiPicker.background }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <TabBar categories={enabled} activeCategory={active} onPress={openCategory} width={width} />
      <SearchInput
        autoFocus={autoFocus}
        returnKeyType="search"
        placeholder={t('Calendar.search')}
        placeholderTextColor={theme.emojiPicker.search.placeholder}
        iconColor={theme.emojiPicker.search.placeholder}
        style={[styles.search, { backgroundColor: theme.emojiPicker.search.background }]}
        query={query}
        onQueryChange={search}
      />
      {loading && lines.length === 1 ? (
        <Spinner size="large" color={theme.general.iconColor} style={styles.loading} />
      ) : (
        colSize > 0 && (
          <FlashList
            {...seenFirst}
            ref={list}
            data={lines}
            keyExtractor={(line) => (typeof line === 'string' ? line : line.key)}
            getItemType={(line) => typeof line}
            extraData={selectEmoji}
            keyboardShouldPersistTaps="handled"
            {...dismissOnDrag}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{ paddingBottom: colSize }}
            renderItem={({ item: line }) =>
              typeof line === 'string' ? (
                <SectionHeader name={say(line)} />
              ) : (
                <EmojiRow rowItems={line.data} colSize={colSize} selectEmoji={selectEmoji} />
              )
            }
          />
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { flex: 1 },
  search: { marginVertical: 8, borderRadius: 8 },
  loading: { flex: 1 },
});

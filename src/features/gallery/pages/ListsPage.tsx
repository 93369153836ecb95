/*
 * Puts tabs, a carousel and a paged list on show without a server. The list is drawn once for
 * every entry of a table of made-up page states, so a new state needs an entry there and no new
 * markup.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { Pages } from '@/api/usePages';
import { Row } from '@/ui/layout';
import { Carousel, PagedList } from '@/ui/lists';
import { TabLabel } from '@/ui/misc';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { Specimen } from '../Specimen';

/**
 * Resolves at once, so fetching more or refreshing changes nothing and each list stays in its
 * state.
 */
const done = () => Promise.resolve();
/**
 * The settled, empty state. The others are spread from it and differ in a flag, an error or the
 * rows.
 */
const nobody: Pages<string> = {
  results: [],
  loading: false,
  loadingMore: false,
  failedMore: false,
  fetchMore: done,
  refresh: done,
};
const some = { ...nobody, results: ['Ann', 'Bob', 'Cleo'] };
/**
 * The key becomes both the title and the React key. 'failed' has an error and no rows, while
 * 'failed more' keeps its three rows and sets failedMore.
 */
const lists: Record<string, Pages<string>> = {
  loading: { ...nobody, loading: true },
  empty: nobody,
  failed: { ...nobody, error: new Error('offline') },
  'loading more': { ...some, loadingMore: true },
  'failed more': { ...some, failedMore: true },
};

/**
 * Every list sits in a box 200 high, which gives it bounds of its own inside the page.
 */
export function ListsPage() {
  const { purple } = useTheme().colors;
  const [tab, setTab] = useState('Session');
  return (
    <>
      <Specimen title="TabLabel">
        <Row leftAlign accessibilityRole="tablist" style={{ gap: 6 }}>
          {['Session', 'Notes', 'Stats'].map((name) => (
            <TabLabel key={name} label={name} selected={name === tab} onPress={() => setTab(name)} />
          ))}
        </Row>
      </Specimen>
      <Specimen title="Carousel">
        <Carousel
          items={[{ id: '1' }, { id: '2' }, { id: '3' }]}
          aspectRatio={3}
          onIndex={() => undefined}
          renderItem={() => <View style={{ flex: 1, borderRadius: 12, backgroundColor: purple }} />}
        />
      </Specimen>
      {Object.entries(lists).map(([state, pages]) => (
        <Specimen key={state} title={`PagedList: ${state}`}>
          <View style={{ height: 200 }}>
            <PagedList
              pages={pages}
              renderItem={({ item }) => <Text>{item}</Text>}
              emptyState={<Text>Nobody is here yet.</Text>}
            />
          </View>
        </Specimen>
      ))}
    </>
  );
}

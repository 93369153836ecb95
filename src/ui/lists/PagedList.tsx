import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Pages } from '@/api/usePages';
import { t } from '@/i18n';
import { useRetryEffect } from '@/state/useRetryEffect';
import { Button } from '../buttons';
import { ErrorState } from '../cards';
import { Spinner } from '../icons';
import { PullToRefresh } from '../screens';
import { useTheme } from '../theme';

type ListProps<Item> = Omit<
  FlashListProps<Item>,
  'data' | 'onEndReached' | 'ListEmptyComponent' | 'ListFooterComponent'
>;

interface PagedListProps<Item> extends ListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
  /** Rows that differ from the results take their place here: `{ ...feed, results: rows }`. */
  pages: Pages<Item>;
  emptyState: ReactElement;
  /** Stands there until the first page has come, in place of a spinner. */
  loadingState?: ReactElement;
  /** Stands in place of the rows when there are none and the first page didn't come. */
  errorState?: ReactElement;
  /** Below the last row, or below what stands in place of the rows. */
  footer?: ReactElement;
}

/** Who hasn't scrolled farther is at the top. */
export const TOP = 10;

/** Asks for the next page when its end comes near, and tells how the pages fare. */
export function PagedList<Item>({
  pages,
  emptyState,
  loadingState,
  errorState,
  footer,
  ...props
}: PagedListProps<Item>) {
  const { iconColor } = useTheme().general;
  const { results, loading, error, refresh } = pages;
  const onEndReached = useEnd(pages);
  const offset = useRef(0);
  // Further down the reader keeps their place: the list would begin anew.
  useRetryEffect(() => {
    if (error && offset.current < TOP) refresh().catch(() => undefined);
  });

  const getPlaceholder = () => {
    if (loading) return loadingState ?? <Spinner color={iconColor} style={styles.loading} />;
    if (error) return errorState ?? <ErrorState onRetry={refresh} />;
    return emptyState;
  };
  return (
    <FlashList
      style={styles.list}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onEndReachedThreshold={0.8}
      refreshControl={<PullToRefresh onAsyncRefresh={refresh} />}
      {...props}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        props.onScroll?.(event);
      }}
      data={results}
      onEndReached={onEndReached}
      ListEmptyComponent={getPlaceholder()}
      ListFooterComponent={
        <>
          {results.length > 0 && <NextPage pages={pages} />}
          {footer}
        </>
      }
    />
  );
}

/**
 * The list tells of its end once for as many rows. The next page is asked for again when the first one was still on its
 * way then, and when one has brought nothing to show.
 */
function useEnd({ results, loading, loadingMore, failedMore, fetchMore }: Pages<unknown>) {
  const end = useRef<number>(undefined);
  const isSettled = !loading && !loadingMore && !failedMore;
  const askAgain = useEffectEvent(() => {
    if (results.length === end.current) void fetchMore();
  });
  useEffect(() => {
    if (isSettled) askAgain();
  }, [isSettled]);
  return () => {
    end.current = results.length;
    void fetchMore();
  };
}

function NextPage({ pages: { loadingMore, failedMore, fetchMore } }: { pages: Pages<unknown> }) {
  const { iconColor } = useTheme().general;
  return (
    <View style={styles.next}>
      {loadingMore && <Spinner color={iconColor} />}
      {failedMore && (
        <Button
          small
          noFullWidth
          type="secondary"
          text={t('Common.tryAgain')}
          onPress={() => void fetchMore()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, alignSelf: 'stretch' },
  loading: { marginVertical: 84 },
  next: { minHeight: 50, alignItems: 'center', justifyContent: 'center' },
});

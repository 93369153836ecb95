import { useFocusEffect } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import {
  type ReactElement,
  use,
  useCallback,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { type SharedValue, withTiming } from 'react-native-reanimated';
import { isBreakDrawn } from '@/domain/session';
import { t } from '@/i18n';
import { TabBarContext, useReturnFromBackgroundOrFocus } from '@/navigation';
import { getBlockedUserIds } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { getSwitchHeight } from '@/ui/device';
import { NewspaperIcon, ProhibitIcon, WarningCircleIcon } from '@/ui/icons';
import { PagedList, TOP } from '@/ui/lists';
import { PullToRefresh } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { ErrorState, ListState } from '../user/listStates';
import { FeedItem, getPlayerIdFromFeedItem } from './FeedItem';
import { type FeedRecord, getFeedItemId, type PagedFeed } from './useFeeds';
import { useImpressionRecorder, VIEWABILITY_CONFIG } from './useImpressionRecorder';

/** Of the bar that lies over the feed screen's list. */
export const TABS_HEIGHT = getSwitchHeight() + 16;
export const SEARCH_HEIGHT = 50;

interface FeedItemListProps {
  feed: PagedFeed;
  /** The feed screen's, or all posts of one profile or package. */
  mode: 'feed' | 'profile';
  /** What stands before the posts, one below the other. */
  above?: readonly ReactElement[];
  /** Stands behind the first posts, or behind the last one of a few. */
  amid?: ReactElement;
  /** Goes to 0 while the player scrolls down, and back to 1 at the first way up. */
  headerOpacity?: SharedValue<number>;
  extraHeaderHeight?: number;
  scrollOffset?: SharedValue<number>;
  refreshControlColor?: string;
  /** Also refreshes what stands between the posts. */
  onRefresh?: () => Promise<unknown>;
  /** The posts are those of a user whom the player has blocked. */
  showBlockedState?: boolean;
  /** Another list lies over this one. */
  isCovered?: boolean;
}

/** Stands for `amid` among the rows. */
const AMID = 'amid';
/** How many rows stand above it, those before the posts among them. */
const ROWS_ABOVE_AMID = 5;
type Row = FeedRecord | typeof AMID;

const keyOf = (row: Row) => (row === AMID ? AMID : getFeedItemId(row));
const kindOf = (row: Row) => (row === AMID ? AMID : getFeedItemKind(row));

/** Rows of one kind take each other's place, where little has to change. */
export const getFeedItemKind = (item: FeedRecord): string => {
  const content = item.__typename === 'PostItem' ? item.post : item.session.events[0];
  return `${item.__typename} ${Boolean(content?.imgUris.length)}`;
};

export const isDrawn = (item: FeedRecord) => {
  if (item.__typename === 'PostItem') return true;
  const [event] = item.session.events;
  return event?.__typename === 'BreakEvent' ? isBreakDrawn(event.visualisationMethod) : Boolean(event);
};

/** Every feed is drawn by this list. */
export function FeedItemList({ feed, mode, above = [], amid, ...props }: FeedItemListProps) {
  const styles = useStyles();
  const isFeed = mode === 'feed';
  const headerHeight = isFeed ? TABS_HEIGHT + SEARCH_HEIGHT + (props.extraHeaderHeight ?? 0) : 0;
  const rows = useRows(feed, amid ? ROWS_ABOVE_AMID - above.length : undefined);
  const { onViewableItemsChanged } = useImpressionRecorder();
  const { offset, isAtTop, onScroll } = useScroll(props);
  const list = useScrollToTopOnTabPress(feed.results.length > 0);

  const refresh = () => Promise.all([feed.refresh(), props.onRefresh?.()]);
  const onReturn = () => {
    // What is there stays, and the list tells of the failure.
    if (offset.current < TOP) refresh().catch(() => undefined);
  };
  useReturnFromBackgroundOrFocus(onReturn);
  useUncovered(props.isCovered, onReturn);

  const renderItem = useCallback(
    ({ item }: { item: Row }) => (
      <View style={[styles.row, !isFeed && styles.inset]}>
        {item === AMID ? amid : <FeedItem item={item} disableProfileBadge={!isFeed} />}
      </View>
    ),
    [styles, isFeed, amid],
  );
  if (props.showBlockedState) {
    return <ListState Icon={ProhibitIcon} title={t('Social.thisUserIsBlocked')} />;
  }
  const isBare = rows.length === 0;
  return (
    <PagedList
      ref={list}
      style={styles.list}
      pages={{ ...feed, results: rows }}
      keyExtractor={keyOf}
      getItemType={kindOf}
      renderItem={renderItem}
      viewabilityConfig={VIEWABILITY_CONFIG}
      onViewableItemsChanged={onViewableItemsChanged}
      scrollEventThrottle={16}
      onScroll={onScroll}
      // New posts push what is read out of its place nowhere but at the top, where they are waited for.
      maintainVisibleContentPosition={{ disabled: isAtTop }}
      contentContainerStyle={isFeed ? styles.feed : styles.profile}
      refreshControl={
        <PullToRefresh
          onAsyncRefresh={refresh}
          progressViewOffset={headerHeight}
          tintColor={props.refreshControlColor}
        />
      }
      ListHeaderComponent={
        <>
          <View style={{ height: headerHeight }} />
          {isFeed && feed.error && !isBare && <RefreshFailed />}
          {above.map((element) => (
            <View key={element.key} style={styles.row}>
              {element}
            </View>
          ))}
        </>
      }
      emptyState={isFeed ? <EmptyState /> : <EmptyProfileState />}
      errorState={<ErrorState onRetry={refresh} />}
      footer={isBare && !feed.loading ? amid : undefined}
    />
  );
}

function useUncovered(isCovered = false, callback: () => void) {
  const wasCovered = useRef(isCovered);
  const onUncovered = useEffectEvent(callback);
  useEffect(() => {
    if (wasCovered.current && !isCovered) onUncovered();
    wasCovered.current = isCovered;
  }, [isCovered]);
}

/** The feed as it is drawn, with `amid` at its place. */
function useRows({ results }: PagedFeed, placeOfAmid: number | undefined): readonly Row[] {
  const shown = useShownItems(results);
  return useMemo(() => {
    if (placeOfAmid === undefined || shown.length === 0) return shown;
    const rows: Row[] = [...shown];
    rows.splice(rows.length > ROWS_ABOVE_AMID ? placeOfAmid : rows.length, 0, AMID);
    return rows;
  }, [shown, placeOfAmid]);
}

/** What is left of a feed without blocked players, and without what isn't drawn. */
export function useShownItems(results: readonly FeedRecord[]): readonly FeedRecord[] {
  const blocked = useAppSelector(getBlockedUserIds);
  return useMemo(
    () => results.filter((item) => isDrawn(item) && !blocked.includes(getPlayerIdFromFeedItem(item))),
    [results, blocked],
  );
}

function useScroll({
  headerOpacity,
  scrollOffset,
}: Pick<FeedItemListProps, 'headerOpacity' | 'scrollOffset'>) {
  const offset = useRef(0);
  const [isAtTop, setAtTop] = useState(true);
  const isHeaderShown = useRef(true);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    const isShown = y === offset.current ? isHeaderShown.current : y < offset.current || y <= 0;
    if (isShown !== isHeaderShown.current) headerOpacity?.set(withTiming(isShown ? 1 : 0, { duration: 300 }));
    isHeaderShown.current = isShown;
    scrollOffset?.set(y);
    offset.current = y;
    setAtTop(y < TOP);
  };
  return { offset, isAtTop, onScroll };
}

/** For the `ref` of the list. */
function useScrollToTopOnTabPress(hasRows: boolean) {
  const list = useRef<FlashListRef<Row>>(null);
  const { registerTabPressListener, unregisterTabPressListener } = use(TabBarContext);
  useFocusEffect(
    useCallback(() => {
      if (!hasRows) return;
      const id = registerTabPressListener('feed', () => {
        list.current?.scrollToOffset({ offset: 0, animated: true });
      });
      return () => unregisterTabPressListener(id);
    }, [hasRows, registerTabPressListener, unregisterTabPressListener]),
  );
  return list;
}

function RefreshFailed() {
  const styles = useStyles();
  const { errorColor } = useTheme().general;
  return (
    <View accessibilityRole="alert" style={styles.failed}>
      <WarningCircleIcon size={20} color={errorColor} />
      <Text small style={styles.fill}>
        Unable to refresh feed and stories. Swipe down to try again.
      </Text>
    </View>
  );
}

const EmptyState = () => (
  <ListState
    Icon={NewspaperIcon}
    title="Looks like your feed is empty!"
    text="Start following other players to see updates from their public sessions here."
  />
);

const EmptyProfileState = () => (
  <ListState
    Icon={NewspaperIcon}
    title="No recent activity found!"
    text="If this player shares sessions or posts with you, they will be shown here."
  />
);

const useStyles = makeStyles((theme) => ({
  // Posts lie on it as cards.
  list: { flex: 1, alignSelf: 'stretch', backgroundColor: theme.settings.background },
  feed: { paddingTop: 6, paddingBottom: 24 },
  profile: { paddingBottom: 24 },
  row: { marginBottom: 8 },
  inset: { paddingHorizontal: 16 },
  failed: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  fill: { flex: 1 },
}));

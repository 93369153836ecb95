import { FlashList } from '@shopify/flash-list';
import type { ComponentProps, ReactElement } from 'react';
import { View } from 'react-native';
import type { BasicTournamentStopFragmentFragment as Festival } from '@/api/operations';
import { t } from '@/i18n';
import { MagnifyingGlassIcon, Spinner } from '@/ui/icons';
import { useScreenBottomInset } from '@/ui/layout';
import { useSeenFirst, useTopOf } from '@/ui/lists';
import { makeStyles, useTheme } from '@/ui/theme';
import { Hint } from './Hint';
import { ScheduleErrorState } from './ScheduleStateCard';
import { TournamentStopCard } from './TournamentStopCard';

interface FestivalListProps
  extends Pick<ComponentProps<typeof TournamentStopCard>, 'compact' | 'disableFavStar'> {
  search: {
    query: string;
    sortMethod?: string;
    results: readonly Festival[];
    loading: boolean;
    error?: unknown;
    refetch: () => unknown;
  };
  header?: ReactElement;
  /** Says something else than that nothing was found. */
  emptyTexts?: { title: string; text: string };
  /** In place of the way to the festival. */
  onPress?: (festival: Festival) => void;
}

/** The festivals that were found. */
export function FestivalList({ search, header, emptyTexts, onPress, ...card }: FestivalListProps) {
  const styles = useStyles();
  const paddingBottom = useScreenBottomInset();
  const list = useTopOf<Festival>(search.query, search.sortMethod);
  const seenFirst = useSeenFirst();
  return (
    <FlashList
      {...seenFirst}
      ref={list}
      style={styles.list}
      contentContainerStyle={[styles.content, { paddingBottom }]}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      data={search.results}
      keyExtractor={({ reference }) => reference}
      renderItem={({ item }) => (
        <View style={styles.item}>
          <TournamentStopCard {...card} stop={item} onPress={onPress && (() => onPress(item))} />
        </View>
      )}
      ListHeaderComponent={header}
      ListEmptyComponent={<NothingFound search={search} texts={emptyTexts} />}
    />
  );
}

interface NothingFoundProps extends Pick<FestivalListProps, 'search'> {
  texts: FestivalListProps['emptyTexts'];
}

function NothingFound({ search: { loading, error, refetch }, texts }: NothingFoundProps) {
  const styles = useStyles();
  const { iconColor } = useTheme().general;
  if (loading) return <Spinner color={iconColor} style={styles.loading} />;
  // Nobody knows whether there is one.
  if (error) return <ScheduleErrorState refreshText={t('Common.tryAgain')} refetch={refetch} />;
  return (
    <Hint
      Icon={MagnifyingGlassIcon}
      iconSize={64}
      title={t('Calendar.noTournamentsFound')}
      text={t('Calendar.noTournamentsFoundDescription')}
      {...texts}
    />
  );
}

const useStyles = makeStyles(() => ({
  list: { flex: 1, alignSelf: 'stretch' },
  content: { paddingHorizontal: 12 },
  item: { paddingBottom: 8 },
  loading: { marginTop: 48 },
}));

import { FlashList } from '@shopify/flash-list';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import type { Hand } from '@/domain/hand/types';
import { truthy } from '@/domain/lists';
import { applyHandFilters, sortHands } from '@/domain/statistics';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { type ScreenProps, useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { getHands } from '@/state/hands';
import { getHandFilters } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import { useClearedFilters } from '@/state/useClearedFilters';
import { FilterButton, SafeTouchable, usePressGuard } from '@/ui/buttons';
import { AddIcon } from '@/ui/icons';
import { SearchInput } from '@/ui/inputs';
import { useScreenBottomInset } from '@/ui/layout';
import { useSeenFirst, useTopOf } from '@/ui/lists';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { HomeSectionEmptyState } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { InlineHandCard } from '@/views/hand';

/** Recorded hands, the newest first, with a search. Whoever came here for one gets it back. */
export function HandsScreen({ route }: ScreenProps<'Hands'>) {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const paddingBottom = useScreenBottomInset();
  const { onSelectHand, fromToolsStack } = route.params ?? {};
  const [query, setQuery] = useState('');
  const hands = useStoredHands(route.params?.hands);
  const filters = useAppSelector(getHandFilters);
  const shown = useMemo(
    () => sortHands(applyHandFilters([...filters, { type: 'text', query }], hands), 'Date desc'),
    [hands, filters, query],
  );
  const guard = usePressGuard();
  const list = useTopOf<Hand>(query, filters);
  const seenFirst = useSeenFirst();
  useClearedFilters('hands');

  const create = () => {
    track('HAND_HISTORY_ADD_HAND');
    navigation.navigate('CreateHand', { returnToStack: fromToolsStack ? 'ToolsStack' : 'HomeStack' });
  };
  const filter = () => {
    track('HANDS_FILTER_BUTTON');
    navigation.navigate('HandFiltersScreen', { hands });
  };
  const choose = guard((hand: Hand) => {
    navigation.goBack();
    onSelectHand?.(hand);
  });

  return (
    <ScreenContainer
      white
      withBackButton
      onClose={navigation.goBack}
      topRightComponent={
        !onSelectHand && (
          <View style={styles.buttons}>
            {hands.length > 0 && (
              <SafeTouchable accessibilityLabel={say('Add hand')} hitSlop={8} onPress={create}>
                <AddIcon />
              </SafeTouchable>
            )}
            <FilterButton isFiltering={filters.length > 0} onPress={filter} />
          </View>
        )
      }
      testID="HandsScreen"
    >
      <ScreenTitle style={styles.title}>
        {onSelectHand ? 'Select a Hand' : t('HandsScreen.hands')}
      </ScreenTitle>
      <SearchInput
        placeholder={t('HandsScreen.searchHands')}
        query={query}
        onQueryChange={setQuery}
        style={styles.search}
      />
      {hands.length > 0 ? (
        <FlashList
          ref={list}
          style={styles.list}
          contentContainerStyle={{ paddingBottom }}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          {...seenFirst}
          data={shown}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <View style={styles.card}>
              <InlineHandCard hand={item} onPress={onSelectHand && (() => choose(item))} />
            </View>
          )}
          ListEmptyComponent={
            <Text small color="general.textColorLight" style={styles.empty}>
              {t('HandsScreen.filterNothingFound')}
            </Text>
          }
        />
      ) : (
        <HomeSectionEmptyState
          iconName="CardsDuotone"
          description="Log your key hands and review or share them with friends."
          // Where one is to be chosen, as in a chat, the way to a new one would lose the place.
          buttons={onSelectHand ? [] : [{ text: 'Create Hand Replay', onPress: create }]}
        />
      )}
    </ScreenContainer>
  );
}

/** All, or the given ones as they are now: a long press deletes them here too. */
function useStoredHands(given: readonly Hand[] | undefined): Hand[] {
  const stored = useAppSelector(getHands);
  return useMemo(() => {
    if (!given) return stored;
    const byId = new Map(stored.map((hand) => [hand.id, hand]));
    return given.map(({ id }) => byId.get(id)).filter(truthy);
  }, [given, stored]);
}

const useStyles = makeStyles((theme) => ({
  title: { marginBottom: 16 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  search: { marginBottom: 12 },
  list: { flex: 1, width: '100%' },
  card: { marginBottom: 10, borderRadius: 12, backgroundColor: theme.cards.background },
  empty: { textAlign: 'center', marginTop: 24 },
}));

import { FlashList } from '@shopify/flash-list';
import { truthy } from '@/domain/lists';
import { t } from '@/i18n';
import { type ScreenProps, useHomeNavigation, useOpenInTab } from '@/navigation';
import { getSessions } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import { useScreenBottomInset } from '@/ui/layout';
import { useSeenFirst } from '@/ui/lists';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { SessionCard } from '@/views/session';

/** The sessions that statistics stand on. */
export function FilteredSessionsListModal({ route }: ScreenProps<'FilteredSessionsListModal'>) {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const openInTab = useOpenInTab();
  const paddingBottom = useScreenBottomInset();
  // A card's menu can change and delete the session.
  const stored = new Map(useAppSelector(getSessions).map((session) => [session.id, session]));
  const sessions = (route.params?.sessions ?? []).map(({ id }) => stored.get(id)).filter(truthy);

  return (
    <ScreenContainer white wide withBackButton onClose={navigation.goBack} testID="FilteredSessionsListModal">
      <ScreenTitle>{t('StatisticsScreen.shownSessions')}</ScreenTitle>
      <FlashList
        style={styles.list}
        contentContainerStyle={{ paddingHorizontal: 12, paddingBottom }}
        showsVerticalScrollIndicator={false}
        {...useSeenFirst()}
        data={sessions}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <SessionCard
            session={item}
            style={styles.card}
            onPress={() => openInTab('Live', { sessionId: item.id })}
          />
        )}
        ListEmptyComponent={
          <Text color="general.textColorLight" style={styles.empty}>
            {t('HandsScreen.filterNothingFound')}
          </Text>
        }
      />
    </ScreenContainer>
  );
}

const useStyles = makeStyles(() => ({
  list: { flex: 1, width: '100%' },
  card: { marginBottom: 10 },
  empty: { textAlign: 'center', marginTop: 48 },
}));

import { StyleSheet } from 'react-native';
import { formatNumber } from '@/domain/money';
import { type ScreenProps, useHomeNavigation } from '@/navigation';
import { openPage } from '@/platform/browser';
import { resultsSite } from '@/platform/settings';
import { ScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { writeBlinds, writePlayers } from './figures';
import { EmptySeatEntry, SeatedPlayerEntry } from './PlayerStackEntry';
import { useIsOwnEntry } from './useIsOwnEntry';

/** A wrong number would else bring that many empty seats. */
const MOST_SEATS = 12;

/** Who sits at a table; a press looks up what they have won so far. */
export function TableDrawDetailsScreen({ route: { params } }: ScreenProps<'TableDrawDetails'>) {
  const { tableNumber, players, avgStack, bigBlind } = params;
  const navigation = useHomeNavigation();
  const isOwn = useIsOwnEntry();
  const level = writeBlinds(params);
  const field = [...writePlayers(params), ...(avgStack ? [`${formatNumber(avgStack)} (avg)`] : [])];
  const taken = players.flatMap(({ seatNumber }) => seatNumber ?? []);
  const seats = Array.from({ length: Math.min(MOST_SEATS, Math.max(0, ...taken)) }, (_, place) => place + 1);
  const entries = [
    ...seats.map((seatNumber) => players.find((player) => player.seatNumber === seatNumber) ?? seatNumber),
    // Several may have the same wrong number.
    ...players.filter(({ seatNumber }) => seatNumber && seatNumber > MOST_SEATS),
  ];
  return (
    <ScreenContainer white withBackButton onClose={navigation.goBack} testID="TableDrawDetailsScreen">
      <ScreenTitle style={styles.title}>Table {tableNumber ?? '?'}</ScreenTitle>
      {level && (
        <Text small color="general.textColorLight" style={styles.figures}>
          Level: {level.small} / {level.big} / {level.ante}
        </Text>
      )}
      {field.length > 0 && (
        <Text small color="general.textColorLight" style={styles.figures}>
          {field.join(' / ')}
        </Text>
      )}
      <ScreenBody style={styles.seats}>
        {entries.map((entry) =>
          typeof entry === 'number' ? (
            <EmptySeatEntry key={entry} tableNumber={tableNumber} seatNumber={entry} />
          ) : (
            <SeatedPlayerEntry
              key={`${entry.rank} ${entry.name}`}
              hideRank
              showResultsSiteLogo
              player={entry}
              bigBlind={bigBlind}
              isOwn={isOwn(entry)}
              onPress={() => openPage(`${resultsSite}/search/?q=${encodeURIComponent(entry.name)}`)}
            />
          ),
        )}
      </ScreenBody>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  figures: { textAlign: 'center', marginBottom: 4 },
  seats: { marginTop: 8 },
});

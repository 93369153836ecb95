import { memo } from 'react';
import { View } from 'react-native';
import { sortHands } from '@/domain/statistics';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { getHands } from '@/state/hands';
import { useAppSelector } from '@/state/store';
import { useI18n } from '@/state/useI18n';
import { SectionContainer, SectionListContainer, SectionTitle } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { InlineHandCard } from '@/views/hand/InlineHandCard';

export const HandSection = memo(function HandSection() {
  const styles = useStyles();
  useI18n();
  const navigation = useHomeNavigation();
  const hands = useAppSelector(getHands);
  const latest = sortHands([...hands], 'Date desc').slice(0, 3);

  const add = () => {
    track('HAND_HISTORY_ADD_HAND');
    navigation.navigate('CreateHand');
  };

  return (
    <SectionListContainer>
      <SectionTitle
        iconName="CardsDuotone"
        title="Hand Replays"
        onAddPress={add}
        rightActionText="See all"
        hideRightAction={hands.length <= 3}
        onRightActionPress={() => navigation.navigate('Hands')}
      />
      {latest.map((hand) => (
        <View key={hand.id} style={styles.card}>
          <InlineHandCard hand={hand} />
        </View>
      ))}
      {!latest.length && (
        <SectionContainer style={styles.empty}>
          <Text small color="general.textColorLight" style={styles.centred}>
            Log your key hands and review or share them with friends.
          </Text>
        </SectionContainer>
      )}
    </SectionListContainer>
  );
});

const useStyles = makeStyles((theme) => ({
  card: { borderRadius: 12, backgroundColor: theme.cards.background },
  empty: { padding: 20 },
  centred: { textAlign: 'center' },
}));

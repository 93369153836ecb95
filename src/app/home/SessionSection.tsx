import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { getSelectedBankroll } from '@/state/bankrolls';
import { getFinishedSessions } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import { useI18n } from '@/state/useI18n';
import { Button } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { SectionContainer, SectionListContainer, SectionTitle } from '@/ui/sections';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { SessionCard } from '@/views/session';

interface SessionSectionProps {
  onlyShowForSelectedBankroll?: boolean;
}

export const SessionSection = memo(function SessionSection({
  onlyShowForSelectedBankroll,
}: SessionSectionProps) {
  useI18n();
  const navigation = useHomeNavigation();
  const finished = useAppSelector(getFinishedSessions);
  const { id: bankrollId } = useAppSelector(getSelectedBankroll);
  const sessions = finished
    .filter((session) => !onlyShowForSelectedBankroll || session.bankrollId === bankrollId)
    .slice(0, 3);

  const add = () => {
    track('SESSION_HISTORY_ADD_SESSION');
    navigation.navigate('CreateSession');
  };

  return (
    <SectionListContainer>
      <SectionTitle
        iconName="HistoryDuotone"
        title="Session History"
        onAddPress={add}
        rightActionText="See all"
        hideRightAction={sessions.length < 3}
        onRightActionPress={() => navigation.navigate('Sessions')}
      />
      {sessions.map((session) => (
        <SessionCard key={session.id} session={session} />
      ))}
      {!sessions.length && <EmptyState />}
    </SectionListContainer>
  );
});

function EmptyState() {
  const navigation = useHomeNavigation();
  const { textColorLight } = useTheme().general;
  return (
    <SectionContainer style={styles.empty}>
      <Icon name="AddCashgame" size={40} color={textColorLight} />
      <Text medium style={styles.centred}>
        No sessions logged yet
      </Text>
      <Text small color="general.textColorLight" style={styles.centred}>
        Import your data from another app or log your first session to get started.
      </Text>
      <Button
        type="secondary"
        noFullWidth
        text="Import from Another App"
        onPress={() => navigation.navigate('SettingsStack', { screen: 'ImportFromOthers' })}
      />
    </SectionContainer>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 10, padding: 20 },
  centred: { textAlign: 'center' },
});

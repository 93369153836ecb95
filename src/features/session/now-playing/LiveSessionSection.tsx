import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SessionKind } from '@/domain/session/types';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { getLiveSessions } from '@/state/sessions';
import { getDisableSessionLiveOrPastDialog, getEnableStreaks } from '@/state/settings';
import { useAppSelector } from '@/state/store';
import { useI18n } from '@/state/useI18n';
import { Button, type ButtonProps, ButtonRow } from '@/ui/buttons';
import { HomeSectionEmptyState, SectionListContainer, SectionTitle } from '@/ui/sections';
import { LiveSessionCard } from './LiveSessionCard';
import { MyStreakCount } from './MyStreakCount';
import { SessionLiveOrPastDialog, type TypeToStart } from './SessionLiveOrPastDialog';

/** The sessions that run now, and the ways to start another one. */
export const LiveSessionSection = memo(function LiveSessionSection() {
  const navigation = useHomeNavigation();
  const sessions = useAppSelector(getLiveSessions);
  const skipsDialog = useAppSelector(getDisableSessionLiveOrPastDialog);
  const showsStreaks = useAppSelector(getEnableStreaks);
  const [typeToStart, setTypeToStart] = useState<TypeToStart>();
  useI18n();

  const start = (type: SessionKind) =>
    skipsDialog ? navigation.navigate('CreateSession', { type }) : setTypeToStart(type);
  const add = () => {
    track('PLAYING_NOW_ADD_SESSION');
    setTypeToStart('Unknown');
  };
  const speak = () => {
    track('PLAYING_NOW_VOICE_SESSION');
    navigation.navigate('VoiceRecording');
  };
  const buttons: ButtonProps[] = [
    { text: 'Cash game', iconName: 'AddCashgame', onPress: () => start('Cashgame') },
    { text: 'Tourney', iconName: 'AddTournament', onPress: () => start('Tournament') },
  ];

  return (
    <SectionListContainer>
      <View style={styles.titleRow}>
        <View style={styles.title}>
          <SectionTitle
            iconName="StopwatchDuotone"
            customIconSize={22}
            title="Now Playing"
            onAddPress={add}
            onMicPress={speak}
          />
        </View>
        {showsStreaks && <MyStreakCount />}
      </View>
      {sessions.map((session) => (
        <LiveSessionCard key={session.id} session={session} />
      ))}
      {sessions.length > 0 ? (
        <ButtonRow>
          {buttons.map((button) => (
            <Button key={button.text} type="secondary" {...button} />
          ))}
        </ButtonRow>
      ) : (
        <HomeSectionEmptyState
          iconName="StopwatchDuotone"
          description="Ongoing sessions will show up here."
          buttons={buttons}
        />
      )}
      <SessionLiveOrPastDialog type={typeToStart} onClose={() => setTypeToStart(undefined)} />
    </SectionListContainer>
  );
});

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { requestRest } from '@/api/rest';
import { parseVoiceSessionData, type VoiceSessionData } from '@/domain/session/voice';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { afterTransition, type ScreenProps, useReturnFromBackgroundOrFocus } from '@/navigation';
import { log } from '@/platform/log';
import { type Recording, startRecording } from '@/platform/recorder';
import { Touchable } from '@/ui/buttons';
import {
  MicrophoneSlashIcon,
  PaperPlaneRightIcon,
  PauseIcon,
  type Picture,
  PlayIcon,
  Spinner,
  XIcon,
} from '@/ui/icons';
import { ScreenContainer } from '@/ui/screens';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { showToast } from '@/ui/toast';
import { deliverVoiceData } from './callbacks';

type Phase = 'starting' | 'refused' | 'recording' | 'paused' | 'processing';

const texts: Record<Phase, [title: string, text: string]> = {
  starting: ['One moment...', 'Describe your poker session details'],
  refused: [
    'No microphone',
    "Allow Stackory to use the microphone in your device's settings, then come back.",
  ],
  recording: ['Listening...', 'Describe your poker session details'],
  paused: ['Paused', 'Describe your poker session details'],
  processing: ['Processing...', 'Analyzing your voice recording...'],
};

/** The player says what they play; a form of the create screen takes what was understood. */
export function VoiceRecordingScreen({ route, navigation }: ScreenProps<'VoiceRecording'>) {
  const theme = useTheme();
  const { phase, toggle, finish } = useRecording();

  const submit = async () => {
    const recording = finish();
    if (!recording) return;
    try {
      const voiceData = await understand(await recording);
      // A player who has closed the screen meanwhile wants nothing of it.
      if (!navigation.isFocused()) return;
      navigation.goBack();
      const { callbackId } = route.params ?? {};
      if (callbackId) deliverVoiceData(callbackId, voiceData);
      else afterTransition(() => navigation.navigate('CreateSession', { voiceData }));
    } catch (error) {
      log.error('Failed to submit recording:', error);
      if (!navigation.isFocused()) return;
      showToast({
        type: 'error',
        title: 'Something went wrong',
        message: 'Failed to process voice recording. Please try again.',
      });
      navigation.goBack();
    }
  };

  const [title, text] = texts[phase];
  const { background } = theme.button.primary;
  return (
    <ScreenContainer testID="VoiceRecordingScreen">
      <View style={styles.top}>
        <RoundButton name={t('Common.close')} Icon={XIcon} size={44} onPress={navigation.goBack} />
      </View>
      <View style={styles.middle} accessibilityLiveRegion="polite">
        <Text XXL bold style={styles.centred}>
          {title}
        </Text>
        <Text color="settings.sectionTitleColor" style={styles.centred}>
          {text}
        </Text>
        <View style={styles.sign}>
          {phase === 'refused' ? (
            <MicrophoneSlashIcon size={48} color={theme.general.errorColor} />
          ) : (
            phase !== 'paused' && <Spinner size="large" color={background} />
          )}
        </View>
      </View>
      <View style={styles.controls}>
        {phase !== 'starting' && phase !== 'refused' && (
          <>
            <RoundButton
              name={t(phase === 'paused' ? 'SessionScreen.resume' : 'SessionScreen.pause')}
              Icon={phase === 'paused' ? PlayIcon : PauseIcon}
              disabled={phase === 'processing'}
              onPress={toggle}
            />
            <RoundButton
              name={say('Send')}
              Icon={PaperPlaneRightIcon}
              color={background}
              disabled={phase === 'processing'}
              onPress={submit}
            />
          </>
        )}
      </View>
      <Text mini color="settings.sectionTitleColor" style={styles.note}>
        Voice recording is a beta feature. Expect some quirks.
      </Text>
    </ScreenContainer>
  );
}

/** Records from the screen's opening on. After a refusal it asks again when the player comes back. */
function useRecording() {
  const [phase, setPhase] = useState<Phase>('starting');
  const recording = useRef<Recording>(undefined);
  const isOpen = useRef(false);

  const isFocused = useIsFocused();
  const start = async () => {
    const started = await startRecording().catch((error) => {
      log.error('Error initializing recording:', error);
      return undefined;
    });
    if (!isOpen.current) return started?.discard();
    if (!started) log.info('Audio permission not granted');
    recording.current?.discard();
    recording.current = started;
    setPhase(started ? 'recording' : 'refused');
  };
  // Nobody may be recorded behind another screen. Whoever comes back begins anew.
  const begin = useEffectEvent(() => {
    if (phase === 'processing') return undefined;
    isOpen.current = true;
    setPhase('starting');
    return afterTransition(start);
  });
  useEffect(() => {
    if (!isFocused) return;
    const stopWaiting = begin();
    return () => {
      isOpen.current = false;
      stopWaiting?.();
      recording.current?.discard();
      recording.current = undefined;
    };
  }, [isFocused]);
  useReturnFromBackgroundOrFocus(() => {
    if (phase !== 'refused') return;
    setPhase('starting');
    start();
  });

  return {
    phase,
    toggle() {
      try {
        if (phase === 'paused') recording.current?.resume();
        else recording.current?.pause();
        setPhase(phase === 'paused' ? 'recording' : 'paused');
      } catch (error) {
        log.error('Failed to pause or resume recording:', error);
      }
    },
    /** Nothing at a second press. */
    finish() {
      const finished = recording.current;
      recording.current = undefined;
      if (finished) setPhase('processing');
      return finished?.finish();
    },
  };
}

async function understand(recording: Blob): Promise<VoiceSessionData> {
  const body = new FormData();
  body.append('audio', recording);
  const answer = await requestRest('/voice/create-session', { method: 'POST', body, timeout: 120_000 });
  const voiceData = parseVoiceSessionData(await answer.json());
  if (!voiceData) throw new Error('Invalid response: missing or invalid type field');
  return voiceData;
}

interface RoundButtonProps {
  name: string;
  Icon: Picture;
  size?: number;
  color?: string;
  disabled?: boolean;
  onPress: () => void;
}

function RoundButton({ name, Icon, size = 72, color, disabled, onPress }: RoundButtonProps) {
  const { button, general, colors } = useTheme();
  const backgroundColor = color ?? button.secondary.background;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={name}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.round,
        { width: size, height: size, borderRadius: size / 2, backgroundColor, opacity: disabled ? 0.5 : 1 },
      ]}
    >
      <Icon size={size * 0.4} color={color ? colors.white : general.iconColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  top: { width: '100%', flexDirection: 'row', paddingTop: 12 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 24 },
  centred: { textAlign: 'center' },
  sign: { height: 96, justifyContent: 'center' },
  controls: { height: 72, flexDirection: 'row', gap: 32, marginBottom: 40 },
  round: { alignItems: 'center', justifyContent: 'center' },
  note: { textAlign: 'center', marginBottom: 32 },
});

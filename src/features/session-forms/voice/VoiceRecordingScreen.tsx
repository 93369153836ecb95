import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { requestRest } from '@/api/rest';
import { parseVoiceSessionData, type VoiceSessionData } from '@/domain/session/voice';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { afterTransition, type ScreenProps, useChatsSheet } from '@/navigation';
import { log } from '@/platform/log';
import { type Recording, startRecording } from '@/platform/recorder';
import { useFromBackgroundEffect } from '@/state/useAppState';
import { Touchable } from '@/ui/buttons';
import {
  MicrophoneIcon,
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

type Phase = 'starting' | 'refused' | 'recording' | 'paused' | 'stopped' | 'processing';

const texts: Record<Phase, [title: string, text: string]> = {
  starting: ['One moment...', 'Describe your poker session details'],
  refused: [
    'No microphone',
    "Allow Stackory to use the microphone in your device's settings, then come back.",
  ],
  recording: ['Listening...', 'Describe your poker session details'],
  paused: ['Paused', 'Describe your poker session details'],
  stopped: ['Recording stopped', 'Press the microphone to begin again'],
  processing: ['Processing...', 'Analyzing your voice recording...'],
};

/** The player says what they play; a form of the create screen takes what was understood. */
export function VoiceRecordingScreen({ route, navigation }: ScreenProps<'VoiceRecording'>) {
  const theme = useTheme();
  const { isOpen: isBehindChats } = useChatsSheet();
  const isInFront = useIsFocused() && !isBehindChats;
  const { phase, begin, toggle, finish } = useRecording(isInFront);
  const [answer, setAnswer] = useState<{ voiceData?: VoiceSessionData }>();

  const submit = async () => {
    const recording = finish();
    if (!recording) return;
    try {
      setAnswer({ voiceData: await understand(await recording) });
    } catch (error) {
      log.error('Failed to submit recording:', error);
      setAnswer({});
    }
  };

  const goOn = useEffectEvent(() => {
    if (!answer) return;
    navigation.goBack();
    const { voiceData } = answer;
    const { callbackId } = route.params ?? {};
    if (!voiceData) {
      showToast({
        type: 'error',
        title: 'Something went wrong',
        message: 'Failed to process voice recording. Please try again.',
      });
    } else if (callbackId) deliverVoiceData(callbackId, voiceData);
    else afterTransition(() => navigation.navigate('CreateSession', { voiceData }));
  });
  // It waits for a player who looks at something else. Whoever has closed the screen wants nothing of it.
  useEffect(() => {
    if (answer && isInFront) goOn();
  }, [answer, isInFront]);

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
            phase !== 'paused' && phase !== 'stopped' && <Spinner size="large" color={background} />
          )}
        </View>
      </View>
      <View style={styles.controls}>
        {phase === 'stopped' && (
          <RoundButton
            name={say('Describe the session by voice')}
            Icon={MicrophoneIcon}
            color={background}
            onPress={begin}
          />
        )}
        {(phase === 'recording' || phase === 'paused' || phase === 'processing') && (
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

/**
 * Records from the screen's opening on, and nothing behind another one: who comes back begins anew with a press. After
 * a refusal it asks again by itself.
 */
function useRecording(isInFront: boolean) {
  const [phase, setPhase] = useState<Phase>('starting');
  const recording = useRef<Recording>(undefined);
  /** The recording that is wanted: another one may come too late. */
  const wanted = useRef<object>(undefined);

  const begin = async () => {
    const attempt = {};
    wanted.current = attempt;
    setPhase('starting');
    const started = await startRecording().catch((error) => {
      log.error('Error initializing recording:', error);
      return undefined;
    });
    if (wanted.current !== attempt) return started?.discard();
    if (!started) log.info('Audio permission not granted');
    recording.current = started;
    setPhase(started ? 'recording' : 'refused');
  };
  const arrive = useEffectEvent(() =>
    phase === 'starting' || phase === 'refused' ? afterTransition(begin) : undefined,
  );
  useEffect(() => {
    if (!isInFront) return;
    const stopWaiting = arrive();
    return () => {
      stopWaiting?.();
      wanted.current = undefined;
      recording.current?.discard();
      recording.current = undefined;
      setPhase((last) => (last === 'refused' || last === 'processing' ? last : 'stopped'));
    };
  }, [isInFront]);
  useFromBackgroundEffect(() => {
    if (phase === 'refused' && isInFront) void begin();
  });

  return {
    phase,
    begin,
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

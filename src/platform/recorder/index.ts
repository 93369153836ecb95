import {
  AudioModule,
  RecordingPresets,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
} from 'expo-audio';
import { File } from 'expo-file-system';
import { type Recording, recordingFile } from './types';

export type { Recording };

const quality = { ...RecordingPresets.HIGH_QUALITY, ...RecordingPresets.HIGH_QUALITY!.android };

/** Begins at once; nothing when the player doesn't allow the microphone. */
export async function startRecording(): Promise<Recording | undefined> {
  const { granted } = await requestRecordingPermissionsAsync();
  if (!granted) return undefined;
  await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
  const recorder = new AudioModule.AudioRecorder(quality);
  await recorder.prepareToRecordAsync();
  recorder.record();

  const stop = () => recorder.stop().finally(() => recorder.release());
  return {
    pause: () => recorder.pause(),
    resume: () => recorder.record(),
    discard: () => void stop().catch(() => undefined),
    async finish() {
      const { uri } = recorder;
      await stop();
      if (!uri) throw new Error('No recording URI available');
      // The phone's fetch takes anything as a file that has a name, a type and bytes.
      return { ...recordingFile, bytes: () => new File(uri).bytes() } as unknown as Blob;
    },
  };
}

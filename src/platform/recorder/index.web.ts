import { type Recording, recordingFile } from './types';

/** Begins at once; nothing when the player doesn't allow the microphone or the browser has none. */
export async function startRecording(): Promise<Recording | undefined> {
  const stream = await navigator.mediaDevices?.getUserMedia({ audio: true }).catch(() => undefined);
  if (!stream) return undefined;
  const recorder = new MediaRecorder(stream);
  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  const stopped = new Promise<void>((done) => {
    recorder.onstop = () => done();
  });
  recorder.start();

  const stop = () => {
    if (recorder.state !== 'inactive') recorder.stop();
    for (const track of stream.getTracks()) track.stop();
  };
  return {
    pause: () => recorder.pause(),
    resume: () => recorder.resume(),
    discard: stop,
    async finish() {
      stop();
      await stopped;
      return new File(parts, recordingFile.name, recordingFile);
    },
  };
}

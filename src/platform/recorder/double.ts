import { type Recording, recordingFile } from './types';

export type { Recording };

/** Whether the player allows the microphone, and what became of the last recording. Tests set and read them. */
export const microphone: { isAllowed: boolean; state?: 'on' | 'paused' | 'finished' | 'discarded' } = {
  isAllowed: true,
};

export async function startRecording(): Promise<Recording | undefined> {
  if (!microphone.isAllowed) return undefined;
  const become = (state: typeof microphone.state) => () => {
    microphone.state = state;
  };
  become('on')();
  return {
    pause: become('paused'),
    resume: become('on'),
    discard: become('discarded'),
    async finish() {
      become('finished')();
      return new File(['…'], recordingFile.name, recordingFile);
    },
  };
}

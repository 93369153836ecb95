/** The player's voice, being recorded. */
export interface Recording {
  pause(): void;
  resume(): void;
  /** Answers the file as a form sends it. */
  finish(): Promise<Blob>;
  /** Lets go of the microphone and keeps nothing. */
  discard(): void;
}

/** What a recording is sent as. */
export const recordingFile = { name: 'recording.m4a', type: 'audio/m4a' };

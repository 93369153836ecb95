import type { VoiceSessionData } from '@/domain/session/voice';
import { sources } from '@/domain/sources';

type Callback = (voiceData: VoiceSessionData) => void;

const waiting = new Map<string, Callback>();

/** A form waits for what the player says on the recording screen. Answers the key to pass there. */
export function registerVoiceDataCallback(callback: Callback): string {
  const key = `callback_${sources.now()}_${Math.random()}`;
  waiting.set(key, callback);
  return key;
}

/** Hands it over once; a form that is gone misses nothing. */
export function deliverVoiceData(key: string, voiceData: VoiceSessionData): void {
  waiting.get(key)?.(voiceData);
  waiting.delete(key);
}

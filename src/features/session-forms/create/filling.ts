import { subHours } from 'date-fns/subHours';
import type { VoiceSessionData } from '@/domain/session/voice';
import { now, toDate, toWholeSeconds } from '@/domain/time';
import type { Preset } from '@/state/types';
import type { SessionFields } from '../fields';

/** A completed session is taken to have lasted two hours until the player says otherwise. */
export const guessStart = (end: Date): Date => subHours(end, 2);

export const readPreset = (preset: Preset): Partial<SessionFields> => ({
  location: preset.location,
  game: preset.game,
  stake: preset.stake,
  currency: preset.currency,
  buyin: String(preset.buyin),
  bankrollId: preset.bankrollId,
  mttName: preset.mttName ?? '',
  isMultiDay: Boolean(preset.isMultiDay),
  isBounty: Boolean(preset.isBounty),
  isAddon: Boolean(preset.isAddon),
});

/** What wasn't said stays as it is in the form. */
export function readVoiceData(voiceData: VoiceSessionData, fields: SessionFields): SessionFields {
  const { type, completed, start: saidStart, end: saidEnd, ...said } = voiceData;
  const isCompleted = saidEnd || said.cashout ? true : (completed ?? Boolean(fields.end));
  const read = (moment: string) => toWholeSeconds(toDate(moment));
  if (!isCompleted) {
    return { ...fields, ...said, start: saidStart ? read(saidStart) : fields.start, end: undefined };
  }
  const end = saidEnd ? read(saidEnd) : (fields.end ?? toWholeSeconds(now()));
  const hasOwnStart = fields.end && !saidEnd;
  return {
    ...fields,
    ...said,
    start: saidStart ? read(saidStart) : hasOwnStart ? fields.start : guessStart(end),
    end,
  };
}

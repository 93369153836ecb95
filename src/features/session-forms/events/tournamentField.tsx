/*
 * Holds the counts of a tournament's field while a form is open, and gives them out in two shapes.
 * `counts` is what the inputs show and edit, `data` is the same with hidden fields blanked, so a
 * form takes its result from `data`. The cards draw from the hook's result and send edits back
 * through `change`.
 */
import { useState } from 'react';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { NumberCard } from '@/ui/forms';
import { FieldSizeCard } from './cards';
import { useShownFields } from './useShownFields';

interface FieldCounts {
  playersLeft?: number;
  totalEntries?: number;
  lockedUp?: number;
}

/** What updates, breaks and bags tell of a tournament's field at that moment. */
export function useTournamentField(session: Session, edited: FieldCounts | undefined) {
  const isTournament = session.type === 'Tournament';
  const [counts, setCounts] = useState<FieldCounts>({ ...edited });
  // In a tournament the player counts start shown even when empty, the locked-up amount only when
  // it is above or below 0.
  const { shown, toggle } = useShownFields({
    playersLeft: isTournament,
    lockedUp: Boolean(edited?.lockedUp),
  });
  return {
    counts,
    // Merges, so a card may send just its own part: `{ lockedUp: 500 }` leaves `playersLeft` as it
    // was.
    change: (counts: FieldCounts) => setCounts((last) => ({ ...last, ...counts })),
    shown,
    toggles: isTournament ? [toggle('playersLeft'), toggle('lockedUp')] : [],
    /** What is hidden is not told. */
    data: {
      playersLeft: shown.playersLeft ? counts.playersLeft : undefined,
      totalEntries: shown.playersLeft ? counts.totalEntries : undefined,
      lockedUp: shown.lockedUp ? counts.lockedUp : undefined,
    },
  };
}

export const FieldCards = ({ of: { shown, ...field } }: { of: ReturnType<typeof useTournamentField> }) => (
  <>
    {shown.playersLeft && <FieldSizeCard value={field.counts} onChange={field.change} />}
    {shown.lockedUp && (
      <NumberCard
        optional
        label={t('SessionScreen.lockedUp')}
        value={field.counts.lockedUp}
        onChange={(lockedUp) => field.change({ lockedUp })}
      />
    )}
  </>
);

import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { getPauseStart } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { now, toDate, toWholeMinutes } from '@/domain/time';
import { t } from '@/i18n';
import { track } from '@/platform/analytics';
import { addBreakMinutes, removePausedSince, resumeSession } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { hapticSuccess } from '@/ui/buttons';
import { useActionSheet, useNativeDatePicker } from '@/ui/modals';

/** Asks when play went on, since players forget the app at the table. */
export function useResumeSession(session: Session): () => void {
  const { id, pausedSince } = session;
  const dispatch = useAppDispatch();
  const { showActionSheet } = useActionSheet();
  const { showDatePicker } = useNativeDatePicker();

  const resumeNow = () => {
    dispatch(resumeSession(id));
    hapticSuccess();
  };
  const resumeEarlier = (pausedAt: Date) =>
    showDatePicker({
      title: t('SessionScreen.whenDidYouResume'),
      mode: 'datetime',
      defaultValue: now(),
      minValue: pausedAt,
      maxValue: now(),
      onSelect: (date) => {
        if (date < toWholeMinutes(pausedAt)) return;
        const start = toDate(getPauseStart(session)!);
        // The player names a minute, and the timeline shows minutes: the break must reach that one, but not past now.
        const minutes = Math.min(
          differenceInMinutes(date, toWholeMinutes(start)),
          differenceInMinutes(now(), start),
        );
        dispatch(addBreakMinutes(id, Math.max(0, minutes), start));
        dispatch(removePausedSince(id));
        hapticSuccess();
      },
    });

  return () => {
    track('SESSION_SCREEN_RESUME');
    if (!pausedSince) return;
    const pausedAt = toDate(pausedSince);
    showActionSheet({
      title: t('SessionScreen.resumeSession'),
      text: t('SessionScreen.whatTimeDidYouResume'),
      options: [
        { text: t('SessionScreen.resumeNow'), onPress: resumeNow },
        { text: t('SessionScreen.iForgotToResumeEarlier'), onPress: () => () => resumeEarlier(pausedAt) },
        { text: t('Common.cancel'), type: 'secondary' },
      ],
    });
  };
}

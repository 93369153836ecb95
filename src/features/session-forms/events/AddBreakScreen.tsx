import { useState } from 'react';
import { createBreakEvent, hasRoomForBreaks, isBreakEvent } from '@/domain/session';
import { now, toDate, toISO } from '@/domain/time';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { track } from '@/platform/analytics';
import { addSessionEvent, updateBreakEvent } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { FormattingOptions, NumberCard, TimeCard, useFields, useSaveOnce } from '@/ui/forms';
import { TextAreaInput } from '@/ui/inputs';
import { TabView } from '@/ui/misc';
import { Pictures, PostForm, usePictures } from '@/views/post';
import { getForgottenBreakStart } from './eventTime';
import { FieldCards, useTournamentField } from './tournamentField';
import { useShownFields } from './useShownFields';
import { useWayOut } from './useWayOut';

const minutesIn = { minutes: 1, hours: 60 };

/** A break of known length, which doesn't count as playing time. */
export function AddBreakScreen({ route }: ScreenProps<'AddBreakScreen'>) {
  const { session, editBreakId } = route.params;
  const dispatch = useAppDispatch();
  const edited = session.events?.filter(isBreakEvent).find(({ id }) => id === editBreakId);

  const [unit, setUnit] = useState<keyof typeof minutesIn>('minutes');
  const { fields, bind } = useFields(() => ({
    duration: edited?.minutes,
    time: edited && toDate(edited.timestamp),
    text: edited?.text ?? '',
    chipStack: edited?.chipStack,
    bigBlind: edited?.bigBlind,
  }));
  const { duration, time: picked, ...told } = fields;
  const minutes = (duration || 0) * minutesIn[unit];
  const [openedAt] = useState(now);
  const time = picked ?? (session.end ? getForgottenBreakStart(session, session.end, minutes) : openedAt);
  const comment = bind('text');
  const field = useTournamentField(session, edited);
  const pictures = usePictures(edited);
  const { shown, toggle } = useShownFields({ timestamp: true });

  const save = useSaveOnce(
    () => {
      const data = { timestamp: toISO(time), minutes, ...told, ...field.data, ...pictures.data };
      if (edited) {
        dispatch(updateBreakEvent({ id: session.id, breakEventId: edited.id, data }));
      } else {
        dispatch(addSessionEvent(session.id, createBreakEvent(data)));
        track('ADD_BREAK_TO_SESSION');
      }
    },
    { close: useWayOut(route.params) },
  );

  return (
    <PostForm
      name="AddBreakScreen"
      title={edited ? t('SessionScreen.editBreak') : t('SessionScreen.addBreak')}
      comment={comment}
      pictures={pictures}
      toggles={[...field.toggles, toggle('timestamp')]}
      button={{
        text: edited ? t('Common.save') : t('Social.post'),
        disabled: minutes < 1 || !hasRoomForBreaks(session, minutes - (edited?.minutes ?? 0)),
        onPress: save,
      }}
    >
      <TabView
        wide
        tabs={[
          { key: 'minutes', name: t('SessionScreen.minutes') },
          { key: 'hours', name: t('SessionScreen.hours') },
        ]}
        selectedKey={unit}
        onSelectKey={setUnit}
      />
      <NumberCard
        optional
        autoFocus={!edited}
        label={`${t('SessionScreen.break')} ${unit}`}
        {...bind('duration')}
      />
      <TextAreaInput
        placeholder={t('SessionScreen.whatHappened')}
        value={comment.value}
        onChangeText={comment.onChange}
      />
      <NumberCard optional label={t('SessionScreen.chipStack')} {...bind('chipStack')} />
      <NumberCard optional label={t('SessionScreen.bigBlind')} {...bind('bigBlind')} />
      {shown.timestamp && (
        <TimeCard label={t('SessionScreen.startOfBreak')} value={time} onChange={bind('time').onChange} />
      )}
      <FieldCards of={field} />
      <Pictures of={pictures} />
      <FormattingOptions />
    </PostForm>
  );
}

import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { createBreakEvent, isBreakEvent } from '@/domain/session';
import { now, toDate, toISO } from '@/domain/time';
import { t } from '@/i18n';
import type { RootRoutes } from '@/navigation';
import { track } from '@/platform/analytics';
import { addSessionEvent, updateBreakEvent } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { FormattingOptions, NumberCard, TimeCard, useImagePickerState, useSaveOnce } from '@/ui/forms';
import { TextAreaInput } from '@/ui/inputs';
import { TabView } from '@/ui/misc';
import { EventForm, Pictures, useShownFields, useWayOut } from './EventForm';
import { getForgottenBreakStart } from './eventTime';
import { FieldCards, useField } from './field';

const minutesIn = { minutes: 1, hours: 60 };

/** A break of known length, which doesn't count as playing time. */
export function AddBreakScreen({ route }: { route: RouteProp<RootRoutes, 'AddBreakScreen'> }) {
  const { session, editBreakId } = route.params;
  const dispatch = useAppDispatch();
  const edited = session.events?.filter(isBreakEvent).find(({ id }) => id === editBreakId);

  const [unit, setUnit] = useState<keyof typeof minutesIn>('minutes');
  const [duration, setDuration] = useState(edited?.minutes);
  const minutes = (duration || 0) * minutesIn[unit];
  const [openedAt] = useState(now);
  const [picked, setPicked] = useState(() => edited && toDate(edited.timestamp));
  const time = picked ?? (session.end ? getForgottenBreakStart(session, session.end, minutes) : openedAt);
  const [text, setText] = useState(edited?.text ?? '');
  const [chipStack, setChipStack] = useState(edited?.chipStack);
  const [bigBlind, setBigBlind] = useState(edited?.bigBlind);
  const field = useField(session, edited);
  const pictures = useImagePickerState(edited?.imgUris, edited?.imgAspectRatios);
  const { shown, toggle } = useShownFields({ timestamp: true });

  const save = useSaveOnce(
    () => {
      const data = {
        timestamp: toISO(time),
        minutes,
        text,
        chipStack,
        bigBlind,
        ...field.data,
        imgUris: pictures.uris,
        imgAspectRatios: pictures.aspectRatios,
      };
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
    <EventForm
      name="AddBreakScreen"
      title={edited ? t('SessionScreen.editBreak') : t('SessionScreen.addBreak')}
      comment={text}
      onComment={setText}
      pictures={pictures}
      toggles={[...field.toggles, toggle('timestamp')]}
      button={{
        text: edited ? t('Common.save') : t('Social.post'),
        disabled: minutes < 1,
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
        value={duration}
        onChange={setDuration}
      />
      <TextAreaInput placeholder={t('SessionScreen.whatHappened')} value={text} onChangeText={setText} />
      <NumberCard optional label={t('SessionScreen.chipStack')} value={chipStack} onChange={setChipStack} />
      <NumberCard optional label={t('SessionScreen.bigBlind')} value={bigBlind} onChange={setBigBlind} />
      {shown.timestamp && (
        <TimeCard label={t('SessionScreen.startOfBreak')} value={time} onChange={setPicked} />
      )}
      <FieldCards of={field} />
      <Pictures of={pictures} />
      <FormattingOptions />
    </EventForm>
  );
}

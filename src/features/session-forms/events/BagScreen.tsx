import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { createBagEvent, getCurrentDayName, getRestStart, isBagEvent } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { toISO } from '@/domain/time';
import { t } from '@/i18n';
import type { RootRoutes } from '@/navigation';
import { addSessionEvent, pauseSession, updateBagEvent } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { useFireworks } from '@/ui/celebration';
import {
  FormattingOptions,
  NumberCard,
  TextCard,
  TimeCard,
  useImagePickerState,
  useSaveOnce,
} from '@/ui/forms';
import { TextAreaInput } from '@/ui/inputs';
import { EventForm, Pictures, useShownFields } from './EventForm';
import { findFreeMoment, getDefaultTime, getMinimumTime } from './eventTime';
import { FieldCards, useField } from './field';

/** Day "1A" leads to day 2. */
export const getNextDayNumberPrediction = (session: Session): number =>
  (Number.parseInt(getCurrentDayName(session) ?? '1', 10) || 1) + 1;

/** The day is over: the chips are bagged, and the session rests until the next one. */
export function BagScreen({ route }: { route: RouteProp<RootRoutes, 'Bag'> }) {
  const { session, editBagId } = route.params;
  const dispatch = useAppDispatch();
  const { showFireworks } = useFireworks();
  const edited = session.events?.filter(isBagEvent).find(({ id }) => id === editBagId);

  const [chipsBagged, setChipsBagged] = useState(edited?.chipsBagged);
  const [bigBlind, setBigBlind] = useState(edited?.bigBlind);
  const [text, setText] = useState(edited?.text ?? '');
  const [dayName, setDayName] = useState(
    () => edited?.dayName ?? String(getNextDayNumberPrediction(session)),
  );
  const [time, setTime] = useState(() => getDefaultTime(session));
  const field = useField(session, edited);
  const pictures = useImagePickerState(edited?.imgUris, edited?.imgAspectRatios);
  const { shown, toggle } = useShownFields({ nextBagDay: Boolean(edited), timestamp: false });

  const save = useSaveOnce(() => {
    const data = {
      chipsBagged,
      bigBlind,
      text,
      dayName,
      ...field.data,
      imgUris: pictures.uris,
      imgAspectRatios: pictures.aspectRatios,
    };
    if (edited) {
      dispatch(updateBagEvent({ id: session.id, bagEventId: edited.id, data }));
      return;
    }
    const bag = createBagEvent({ ...data, timestamp: toISO(findFreeMoment(session, time)) });
    if (!session.pausedSince && !session.end) dispatch(pauseSession(session.id, getRestStart(bag)));
    dispatch(addSessionEvent(session.id, bag));
    showFireworks();
  });

  return (
    <EventForm
      name="BagScreen"
      title="Bagging"
      comment={text}
      onComment={setText}
      pictures={pictures}
      toggles={[...field.toggles, toggle('nextBagDay'), !edited && toggle('timestamp')]}
      button={{ text: edited ? 'Save' : 'Bag', onPress: save }}
    >
      <NumberCard
        optional
        autoFocus={!edited}
        label="Chips bagged"
        value={chipsBagged}
        onChange={setChipsBagged}
      />
      <NumberCard optional label={t('SessionScreen.bigBlind')} value={bigBlind} onChange={setBigBlind} />
      <TextAreaInput value={text} onChangeText={setText} />
      <FieldCards of={field} />
      {shown.nextBagDay && (
        <TextCard
          autoFocus={!edited}
          label="Next day"
          placeholder="2AB, 2, 3, ..."
          value={dayName}
          onChange={setDayName}
        />
      )}
      {!edited && shown.timestamp && (
        <TimeCard
          label="Time of bagging"
          question={t('SessionScreen.whenDoesTheNextDayStart')}
          value={time}
          onChange={setTime}
          minimum={getMinimumTime(session)}
        />
      )}
      <Pictures of={pictures} />
      <FormattingOptions />
    </EventForm>
  );
}

import {
  createBagEvent,
  findFreeMoment,
  getCurrentDayName,
  getRestStart,
  isBagEvent,
} from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { toISO } from '@/domain/time';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { addSessionEvent, pauseSession, updateBagEvent } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { useFireworks } from '@/ui/celebration';
import { FormattingOptions, NumberCard, TextCard, TimeCard, useFields, useSaveOnce } from '@/ui/forms';
import { TextAreaInput } from '@/ui/inputs';
import { Pictures, PostForm, usePictures } from '@/views/post';
import { getDefaultTime, getMinimumTime } from './eventTime';
import { FieldCards, useTournamentField } from './tournamentField';
import { useShownFields } from './useShownFields';

/** Day "1A" leads to day 2. */
export const getNextDayNumberPrediction = (session: Session): number =>
  (Number.parseInt(getCurrentDayName(session) ?? '1', 10) || 1) + 1;

/** The day is over: the chips are bagged, and the session rests until the next one. */
export function BagScreen({ route }: ScreenProps<'Bag'>) {
  const { session, editBagId } = route.params;
  const dispatch = useAppDispatch();
  const { showFireworks } = useFireworks();
  const edited = session.events?.filter(isBagEvent).find(({ id }) => id === editBagId);

  const { fields, bind } = useFields(() => ({
    chipsBagged: edited?.chipsBagged,
    bigBlind: edited?.bigBlind,
    text: edited?.text ?? '',
    dayName: edited?.dayName ?? String(getNextDayNumberPrediction(session)),
    time: getDefaultTime(session),
  }));
  const { time, ...told } = fields;
  const comment = bind('text');
  const field = useTournamentField(session, edited);
  const pictures = usePictures(edited);
  const { shown, toggle } = useShownFields({ nextBagDay: Boolean(edited), timestamp: false });

  const save = useSaveOnce(() => {
    const data = { ...told, ...field.data, ...pictures.data };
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
    <PostForm
      name="BagScreen"
      title="Bagging"
      comment={comment}
      pictures={pictures}
      toggles={[...field.toggles, toggle('nextBagDay'), !edited && toggle('timestamp')]}
      button={{ text: edited ? 'Save' : 'Bag', onPress: save }}
    >
      <NumberCard optional autoFocus={!edited} label="Chips bagged" {...bind('chipsBagged')} />
      <NumberCard optional label={t('SessionScreen.bigBlind')} {...bind('bigBlind')} />
      <TextAreaInput value={comment.value} onChangeText={comment.onChange} />
      <FieldCards of={field} />
      {shown.nextBagDay && (
        <TextCard autoFocus={!edited} label="Next day" placeholder="2AB, 2, 3, ..." {...bind('dayName')} />
      )}
      {!edited && shown.timestamp && (
        <TimeCard
          label="Time of bagging"
          question={t('SessionScreen.whenDoesTheNextDayStart')}
          {...bind('time')}
          minimum={getMinimumTime(session)}
        />
      )}
      <Pictures of={pictures} />
      <FormattingOptions />
    </PostForm>
  );
}

import { findFreeMoment, getCurrentDayName, getInitialBuyin } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { getTournamentOfSession } from '@/state/packages';
import { reEnter, updateExpense } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { SmallError } from '@/ui/cards';
import { AmountCard, FormattingOptions, TimeCard, useFields, useSaveOnce } from '@/ui/forms';
import { TextAreaInput } from '@/ui/inputs';
import { Pictures, PostForm, usePictures } from '@/views/post';
import { DayCard } from './cards';
import { getDefaultTime, getMinimumTime } from './eventTime';
import { StackCards, useStack } from './stack';
import { useShownFields } from './useShownFields';

interface Fields {
  amount?: number;
  dayName?: string;
  text: string;
  time: Date;
}

/** The player buys into a tournament again after a bust, which lets the session run on. */
export function ReEnterScreen({ route }: ScreenProps<'ReEnter'>) {
  const { session, editReEnterId } = route.params;
  const dispatch = useAppDispatch();
  const isLimitReached = useIsBulletLimitReached(session);
  const edited = session.expenses.find(({ id }) => id === editReEnterId);

  const { fields, bind } = useFields<Fields>(() => ({
    amount: edited?.amount ?? getInitialBuyin(session),
    dayName: edited ? edited.dayName : getCurrentDayName(session),
    text: edited?.text ?? '',
    time: getDefaultTime(session),
  }));
  const comment = bind('text');
  const stack = useStack(edited?.rebuyStack, edited?.bigBlind);
  const pictures = usePictures(edited);
  const { shown, toggle } = useShownFields({ timestamp: false });

  const save = useSaveOnce(() => {
    const data = {
      amount: fields.amount || 0,
      dayName: session.isMultiDay ? fields.dayName : undefined,
      text: comment.value,
      ...pictures.data,
      rebuyStack: stack.size,
      bigBlind: stack.bigBlind,
    };
    dispatch(
      edited
        ? updateExpense({ id: session.id, expenseId: edited.id, data })
        : reEnter(session, { ...data, timestamp: findFreeMoment(session, fields.time) }),
    );
  });

  return (
    <PostForm
      name="ReEnterScreen"
      title={edited ? t('SessionScreen.editReEntry') : t('SessionScreen.reEnter')}
      comment={comment}
      pictures={pictures}
      toggles={[...stack.toggles, !edited && toggle('timestamp')]}
      button={{
        text: edited ? t('Common.save') : t('SessionScreen.reEnter'),
        disabled: isLimitReached,
        onPress: save,
      }}
    >
      <AmountCard label={t('SessionScreen.reEnterAmount')} currency={session.currency} {...bind('amount')} />
      {session.isMultiDay && <DayCard {...bind('dayName')} />}
      <StackCards of={stack} label={t('SessionScreen.startingStack')} autoFocus={!edited} />
      {!edited && shown.timestamp && (
        <TimeCard
          label={t('SessionScreen.timeOfRebuy')}
          {...bind('time')}
          minimum={getMinimumTime(session)}
        />
      )}
      <TextAreaInput autoFocus={!edited} value={comment.value} onChangeText={comment.onChange} />
      <Pictures of={pictures} />
      <FormattingOptions />
      <SmallError
        largeIcon
        text={
          isLimitReached &&
          'You have already played all the bullets that you sold action for. If you want to play on, create a new session that is not linked to the staking package.'
        }
      />
    </PostForm>
  );
}

/** Stakers bought shares of a number of entries, and of no more. */
function useIsBulletLimitReached(session: Session): boolean {
  const tournament = useAppSelector((state) => getTournamentOfSession(state, session));
  const entries = session.expenses.filter(({ category }) => category === 'rebuy').length;
  return tournament !== undefined && tournament.bullets.length <= entries;
}

import { findFreeMoment } from '@/domain/session';
import { toISO } from '@/domain/time';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { addBounty, updateBountyEvent } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { useFireworks } from '@/ui/celebration';
import { AmountCard, FormattingOptions, TimeCard, useFields, useSaveOnce } from '@/ui/forms';
import { TextAreaInput } from '@/ui/inputs';
import { Pictures, PostForm, usePictures } from '@/views/post';
import { getDefaultTime } from './eventTime';
import { StackCards, useStack } from './stack';
import { useShownFields } from './useShownFields';

/** The player knocked somebody out, and is paid for it. */
export function BountyScreen({ route }: ScreenProps<'Bounty'>) {
  const { session, editBountyId } = route.params;
  const dispatch = useAppDispatch();
  const { showFireworks } = useFireworks();
  const edited = editBountyId ? session.bounties?.find(({ id }) => id === editBountyId) : undefined;

  const { fields, bind } = useFields(() => ({
    amount: edited?.amount,
    text: edited?.text ?? '',
    time: getDefaultTime(session),
  }));
  const comment = bind('text');
  const stack = useStack(edited?.chipStack, edited?.bigBlind);
  const pictures = usePictures(edited);
  const { shown, toggle } = useShownFields({ timestamp: false });

  const save = useSaveOnce(() => {
    const amount = fields.amount || 0;
    const data = { text: comment.value, chipStack: stack.size, bigBlind: stack.bigBlind, ...pictures.data };
    if (edited) {
      dispatch(updateBountyEvent({ id: session.id, bountyEventId: edited.id, data: { ...data, amount } }));
      return;
    }
    dispatch(addBounty(session.id, amount, toISO(findFreeMoment(session, fields.time)), data));
    showFireworks();
  });

  return (
    <PostForm
      name="BountyScreen"
      title={t('SessionScreen.addBounty')}
      comment={comment}
      pictures={pictures}
      toggles={[...stack.toggles, !edited && toggle('timestamp')]}
      button={{ text: edited ? t('Common.save') : t('Common.add'), onPress: save }}
    >
      <AmountCard
        autoFocus
        label={t('SessionScreen.bountyAmount')}
        currency={session.currency}
        {...bind('amount')}
      />
      <TextAreaInput value={comment.value} onChangeText={comment.onChange} />
      <StackCards of={stack} label={t('SessionScreen.chipStack')} autoFocus={!edited} />
      {!edited && shown.timestamp && (
        <TimeCard
          label={t('SessionScreen.timeOfBounty')}
          question={t('SessionScreen.whenDidYouWinTheBounty')}
          {...bind('time')}
        />
      )}
      <Pictures of={pictures} />
      <FormattingOptions />
    </PostForm>
  );
}

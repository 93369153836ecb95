import { findFreeMoment } from '@/domain/session';
import { toDate, toISO } from '@/domain/time';
import { t } from '@/i18n';
import type { ScreenProps } from '@/navigation';
import { track } from '@/platform/analytics';
import { addExpense, updateExpense } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { AmountCard, TimeCard, useFields, useSaveOnce } from '@/ui/forms';
import { PostForm } from '@/views/post';
import { getDefaultTime } from './eventTime';

export function AddonScreen({ route }: ScreenProps<'Addon'>) {
  const { session, editAddonId } = route.params;
  const dispatch = useAppDispatch();
  const edited = session.expenses.find(({ id }) => id === editAddonId);
  const { fields, bind } = useFields(() => ({
    amount: edited?.amount,
    time: edited ? toDate(edited.timestamp) : getDefaultTime(session),
  }));

  const save = useSaveOnce(() => {
    const amount = fields.amount || 0;
    const moment = findFreeMoment(session, fields.time, edited?.id);
    if (edited) {
      const data = { amount, timestamp: toISO(moment), text: edited.text };
      dispatch(
        updateExpense({
          id: session.id,
          expenseId: edited.id,
          data: { ...data, category: 'addon', fromStack: false },
        }),
      );
    } else {
      track('ADD_ADDON', { type: 'ADDON', amount });
      dispatch(addExpense(session.id, 'addon', amount, false, undefined, moment));
    }
  });

  return (
    <PostForm
      name="AddonScreen"
      title={edited ? t('SessionScreen.editAddon') : t('SessionScreen.addAddon')}
      button={{ text: edited ? t('Common.save') : t('Common.add'), onPress: save }}
    >
      <AmountCard
        autoFocus
        label={t('SessionScreen.addonCost')}
        currency={session.currency}
        {...bind('amount')}
      />
      <TimeCard label={t('SessionScreen.timeOfAddon')} {...bind('time')} />
    </PostForm>
  );
}

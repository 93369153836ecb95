import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { toISO } from '@/domain/time';
import { t } from '@/i18n';
import type { RootRoutes } from '@/navigation';
import { addBounty, updateBountyEvent } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { useFireworks } from '@/ui/celebration';
import { AmountCard, FormattingOptions, TimeCard, useImagePickerState, useSaveOnce } from '@/ui/forms';
import { TextAreaInput } from '@/ui/inputs';
import { EventForm, Pictures, useShownFields } from './EventForm';
import { findFreeMoment, getDefaultTime } from './eventTime';
import { StackCards, useStack } from './stack';

/** The player knocked somebody out, and is paid for it. */
export function BountyScreen({ route }: { route: RouteProp<RootRoutes, 'Bounty'> }) {
  const { session, editBountyId } = route.params;
  const dispatch = useAppDispatch();
  const { showFireworks } = useFireworks();
  const edited = editBountyId ? session.bounties?.find(({ id }) => id === editBountyId) : undefined;

  const [amount, setAmount] = useState(edited?.amount);
  const [text, setText] = useState(edited?.text ?? '');
  const stack = useStack(edited?.chipStack, edited?.bigBlind);
  const [time, setTime] = useState(() => getDefaultTime(session));
  const pictures = useImagePickerState(edited?.imgUris, edited?.imgAspectRatios);
  const { shown, toggle } = useShownFields({ timestamp: false });

  const save = useSaveOnce(() => {
    const data = {
      text,
      chipStack: stack.size,
      bigBlind: stack.bigBlind,
      imgUris: pictures.uris,
      imgAspectRatios: pictures.aspectRatios,
    };
    if (edited) {
      dispatch(
        updateBountyEvent({
          id: session.id,
          bountyEventId: edited.id,
          data: { ...data, amount: amount || 0 },
        }),
      );
      return;
    }
    dispatch(addBounty(session.id, amount || 0, toISO(findFreeMoment(session, time)), data));
    showFireworks();
  });

  return (
    <EventForm
      name="BountyScreen"
      title={t('SessionScreen.addBounty')}
      comment={text}
      onComment={setText}
      pictures={pictures}
      toggles={[...stack.toggles, !edited && toggle('timestamp')]}
      button={{ text: edited ? t('Common.save') : t('Common.add'), onPress: save }}
    >
      <AmountCard
        autoFocus
        label={t('SessionScreen.bountyAmount')}
        currency={session.currency}
        value={amount}
        onChange={setAmount}
      />
      <TextAreaInput value={text} onChangeText={setText} />
      <StackCards of={stack} label={t('SessionScreen.chipStack')} autoFocus={!edited} />
      {!edited && shown.timestamp && (
        <TimeCard
          label={t('SessionScreen.timeOfBounty')}
          question={t('SessionScreen.whenDidYouWinTheBounty')}
          value={time}
          onChange={setTime}
        />
      )}
      <Pictures of={pictures} />
      <FormattingOptions />
    </EventForm>
  );
}

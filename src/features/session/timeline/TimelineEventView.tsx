import { getSymbolForCurrency } from '@/domain/money';
import { getBreakVisualizationMethod, isBreakDrawn, type Timeline } from '@/domain/session';
import type { Session, SessionEvent } from '@/domain/session/types';
import { toDate } from '@/domain/time';
import { useHomeNavigation } from '@/navigation';
import { removeTimelineEvent } from '@/state/casino-balances';
import { useAppDispatch } from '@/state/store';
import { hapticSuccess } from '@/ui/buttons';
import { useConfirm } from '@/ui/modals';
import {
  getBagLook,
  getBreakLook,
  getBustLook,
  getCashoutLook,
  getPostAttributesForBag,
  getPostAttributesForBreak,
  getPostAttributesForBust,
  getPostAttributesForCashout,
  getPostAttributesForPost,
  getSubtitleForPostOrBreakOrBag,
  Night,
  Tweet,
  withIcon,
} from '@/views/post';
import { getFinishSessionParams } from '@/views/session';
import { usePostRow } from './usePostRow';

interface TimelineEventViewProps {
  session: Session;
  item: SessionEvent;
  index: number;
  timeline: Timeline;
  canRemove: boolean;
}

export function TimelineEventView({ item, index, timeline, ...props }: TimelineEventViewProps) {
  if (item.type === 'BREAK') {
    const method = getBreakVisualizationMethod(timeline, index);
    if (!isBreakDrawn(method)) return null;
    if (method === 'night') return <Night end={toDate(item.timestamp)} minutes={item.minutes} />;
  }
  return <EventPost item={item} {...props} />;
}

type EventPostProps = Omit<TimelineEventViewProps, 'index' | 'timeline'>;

function EventPost({ session, item, canRemove }: EventPostProps) {
  const row = usePostRow(session, item);
  const onEdit = useEditEvent(session, item);
  const onRemove = useRemoveEvent(session, item, canRemove);
  return <Tweet {...row} {...describe(item, session)} onEdit={onEdit} onRemove={onRemove} />;
}

function describe(event: SessionEvent, { currency, type, startingStack }: Session) {
  const money = { symbol: getSymbolForCurrency(currency), type };
  switch (event.type) {
    case 'POST':
      return {
        subtitle: getSubtitleForPostOrBreakOrBag(event, startingStack),
        statistics: getPostAttributesForPost(event, money),
      };
    case 'BREAK':
      return {
        ...withIcon(getBreakLook()),
        subtitle: getSubtitleForPostOrBreakOrBag(event, startingStack),
        subtitles: [`for ${event.minutes ?? 0} mins`],
        statistics: getPostAttributesForBreak(event, money),
      };
    case 'BAGGED':
      return {
        ...withIcon(getBagLook(event.dayName)),
        subtitle: getSubtitleForPostOrBreakOrBag(event, startingStack),
        statistics: getPostAttributesForBag(event, money),
      };
    case 'BUSTED':
      return { ...withIcon(getBustLook(event)), statistics: getPostAttributesForBust(event, money) };
    case 'CASHOUT':
      return {
        ...withIcon(getCashoutLook()),
        badgeType: undefined,
        statistics: getPostAttributesForCashout(event, money),
      };
  }
}

/** Opens the form that made the event. The row's menu has hidden by then. */
function useEditEvent(session: Session, { id, type }: SessionEvent): () => void {
  const navigation = useHomeNavigation();
  return () => {
    switch (type) {
      case 'BAGGED':
        return navigation.navigate('Bag', { session, editBagId: id });
      case 'BUSTED':
        return navigation.navigate('FinishSession', { ...getFinishSessionParams(session), editBustId: id });
      case 'CASHOUT':
        return navigation.navigate('FinishSession', {
          ...getFinishSessionParams(session),
          editCashoutId: id,
        });
      case 'POST':
        return navigation.navigate('CreatePost', { session, editPostId: id });
      case 'BREAK':
        return navigation.navigate('AddBreakScreen', { session, editBreakId: id });
    }
  };
}

function useRemoveEvent(session: Session, event: SessionEvent, canRemove: boolean): () => void {
  const dispatch = useAppDispatch();
  const { showConfirm } = useConfirm();

  const remove = () => {
    dispatch(removeTimelineEvent(session.id, event));
    hapticSuccess();
  };
  const ask = () =>
    showConfirm(
      canRemove
        ? {
            title: 'Remove Event',
            text:
              event.type === 'POST'
                ? 'Are you sure you want to remove this post?'
                : 'Are you sure you want to remove this event? Note that this might impact the total break time of this session. Make sure to manually adjust your total break time in order for your playing time and stats to be correct.',
            buttons: [
              { text: 'Remove', type: 'destructive', onPress: remove },
              { text: 'Cancel', type: 'secondary' },
            ],
          }
        : {
            title: 'Unable to remove',
            text: "You can't remove events that impact the logical sequence of your session. If you'd like to remove this event, you should remove more recent events first.",
            buttons: [{ text: 'I understand', type: 'secondary' }],
          },
    );

  if (event.type !== 'BREAK' || !event._isMigrated) return ask;
  return () =>
    showConfirm({
      title: 'Break from older Stackory Version',
      text:
        'In an older version of Stackory, we only kept track of the total time of break during a session. However, in more recent versions we created a way to separatly track each break and see them in your timeline.\n\n' +
        'Does this break look way too long? That might be because we also use time between days (ie. after bagging a tournament) as break time. For newer sessions, these breaks will show separately.',
      buttons: [
        { text: 'Remove', type: 'destructive', onPress: () => ask },
        { text: 'I understand', type: 'secondary' },
      ],
    });
}

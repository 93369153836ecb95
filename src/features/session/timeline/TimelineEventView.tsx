import { intervalToDuration } from 'date-fns/intervalToDuration';
import { subMinutes } from 'date-fns/subMinutes';
import { StyleSheet } from 'react-native';
import { getSymbolForCurrency } from '@/domain/money';
import { getBreakVisualizationMethod, type Timeline } from '@/domain/session';
import type { BreakEvent, Session, SessionEvent } from '@/domain/session/types';
import { formatDate, formatDistancePretty, toDate } from '@/domain/time';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { useAppDispatch } from '@/state/store';
import { hapticSuccess } from '@/ui/buttons';
import { BedIcon, IconBubble, type Picture, PlayIcon } from '@/ui/icons';
import { useConfirm } from '@/ui/modals';
import { Text } from '@/ui/text';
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
  Tweet,
} from '@/views/post';
import { getFinishSessionParams } from '@/views/session';
import { ItemContainer, Main } from './ItemContainer';
import { removeTimelineEvent } from './removal';
import { usePostRow } from './usePostRow';
import { withIcon } from './withIcon';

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
    if (method === 'none' || method === 'away') return null;
    if (method === 'night') return <Night item={item} />;
  }
  return <EventPost item={item} {...props} />;
}

/** The time between two days of a tournament. Its break stands where play went on. */
function Night({ item: { timestamp, minutes = 0 } }: { item: BreakEvent }) {
  const end = toDate(timestamp);
  const rest = intervalToDuration({ start: subMinutes(end, minutes), end });
  return (
    <>
      <Line
        Icon={PlayIcon}
        color="#16a085"
        title={t('SessionScreen.playResumed')}
        when={`at ${formatDate(end, 'p')}`}
      />
      <Line
        isFaint
        Icon={BedIcon}
        color="#1e293b"
        title={t('SessionScreen.rest')}
        when={`for ${formatDistancePretty(rest)}`}
      />
    </>
  );
}

interface LineProps {
  Icon: Picture;
  color: string;
  title: string;
  when: string;
  isFaint?: boolean;
}

const Line = ({ Icon, color, title, when, isFaint }: LineProps) => (
  <ItemContainer style={isFaint && styles.faint}>
    <IconBubble Icon={Icon} color={color} style={styles.icon} />
    <Main>
      <Text>
        <Text medium>{title}</Text> <Text color="colors.gray600">{when}</Text>
      </Text>
    </Main>
  </ItemContainer>
);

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
      return { ...withIcon(getCashoutLook()), statistics: getPostAttributesForCashout(event, money) };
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

const styles = StyleSheet.create({ icon: { marginRight: 4 }, faint: { opacity: 0.35 } });

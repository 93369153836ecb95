import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  getBreakVisualizationMethod,
  getFirstBuyin,
  getMaxCollapsedIndex,
  getTimelineElements,
  type TimelineElement,
} from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { getHands } from '@/state/hands';
import { useAppSelector } from '@/state/store';
import { Button } from '@/ui/buttons';
import { SESSION_HORIZONTAL_MARGIN } from '../layout';
import { TimelineBountyView } from './TimelineBountyView';
import { TimelineEventView } from './TimelineEventView';
import { TimelineExpenseView } from './TimelineExpenseView';
import { TimelineHandView } from './TimelineHandView';

const isEntry = ({ type, item }: TimelineElement) => type === 'EXPENSE' && item.category === 'rebuy';

/** Everything that happened in the session, newest first. */
export function TimelineView({ session }: { session: Session }) {
  const hands = useAppSelector(getHands);
  const timeline = useMemo(() => getTimelineElements(session, hands), [session, hands]);
  const [isCollapsed, setCollapsed] = useState(true);
  const collapsedLength = getMaxCollapsedIndex(timeline);
  const shown = isCollapsed ? timeline.slice(0, collapsedLength) : timeline;

  const buyin = getFirstBuyin(session);
  // Only the latest step can be taken back, or the ones after it would make no sense.
  const latestStep = timeline.findIndex(
    (element, index) =>
      element.item !== buyin &&
      (element.type === 'EVENT' || isEntry(element)) &&
      // A night has no menu. Without its bag it is a break like others.
      getBreakVisualizationMethod(timeline, index) === 'normal',
  );

  return (
    <View style={styles.rows}>
      {shown.map((element, index) => {
        const key = `${element.type} ${element.item.id ?? element.epoch}`;
        if (element.type === 'BOUNTY') {
          return <TimelineBountyView key={key} session={session} item={element.item} />;
        }
        if (element.type === 'HAND') return <TimelineHandView key={key} hand={element.item} />;
        if (element.type === 'EXPENSE') {
          const { item } = element;
          const isBuyin = item === buyin;
          const canRemove = item.category !== 'rebuy' || index === latestStep;
          return <TimelineExpenseView key={key} {...{ session, item, isBuyin, canRemove }} />;
        }
        const { item } = element;
        const canRemove = index === latestStep || item.type === 'BREAK' || item.type === 'POST';
        return <TimelineEventView key={key} {...{ session, item, index, timeline, canRemove }} />;
      })}
      {isCollapsed && timeline.length > collapsedLength && (
        <Button
          type="secondaryLight"
          text={t('SessionScreen.showAllUpdates')}
          onPress={() => setCollapsed(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { alignSelf: 'stretch', gap: 8, marginHorizontal: SESSION_HORIZONTAL_MARGIN },
});

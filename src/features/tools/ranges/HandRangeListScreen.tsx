/*
 * Lists the saved hand ranges as cards, straight from the store, so a deletion shows without any
 * reloading. A press opens a range in the editor, a long press offers to delete it, and the button
 * at the end starts a new one.
 */
import { StyleSheet } from 'react-native';
import type { HandRange } from '@/domain/ranges/types';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { deleteHandRange, getHandRanges } from '@/state/hand-ranges';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Button } from '@/ui/buttons';
import { deleteOrCancel, useConfirm } from '@/ui/modals';
import { ScreenWithHeader } from '@/ui/screens';
import { PressCard, SectionListContainer } from '@/ui/sections';
import { Text } from '@/ui/text';

export function HandRangeListScreen() {
  const { navigate } = useHomeNavigation();
  const ranges = useAppSelector(getHandRanges);
  // Nothing is created here. Without a `handRangeId`, the editor makes an id and the range itself.
  const add = () => {
    track('CREATE_HAND_RANGE');
    navigate('HandRange');
  };
  return (
    <ScreenWithHeader
      title={t('ToolsScreen.handRangesTitle')}
      subtitle={t('ToolsScreen.handRangesSubtitle')}
      testID="HandRangeListScreen"
    >
      <SectionListContainer>
        {ranges.map((range) => (
          <HandRangeCard key={range.id} range={range} />
        ))}
        <Button type="secondary" text={t('ToolsScreen.addNewRange')} onPress={add} />
      </SectionListContainer>
    </ScreenWithHeader>
  );
}

function HandRangeCard({ range: { id, title, ranges } }: { range: HandRange }) {
  const { navigate } = useHomeNavigation();
  const dispatch = useAppDispatch();
  const { showConfirm } = useConfirm();
  // The range is dispatched for deletion only from the button in the dialog. `void` drops the
  // result of the dispatch, as the callback has nothing to return.
  const askToDelete = () =>
    showConfirm({
      title: 'Delete Range',
      text: 'Are you sure you want to delete this range?',
      buttons: deleteOrCancel(() => void dispatch(deleteHandRange(id))),
    });
  // The card shows the text of the first color only and counts the others: with three, it ends in
  // “ and 2 more”. If that first text is blank, “Empty” stands in for it, and the count still
  // follows.
  const more = ranges.length > 1 ? ` and ${ranges.length - 1} more` : '';
  return (
    <PressCard
      style={styles.card}
      onPress={() => navigate('HandRange', { handRangeId: id })}
      delayLongPress={300}
      onLongPress={askToDelete}
      longPressLabel={t('Common.delete')}
    >
      <Text medium numberOfLines={1}>
        {title}
      </Text>
      <Text small color="general.textColorLight" numberOfLines={4}>
        {(ranges[0]?.range || 'Empty') + more}
      </Text>
    </PressCard>
  );
}

const styles = StyleSheet.create({ card: { gap: 4, padding: 16 } });

/*
 * Edits one hand range: its title, its colored segments and the hands in each. The store holds the
 * range, and this screen keeps only what concerns the editing, such as the segment being painted.
 * Taps on the chart, the fields below it and the color picker all end in an update of the whole
 * range, which comes back through the selector and is drawn again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { updateAtIndex } from '@/domain/lists';
import { createSegment, type HandRangeSegment } from '@/domain/ranges';
import { sources } from '@/domain/sources';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import type { ScreenProps } from '@/navigation';
import { createHandRange, getHandRanges, updateHandRange } from '@/state/hand-ranges';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Button } from '@/ui/buttons';
import { ErrorState } from '@/ui/cards';
import { Input, selectOnFocus } from '@/ui/inputs';
import { ScreenWithHeader } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { HandRangeGrid } from './HandRangeGrid';
import { SegmentFields } from './SegmentFields';
import { SelectColorModal } from './SelectColorModal';
import { useTapHand } from './useTapHand';

/** Paints a range. Every change is kept as it is made. */
export function HandRangeScreen({ route }: ScreenProps<'HandRange'>) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // Kept in state so that a new range has one id for the life of the screen; a fresh id on each
  // render would never find the range just created.
  const [id] = useState(() => route.params?.handRangeId ?? sources.newId());
  const range = useAppSelector((state) => getHandRanges(state).find((each) => each.id === id));
  // A position in `ranges`, so adding and removing have to keep it in step.
  const [selected, select] = useState(0);
  const [picksColor, setPicksColor] = useState(false);
  // The segment whose color is being picked, which need not be the selected one.
  const [colored, setColored] = useState(0);

  // Runs after the first render, so a new range is missing from the store for that moment.
  const create = useEffectEvent(() => {
    if (!route.params?.handRangeId) dispatch(createHandRange('Untitled', [createSegment()], id));
  });
  useEffect(() => create(), []);

  // The defaults serve the render without a range: the hook below must be called on each render,
  // and so stands before the early return.
  const { title = '', ranges = [] } = range ?? {};
  // An update takes the title and the segments together, so each change passes the other part
  // along as it is.
  const save = (segments: HandRangeSegment[]) => dispatch(updateHandRange(title, segments, id));
  const change = (at: number, changes: Partial<HandRangeSegment>) =>
    save(updateAtIndex(ranges, at, (segment) => ({ ...segment, ...changes })));
  const tap = useTapHand(ranges[selected], (segment) => change(selected, segment));

  const add = () => {
    save([...ranges, createSegment()]);
    // `ranges` is still the list from before: with 2 segments, the new one lands at position 2,
    // the old length.
    select(ranges.length);
  };
  const remove = (at: number) => {
    save(ranges.filter((_, other) => other !== at));
    // Keeps the selection inside the shorter list. With 3 segments and the last one selected,
    // removing it gives min(2, 3 - 2) = 1, the new last one.
    select(Math.min(selected, ranges.length - 2));
  };
  const openColors = (at: number) => {
    setColored(at);
    setPicksColor(true);
  };
  const pickColor = (color: string) => {
    change(colored, { color });
    setPicksColor(false);
  };
  if (!range) {
    // It was deleted in another tab, or is made in a moment.
    const isGone = route.params?.handRangeId !== undefined;
    return <ScreenWithHeader testID="HandRangeScreen">{isGone && <ErrorState />}</ScreenWithHeader>;
  }
  return (
    <ScreenWithHeader ultrawide headerStyle={styles.header} testID="HandRangeScreen">
      <Input
        accessibilityLabel={say('Title')}
        placeholder="Title"
        value={title}
        {...(title === 'Untitled' && selectOnFocus)}
        onChangeText={(text) => dispatch(updateHandRange(text, ranges, id))}
        style={styles.title}
      />
      <HandRangeGrid segments={ranges} onTap={tap} />
      <Text small color="general.textColorLight" style={styles.hint}>
        {t('ToolsScreen.doubleTapToSelectMultipleAtOnce')}
      </Text>
      {ranges.map((segment, at) => (
        <SegmentFields
          key={segment.id}
          segment={segment}
          isSelected={at === selected}
          onSelect={() => select(at)}
          onChange={(changes) => change(at, changes)}
          onPickColor={() => openColors(at)}
          onRemove={ranges.length > 1 ? () => remove(at) : undefined}
        />
      ))}
      <Button noFullWidth type="secondaryLight" text={t('ToolsScreen.addNewColor')} onPress={add} />
      <SelectColorModal visible={picksColor} onSelect={pickColor} onCancel={() => setPicksColor(false)} />
    </ScreenWithHeader>
  );
}

const useStyles = makeStyles((theme) => ({
  header: { paddingBottom: 0 },
  title: {
    width: '100%',
    height: 52,
    textAlign: 'center',
    fontFamily: theme.font.family.bold,
    fontSize: 22,
  },
  hint: { marginVertical: 12, paddingHorizontal: 20, textAlign: 'center' },
}));

/*
 * Opens every picker from a button and prints what was chosen in one line at the top, which the
 * next choice replaces. The value pickers share the same way of being shown, so a table drives
 * them; the emoji picker is shown once through its provider and once drawn directly in the page.
 */
import { useState } from 'react';
import { Button } from '@/ui/buttons';
import { Text } from '@/ui/text';
import {
  useBankrollPicker,
  useBlindsPicker,
  useCurrencyPicker,
  useDarkModePicker,
  useGamePicker,
  useHandGamePicker,
  useLanguagePicker,
  useStraddlePicker,
  useTablePicker,
  useVenuePicker,
} from '@/views/pickers';
import { ReactionPickerContent, ReactionPickerProvider, useReactionPicker } from '@/views/post';
import { ReactionPickerContentContext } from '@/views/post/ReactionPicker';
import { Specimen } from '../Specimen';

export function PickersPage() {
  const [chosen, setChosen] = useState('Nothing chosen yet');
  // The hooks run while this array is built, so the entries must be the same and in the same order
  // on every render. Adding one under a condition would break React's rule for hooks; a flag such
  // as mayBeNone is the way to vary an entry.
  const pickers = [
    { title: 'Blinds', picker: useBlindsPicker() },
    { title: 'Game', picker: useGamePicker() },
    { title: 'Venue', picker: useVenuePicker(), mayBeNone: true },
    { title: 'Table size', picker: useTablePicker() },
    { title: 'Bankroll', picker: useBankrollPicker() },
    { title: 'Currency', picker: useCurrencyPicker() },
    { title: 'Language', picker: useLanguagePicker() },
    { title: 'Hand game', picker: useHandGamePicker() },
    { title: 'Straddle', picker: useStraddlePicker() },
    { title: 'Theme', picker: useDarkModePicker() },
  ];
  return (
    <>
      <Text accessibilityLiveRegion="polite" testID="calls">
        {chosen}
      </Text>
      <Specimen title="value pickers">
        {pickers.map(({ title, picker, mayBeNone }) => (
          <Button
            key={title}
            type="secondary"
            text={title}
            onPress={() =>
              picker.show({
                title: `Select: ${title}`,
                onSelect: setChosen,
                ...(mayBeNone && {
                  emptyValueButtonLabel: 'No venue',
                  // Choosing no venue has a callback of its own and does not go through onSelect,
                  // hence the word written here. For the other pickers the flag is undefined, and
                  // spreading that adds nothing.
                  onEmptyValueSelected: () => setChosen('none'),
                }),
              })
            }
          />
        ))}
      </Specimen>
      <Specimen title="emoji">
        <ReactionPickerContentContext value={ReactionPickerContent}>
          <ReactionPickerProvider>
            <Reaction onSelect={setChosen} />
          </ReactionPickerProvider>
        </ReactionPickerContentContext>
      </Specimen>
      <Specimen title="emoji over a story">
        <ReactionPickerContent
          small
          forceDarkMode
          bottomInset={0}
          onClose={() => setChosen('closed')}
          options={{ onSelect: setChosen }}
        />
      </Specimen>
    </>
  );
}

/**
 * A component of its own because the hook has to run beneath ReactionPickerProvider. PickersPage
 * renders that provider, so a call made there would be above it.
 */
function Reaction({ onSelect }: { onSelect: (emoji: string) => void }) {
  const { showReactionPicker } = useReactionPicker();
  return <Button type="secondary" text="Reaction" onPress={() => showReactionPicker({ onSelect })} />;
}

/*
 * Draws the form controls one under another, wired to local state so that typing and dragging can
 * be seen to work. Several titles print the value that a control reported, so a handler that stops
 * firing shows as a title that stands still. The state lives in the page component and starts
 * afresh on every mount. The last specimen is a component of its own, with its own text and list
 * of switched-on options, so nothing above it changes what it shows.
 */
import { useState } from 'react';
import { toggleValue } from '@/domain/lists';
import { say } from '@/i18n/phrases';
import {
  Input,
  KeyboardUtility,
  type KeyboardUtilityOption,
  NumberInput,
  RangeSlider,
  SearchInput,
  Slider,
  TextAreaInput,
  useNumberState,
} from '@/ui/inputs';
import { BlurrableTextInput } from '@/ui/misc';
import { SettingsItem, SettingsSection } from '@/ui/rows';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { Specimen } from '../Specimen';

export function InputsPage() {
  const { general, font } = useTheme();
  // Starts undefined, which the title prints as such, and onClear sets it back to that. The first
  // two number fields share it, so typing in one changes the other; the third is fixed at 250 and
  // ignores changes.
  const [amount, setAmount] = useState<number>();
  const [query, setQuery] = useState('');
  // The field shows percent and the title prints number, so the text being typed and the value
  // read from it can be compared.
  const [percent, number, setPercent] = useNumberState({ precision: 2 });
  const [sold, setSold] = useState(40);
  // Typed as a pair so that it fits both slider callbacks. 50 and 550 are multiples of the step of
  // 50 and lie between 0 and 1100.
  const [buyins, setBuyins] = useState<readonly [number, number]>([50, 550]);
  const [comment, setComment] = useState('');
  const [player, setPlayer] = useState('Seat 4');
  // Trails player: that one follows every change of the text, this one is copied from it on blur.
  // The title therefore keeps the old name until the field is left.
  const [saved, setSaved] = useState(player);
  return (
    <>
      <Specimen title={`NumberInput: ${amount}`}>
        <NumberInput
          currency="USD"
          placeholder="Buy-in"
          value={amount}
          onChangeValue={setAmount}
          onClear={() => setAmount(undefined)}
        />
        <NumberInput white placeholder="White" value={amount} onChangeValue={setAmount} />
        <NumberInput centerText clearOnFocus value={250} onChangeValue={() => undefined} />
      </Specimen>
      <Specimen title="Input">
        <Input placeholder="A plain field" />
      </Specimen>
      <Specimen title="SearchInput">
        <SearchInput query={query} onQueryChange={setQuery} />
        <SearchInput loading placeholder="Loading" query="Ann" onQueryChange={setQuery} />
      </Specimen>
      <Specimen title="TextAreaInput">
        <TextAreaInput value={comment} onChangeText={setComment} />
      </Specimen>
      <Specimen title={`BlurrableTextInput: ${saved}`}>
        <BlurrableTextInput
          accessibilityLabel={say('Title')}
          value={player}
          onChangeText={setPlayer}
          onBlur={() => setSaved(player)}
          style={{ color: general.textColor, fontFamily: font.family.regular, fontSize: 16 }}
        />
      </Specimen>
      <Specimen title={`Slider: ${sold}%`}>
        <Slider accessibilityLabel={say('Sizing')} maximum={100} value={sold} onValueChange={setSold} />
      </Specimen>
      <Specimen title={`RangeSlider: buy-ins from $${buyins[0]} to $${buyins[1]}`}>
        <RangeSlider
          low={0}
          high={1100}
          step={50}
          values={buyins}
          onSlide={setBuyins}
          onSlidingEnd={setBuyins}
        />
      </Specimen>
      <SettingsSection title={`useNumberState: ${number}`}>
        <SettingsItem
          type="input"
          label="Percentage"
          keyboardType="decimal-pad"
          value={percent}
          onValueChange={setPercent}
          borderSize={0}
        />
      </SettingsSection>
      <Specimen title="KeyboardUtility">
        <Form />
      </Specimen>
    </>
  );
}

/**
 * The order here is the order of the options. The element type rejects a name that KeyboardUtility
 * does not know, but does not ask for a new one to be added.
 */
const types: KeyboardUtilityOption['type'][] = [
  'chipstack',
  'timestamp',
  'photo',
  'camera',
  'nextBagDay',
  'totalEntries',
  'playersLeft',
  'lockedUp',
  'finishedPlace',
  'bb',
];

function Form() {
  const [text, setText] = useState('Flop AhKd7c, won 345');
  // Holds the types that are switched on; the rest are still passed, with enabled false. The small
  // text above the utility prints this list.
  const [open, setOpen] = useState<string[]>(['timestamp']);
  // Works on the list of the current render. The options are mapped anew on every render, so their
  // onPress handlers see the latest list.
  const toggle = (type: string) => setOpen(toggleValue(open, type));
  return (
    <>
      <Input value={text} onChangeText={setText} accessibilityLabel={say('Note')} />
      <Text mini>{open.join(', ')}</Text>
      <KeyboardUtility
        wide
        options={types.map((type) => ({ type, enabled: open.includes(type), onPress: () => toggle(type) }))}
        inputText={text}
        onCardsFormatted={setText}
        button={{ text: 'Save' }}
      />
    </>
  );
}

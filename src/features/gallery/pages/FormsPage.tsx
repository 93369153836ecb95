/*
 * Shows formatted text and the kit's ways to build a form. Fields binds one set of values to cards
 * and to rows, Profile runs a form with validation, and Pictures works through the image picker's
 * state. Each of these three keeps its state in its own hook, so they don't affect one another,
 * and nothing is stored.
 */
import { View } from 'react-native';
import { Button } from '@/ui/buttons';
import {
  AmountCard,
  AmountRow,
  DateRow,
  FieldRow,
  Form,
  FormattingOptions,
  FormLayout,
  FormTextInput,
  NumberCard,
  RichText,
  SwitchCard,
  SwitchRow,
  TextCard,
  TimeCard,
  useFields,
  useForm,
  useImagePickerState,
} from '@/ui/forms';
import { Image } from '@/ui/icons';
import { SettingsSection } from '@/ui/rows';
import { Specimen } from '../Specimen';

/**
 * One text with bold parts, cards in brackets, a mention and a link, the link directly followed by
 * a full stop.
 */
const post =
  'Turned **the nuts** with [Ah][Kd] on [Ax][7s][2c], then @riverrat shoved. Hand at https://stackory.app/hand/1. **Ship it!**';

export function FormsPage() {
  return (
    <>
      <Specimen title="RichText: regular, small">
        <RichText enableMentions value={post} />
        <RichText small enableMentions useBoldInsteadOfMedium value={post} color="general.textColorLight" />
      </Specimen>
      <Fields />
      <Specimen title="FormTextInput">
        <Profile />
      </Specimen>
      <Specimen title="useImagePickerState">
        <Pictures />
      </Specimen>
    </>
  );
}

/** The fields of a form are cards on a white page, or rows in sections. */
function Fields() {
  // The amount and the count are left out, so their cards start without a value. Month 8 is
  // September.
  const { bind } = useFields<FieldsOfAllKinds>(() => ({
    text: '',
    amountText: '1250',
    isOn: true,
    time: new Date(2026, 8, 12, 20, 15),
  }));
  // Cards and rows bind to the same fields: text, isOn and time appear in both specimens and stand
  // for one value each. The amounts are two separate fields, as AmountCard is bound to a number
  // and AmountRow to a string.
  return (
    <>
      <Specimen title="Cards in a FormLayout">
        <FormLayout withAvatar>
          <AmountCard label="Amount cashed" sublabel="Without bounties" currency="EUR" {...bind('amount')} />
          <NumberCard optional label="Big blind" placeholder="optional" {...bind('count')} />
          <TextCard label="Day" placeholder="1A" {...bind('text')} />
          <SwitchCard label="A label that is far too long to stand beside its control" {...bind('isOn')} />
          <TimeCard label="Time of rebuy" {...bind('time')} />
          <FormattingOptions />
        </FormLayout>
      </Specimen>
      <Specimen title="Rows in a SettingsSection">
        <SettingsSection>
          <FieldRow caption="Name" placeholder="Main Event" {...bind('text')} />
          <AmountRow caption="Buy-in" currency="EUR" {...bind('amountText')} />
          <SwitchRow label="Multiple days" {...bind('isOn')} />
          <DateRow caption="Starting time" title="When did it start?" {...bind('time')} isLast />
        </SettingsSection>
      </Specimen>
    </>
  );
}
interface FieldsOfAllKinds {
  amount?: number;
  count?: number;
  text: string;
  amountText: string;
  isOn: boolean;
  time: Date;
}

const initialValues = { handle: '', city: 'Graz' };
/**
 * A field without an error gets undefined. "Bo" has two letters and gets the message, "Bob"
 * passes; the empty handle at the start fails, and the city isn't checked.
 */
const validate = ({ handle }: typeof initialValues) => ({
  handle: handle.length < 3 ? 'Three letters at least' : undefined,
});

function Profile() {
  // The inputs know only their names and find their values through the state given to Form. Save
  // runs the checks and nothing more.
  const { state, checkAll } = useForm({ initialValues, validate });
  return (
    <Form state={state}>
      <FormTextInput name="handle" label="Username" />
      <FormTextInput name="city" label="City" />
      <Button text="Save" onPress={checkAll} />
    </Form>
  );
}

function Pictures() {
  const { uris, aspectRatios, loading, openPicker, openCamera, removeUri } = useImagePickerState();
  // Addresses and aspect ratios are matched by place, so the two lists must keep the same order.
  // Removing goes by the address, which is also the key, so it has to be unique.
  return (
    <>
      {uris.map((uri, place) => (
        <View key={uri}>
          <Image source={{ uri }} style={{ height: 160, aspectRatio: aspectRatios[place] }} />
          <Button small noFullWidth type="danger" text="Remove" onPress={() => removeUri(uri)} />
        </View>
      ))}
      <Button type="secondary" text="From the library" loading={loading} onPress={openPicker} />
      <Button type="secondary" text="From the camera" loading={loading} onPress={openCamera} />
    </>
  );
}

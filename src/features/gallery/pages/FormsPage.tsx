import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/ui/buttons';
import {
  Form,
  FormattingOptions,
  FormLayout,
  FormTextInput,
  InputCard,
  RichText,
  useForm,
  useImagePickerState,
} from '@/ui/forms';
import { Image } from '@/ui/icons';
import { NumberInput } from '@/ui/inputs';
import { Switch } from '@/ui/rows';
import { Specimen } from '../Specimen';

const post =
  'Turned **the nuts** with [Ah][Kd] on [Ax][7s][2c], then @riverrat shoved. Hand at https://stackory.app/hand/1. **Ship it!**';

export function FormsPage() {
  const [stack, setStack] = useState<number>();
  return (
    <>
      <Specimen title="RichText: regular, small">
        <RichText enableMentions value={post} />
        <RichText small enableMentions useBoldInsteadOfMedium value={post} color="general.textColorLight" />
      </Specimen>
      <Specimen title="FormLayout with InputCards">
        <FormLayout withAvatar>
          <InputCard label="Chip stack" sublabel="After the last hand">
            <View style={{ width: 120 }}>
              <NumberInput white centerText placeholder="0" value={stack} onChangeValue={setStack} />
            </View>
          </InputCard>
          <InputCard label="A label that is far too long to stand beside its control">
            <Switch value />
          </InputCard>
          <FormattingOptions />
        </FormLayout>
      </Specimen>
      <Specimen title="FormTextInput">
        <Profile />
      </Specimen>
      <Specimen title="useImagePickerState">
        <Pictures />
      </Specimen>
    </>
  );
}

const initialValues = { handle: '', city: 'Graz' };
const validate = ({ handle }: typeof initialValues) => ({
  handle: handle.length < 3 ? 'Three letters at least' : undefined,
});

function Profile() {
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

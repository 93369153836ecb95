import { useState } from 'react';
import { t } from '@/i18n';
import { AvoidKeyboard } from '../layout';
import { BottomSheet } from './BottomSheet';
import { ModalKit } from './ModalKit';

interface CreateNewValueModalProps {
  visible: boolean;
  onOK: (text: string) => void;
  onCancel: () => void;
  validator?: (text: string) => boolean;
  /** The numeric keyboard. */
  number?: boolean;
  /** What the field shows in place of what is typed. */
  value?: string | number;
}

export function CreateNewValueModal({
  visible,
  onOK,
  onCancel,
  validator,
  ...field
}: CreateNewValueModalProps) {
  const [typed, setTyped] = useState('');
  const edit = (text: string) =>
    setTyped(typeof field.value === 'number' ? text.replace(/[\p{L} \t]/gu, '').replace(',', '.') : text);
  const save = () => {
    if (typed && (!validator || validator(typed))) onOK(typed);
  };
  const cancel = () => {
    setTyped('');
    onCancel();
  };
  return (
    <BottomSheet visible={visible} onClose={cancel}>
      <AvoidKeyboard>
        <ModalKit.Container>
          <ModalKit.Borders no>
            <ModalKit.Title>Create a new value</ModalKit.Title>
            <ModalKit.Description>and add it to the list of options.</ModalKit.Description>
          </ModalKit.Borders>
          <ModalKit.Inputbox
            placeholder="Enter a value..."
            value={field.value === undefined ? typed : String(field.value)}
            onChangeText={edit}
            autoFocus
            returnKeyType="go"
            keyboardType={field.number ? 'numeric' : undefined}
            onSubmitEditing={save}
          />
          <ModalKit.Option special text="Save" onPress={save} />
          <ModalKit.Footer>
            <ModalKit.Button text={t('Common.cancel')} onPress={cancel} />
          </ModalKit.Footer>
        </ModalKit.Container>
      </AvoidKeyboard>
    </BottomSheet>
  );
}

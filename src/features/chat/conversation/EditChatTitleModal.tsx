/*
 * Asks for a group's name in a dialog and hands the trimmed text to `onSave`. The text being typed
 * lives here, while the parent decides about visibility and loading, so saving doesn't close the
 * dialog by itself.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button, ButtonRow } from '@/ui/buttons';
import { Dialog, ModalKit, SheetTitle } from '@/ui/modals';

interface EditChatTitleModalProps {
  visible: boolean;
  currentTitle: string;
  onSave: (title: string) => void;
  onCancel: () => void;
  loading: boolean;
}

/** Gives a group another name. */
export function EditChatTitleModal({ visible, currentTitle, loading, ...props }: EditChatTitleModalProps) {
  const [text, setText] = useState(currentTitle);
  // The initial state counts only at the first mount. Filling the field again at each opening
  // brings in the current title and drops what was typed before a cancel.
  useEffect(() => {
    if (visible) setText(currentTitle);
  }, [visible, currentTitle]);

  const title = text.trim();
  const save = () => {
    // The keyboard's done key gets here without the button, so its disabled state must be checked
    // again.
    if (title && !loading) props.onSave(title);
  };
  return (
    <Dialog withoutClose visible={visible} onDialogClose={props.onCancel}>
      <Dialog.Header style={styles.part}>
        <SheetTitle bold>Edit Group Name</SheetTitle>
      </Dialog.Header>
      <Dialog.Content style={styles.part}>
        <ModalKit.Inputbox
          autoFocus
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          returnKeyType="done"
          value={text}
          onChangeText={setText}
          onSubmitEditing={save}
        />
      </Dialog.Content>
      <Dialog.Footer style={styles.part}>
        <ButtonRow>
          <Button type="secondary" text="Cancel" disabled={loading} onPress={props.onCancel} />
          <Button text="Save" loading={loading} disabled={!title || loading} onPress={save} />
        </ButtonRow>
      </Dialog.Footer>
    </Dialog>
  );
}

const placeholder = 'Enter group name';

const styles = StyleSheet.create({ part: { paddingHorizontal: 16 } });

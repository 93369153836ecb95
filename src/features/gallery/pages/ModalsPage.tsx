/*
 * Opens the confirmations, action sheets, dialogs and other modals and keeps a running log of
 * their callbacks. The page owns the log and hands its sections one function to write to it; a
 * section never reads it. Two sections open their modals through hooks, the other two render them
 * and hold the visibility themselves. Several callbacks return a further function, so the log also
 * shows what ran at the press and what ran later.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/ui/buttons';
import { flags } from '@/ui/flags';
import { CameraIcon } from '@/ui/icons';
import {
  ConfirmModal,
  Dialog,
  LoadingStateModal,
  SelectModal,
  SelectSortingMethodModal,
  SheetTitle,
  useActionSheet,
  useConfirm,
  useLoginConfirm,
} from '@/ui/modals';
import { Text } from '@/ui/text';
import { Specimen } from '../Specimen';

/** Each opener writes down what was called, in order, for the eye and for tests. */
export function ModalsPage() {
  const [calls, setCalls] = useState<string[]>([]);
  // Appends to the latest list instead of the one from its own render. A callback kept by a modal
  // may run after other notes have been added, and those would otherwise be lost.
  const note = (call: string) => setCalls((all) => [...all, call]);
  return (
    <>
      <Text accessibilityLiveRegion="polite" testID="calls">
        {calls.join(', ') || 'Nothing called yet'}
      </Text>
      <Confirms note={note} />
      <ActionSheets note={note} />
      <Dialogs note={note} />
      <OwnedModals note={note} />
    </>
  );
}

interface Notes {
  note: (call: string) => void;
}

function Confirms({ note }: Notes) {
  const { showConfirm } = useConfirm();
  const { showLoginConfirm } = useLoginConfirm();
  // The extra options are spread last, so they add to or replace the ones above. They are typed as
  // a plain object, so the compiler does not check their names.
  const ask = (more: object = {}) =>
    showConfirm({
      title: 'Delete this session?',
      text: 'It will be removed from your statistics and from all your devices.',
      buttons: [
        { text: 'Cancel', type: 'cancel', onPress: () => note('cancelled') },
        {
          text: 'Delete',
          type: 'destructive',
          // Does its work in two steps: it notes 'deleted' at the press and returns a function for
          // later. Once that has run too, the log reads 'deleted, after hiding'.
          onPress: () => {
            note('deleted');
            return () => note('after hiding');
          },
        },
      ],
      ...more,
    });
  return (
    <Specimen title="useConfirm">
      <Button type="secondary" text="Confirm" onPress={() => ask()} />
      <Button type="secondary" text="Confirm, vertical" onPress={() => ask({ verticalButtons: true })} />
      <Button type="secondary" text="Confirm, always dark" onPress={() => ask({ forceDarkMode: true })} />
      <Button
        type="secondary"
        text="Needs an account"
        onPress={() => showLoginConfirm({ text: 'You need to be signed in to view your profile.' })}
      />
    </Specimen>
  );
}

function ActionSheets({ note }: Notes) {
  const { showActionSheet } = useActionSheet();
  // Mixes the shapes that an options list may have: single options, a nested group, and false
  // where a condition has left one out. Passing text as undefined in the extras does remove the
  // text, because a spread copies undefined as well.
  const open = (more: object = {}) =>
    showActionSheet({
      title: 'Live session',
      text: 'Bellagio, Las Vegas',
      options: [
        { text: 'Take a photo', IconComponent: CameraIcon, onPress: () => note('photo') },
        [
          { text: 'Edit', iconName: 'Edit', onPress: () => () => note('edit after hiding') },
          false,
          { text: 'Share', iconName: 'Share', disabled: true, onPress: () => note('share') },
        ],
        {
          text: 'Delete',
          type: 'destructive',
          iconName: 'Trash',
          // Gives its follow-up through a promise, where Edit returns it directly, so the sheet
          // has to wait for the handler before it has the function to run.
          onPress: async () => () => note('delete after hiding'),
        },
      ],
      ...more,
    });
  return (
    <Specimen title="useActionSheet">
      <Button type="secondary" text="Action sheet" onPress={() => open()} />
      <Button
        type="secondary"
        text="Action sheet, without cancel"
        onPress={() => open({ withoutCancel: true, text: undefined })}
      />
    </Specimen>
  );
}

/**
 * The space at the end keeps the sentences apart when the text is repeated.
 */
const paragraph = 'Every hand of the session is kept on this phone first, and sent when there is a network. ';

function Dialogs({ note }: Notes) {
  const [visible, setVisible] = useState(false);
  // Kept apart from visible, so that closing leaves the content as it was and the dialog does not
  // change while it goes away.
  const [look, setLook] = useState({ length: 1, withPicture: false });
  // Sets the content and the visibility in one go, so the dialog does not open with the text of
  // the previous time. A length of 60 repeats the paragraph sixty times, to make the content
  // scroll.
  const open = (length: number, withPicture = false) => {
    setLook({ length, withPicture });
    setVisible(true);
  };
  return (
    <Specimen title="Dialog">
      <Button type="secondary" text="Dialog" onPress={() => open(1)} />
      <Button type="secondary" text="Dialog, longer than the screen" onPress={() => open(60)} />
      <Button type="secondary" text="Dialog with a picture" onPress={() => open(1, true)} />
      <Dialog
        visible={visible}
        {...(look.withPicture && { headerAsset: flags.eur, invertedCloseIcon: true })}
        onDialogClose={() => {
          // Noted when the dialog itself asks to close. The Understood button sets visible to
          // false directly and does not write this note, so the two ways out can be told apart in
          // the log.
          note('dialog closed');
          setVisible(false);
        }}
        onModalHide={() => note('dialog hidden')}
      >
        <Dialog.Header style={{ paddingLeft: 20, paddingRight: 52, paddingVertical: 12 }}>
          <SheetTitle bold>How records are kept</SheetTitle>
        </Dialog.Header>
        <Dialog.Content style={{ paddingHorizontal: 20 }}>
          <Text>{paragraph.repeat(look.length)}</Text>
        </Dialog.Content>
        <Dialog.Footer>
          <View style={{ paddingHorizontal: 20, paddingTop: 16 }}>
            <Button text="Understood" onPress={() => setVisible(false)} />
          </View>
        </Dialog.Footer>
      </Dialog>
    </Specimen>
  );
}

/** Those that a screen draws and shows itself. */
function OwnedModals({ note }: Notes) {
  // One value for four modals, so no two of them can be visible together; undefined means that
  // none is.
  const [shown, setShown] = useState<'select' | 'sort' | 'confirm' | 'loading'>();
  // Creating adds a venue at the end and removing filters by name, so two venues with the same
  // name would go together.
  const [venues, setVenues] = useState(['Bellagio', 'Aria', 'Casino Barcelona']);
  // Shared by every way out, so OK and Cancel of the confirm modal both read 'closed' in the log.
  const close = () => {
    note('closed');
    setShown(undefined);
  };
  // LoadingStateModal gets no handler for closing, so the timer is what takes it away, after 3000
  // ms.
  const load = () => {
    setShown('loading');
    setTimeout(close, 3000);
  };
  return (
    <Specimen title="SelectModal, ConfirmModal, LoadingStateModal">
      <Button type="secondary" text="Select" onPress={() => setShown('select')} />
      <Button type="secondary" text="Select a sorting method" onPress={() => setShown('sort')} />
      <Button type="secondary" text="Confirm modal" onPress={() => setShown('confirm')} />
      <Button type="secondary" text="Loading, for three seconds" onPress={load} />
      <SelectModal
        visible={shown === 'select'}
        title="Which venue?"
        values={venues}
        sorted
        canRemove
        onRemove={(venue) => setVenues((all) => all.filter((other) => other !== venue))}
        canCreate
        onCreate={(venue) => setVenues((all) => [...all, venue])}
        onSelect={note}
        onClose={close}
      />
      <SelectSortingMethodModal visible={shown === 'sort'} onSelect={note} onClose={close} />
      <ConfirmModal
        visible={shown === 'confirm'}
        title="Woops!"
        text="This file holds no sessions."
        okText="Choose another"
        onOK={close}
        onCancel={close}
      />
      <LoadingStateModal
        visible={shown === 'loading'}
        title="Calculating..."
        text="Please wait until the calculation is finished."
      />
    </Specimen>
  );
}

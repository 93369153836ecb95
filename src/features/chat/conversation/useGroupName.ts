/*
 * Holds the state of the dialog that renames a group and carries out the renaming. `ask` opens it
 * with the current title, and `dialog` is the set of props that the modal takes.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { refreshChats } from '@/api/chat';
import { useSetChatTitleMutation } from '@/api/operations';
import { log } from '@/platform/log';
import { useDelayedState } from '@/ui/modals';
import { showToast } from '@/ui/toast';

/** The menu from which the dialog is opened has slid out of sight by then. */
const MENU_GONE_AFTER_MS = 500;

/** Gives a group another name, which a dialog asks for. */
export function useGroupName(chatId: string | undefined) {
  const client = useApolloClient();
  const [setChatTitle, { loading }] = useSetChatTitleMutation();
  const [currentTitle, setCurrentTitle] = useState('');
  const [visible, setVisible] = useDelayedState(false);

  const save = async (title: string) => {
    // Until the chat is known there is no id to send, and saving does nothing.
    if (!chatId) return;
    try {
      await setChatTitle({ variables: { input: { chatId, title } } });
      // Reached only on success; after a failure the dialog stays open with the typed name for
      // another try.
      setVisible(false);
      void refreshChats(client);
    } catch (error) {
      log.warn('A group could not be named', error);
      showToast({ type: 'error', title: 'Failed to edit group name', message: 'Please try again.' });
    }
  };
  return {
    ask(title: string) {
      setCurrentTitle(title);
      // The title is set at once and the dialog appears 500 ms later, so it opens with the right
      // text.
      setVisible(true, MENU_GONE_AFTER_MS);
    },
    dialog: {
      visible,
      currentTitle,
      loading,
      onSave: (title: string) => void save(title),
      onCancel: () => setVisible(false),
    },
  };
}

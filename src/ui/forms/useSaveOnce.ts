import { useRef } from 'react';
import { useHomeNavigation } from '@/navigation';
import { hapticFail, hapticSuccess } from '../buttons';
import { useFocusOnFault } from '../inputs';
import { showToast } from '../toast';

interface SaveOptions {
  /** Where to instead of back. */
  close?: () => void;
  /** Tells what is wrong in another way than by a toast. */
  showError?: (error: string) => void;
}

function showInToast(message: string) {
  hapticFail();
  showToast({ type: 'error', message });
}

/**
 * The confirm of a form: it saves once, however often it is pressed, buzzes and closes the form. `save` answers what
 * is wrong where it saved nothing, at once or when the server has answered.
 */
export function useSaveOnce(
  save: () => string | undefined | Promise<string | undefined>,
  { close, showError = showInToast }: SaveOptions = {},
): () => Promise<void> {
  const navigation = useHomeNavigation();
  const focusOnFault = useFocusOnFault();
  const isHeld = useRef(false);
  return async () => {
    if (isHeld.current) return;
    isHeld.current = true;
    // Stays so when `save` throws: the form can be saved again.
    let error: string | undefined = '';
    try {
      error = await save();
    } finally {
      isHeld.current = error === undefined;
    }
    if (error !== undefined) {
      focusOnFault();
      return showError(error);
    }
    hapticSuccess();
    // The player may have left while the server took its time.
    if (!navigation.isFocused()) return;
    if (close) close();
    else navigation.goBack();
  };
}

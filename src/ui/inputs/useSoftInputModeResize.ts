import { useEffect } from 'react';
import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';

/** How many on the screen need it: an open chat stays there while forms come and go. */
let owners = 0;

/** The window shrinks for the keyboard while the caller is on the screen; elsewhere it moves up. */
export function useSoftInputModeResize() {
  useEffect(() => {
    owners += 1;
    KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE);
    return () => {
      owners -= 1;
      if (!owners) KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN);
    };
  }, []);
}

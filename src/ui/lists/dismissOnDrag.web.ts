import { Keyboard } from 'react-native';

/** There React Native's own takes the focus also when the list moves by itself, as for a new row. */
export const dismissOnDrag = { onTouchMove: () => Keyboard.dismiss() };

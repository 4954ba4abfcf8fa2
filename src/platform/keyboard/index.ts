import { Dimensions, Keyboard, type KeyboardEvent } from 'react-native';
import { observable } from '../observable';
import type { ScreenKeyboard } from './types';

export type { ScreenKeyboard };

const covered = observable(0);

function move(event: KeyboardEvent, height: number) {
  if (height === covered.get()) return;
  // What makes room for the keyboard moves along with it.
  Keyboard.scheduleLayoutAnimation(event);
  covered.set(height);
}

// Measured from its upper edge: Android leaves out of the height what lies over the system's own bar. iOS
// may leave out the edge, where the member prefers cross-fades.
const onShow = (event: KeyboardEvent) => {
  const { height, screenY } = event.endCoordinates;
  move(event, screenY ? Math.max(Dimensions.get('window').height - screenY, 0) : height);
};
const onHide = (event: KeyboardEvent) => move(event, 0);

// iOS tells before it moves. Android has only the later ones, and sends them as the way begins.
Keyboard.addListener('keyboardWillShow', onShow);
Keyboard.addListener('keyboardDidShow', onShow);
Keyboard.addListener('keyboardWillHide', onHide);
Keyboard.addListener('keyboardDidHide', onHide);

export const keyboard: ScreenKeyboard = {
  height: covered.get,
  subscribe: covered.subscribe,
  dismiss: () => Keyboard.dismiss(),
  forget: () => covered.set(0),
};

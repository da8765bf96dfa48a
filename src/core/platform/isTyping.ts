import { Keyboard } from 'react-native';
import { Shared } from './Shared';

/** Whether the keyboard is open. What comes to the front now would swallow the rest of a text. */
export const isTyping = new Shared(false);

Keyboard.addListener('keyboardDidShow', () => isTyping.set(true));
Keyboard.addListener('keyboardDidHide', () => isTyping.set(false));

import { BackHandler } from 'react-native';

/** The latest handler is asked first; true ends the asking. */
export function onBackPress(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

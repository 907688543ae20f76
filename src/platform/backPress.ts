import { BackHandler } from 'react-native';

/** Listens to the phone's way back. The newest listener hears it first, and alone when it gives true. */
export function onBackPress(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

import { AppState } from 'react-native';

/** The phone runs short of memory. */
export function onMemoryWarning(listener: () => void): () => void {
  const subscription = AppState.addEventListener('memoryWarning', listener);
  return () => subscription.remove();
}

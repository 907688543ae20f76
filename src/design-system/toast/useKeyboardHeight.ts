/*
 * Turns the keyboard's events into state, so that a toast's host draws anew when it opens or
 * closes.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** The height of the open keyboard, 0 while there is none. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    // Otherwise the listeners would outlive the component.
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return height;
}

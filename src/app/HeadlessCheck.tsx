import { hideAsync } from 'expo-splash-screen';
import { useEffect } from 'react';

import { App } from './App';

/** Android also starts the app without a screen, for a push message. Then there is nothing to draw. */
export function HeadlessCheck({ isHeadless = false }: { isHeadless?: boolean }) {
  useEffect(() => {
    if (isHeadless) void hideAsync();
  }, [isHeadless]);
  return isHeadless ? null : <App />;
}

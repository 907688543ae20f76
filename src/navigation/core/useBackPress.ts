import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

import { onBackPress } from '@/platform/backPress';

/**
 * Hears the phone's way back, before what has listened longer, and alone when it gives true. Under another screen it
 * hears nothing: the way back belongs to that one.
 */
export function useBackPress(onBack: () => boolean, isListening = true): void {
  const navigation = use(NavigationContext);
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });
  useEffect(() => {
    if (!isListening) return undefined;
    return onBackPress(() => (navigation?.isFocused() ?? true) && latest.current());
  }, [isListening, navigation]);
}

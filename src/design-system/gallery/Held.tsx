import { type PropsWithChildren, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';
import { holdControls } from '@/platform/holdControls';

/** Shows the controls in it as they look under a finger. */
export function Held({ children }: PropsWithChildren) {
  const view = useRef<View>(null);
  const theme = useTheme();
  // Each theme has its own way to show a held control.
  useEffect(() => holdControls(view.current), [theme]);
  return (
    <View pointerEvents="none" ref={view}>
      {children}
    </View>
  );
}

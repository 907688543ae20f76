import type { ComponentProps } from 'react';
import { useKeyboardHandler } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { paddingAboveKeyboard } from './paddingAboveKeyboard';

interface AboveKeyboardViewProps extends ComponentProps<typeof Animated.View> {
  /** Off where something else keeps the bottom edge free. */
  needsBottomSafeAreaInset?: boolean;
}

/** A bar at the bottom of the screen. It stands close above the keyboard and clear of the phone's own bar. */
export function AboveKeyboardView({
  needsBottomSafeAreaInset = true,
  style,
  ...props
}: AboveKeyboardViewProps) {
  const insets = useSafeAreaInsets();
  const bottomInset = needsBottomSafeAreaInset ? insets.bottom : undefined;
  const keyboard = useSharedValue({ height: 0, progress: 0 });
  const follow = ({ height, progress }: { height: number; progress: number }) => {
    'worklet';
    keyboard.set({ height, progress });
  };
  useKeyboardHandler({ onMove: follow, onInteractive: follow, onEnd: follow }, []);

  const padding = useAnimatedStyle(() => ({
    paddingBottom: paddingAboveKeyboard(keyboard.get(), bottomInset),
  }));
  return <Animated.View {...props} style={[padding, style]} />;
}

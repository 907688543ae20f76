/*
 * Holds the sheet's size in a shared value and computes the container style from it, the keyboard
 * and the safe area. The style is worked out on the animation thread, while isMaximized is a React
 * copy for rendering. Toggling writes the shared value only, and the reaction brings the copy up
 * to date.
 */
import { useCallback, useState } from 'react';
import { useKeyboardHandler } from 'react-native-keyboard-controller';
import { useAnimatedReaction, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { Layout } from '@/constants/Layout';
import { getConversationalModalMaximizedPreference } from '@/data/assistant/rememberedModalSize';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { getSheetLayout } from './getSheetLayout';

const SWITCH = { duration: 300 };

/** The size of the assistant's sheet. It follows the keyboard on the animation thread. */
export function useModalContainerState() {
  const { top, bottom } = useSafeAreaInsets();
  // Read once, on the first render. Only a missing preference means maximised, a stored false is
  // kept.
  const [isMaximized, setIsMaximized] = useState(() => getConversationalModalMaximizedPreference() ?? true);
  /** 1 maximised, 0 not, between them while it changes. */
  const size = useSharedValue(isMaximized ? 1 : 0);
  const keyboard = useSharedValue({ height: 0, progress: 0 });

  const follow = ({ height, progress }: { height: number; progress: number }) => {
    'worklet';
    // The sign is dropped, so getSheetLayout gets a height that is never negative.
    keyboard.set({ height: Math.abs(height), progress });
  };
  useKeyboardHandler({ onMove: follow, onInteractive: follow, onEnd: follow }, []);
  useAnimatedReaction(
    () => size.get() === 1,
    (isFull, wasFull) => {
      // The copy turns true when the size arrives at 1, and false as soon as it leaves 1. React
      // state can't be set from a worklet, hence the scheduling.
      if (isFull !== wasFull) scheduleOnRN(setIsMaximized, isFull);
    },
  );

  const toggleMaximize = useCallback(() => {
    // Only a sheet at exactly 0 grows. At 0.4, say, a tap sends it to 0, whichever way it was
    // moving.
    const shouldGrow = size.get() === 0;
    size.set(withTiming(shouldGrow ? 1 : 0, SWITCH));
    posthogCapture(`Tidera Guide - Modal ${shouldGrow ? 'Maximized' : 'Minimized'}`);
  }, [size]);

  const containerAnimatedStyle = useAnimatedStyle(() => {
    const { height, progress } = keyboard.get();
    const { lift, corners, ...place } = getSheetLayout({
      isMaximized: size.get() === 1,
      screenHeight: Layout.screen.height,
      top,
      bottom,
      keyboardHeight: height,
      keyboardProgress: progress,
    });
    // A positive lift moves the sheet up, since y grows downwards. The rest of the layout goes
    // into the style as it is.
    return {
      ...place,
      borderTopLeftRadius: corners,
      borderTopRightRadius: corners,
      transform: [{ translateY: -lift }],
    };
  });
  return { containerAnimatedStyle, isMaximized, toggleMaximize };
}

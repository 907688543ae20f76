import { useEffect } from 'react';
import { useKeyboardHandler } from 'react-native-keyboard-controller';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

/** Keeps a sheet's content above the keyboard, frame by frame. The height of an event is the part already in view. */
export function useModalContentKeyboardAwareBottomInset({ isVisible }: { isVisible: boolean }) {
  const height = useSharedValue(0);
  useKeyboardHandler({
    onMove: (event) => {
      'worklet';
      height.set(event.height);
    },
    onEnd: (event) => {
      'worklet';
      height.set(event.height);
    },
  });
  useEffect(() => {
    if (!isVisible) height.set(0);
  }, [height, isVisible]);
  return useAnimatedStyle(() => ({ paddingBottom: height.value }));
}

import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

/** Follows how far a screen is scrolled, on the animation thread. */
export function useScrollFadeHeader() {
  const scrollY = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollY.value = contentOffset.y;
  });
  return { scrollY, scrollHandler };
}

import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

const DURATION_MS = 150;

interface AnimateHeightProps {
  hide: boolean;
  heightTransition?: { duration?: number };
  childrenTransition?: { duration?: number };
  children?: ReactNode;
}

/** Opens and closes around its content, and follows its height. Hidden content takes no touch and is not read out. */
export function AnimateHeight({
  hide,
  heightTransition: { duration: heightMs = DURATION_MS } = {},
  childrenTransition: { duration: fadeMs = DURATION_MS } = {},
  children,
}: AnimateHeightProps) {
  const natural = useSharedValue(-1);
  const isShown = useSharedValue(hide ? 0 : 1);
  useEffect(() => isShown.set(hide ? 0 : 1), [hide, isShown]);

  const box = useAnimatedStyle(() => {
    // Until the content has been measured it takes the room that it needs.
    if (natural.value < 0) return isShown.value ? {} : { height: 0 };
    return { height: withTiming(isShown.value * natural.value, { duration: heightMs }) };
  });
  const content = useAnimatedStyle(() => ({
    opacity: withTiming(isShown.value, { duration: fadeMs, reduceMotion: ReduceMotion.Never }),
  }));
  return (
    <Animated.View
      accessibilityElementsHidden={hide}
      aria-hidden={hide}
      importantForAccessibility={hide ? 'no-hide-descendants' : 'auto'}
      pointerEvents={hide ? 'none' : 'auto'}
      style={[styles.box, box]}>
      <Animated.View style={content}>
        <View onLayout={({ nativeEvent }) => natural.set(nativeEvent.layout.height)}>{children}</View>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });

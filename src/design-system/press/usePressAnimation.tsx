import { useMemo } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';

import { useTheme } from '@/design-system/theme/useTheme';
import { useReducedMotion } from '@/lib/hooks/useReducedMotion';

const DEFAULT_HIGHLIGHT_OPACITY = 0.03;
const PRESS_SPRING = { damping: 15, stiffness: 300, mass: 0.4 };

interface PressAnimationOptions {
  scale?: number;
  /** 0.03 and more show the theme's highlight in full. */
  highlightOpacity?: number;
  borderRadius?: ViewStyle['borderRadius'];
  borderGlow?: boolean;
  springConfig?: typeof PRESS_SPRING;
}

/** Springs a control, its highlight and its glow while it is held. Nothing of it renders again for that. */
export function usePressAnimation({
  scale = 1.02,
  highlightOpacity = DEFAULT_HIGHLIGHT_OPACITY,
  borderRadius = 0,
  borderGlow = false,
  springConfig = PRESS_SPRING,
}: PressAnimationOptions = {}) {
  const { pressHighlight } = useTheme().colors;
  // Who asks for less motion still sees what is held, but nothing grows.
  const heldScale = useReducedMotion() ? 1 : scale;
  const heldHighlight = Math.min(1, highlightOpacity / DEFAULT_HIGHLIGHT_OPACITY);
  const pressed = useSharedValue(0);
  const held = useSharedValue(0);

  const scaleStyle = useAnimatedStyle(() => ({
    transform: [{ scale: 1 + held.value * (heldScale - 1) }],
  }));
  const highlightFade = useAnimatedStyle(() => ({ opacity: held.value * heldHighlight }));
  const glowFade = useAnimatedStyle(() => ({ opacity: held.value }));

  return useMemo(() => {
    const onActiveStateChange = (active: boolean) => {
      const target = active ? 1 : 0;
      pressed.set(target);
      // It begins with the touch: a style that began it would be a frame late.
      held.set(withSpring(target, { ...springConfig, reduceMotion: ReduceMotion.Never }));
    };
    const highlightStyle = [
      StyleSheet.absoluteFill,
      { backgroundColor: pressHighlight, borderRadius },
      highlightFade,
    ];
    const borderGlowStyle = [
      StyleSheet.absoluteFill,
      { borderColor: pressHighlight, borderRadius, borderWidth: 1 },
      glowFade,
    ];
    const BorderGlowOverlay = () =>
      borderGlow ? <Animated.View pointerEvents="none" style={borderGlowStyle} /> : null;
    const HighlightOverlay = () => (
      <>
        <Animated.View pointerEvents="none" style={highlightStyle} />
        <BorderGlowOverlay />
      </>
    );
    return {
      pressed,
      onPressIn: () => onActiveStateChange(true),
      onPressOut: () => onActiveStateChange(false),
      onActiveStateChange,
      scaleStyle,
      highlightStyle,
      borderGlowStyle,
      HighlightOverlay,
      BorderGlowOverlay,
    };
  }, [
    borderGlow,
    borderRadius,
    glowFade,
    held,
    highlightFade,
    pressHighlight,
    pressed,
    scaleStyle,
    springConfig,
  ]);
}

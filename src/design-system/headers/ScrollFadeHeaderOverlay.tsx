import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET } from '@/navigation/core/floatingTabBar';

interface ScrollFadeHeaderOverlayProps {
  /** Without it the gradient always shows. */
  scrollY?: SharedValue<number>;
  /** Where it begins to show, and where it shows in full. */
  fadeRange?: readonly [number, number];
  height?: number;
}

const FADE_RANGE = [0, 60] as const;
const OVERHANG = 20;
/** It stays dense down to the title's last line, so that no text shows through between the letters. */
const STOPS = [0, 0.68, 0.8, 0.9, 1] as const;

/** Lets content that scrolls under a transparent header dim out behind it. */
export function ScrollFadeHeaderOverlay({
  scrollY,
  fadeRange = FADE_RANGE,
  height,
}: ScrollFadeHeaderOverlayProps) {
  const ground = useTheme().colors.background.primary;
  const { top } = useSafeAreaInsets();
  const fade = useAnimatedStyle(() => ({
    opacity: scrollY ? interpolate(scrollY.value, fadeRange, [0, 1], 'clamp') : 1,
  }));
  return (
    <Animated.View
      pointerEvents="none"
      style={[
        styles.overlay,
        { height: height ?? top + NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET + OVERHANG },
        fade,
      ]}>
      <LinearGradient
        colors={[
          ground + HexOpacity.percent94,
          ground + HexOpacity.percent90,
          ground + HexOpacity.percent75,
          ground + HexOpacity.percent45,
          ground + HexOpacity.percent0,
        ]}
        locations={STOPS}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ overlay: { left: 0, position: 'absolute', right: 0, top: 0, zIndex: 1 } });

import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { useTheme } from '@/design-system/theme/useTheme';

const SWEEP = { duration: 2000, easing: Easing.bezier(0.76, 0, 0.24, 1) };
const REST_MS = 2000;

/** A light that passes over the trophy now and then. */
function Shimmer({ size }: { size: number }) {
  const { yellow } = useTheme().dangerouslyUsePaletteColors;
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withRepeat(withDelay(REST_MS, withTiming(1, SWEEP)), -1));
    return () => cancelAnimation(progress);
  }, [progress]);
  const motion = useAnimatedStyle(() => ({
    transform: [{ translateX: size * (1.9 * progress.value - 0.7) }, { rotate: '25deg' }],
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { height: 2 * size, top: -size / 2 }, motion]}>
      <LinearGradient
        colors={['transparent', `${yellow[50]}60`, 'transparent']}
        end={{ x: 1, y: 0 }}
        start={{ x: 0, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

interface ChallengeBadgeProps {
  size?: number;
  /** Gold; otherwise the trophy is still grey. */
  achieved?: boolean;
  disableShimmer?: boolean;
}

export function ChallengeBadge({ size = 24, achieved = true, disableShimmer = false }: ChallengeBadgeProps) {
  const { gray, yellow } = useTheme().dangerouslyUsePaletteColors;
  const [ground, rim, trophy] = achieved
    ? [yellow[700], yellow[600], yellow[100]]
    : [gray[300], gray[500], gray[100]];
  const circle = {
    backgroundColor: ground,
    borderColor: rim,
    borderRadius: size / 2,
    borderWidth: Math.max(1, 0.04 * size),
    height: size,
    width: size,
  };
  return (
    <View style={[styles.circle, circle]}>
      <TideraCommunityIcon name="trophy" size={Math.round(0.6 * size)} style={{ color: trophy }} />
      {achieved && !disableShimmer && <Shimmer size={size} />}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});

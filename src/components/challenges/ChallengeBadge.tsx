/*
 * Draws a round trophy badge, gold or grey, out of nested glass borders, a rim and a filled disc.
 * Every measure derives from the one size, so the badge scales as a whole. While the badge is
 * achieved and the light is not disabled, a slanted band is mounted inside the inner disc, whose
 * hidden overflow clips it. The band runs its own endless animation and takes nothing from the
 * badge but the size.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { useTheme } from '@/design-system/theme/useTheme';

const SWEEP = { duration: 2000, easing: Easing.bezier(0.76, 0, 0.24, 1) };
const FIRST_REST_MS = 500;
const REST_MS = 2000;
/** The first sweep is followed by a longer rest. */
const LONGER_BY_MS = 1500;

/**
 * A timing of no length makes the jump back to 0 a step that can stand within a sequence.
 */
const reset = () => withTiming(0, { duration: 0 });

/** A light that passes over the trophy now and then. */
function Shimmer({ size }: { size: number }) {
  const { yellow } = useTheme().dangerouslyUsePaletteColors;
  const progress = useSharedValue(0);
  useEffect(() => {
    // The light waits 500 ms, sweeps for 2000 ms and jumps back. The endless part then begins 1500
    // ms later, and each of its rounds waits 2000 ms before it sweeps, so the first rest between
    // sweeps is 3500 ms and the later ones are 2000 ms.
    progress.set(
      withSequence(
        reset(),
        withDelay(FIRST_REST_MS, withTiming(1, SWEEP)),
        reset(),
        withDelay(LONGER_BY_MS, withRepeat(withDelay(REST_MS, withTiming(1, SWEEP)), -1)),
      ),
    );
    // The repeat has no end of its own, so it must be stopped on unmount.
    return () => cancelAnimation(progress);
  }, [progress]);
  // The band is fully transparent at 0 and at 1, which hides the jump back. At size 32 it travels
  // from -22.4 to 38.4. The shift stands before the rotation, so the path stays level although the
  // band is tilted.
  const motion = useAnimatedStyle(() => ({
    opacity: interpolate(progress.value, [0, 0.1, 0.9, 1], [0, 0.7, 0.7, 0]),
    transform: [{ translateX: size * (1.9 * progress.value - 0.7) }, { rotate: '25deg' }],
  }));
  return (
    <Animated.View style={[styles.shimmer, { height: 2 * size, top: -size / 2, width: 0.75 * size }, motion]}>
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
    : [gray[300], gray[500], gray[500]];
  // Small badges keep a rim of at least 1: size 24 would give 0.96, while size 32 gives 1.28 and
  // leaves 29.44 for the disc.
  const border = Math.max(1, 0.04 * size);
  const inner = size - 2 * border;
  const iconStyle = { color: trophy, transform: [{ translateY: Math.round(0.06 * size) }] };
  return (
    <GlassBorder borderRadius={size / 2 + border} style={styles.frame}>
      <View
        style={[
          styles.circle,
          { borderColor: rim, borderRadius: size / 2, borderWidth: border, height: size, width: size },
        ]}>
        <GlassBorder borderRadius={size / 2 - border}>
          <View style={[styles.circle, { backgroundColor: ground, height: inner, width: inner }]}>
            <TideraCommunityIcon name="trophy" size={Math.round(0.65 * size)} style={iconStyle} />
            {achieved && !disableShimmer && <Shimmer size={size} />}
          </View>
        </GlassBorder>
      </View>
    </GlassBorder>
  );
}

const styles = StyleSheet.create({
  // No wider than its circle, whatever stands beside it.
  frame: { alignSelf: 'center', flexShrink: 0 },
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  shimmer: { left: 0, position: 'absolute' },
});

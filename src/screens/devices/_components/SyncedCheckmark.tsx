/*
 * Draws a small round check mark that fades in, stays for a moment and fades out again when the
 * sync count changes to anything but zero. The effect starts the sequence on one shared opacity
 * value, and the animated style reads that value, so the frames need no React render.
 */
import { useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Animation } from '@/design-system/press/Animation';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

const SIZE = 16;
const appear = { duration: 800, easing: Animation.Ease.InOutCubic };
/**
 * One full showing takes 800 + 1000 + 250 = 2050 ms.
 */
const STAY_MS = 1000;
const leave = { duration: 250 };

/** Flashes up each time the number of syncs grows. */
export function SyncedCheckmark({ syncs }: { syncs: number }) {
  const styles = createStyles(useTheme());
  const opacity = useSharedValue(0);
  // A count of zero leaves the mark invisible, while mounting with a higher count plays it at
  // once. A count that changes midway replaces the running sequence, and the new fade starts from
  // the opacity reached so far.
  useEffect(() => {
    if (syncs) opacity.set(withSequence(withTiming(1, appear), withDelay(STAY_MS, withTiming(0, leave))));
  }, [opacity, syncs]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View style={[styles.disc, fade]}>
      <TideraCommunityIcon color="darkCanvas" name="check" size={SIZE * 0.625} />
    </Animated.View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  disc: {
    alignItems: 'center',
    backgroundColor: colors.text.interactive,
    borderRadius: SIZE,
    height: SIZE,
    justifyContent: 'center',
    width: SIZE,
  },
}));

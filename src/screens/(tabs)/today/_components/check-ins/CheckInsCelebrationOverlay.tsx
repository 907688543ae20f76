/*
 * Covers its parent with a congratulation, a checkmark that draws itself and a haptic, and asks to
 * be removed after 3.5 seconds. It does not hide itself: the timer and a touch both call
 * onAnimationComplete, and the parent has to unmount it. The collapse button lies on top as a
 * sibling and calls onCollapse instead.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  FadeIn,
  FadeOut,
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';
import { Title3 } from '@/design-system/typography/Title3';
import { successHaptic } from '@/lib/haptics';

const LASTS_MS = 3500;
/**
 * Has to be at least as long as the path, whose two strokes measure about 5.7 and 14.1, or 19.8 in
 * all. A shorter dash would leave a gap in the finished tick.
 */
const STROKE_LENGTH = 30;
const AnimatedPath = Animated.createAnimatedComponent(Path);

function DrawnCheckmark() {
  const offset = useSharedValue(STROKE_LENGTH);
  // Starts after 300 ms and runs for 600, so the tick is complete within 0.9 seconds, well before
  // the overlay is due to end.
  useEffect(() => offset.set(withDelay(300, withTiming(0, { duration: 600 }))), [offset]);
  // At an offset of 30 the path falls wholly into the gap between dashes and is invisible. At 15
  // its first 15 units are drawn, and at 0 all of it.
  const stroke = useAnimatedProps(() => ({ strokeDashoffset: offset.value }));
  return (
    <Svg height={42} viewBox="0 0 24 24" width={42}>
      <AnimatedPath
        animatedProps={stroke}
        d="M5 13l4 4L19 7"
        fill="none"
        stroke="#FFFFFF"
        strokeDasharray={STROKE_LENGTH}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={3}
      />
    </Svg>
  );
}

interface CheckInsCelebrationOverlayProps {
  /**
   * Null, undefined and an empty name all give the greeting without a name.
   */
  firstName?: string | null;
  onAnimationComplete: () => void;
  onCollapse: () => void;
}

/** Lies over the day's check-ins for a moment when the last one is done. A touch ends it. */
export function CheckInsCelebrationOverlay({
  firstName,
  onAnimationComplete,
  onCollapse,
}: CheckInsCelebrationOverlayProps) {
  const styles = createStyles(useTheme());
  const [isCollapsed, setIsCollapsed] = useState(false);
  // Does not stop the timer, which runs on until the parent unmounts the overlay. The flag takes
  // away the fade on leaving.
  const collapse = () => {
    setIsCollapsed(true);
    onCollapse();
  };
  // Depends on the callback, so the parent should pass a stable function: a new one on each render
  // would repeat the haptic and start the 3.5 seconds over.
  useEffect(() => {
    successHaptic();
    const timer = setTimeout(onAnimationComplete, LASTS_MS);
    // Ends the wait when a touch or a collapse has removed the overlay early, so the callback does
    // not come again later.
    return () => clearTimeout(timer);
  }, [onAnimationComplete]);
  return (
    <Animated.View
      entering={FadeIn.duration(250)}
      // Over the closed list there is no room to fade away.
      exiting={isCollapsed ? undefined : FadeOut.duration(250)}
      style={StyleSheet.absoluteFill}>
      <OpacityButton
        activeOpacity={1}
        buttonId="check-ins-celebration"
        containerStyle={StyleSheet.absoluteFill}
        onPress={onAnimationComplete}
        style={styles.overlay}>
        <View style={styles.disc}>
          <DrawnCheckmark />
        </View>
        <Title3>{firstName ? `Well done, ${firstName}!` : 'Well done!'}</Title3>
        <Subhead color="secondary">All of today's check-ins are done.</Subhead>
      </OpacityButton>
      <OpacityButton
        accessibilityLabel="Close the check-ins"
        buttonId="check-ins-celebration-collapse"
        containerStyle={styles.collapse}
        onPress={collapse}>
        <TideraIcon name="expand-less" size={20} />
      </OpacityButton>
    </Animated.View>
  );
}

/**
 * The disc is round because its radius of 36 is half its side of 72. The overlay has an opaque
 * role: its own background covers the list it lies on.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  overlay: {
    alignItems: 'center',
    backgroundColor: colors.background.secondary,
    flex: 1,
    gap: spacing.s,
    justifyContent: 'center',
  },
  // Where the list has it.
  collapse: { position: 'absolute', right: spacing.m, top: spacing.sm },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.primary,
    borderRadius: 36,
    height: 72,
    justifyContent: 'center',
    marginBottom: spacing.s,
    width: 72,
  },
}));

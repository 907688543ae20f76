/*
 * Draws a grey track and, over it, an arc whose dash offset follows an animated share of completed
 * steps. The counts stand in the middle as text and are also read out as one label.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2Strong } from '@/design-system/typography/Caption2Strong';

interface OnboardingProgressRingProps {
  completedCount: number;
  totalSteps: number;
  size?: number;
  width?: number;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** How many set-up tasks are done, as a ring that fills. */
export function OnboardingProgressRing({
  completedCount,
  size = 44,
  totalSteps,
  width = 3,
}: OnboardingProgressRingProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // 3 of 4 gives 0.75. No steps at all gives 0 rather than NaN, and a count above the total stops
  // at a full ring, though the text still shows the raw numbers.
  const share = totalSteps ? Math.min(completedCount / totalSteps, 1) : 0;
  const filled = useSharedValue(0);
  // Starts from 0, so the ring fills on first display; later changes run on from where it stands.
  useEffect(() => filled.set(withTiming(share, { duration: 800 })), [filled, share]);

  // A stroke is centred on its path, so half the width is kept free on each side: 44 and 3 give a
  // radius of 20.5.
  const radius = (size - width) / 2;
  const around = 2 * Math.PI * radius;
  // The dash is as long as the whole circle, about 128.8 here, and the offset hides the rest: at
  // 0.75 it is about 32.2.
  const arc = useAnimatedProps(() => ({ strokeDashoffset: around * (1 - filled.get()) }));
  const circle = { cx: size / 2, cy: size / 2, fill: 'none', r: radius, strokeWidth: width };
  return (
    <View
      accessibilityLabel={`${completedCount} of ${totalSteps} done`}
      accessible
      style={[styles.ring, { height: size, width: size }]}>
      <Svg height={size} style={styles.drawing} width={size}>
        <Circle {...circle} stroke={theme.colors.overlay} />
        <AnimatedCircle
          {...circle}
          animatedProps={arc}
          stroke={theme.colors.text.interactive}
          strokeDasharray={[around, around]}
          strokeLinecap="round"
        />
      </Svg>
      <Caption2Strong color="secondary" maxFontSizeMultiplier={1.2}>
        {`${completedCount}/${totalSteps}`}
      </Caption2Strong>
    </View>
  );
}

/**
 * SVG circles begin at three o'clock; the quarter turn back makes the arc begin at the top.
 */
const createStyles = stylesFromTheme(() => ({
  ring: { alignItems: 'center', justifyContent: 'center' },
  drawing: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
}));

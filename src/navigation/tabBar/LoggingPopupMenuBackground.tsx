/*
 * Reveals the menu's card with a single progress value that runs from 0 to 1 on opening and back
 * on closing. The scaled circle, the edge with its shadow, and the content all derive from that
 * value, each over its own part of the range, so they can't drift apart. The content's layout sets
 * the size from which the circle is computed.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Layout } from '@/constants/Layout';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { FLOATING_TAB_BAR_EDGE_INSET, TAB_BAR_CONTENT_HEIGHT } from '@/navigation/core/floatingTabBar';
import { POPUP_MENU_ANIMATION_DURATION } from '@/navigation/core/useLoggingPopupMenuState';

const RADIUS = 24;
const REVEAL = { duration: POPUP_MENU_ANIMATION_DURATION, easing: Easing.inOut(Easing.poly(4)) };

interface Size {
  width: number;
  height: number;
}

/** The circle grows out of the logging button, until it has reached the card's farther top corner. */
function getCircle({ width, height }: Size) {
  const { width: screenWidth } = Layout.screen;
  // Finds the button's centre on the screen, then shifts it into the card's coordinates, taking
  // the card to be centred horizontally. With a screen of 400, a card of 380 and the button's
  // centre at 354, x is 354 - 10 = 344.
  const buttonX = screenWidth - FLOATING_TAB_BAR_EDGE_INSET - TAB_BAR_CONTENT_HEIGHT / 2;
  const x = buttonX - (screenWidth - width) / 2;
  // The centre lies on the card's lower edge, so the farther top corner is the most distant point.
  // For x 344, width 380 and height 300 that is about 456, and RADIUS brings it to about 480.
  return { x, y: height, endRadius: Math.hypot(Math.max(x, width - x), height) + RADIUS };
}

interface LoggingPopupMenuBackgroundProps {
  shouldShow: boolean;
  onDidShow?: () => void;
  children: ReactNode;
}

/** The menu's card. A circle uncovers it, and its content slides in behind. */
export function LoggingPopupMenuBackground({
  shouldShow,
  onDidShow,
  children,
}: LoggingPopupMenuBackgroundProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  const { x, y, endRadius } = getCircle(size);
  const progress = useSharedValue(0);

  useEffect(() => {
    // The callback runs on the UI thread, hence scheduleOnRN. hasEnded is false when a closing
    // interrupts the opening, so onDidShow isn't called then. Pass a stable onDidShow: a new
    // function on each render would start the timing again.
    progress.set(
      withTiming(shouldShow ? 1 : 0, REVEAL, (hasEnded) => {
        if (hasEnded && shouldShow && onDidShow) scheduleOnRN(onDidShow);
      }),
    );
  }, [onDidShow, progress, shouldShow]);

  // Hides the card at exactly 0, so it stays visible until the closing has run to its end.
  const cardStyle = useAnimatedStyle(() => ({ opacity: progress.get() === 0 ? 0 : 1 }));
  const circleStyle = useAnimatedStyle(() => ({ transform: [{ scale: progress.get() }] }));
  // Stays at 0 up to a progress of 0.6, then rises: 0.8 gives 0.5.
  const edgeStyle = useAnimatedStyle(() => ({ opacity: Math.max(0, progress.get() - 0.6) / 0.4 }));
  const contentStyle = useAnimatedStyle(() => {
    // Starts at half of the reveal: a progress of 0.75 gives an opacity of 0.5 and half of
    // spacing.xl still to slide.
    const opacity = Math.max(0, progress.get() - 0.5) / 0.5;
    return { opacity, transform: [{ translateY: theme.spacing.xl * (1 - opacity) }] };
  });

  return (
    <Animated.View pointerEvents={shouldShow ? 'auto' : 'none'} style={cardStyle}>
      <Animated.View pointerEvents="none" style={[styles.shadow, edgeStyle]} />
      <View pointerEvents="none" style={styles.clip}>
        <Animated.View
          style={[
            styles.circle,
            {
              left: x - endRadius,
              top: y - endRadius,
              width: endRadius * 2,
              height: endRadius * 2,
              borderRadius: endRadius,
            },
            circleStyle,
          ]}
        />
        <Animated.View style={[styles.stroke, edgeStyle]} />
      </View>
      <Animated.View
        onLayout={({ nativeEvent: { layout } }) =>
          setSize({ width: Math.floor(layout.width), height: Math.floor(layout.height) })
        }
        style={contentStyle}>
        {children}
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The shadow is a sibling of clip, because inside it overflow: 'hidden' would cut the shadow off.
 */
const createStyles = stylesFromTheme(({ colors, dark }) => ({
  shadow: {
    ...StyleSheet.absoluteFill,
    borderRadius: RADIUS,
    ...(!dark && { boxShadow: '0 7px 18px rgba(0, 0, 0, 0.08)' }),
  },
  clip: { ...StyleSheet.absoluteFill, borderRadius: RADIUS, overflow: 'hidden' },
  circle: {
    position: 'absolute',
    backgroundColor: dark ? colors.background.tertiary : colors.background.secondary,
  },
  stroke: {
    ...StyleSheet.absoluteFill,
    borderRadius: RADIUS,
    borderWidth: 1,
    borderColor: dark ? colors.glassBorder.highlight : colors.border,
  },
}));

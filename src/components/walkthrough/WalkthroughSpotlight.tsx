/*
 * Dims the screen around a target rect, draws a ring round it and catches touches there. The
 * dimming is one view whose very thick border leaves a hole the size of the target, so hole and
 * dimming move as one. An effect puts each new target into the shared value place, from which both
 * animated styles read. The touch areas follow the props directly and so are at the new target at
 * once, while the drawing still glides.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { PressArea } from '@/platform/PressArea';

import { getDiagonal } from './getDiagonal';
import type { Rect } from './tooltipPlacement';
import type { OverlayOptions, SpotlightOptions, StepContext } from './WalkthroughStepOptions';

const GLIDE = { duration: 250, easing: Easing.out(Easing.quad) };

interface WalkthroughSpotlightProps {
  target: Rect;
  screen: Rect;
  spotlight: SpotlightOptions;
  overlay: OverlayOptions;
  context: StepContext;
}

/**
 * A target that starts left of or above the screen fails too: a view at x 0 with padding 10 has x
 * -5.
 */
const isValidSpotlight = ({ height, width, x, y }: Rect) => x >= 0 && y >= 0 && width > 0 && height > 0;

/** Dims the screen but for a ringed hole around the view. */
export function WalkthroughSpotlight({
  context,
  overlay,
  screen,
  spotlight,
  target,
}: WalkthroughSpotlightProps) {
  const { borderColor, borderRadius: r, borderWidth: b, clickThrough } = spotlight;
  const { height, width, x, y } = target;
  // On a 400 by 800 screen, a 50 by 50 target at x 100, y 200 lies up to 250 across and 550 down
  // from the edges. With radius 0 and buffer 10 that gives 604 + 10 = 614.
  const diagonal = getDiagonal(target, screen, { ...overlay, borderRadius: r });
  const place = useSharedValue({ x, y, width, height, diagonal });
  const shown = useRef<Rect>(target);
  useEffect(() => {
    const next = { x, y, width, height, diagonal };
    // Read before shown is overwritten, as it needs both the rect left and the one reached. If
    // either is invalid, the hole jumps instead of gliding.
    const mayGlide = isValidSpotlight(shown.current) && isValidSpotlight(next);
    shown.current = next;
    place.set(mayGlide ? withTiming(next, GLIDE) : next);
  }, [diagonal, height, place, width, x, y]);

  // The hole ends under the middle of the ring, so no gap shows between them. With x 100, width 50
  // and b 4 it runs from 98 to 152, and the ring's band from 96 to 100 covers its left edge.
  const frame = useAnimatedStyle(() => {
    const { diagonal: d, ...hole } = place.get();
    return {
      borderRadius: d - b + r,
      borderWidth: d,
      height: hole.height + 2 * d + b,
      left: hole.x - d - b / 2,
      top: hole.y - d - b / 2,
      width: hole.width + 2 * d + b,
    };
  });
  const ring = useAnimatedStyle(() => {
    const hole = place.get();
    return {
      height: hole.height + 2 * b,
      left: hole.x - b,
      top: hole.y - b,
      width: hole.width + 2 * b,
    };
  });

  // The outer edges of the ring. The four strips around them leave that box free, and Math.max
  // keeps a strip from a negative size when the target begins off screen.
  const [left, top, right, bottom] = [x - b, y - b, x + width + b, y + height + b];
  const around: ViewStyle[] = [
    { height: Math.max(top, 0), left: 0, right: 0, top: 0 },
    { height: bottom - top, left: 0, top, width: Math.max(left, 0) },
    { bottom: 0, left: 0, right: 0, top: bottom },
    { height: bottom - top, left: right, right: 0, top },
  ];
  // Covers hole and ring. It is left out for clickThrough, so that touches there fall through the
  // box-none parent.
  const inside: ViewStyle = { height: bottom - top, left, top, width: right - left };
  return (
    <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, styles.clip]}>
      <Animated.View
        pointerEvents="none"
        style={[styles.part, { borderColor: overlay.backgroundColor, opacity: overlay.opacity }, frame]}
      />
      <Animated.View
        pointerEvents="none"
        style={[styles.part, { borderColor, borderRadius: r, borderWidth: b }, ring]}
      />
      {[...around, ...(clickThrough ? [] : [inside])].map((area, index) => (
        <PressArea
          // One way out is enough for a screen reader.
          accessibilityElementsHidden={index > 0}
          accessibilityLabel="Close"
          accessibilityRole="button"
          aria-hidden={index > 0}
          hitSlop={0}
          importantForAccessibility={index > 0 ? 'no-hide-descendants' : 'auto'}
          key={index}
          onPress={() => overlay.onPress?.(context)}
          style={[styles.part, area]}
          testID={index === 0 ? 'walkthrough.overlay' : undefined}
        />
      ))}
    </View>
  );
}

/**
 * The frame is far larger than the screen, so what juts out is clipped.
 */
const styles = StyleSheet.create({ clip: { overflow: 'hidden' }, part: { position: 'absolute' } });

/*
 * Draws a ring with an icon and a label for the state of the Dexcom connection. The state selects
 * colours and text from a table built per theme, and an effect restarts the fill of the ring
 * whenever the state changes. One shared value from 0 to 1 drives the arc. The durations are
 * exported so that the connecting page can wait exactly as long as the success ring takes to fill.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';

import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { FadeIn } from '@/design-system/layout/FadeIn';
import { Animation } from '@/design-system/press/Animation';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { oncePerTheme } from '@/design-system/theme/oncePerTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

import type { DexcomConnectState } from '../_data/useDexcomConnection';

const SIZE = 130;
const STROKE = 5;
/**
 * A stroke lies half on each side of its path. With 130 and 5 the radius is 62.5, so the outer
 * edge reaches 65, half the drawing, and is not cut off.
 */
const RADIUS = (SIZE - STROKE) / 2;
/**
 * The circumference, about 392.7, serves as the dash length of the arc.
 */
const AROUND = 2 * Math.PI * RADIUS;

/** How long the ring takes to fill, in milliseconds. */
export const ANIMATION_DURATION: Record<DexcomConnectState, number> = {
  not_connected: 500,
  connecting: 6000,
  connected: 2000,
  error: 0,
};

/**
 * The satisfies clause makes a state without an entry a type error, while the precise type of each
 * entry is kept.
 */
const getLooks = oncePerTheme(({ colors: { text, transparent, white } }) => {
  const dim = white + HexOpacity.percent40;
  return {
    not_connected: { color: dim, track: transparent, label: 'Not Connected' },
    connecting: { color: '#71C1DA', track: dim, label: 'Connecting...' },
    connected: { color: '#71DAA8', track: transparent, label: 'Success!' },
    error: { color: text.warning, track: dim, label: 'Error' },
  } satisfies Record<DexcomConnectState, object>;
});

/**
 * An SVG circle takes animatedProps only after it has been wrapped like this.
 */
const AnimatedCircle = Animated.createAnimatedComponent(Circle);
/**
 * Shared by the track and the arc, so the two always lie exactly on top of each other.
 */
const CIRCLE = { cx: SIZE / 2, cy: SIZE / 2, fill: 'none', r: RADIUS, strokeWidth: STROKE };

/** A ring that tells how far the link to the member's account has come. */
export function DexcomConnectLoadingState({ state }: { state: DexcomConnectState }) {
  const { color, label, track } = getLooks(useTheme())[state];
  const filled = useSharedValue(0);
  useEffect(() => {
    // Each state starts from an empty ring. Setting the value also cancels the endless repeat left
    // over from connecting.
    filled.set(0);
    // On an error the arc stays empty and only the dim track is seen.
    if (state === 'error') return;
    const fill = withTiming(1, { duration: ANIMATION_DURATION[state], easing: Animation.Ease.InOutCubic });
    // A count of -1 repeats without end, as nobody knows how long connecting takes. Each round
    // starts again from empty, while the other states fill once.
    filled.set(state === 'connecting' ? withRepeat(fill, -1) : fill);
  }, [filled, state]);
  // The dash is as long as the ring, and the offset pushes it out of sight: at 0 the whole arc is
  // hidden, at 0.5 an offset of about 196 leaves half of it, and at 1 the ring is closed.
  const arc = useAnimatedProps(() => ({ strokeDashoffset: AROUND * (1 - filled.get()) }));
  return (
    <View accessibilityLiveRegion="polite" style={styles.column}>
      <View style={styles.ring}>
        <Svg height={SIZE} style={styles.drawing} width={SIZE}>
          <Circle {...CIRCLE} stroke={track} />
          <AnimatedCircle {...CIRCLE} animatedProps={arc} stroke={color} strokeDasharray={[AROUND, AROUND]} />
        </Svg>
        <FadeIn delay={150} duration={200}>
          <TideraIcon name={state === 'error' ? 'error-outline' : 'check'} size={50} style={{ color }} />
        </FadeIn>
      </View>
      <FadeIn delay={150} duration={200}>
        <Callout color={color} fontWeight="600">
          {label.toUpperCase()}
        </Callout>
      </FadeIn>
    </View>
  );
}

/**
 * An SVG circle begins at three o'clock, so the drawing is turned back a quarter to fill from the
 * top. Its absolute position lets the icon sit in the centre of the ring.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16, marginBottom: 32 },
  ring: { alignItems: 'center', height: SIZE, justifyContent: 'center', width: SIZE },
  drawing: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});

/*
 * Shows an emoji at a fixed place over the line and scales it by an age that runs evenly from 0 to
 * 120 ticks, without a React render for each tick.
 */
import { useEffect } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { TideraText } from '@/design-system/typography/TideraText';

import { INITIAL_Y } from './createChartDriver';
import { LINE_RANGE, POINT_COUNT, TICKS_PER_SECOND } from './lineSize';

const LIFETIME = 120;
const GROWS_UNTIL = 5;
const SIZE = 32;

/** What has moved the line. It grows, stays and shrinks again. */
export function ChartLogView({ type, trackWidth }: { type: string; trackWidth: number }) {
  const age = useSharedValue(0);
  useEffect(() => {
    const duration = (LIFETIME * 1000) / TICKS_PER_SECOND;
    age.set(withTiming(LIFETIME, { duration, easing: Easing.linear }));
  }, [age]);
  const size = useAnimatedStyle(() => {
    const ticks = age.get();
    // At tick 2 the scale is 2 / 5 = 0.4, from tick 5 it is 1, and from POINT_COUNT on it falls
    // evenly towards 0 at tick 120.
    const scale =
      ticks <= GROWS_UNTIL
        ? ticks / GROWS_UNTIL
        : ticks < POINT_COUNT
          ? 1
          : 1 - (ticks - POINT_COUNT) / (LIFETIME - POINT_COUNT);
    return { transform: [{ scale }] };
  });
  // Half the size, 16, is taken off both ways so that the middle of the emoji, not its corner,
  // marks the point.
  const place = {
    left: (2 / 3) * trackWidth - SIZE / 2,
    position: 'absolute',
    top: LINE_RANGE - INITIAL_Y - SIZE / 2,
  } as const;
  return (
    <Animated.View style={[place, size]}>
      <TideraText allowFontScaling={false} style={{ fontSize: SIZE, lineHeight: SIZE * 1.25 }}>
        {type}
      </TideraText>
    </Animated.View>
  );
}

import { type PropsWithChildren, type RefObject, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';

import { type ChartGestureOptions, type ChartGestureReports, useChartGestures } from './useChartGestures';

const onMainThread =
  <Input extends unknown[]>(call: (...input: Input) => void) =>
  (...input: Input): void => {
    'worklet';
    scheduleOnRN(call, ...input);
  };

/** Reports for the animation thread that reach whatever handlers the chart has by then. */
const reportTo = (
  latest: RefObject<ChartGestureReports>,
  hasTap: boolean,
  hasZoom: boolean,
): ChartGestureReports => ({
  onSingleTap: hasTap ? onMainThread((touch) => latest.current.onSingleTap?.(touch)) : undefined,
  onLongPressOrLongPressDrag: onMainThread((touch) => latest.current.onLongPressOrLongPressDrag?.(touch)),
  onLongPressOrLongPressDragIsActive: onMainThread((state) =>
    latest.current.onLongPressOrLongPressDragIsActive?.(state),
  ),
  onZoomBegin: onMainThread(() => latest.current.onZoomBegin?.()),
  onZoom: hasZoom ? onMainThread((zoom) => latest.current.onZoom?.(zoom)) : undefined,
  onZoomEnd: onMainThread(() => latest.current.onZoomEnd?.()),
});

/** Tells a chart of the touches on its content, on the main thread. Without a handler for taps or zoom, neither is recognised. */
export function ChartInteractionHandlers({
  children,
  pinchGestureRef,
  shouldCancelWhenOutside,
  ...handlers
}: PropsWithChildren<ChartGestureReports & ChartGestureOptions>) {
  // The gestures stay the same while the handlers change, so that a chart can redraw under a finger.
  const latest = useRef<ChartGestureReports>(handlers);
  useEffect(() => {
    latest.current = handlers;
  });
  const hasTap = !!handlers.onSingleTap;
  const hasZoom = !!handlers.onZoom;
  const reports = useMemo(() => reportTo(latest, hasTap, hasZoom), [hasTap, hasZoom]);
  const gesture = useChartGestures({ reports, pinchGestureRef, shouldCancelWhenOutside });
  return (
    <GestureDetector gesture={gesture}>
      <View collapsable={false} style={styles.content}>
        {children}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });

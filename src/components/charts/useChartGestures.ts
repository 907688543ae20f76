import { type RefObject, useMemo } from 'react';
import { Gesture, type GestureType } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/** A place on the chart's content. */
export interface ChartTouch {
  x: number;
  y: number;
}

export interface ChartGestureReports {
  onSingleTap?(touch: ChartTouch): void;
  /** Where the finger is while it drags after a long press. */
  onLongPressOrLongPressDrag?(touch: ChartTouch): void;
  onLongPressOrLongPressDragIsActive?(state: { isActive: boolean; y: number }): void;
  onZoomBegin?(): void;
  /** The scale is that of all pinches together, 1 at the least. */
  onZoom?(zoom: { scale: number; focalX: number; focalY: number }): void;
  onZoomEnd?(): void;
}

export interface ChartGestureOptions {
  /** Ends the drag when the finger leaves the chart. */
  shouldCancelWhenOutside?: boolean;
  /** Lets another recogniser, such as that of a scroll view, work together with the pinch. */
  pinchGestureRef?: RefObject<GestureType | undefined>;
}

interface Options extends ChartGestureOptions {
  /** Worklets that stay the same from render to render. */
  reports: ChartGestureReports;
  /** The zoom from which a pinch starts, for a chart that also zooms in other ways. Pinches set it, too. */
  zoom?: SharedValue<number>;
}

const LONG_PRESS_MS = 250;

/** The touches that every chart knows: tap, drag after a long press, and pinch. They report on the animation thread. */
export function useChartGestures({
  reports,
  zoom,
  shouldCancelWhenOutside = false,
  pinchGestureRef,
}: Options) {
  const ownZoom = useSharedValue(1);
  const keptZoom = zoom ?? ownZoom;
  return useMemo(() => {
    const {
      onLongPressOrLongPressDrag,
      onLongPressOrLongPressDragIsActive,
      onSingleTap,
      onZoom,
      onZoomBegin,
      onZoomEnd,
    } = reports;

    const pinch = Gesture.Pinch()
      .withTestId('chart.pinch')
      .enabled(!!onZoom)
      .onStart(() => onZoomBegin?.())
      .onUpdate(({ focalX, focalY, scale }) =>
        onZoom?.({ scale: Math.max(1, keptZoom.get() * scale), focalX, focalY }),
      )
      .onEnd(({ scale }) => {
        keptZoom.set(Math.max(1, keptZoom.get() * scale));
        onZoomEnd?.();
      });
    if (pinchGestureRef) pinch.withRef(pinchGestureRef);

    const drag = Gesture.Pan()
      .withTestId('chart.drag')
      .activateAfterLongPress(LONG_PRESS_MS)
      .shouldCancelWhenOutside(shouldCancelWhenOutside)
      .onStart(({ x, y }) => {
        onLongPressOrLongPressDragIsActive?.({ isActive: true, y });
        // A finger that rests has a place, too.
        onLongPressOrLongPressDrag?.({ x, y });
      })
      .onUpdate(({ x, y }) => onLongPressOrLongPressDrag?.({ x, y }))
      .onEnd(({ y }) => onLongPressOrLongPressDragIsActive?.({ isActive: false, y }));

    const tap = Gesture.Tap()
      .withTestId('chart.tap')
      .enabled(!!onSingleTap)
      .onEnd(({ x, y }, wasRecognised) => {
        if (wasRecognised) onSingleTap?.({ x, y });
      });

    return Gesture.Race(pinch, drag, tap);
  }, [keptZoom, pinchGestureRef, reports, shouldCancelWhenOutside]);
}

import { use, useEffect, useMemo, useRef } from 'react';
import type { View } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { type AnimatedRef, cancelAnimation, useSharedValue, withDecay } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useSidewaysFlings } from '@/components/calendar/useSidewaysFlings';
import { type ChartTouch, useChartGestures } from '@/components/charts/useChartGestures';
import { liesAlongHeight, moveInView, pinchInView, touchInView } from '@/platform/touchInView';

import { ChartTurnContext, type ChartView, EDGE, keepScrollInside, rangeWidth } from './chartView';
import { GLUCOSE_CHART_HOURS_OPTIONS, zoomForHours } from './glucoseChartSettings';

interface Answers {
  /** Places are shares of the range, from 0 to 1. */
  onTap(place: number, y: number): void;
  onDrag(place: number): void;
  onDragIsActive(isActive: boolean): void;
  onZoomed(zoom: number): void;
}

interface Options extends Answers {
  view: ChartView;
  /** The zoom since the last pinch. */
  drawnZoom: number;
  /** The view that holds the chart's content. */
  content: AnimatedRef<View>;
  canZoom: boolean;
}

const CHOICES = GLUCOSE_CHART_HOURS_OPTIONS.map(zoomForHours);
const CLOSEST = Math.max(...CHOICES);
const SNAP = 0.03;
const SIDEWAYS = 10;

/** A pinch that ends close to a choice of hours takes it exactly; any other zoom becomes one that can be stored. */
function snap(zoom: number): number {
  'worklet';
  return CHOICES.find((choice) => Math.abs(zoom / choice - 1) <= SNAP) ?? Math.fround(zoom);
}

/**
 * What fingers do to a glucose chart: a tap and a drag after a short rest select a time, a drag sideways moves the
 * chart, and two fingers bring it closer. It all runs on the animation thread.
 */
export function useGlucoseChartGesture({ view, drawnZoom, content, canZoom, ...answers }: Options) {
  const latest = useRef<Answers>(answers);
  useEffect(() => {
    latest.current = answers;
  });
  const turns = use(ChartTurnContext);
  const { excess, scroll, width, zoom } = view;
  /** From which the next pinch starts. */
  const pinchedFrom = useSharedValue(1);
  /** The moment that stays between the fingers. */
  const held = useSharedValue(-1);

  const reports = useMemo(() => {
    const extent = { excess, width };
    const tell = {
      tap: (place: number, y: number) => latest.current.onTap(place, y),
      drag: (place: number) => latest.current.onDrag(place),
      dragIsActive: (isActive: boolean) => latest.current.onDragIsActive(isActive),
      zoomed: (next: number) => latest.current.onZoomed(next),
    };
    const { tap, drag, dragIsActive, zoomed } = tell;
    const placeOf = (touch: ChartTouch) => {
      'worklet';
      const x = touchInView(touch, turns, width + 2 * EDGE);
      const place = (scroll.get() + x - EDGE) / rangeWidth(extent, zoom.get());
      return Math.min(Math.max(place, 0), 1);
    };
    return {
      onSingleTap(touch: ChartTouch) {
        'worklet';
        scheduleOnRN(tap, placeOf(touch), touch.y);
      },
      onLongPressOrLongPressDrag(touch: ChartTouch) {
        'worklet';
        scheduleOnRN(drag, placeOf(touch));
      },
      onLongPressOrLongPressDragIsActive({ isActive }: { isActive: boolean }) {
        'worklet';
        scheduleOnRN(dragIsActive, isActive);
      },
      onZoomBegin() {
        'worklet';
        cancelAnimation(scroll);
        pinchedFrom.set(zoom.get());
        held.set(-1);
      },
      onZoom: canZoom
        ? ({ focalX, focalY, scale }: { focalX: number; focalY: number; scale: number }) => {
            'worklet';
            const x = pinchInView({ x: focalX, y: focalY }, turns, content) - EDGE;
            if (held.get() < 0) held.set((scroll.get() + x) / rangeWidth(extent, zoom.get()));
            const next = Math.min(scale, CLOSEST);
            zoom.set(next);
            scroll.set(keepScrollInside(extent, next, held.get() * rangeWidth(extent, next) - x));
          }
        : undefined,
      onZoomEnd() {
        'worklet';
        const from = zoom.get();
        const next = snap(from);
        zoom.set(next);
        scroll.set(keepScrollInside(extent, next, (scroll.get() * next) / from));
        scheduleOnRN(zoomed, next);
      },
    };
  }, [canZoom, content, excess, held, pinchedFrom, scroll, turns, width, zoom]);
  const touches = useChartGestures({ reports, zoom: pinchedFrom });

  const flings = useSidewaysFlings();
  const isCloser = drawnZoom > 1;
  return useMemo(() => {
    const extent = { excess, width };
    const move = Gesture.Pan()
      .withTestId('chart.move')
      .enabled(canZoom && rangeWidth(extent, drawnZoom) > width + 1)
      .maxPointers(1)
      .onBegin(() => cancelAnimation(scroll))
      .onChange((event) => {
        const step = moveInView({ x: event.changeX, y: event.changeY }, turns);
        scroll.set(keepScrollInside(extent, zoom.get(), scroll.get() - step));
      })
      .onEnd(({ velocityX, velocityY }) => {
        const velocity = -moveInView({ x: velocityX, y: velocityY }, turns);
        scroll.set(withDecay({ velocity, clamp: [0, rangeWidth(extent, zoom.get()) - width] }));
      });
    if (liesAlongHeight(turns)) move.activeOffsetY([-SIDEWAYS, SIDEWAYS]).failOffsetX([-SIDEWAYS, SIDEWAYS]);
    else move.activeOffsetX([-SIDEWAYS, SIDEWAYS]).failOffsetY([-SIDEWAYS, SIDEWAYS]);
    // A quick stroke changes the day only while the whole day is on view.
    if (isCloser) move.blocksExternalGesture(...flings);
    else move.simultaneousWithExternalGesture(...flings);
    return Gesture.Race(move, touches);
  }, [canZoom, drawnZoom, excess, flings, isCloser, scroll, touches, turns, width, zoom]);
}

/*
 * Chooses between a chart that can be zoomed and one that stands still, and gives either its range
 * and view. The zoomable one starts from the stored setting, follows later changes to it and
 * writes its own zoom back. The two are separate components because only one of them uses the
 * setting's hook; switching between them starts with a fresh view.
 */
import { memo, useEffect, useRef } from 'react';

import { Layout } from '@/constants/Layout';

import { CHART_SIDE, EDGE } from './chartView';
import { GlucoseChartBody } from './GlucoseChartBody';
import type { GlucoseChartDisplay, GlucoseChartProps } from './GlucoseChartDisplay';
import { useGlucoseChartZoomSetting, zoomForHours } from './glucoseChartSettings';
import { useChartView } from './useChartView';

const plotWidth = ({ chartWidth = Layout.screen.width }: GlucoseChartDisplay) =>
  chartWidth - CHART_SIDE - 2 * EDGE;

/** Without a range, that of the points. */
function rangeOf({ data: { metrics }, display }: GlucoseChartProps): readonly [start: number, end: number] {
  // An empty series gives 0 to 1, so that the range still has a length.
  return display.displayTimeRange ?? [metrics[0]?.timestamp ?? 0, metrics.at(-1)?.timestamp ?? 1];
}

function ZoomableChart(props: GlucoseChartProps) {
  const { isToday = false } = props.display;
  const { currentZoom, hoursToDisplayUserSetting, setScrollZoomForComparisonToUserSetting } =
    useGlucoseChartZoomSetting(isToday);
  const range = rangeOf(props);
  const { drawnZoom, setDrawnZoom, view, zoomTo } = useChartView({
    range,
    width: plotWidth(props.display),
    isToday,
    firstZoom: zoomForHours(hoursToDisplayUserSetting),
  });
  // Starts with the present setting, so mounting alone does not cause a zoom.
  const followed = useRef(currentZoom);
  const { zoom } = view;
  useEffect(() => {
    // The page and the wide view show the same stretch, whichever of them was pinched.
    if (currentZoom !== followed.current && currentZoom !== zoom.get()) zoomTo(currentZoom);
    // Noted even when no zoom was needed, as after a pinch on this chart, so that the same setting
    // is not taken for a new one later.
    followed.current = currentZoom;
  }, [currentZoom, zoom, zoomTo]);
  const keepZoom = (next: number) => {
    setDrawnZoom(next);
    setScrollZoomForComparisonToUserSetting(next);
  };
  return <GlucoseChartBody {...props} drawnZoom={drawnZoom} onZoomed={keepZoom} range={range} view={view} />;
}

function StillChart(props: GlucoseChartProps) {
  const range = rangeOf(props);
  const { view } = useChartView({ range, width: plotWidth(props.display), isToday: false, firstZoom: 1 });
  return <GlucoseChartBody {...props} drawnZoom={1} range={range} view={view} />;
}

/** A stretch of glucose with all that happened, which tells the value of any moment under a finger. */
export const GlucoseChartComponent = memo(function GlucoseChartComponent(props: GlucoseChartProps) {
  return props.display.zoomEnabled ? <ZoomableChart {...props} /> : <StillChart {...props} />;
});

/*
 * Assembles a chart from a range and a view that the caller provides. Hooks derive the scales and
 * the selection, and the gesture turns touches into taps, drags and zooms. The plot gets the
 * scales, the selection and the view, along with the zoom that it is drawn for. The axis below
 * depends on whether the chart can be zoomed: one follows the view, the other has a fixed scale.
 */
import { use, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useAnimatedRef } from 'react-native-reanimated';

import { Chart } from '@/components/charts/Chart';
import { ChartWords } from '@/components/charts/ChartWords';
import { Layout } from '@/constants/Layout';
import type { ChartEntry } from '@/data/glucose/ChartEntry';
import { useIsAppDrawn } from '@/lib/hooks/useIsAppDrawn';

import { ChartTurnContext, type ChartView, EDGE, rangeWidth } from './chartView';
import { describeGlucose } from './describeGlucose';
import { findTouchedIcon } from './findTouchedIcon';
import { type GlucoseChartProps, NO_ZONES, UNBOUNDED } from './GlucoseChartDisplay';
import { GlucoseChartLevels } from './GlucoseChartLevels';
import { GlucoseChartPlot } from './GlucoseChartPlot';
import { MovingTimeAxis } from './MovingTimeAxis';
import { useGlucoseChartGesture } from './useGlucoseChartGesture';
import { useGlucoseChartScales } from './useGlucoseChartScales';
import { useGlucoseChartSelection } from './useGlucoseChartSelection';
import { useTappableZones } from './useTappableZones';

interface GlucoseChartBodyProps extends GlucoseChartProps {
  range: readonly [start: number, end: number];
  view: ChartView;
  /** For which the line is drawn; between two drawings it is stretched. */
  drawnZoom: number;
  onZoomed?(zoom: number): void;
}

/** A glucose chart under the fingers: its plot, the times below and the levels beside it. */
export function GlucoseChartBody({ range, view, drawnZoom, onZoomed, ...chart }: GlucoseChartBodyProps) {
  const { data, display } = chart;
  // The fallbacks for the boundaries and the zones are shared constants. A new object on each
  // render would make the memo of the description below useless.
  const { chartWidth = Layout.screen.width, hardBoundaries = UNBOUNDED, measurePerformance } = display;
  const { entries, metrics, zones = NO_ZONES } = data;
  const isAppDrawn = useIsAppDrawn();
  // On an upright chart a browser keeps vertical panning for the page. On a turned one it handles
  // no touches itself, so movement in any direction is left to the gesture.
  const isTurned = use(ChartTurnContext) !== 0;
  const scales = useGlucoseChartScales({ display, metrics, range, view, drawnZoom });
  const selection = useGlucoseChartSelection({ display, metrics, range });
  // Runs after a render with a new metrics array, even if its points are equal to the earlier
  // ones.
  useEffect(() => measurePerformance?.(), [measurePerformance, metrics]);

  const { maybeNavigateToChartItem, navigateToIcon } = useTappableZones({
    enabled: display.tappableZonesEnabled || display.tappableIconsEnabled || false,
    zones,
    entries,
    displayRange: range,
  });
  /** Opens what lies under a tap, and tells whether there was anything. */
  const open = (share: number, touchY: number): boolean => {
    // With tappable zones the time alone decides, and the icons are not searched, even if they are
    // tappable too.
    if (display.tappableZonesEnabled) return maybeNavigateToChartItem(selection.timeAt(share));
    // Finger and icons are compared at the drawn zoom: the share is taken of the range's width at
    // that zoom, and the x of an entry is multiplied by it.
    const touch = { x: share * rangeWidth(view, drawnZoom), y: touchY };
    const placeOf = (entry: ChartEntry) => ({ x: scales.x(entry.x) * drawnZoom, y: scales.y(entry.y) });
    return navigateToIcon(findTouchedIcon(entries, placeOf, touch, display.activeEntryId));
  };
  const content = useAnimatedRef<View>();
  const gesture = useGlucoseChartGesture({
    view,
    drawnZoom,
    content,
    canZoom: display.zoomEnabled ?? false,
    // Selects the moment only when the tap opened nothing, so that one tap does not do both.
    onTap: (share, touchY) => {
      if (!open(share, touchY)) selection.select(share);
    },
    onDrag: selection.select,
    onDragIsActive: selection.drag,
    onZoomed: (zoom) => onZoomed?.(zoom),
  });

  // The description waits until the app is drawn, and is then made again only for new metrics or
  // boundaries.
  const description = useMemo(
    () => (isAppDrawn ? describeGlucose(metrics, hardBoundaries) : undefined),
    [isAppDrawn, metrics, hardBoundaries],
  );
  return (
    <View style={[{ height: scales.chartHeight, width: chartWidth }, display.style]}>
      <ChartWords description={description} />
      <GestureDetector gesture={gesture} touchAction={isTurned ? 'none' : 'pan-y'}>
        <View collapsable={false} ref={content} style={[styles.content, { width: scales.width }]}>
          <GlucoseChartPlot
            {...chart}
            drawnZoom={drawnZoom}
            isAppDrawn={isAppDrawn}
            scales={scales}
            selection={selection}
            view={view}
          />
          {display.zoomEnabled ? (
            <MovingTimeAxis drawnZoom={drawnZoom} view={view} x={scales.x} />
          ) : (
            <Chart.TimeAxis
              activeTime={display.showActiveTimeInAxis ? selection.shownTime?.getTime() : undefined}
              // Its scale begins behind the room at the left edge.
              contentInsetLeft={0}
              contentInsetRight={EDGE}
              style={styles.axis}
              timeScale={scales.plotX}
            />
          )}
        </View>
      </GestureDetector>
      <GlucoseChartLevels display={display} y={scales.y} />
    </View>
  );
}

const styles = StyleSheet.create({
  axis: { height: Chart.X_AXIS_HEIGHT },
  content: { overflow: 'hidden' },
});

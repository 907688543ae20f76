/*
 * Draws the zones, the glucose line, the exercise highlights and the spikes in one group, which is
 * moved as a whole. Scroll and zoom are shared values read in the animated props, so a gesture
 * changes the group's matrix without drawing its paths again. A new drawn zoom or new scales do
 * cause a drawing, and the stretch is then measured from that zoom.
 */
import { memo, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import { G, Path, Svg } from 'react-native-svg';

import type { ChartTimeScale, ChartValueScale } from '@/components/charts/chartScales';
import { ChartZones } from '@/components/charts/ChartZones';
import type { GlucoseChartData } from '@/data/glucose/GlucoseChartData';
import { useTheme } from '@/design-system/theme/useTheme';
import { svgTransform } from '@/platform/svgTransform';

import { type ChartView, EDGE } from './chartView';
import { dataLineCurve } from './dataLineCurve';
import { GlucoseChartGradientDataLine } from './GlucoseChartGradientDataLine';
import { GlucoseChartSpikes } from './GlucoseChartSpikes';

const MovingGroup = Animated.createAnimatedComponent(G);

interface GlucoseChartDrawingProps extends Pick<GlucoseChartData, 'metrics' | 'spikes' | 'zones'> {
  view: ChartView;
  /** The zoom of the scale x. */
  drawnZoom: number;
  x: ChartTimeScale;
  y: ChartValueScale;
  width: number;
  height: number;
  highlightExerciseSegments: boolean;
}

/**
 * The width holds on the screen while the group is stretched, because the stroke does not scale.
 */
const HIGHLIGHT_WIDTH = 4;

/** The zones and the line. It is drawn once for its data and zoom, and then only moved and stretched. */
export const GlucoseChartDrawing = memo(function GlucoseChartDrawing({
  metrics,
  spikes,
  zones,
  view: { scroll, zoom },
  drawnZoom,
  x,
  y,
  width,
  height,
  highlightExerciseSegments,
}: GlucoseChartDrawingProps) {
  // Only x is stretched. At zoom 3, drawn for 2, the factor is 1.5, and a scroll of 40 puts the
  // group 40 to the left of EDGE. The first transform below must follow the same formula, or the
  // chart would jump at the first movement.
  const moved = useAnimatedProps(() => svgTransform(zoom.get() / drawnZoom, EDGE - scroll.get()));
  // A phone's group takes an animated matrix only once it changes.
  const [firstTransform] = useState(
    () => `matrix(${zoom.get() / drawnZoom}, 0, 0, 1, ${EDGE - scroll.get()}, 0)`,
  );
  return (
    <Svg height={height} style={styles.drawing} width={width}>
      <MovingGroup animatedProps={moved} transform={firstTransform}>
        {zones && metrics.length > 0 && <ChartZones x={x} y={y} zones={zones} />}
        <GlucoseChartGradientDataLine data={metrics} showPending x={x} y={y} />
        {highlightExerciseSegments && <ExerciseSegments metrics={metrics} x={x} y={y} zones={zones} />}
        {spikes && <GlucoseChartSpikes data={metrics} showPeaks={false} spikes={spikes} x={x} y={y} />}
      </MovingGroup>
    </Svg>
  );
});

type SegmentsProps = Pick<GlucoseChartDrawingProps, 'metrics' | 'x' | 'y' | 'zones'>;

/** The line while the member was exercising. */
function ExerciseSegments({ metrics, x, y, zones = [] }: SegmentsProps) {
  const { colors } = useTheme();
  // Filtering runs through all metrics for each exercise, so the result is kept until the metrics,
  // scales or zones change.
  const lines = useMemo(() => {
    const draw = dataLineCurve(x, y);
    return zones
      .flatMap(({ entries }) => entries)
      .filter(({ type }) => type === 'EXERCISE')
      .map(({ endTimestamp, id, timestamp }) => {
        // Both ends count. An exercise without an end is compared with 0 and so gets no points
        // from after its start.
        const points = metrics.filter(
          (point) => timestamp <= point.timestamp && point.timestamp <= (endTimestamp ?? 0),
        );
        return { id, path: draw(points) };
      });
  }, [metrics, x, y, zones]);
  // An exercise without a path is left out, as when no reading falls within it.
  return lines.map(({ id, path }) =>
    path ? (
      <Path
        d={path}
        fill="none"
        key={id}
        stroke={colors.text.interactive}
        strokeLinecap="round"
        strokeWidth={HIGHLIGHT_WIDTH}
        vectorEffect="non-scaling-stroke"
      />
    ) : null,
  );
}

/**
 * Touches pass through the drawing to what lies around it, and its absolute position takes no room
 * in the layout.
 */
const styles = StyleSheet.create({
  drawing: { left: 0, pointerEvents: 'none', position: 'absolute', top: 0 },
});

/*
 * Cuts the points of each spike out of the whole line by time and draws them as a segment of their
 * own, with the peak's figure on top unless it is drawn elsewhere.
 */
import { memo, useMemo } from 'react';
import { G } from 'react-native-svg';

import type { ChartTimeScale, ChartValueScale } from '@/components/charts/chartScales';
import type { ChartGlucosePoint } from '@/data/glucose/ChartGlucosePoint';
import type { ChartSpike } from '@/data/glucose/getChartSpikeStates';

import { ChartGradientDataLineSegment } from './ChartGradientDataLineSegment';
import { GlucoseSpikePeakAnnotation } from './GlucoseSpikePeakAnnotation';

interface GlucoseChartSpikesProps {
  spikes: readonly ChartSpike[];
  data: readonly ChartGlucosePoint[];
  x: ChartTimeScale;
  y: ChartValueScale;
  /** False where the figures are drawn apart, because the line is stretched. */
  showPeaks?: boolean;
}

/** Redraws the pieces of the line that are spikes, each with its rise. */
export const GlucoseChartSpikes = memo(function GlucoseChartSpikes({
  spikes,
  data,
  x,
  y,
  showPeaks = true,
}: GlucoseChartSpikesProps) {
  // Each spike scans all the data, so the result is kept until spikes or data change; new scales
  // only redraw. A spike without points is dropped, and its peak with it.
  const segments = useMemo(
    () =>
      spikes
        .map((spike) => {
          const { endTime, startTime } = spike;
          // A spike without an end runs on to the last point.
          const end = endTime ?? Infinity;
          // Both ends count: from 100 to 200 takes points at 100, 150 and 200, but not 205.
          return {
            spike,
            points: data.filter(({ timestamp }) => startTime <= timestamp && timestamp <= end),
          };
        })
        .filter(({ points }) => points.length > 0),
    [spikes, data],
  );
  return (
    <G>
      {segments.map(({ points, spike: { key, peak } }) => (
        <G key={key}>
          <ChartGradientDataLineSegment data={points} x={x} y={y} />
          {showPeaks && peak && <GlucoseSpikePeakAnnotation peak={peak} x={x(peak.time)} y={y(peak.value)} />}
        </G>
      ))}
    </G>
  );
});

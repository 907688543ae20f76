/*
 * Labels a time scale with the time elapsed since its start. The scale is first widened to round
 * times, then asked for ticks, and each tick is written as its distance from the widened start.
 */
import { memo } from 'react';

import { HOUR_MS, MINUTE_MS } from '@/lib/dateHelper/units';

import { ChartCanvas } from './ChartCanvas';
import type { ChartTimeScale } from './chartScales';
import { HorizontalAxisLabel } from './HorizontalAxisLabel';
import { useAxisColor } from './useAxisColor';

interface ChartRelativeTimeAxisProps {
  timeScale: ChartTimeScale;
  numberOfTicks?: number;
}

const DAY_HOURS = 24;

/** "+0", "+45", "+1:0", "+2:5". */
function formatElapsed(milliseconds: number): string {
  // Whole days drop out: 25 hours and 5 minutes leave 1 hour and read "+1:5", and exactly 24 hours
  // read "+0".
  const hours = Math.trunc(milliseconds / HOUR_MS) % DAY_HOURS;
  const minutes = Math.trunc(milliseconds / MINUTE_MS) % 60;
  return hours ? `+${hours}:${minutes}` : `+${minutes}`;
}

/** The time since the start. It widens the given scale to round times, so it stands before what shares the scale. */
export const ChartRelativeTimeAxis = memo(function ChartRelativeTimeAxis({
  timeScale,
  numberOfTicks = 4,
}: ChartRelativeTimeAxisProps) {
  const color = useAxisColor();
  const scale = timeScale.nice();
  // Read after `nice()`, so that zero is the rounded start. Read before it, the ticks would count
  // from the unrounded time and show uneven values.
  const start = Number(scale.domain()[0]);
  return (
    <ChartCanvas>
      {scale.ticks(numberOfTicks).map((time) => (
        <HorizontalAxisLabel
          color={color}
          key={time.getTime()}
          text={formatElapsed(time.getTime() - start)}
          top={0}
          x={scale(time)}
        />
      ))}
    </ChartCanvas>
  );
});

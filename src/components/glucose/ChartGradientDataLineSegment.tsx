/*
 * Draws one stretch of points as a single curve, stroked with a gradient that is transparent at
 * both ends. The same scales give the path and the two ends of the gradient, so both lie in one
 * coordinate system. The points must be in order of time, because the first and the last set those
 * ends.
 */
import { memo, useId, useMemo } from 'react';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import type { ChartTimeScale, ChartValueScale } from '@/components/charts/chartScales';
import type { ChartGlucosePoint } from '@/data/glucose/ChartGlucosePoint';
import { scoreColors } from '@/design-system/theme/scoreColors';
import { testProperties } from '@/lib/testProperties';

import { dataLineCurve } from './dataLineCurve';

interface ChartGradientDataLineSegmentProps {
  /** At least one point. */
  data: readonly ChartGlucosePoint[];
  x: ChartTimeScale;
  y: ChartValueScale;
  strokeWidth?: number;
}

const FADE_WIDTH = 9;
const LONG_FROM = 30;
const SHORT_FADE_PERCENT = 15;
const SPIKE_COLOR = scoreColors.scoreFill1;

/** A piece of the line in the colour of spikes, which fades in and out at its ends. */
export const ChartGradientDataLineSegment = memo(function ChartGradientDataLineSegment({
  data,
  x,
  y,
  strokeWidth = 2.5,
}: ChartGradientDataLineSegmentProps) {
  const ownId = useId(); // a browser shares the ids of all drawings of the page
  const path = useMemo(() => dataLineCurve(x, y)(data), [data, x, y]);
  const [first, last] = [data[0], data.at(-1)];
  // Nothing is drawn without points or a path. The hooks stay above this return, so that they run
  // on every render.
  if (!path || !first || !last) return null;
  const [x1, x2] = [x(first.timestamp), x(last.timestamp)];
  const width = x2 - x1;
  // A width of 90 fades over 9 units, or 10 percent, at each end. A width of 20 takes 15 percent,
  // or 3 units. Above 30 the share stays below 30 percent, so the two fades never meet.
  const fade = width > LONG_FROM ? (FADE_WIDTH / width) * 100 : SHORT_FADE_PERCENT;
  const id = `mask-fade-in-out-horizontally${x1}${x2}${ownId}`;
  return (
    <>
      <Defs>
        <LinearGradient gradientUnits="userSpaceOnUse" id={id} x1={x1} x2={x2} y1="0%" y2="0%">
          <Stop offset="0%" stopColor={SPIKE_COLOR} stopOpacity={0} />
          <Stop offset={`${fade}%`} stopColor={SPIKE_COLOR} stopOpacity={1} />
          <Stop offset={`${100 - fade}%`} stopColor={SPIKE_COLOR} stopOpacity={1} />
          <Stop offset="100%" stopColor={SPIKE_COLOR} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path
        {...testProperties('data-line')}
        d={path}
        fill="none"
        stroke={`url(#${id})`}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={strokeWidth}
        vectorEffect="non-scaling-stroke"
      />
    </>
  );
});

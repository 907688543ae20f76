/*
 * Draws the small line chart in the space that layout gives it. The measured size and the bounds
 * of the data make two scales, and the line and the dots are both placed through them, so they
 * stay on top of each other. Nothing is drawn before the first layout has told the width.
 */
import { memo, useMemo, useState } from 'react';
import { Circle } from 'react-native-svg';

import { ChartCanvas } from '@/components/charts/ChartCanvas';
import { useChartLinearScale, useChartTimeScale } from '@/components/charts/chartScales';
import { useMinMaxGlucoseDisplayRange } from '@/data/glucose/useMinMaxGlucoseDisplayRange';
import { FadeInAfterLayout } from '@/design-system/layout/FadeInAfterLayout';
import { useTheme } from '@/design-system/theme/useTheme';

import type { ChartInput } from '../_utils/getChartInput';
import { type MiniChartPoint, SimpleChartMetricLine } from './SimpleChartMetricLine';
import { useMiniChartColor } from './useMiniChartColor';

/**
 * More than the 3.75 that a dot reaches from its centre (radius 3 and half of the 1.5 outline), so
 * that a dot at the edge of the range has room.
 */
const INSET = 5;
const DOT = { radius: 3, outline: 1.5 };

/** The course of a metric in small: a dot for each point, joined by a line. */
export const TrendsHomeLineChart = memo(function TrendsHomeLineChart({
  datesAndValues: { maxY, minY, timestamps, values },
}: {
  datesAndValues: ChartInput;
}) {
  const { colors } = useTheme();
  const color = useMiniChartColor();
  const range = useMinMaxGlucoseDisplayRange();
  // Zero until `onLayout` reports. The wrapper has to render even then, because it is what
  // measures.
  const [{ height, width }, setSize] = useState({ height: 0, width: 0 });
  const x = useChartTimeScale({
    min: timestamps[0] ?? 0,
    max: timestamps.at(-1) ?? 0,
    contentWidth: width,
    contentInsetLeft: INSET,
    contentInsetRight: INSET,
  });
  // The glucose display range stands in for a bound that the data does not give; a bound of 0 is
  // kept, as `??` passes over null and undefined only.
  const y = useChartLinearScale({
    min: minY ?? range.min,
    max: maxY ?? range.max,
    contentHeight: height,
    contentInsetTop: INSET,
    contentInsetBottom: INSET,
  });
  // Values and timestamps belong together by index. `!value` hides a 0 just like a missing value,
  // so neither gets a dot.
  const points = useMemo(
    () =>
      values.map((value, index): MiniChartPoint => ({
        value,
        time: timestamps[index] ?? 0,
        isHidden: !value,
      })),
    [timestamps, values],
  );
  return (
    <FadeInAfterLayout onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)} style={{ flex: 1 }}>
      {width > 0 && (
        <ChartCanvas>
          <SimpleChartMetricLine data={points} strokeWidth={2} x={x} y={y} />
          {points
            .filter(({ isHidden }) => !isHidden)
            .map(({ time, value }) => (
              <Circle
                cx={x(time)}
                cy={y(value)}
                fill={color}
                key={Number(time)}
                r={DOT.radius}
                stroke={colors.background.secondary}
                strokeWidth={DOT.outline}
              />
            ))}
        </ChartCanvas>
      )}
    </FadeInAfterLayout>
  );
});

/*
 * Draws a small line chart from a fixed list of sample glucose values; no member data goes into
 * it. The values become timed points once, when the component mounts. The measured width of the
 * outer view then feeds the time scale, and both scales place the gridlines and the line. Until
 * that width is known, the view stays empty at its full height.
 */
import { startOfDay } from 'date-fns/startOfDay';
import { useState } from 'react';
import { View } from 'react-native';

import { Chart } from '@/components/charts/Chart';
import { ChartCanvas } from '@/components/charts/ChartCanvas';
import { useTheme } from '@/design-system/theme/useTheme';
import { HOUR_MS, MINUTE_MS } from '@/lib/dateHelper/units';

const HEIGHT = 140;
const MIN = 70;
const MAX = 160;
/**
 * Half an hour lies between two values, so the 24 values span 23 steps, from 06:00 to 17:30, and
 * the peak of 135 at index 12 falls on noon.
 */
const STEP_MS = 30 * MINUTE_MS;
/** mg/dL from six in the morning on: a calm night, a lunch, and the way back. */
const CURVE = [
  98, 97, 96, 95, 94, 93, 94, 96, 100, 108, 118, 128, 135, 132, 124, 116, 110, 106, 102, 100, 99, 98, 97, 96,
];

function createPoints() {
  const start = startOfDay(Date.now()).getTime() + 6 * HOUR_MS;
  return CURVE.map((value, index) => ({ time: new Date(start + index * STEP_MS), value }));
}

/** A day's glucose as it can look. */
export function GLP1GlucoseLinePreview() {
  const { borderRadii, colors } = useTheme();
  // The function itself is passed, so it runs on the first render only and the time range stays
  // put afterwards.
  const [points] = useState(createPoints);
  const [width, setWidth] = useState(0);
  // Hooks have to run before the width is known, so 1 stands in for a width of 0.
  const x = Chart.useTimeScale({
    min: Number(points[0]?.time),
    max: Number(points.at(-1)?.time),
    contentWidth: width || 1,
    contentInsetLeft: 4,
    contentInsetRight: 4,
  });
  const y = Chart.useLinearScale({
    min: MIN,
    max: MAX,
    contentHeight: HEIGHT,
    contentInsetTop: 8,
    contentInsetBottom: 8,
  });
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ borderRadius: borderRadii.md, height: HEIGHT, overflow: 'hidden', width: '100%' }}
      testID="glp1PostEnrollment.glucoseLinePreview">
      {width > 0 && (
        <ChartCanvas>
          <Chart.Gridlines
            contentWidth={width}
            edgePadding={0}
            valuesToShow={Chart.GLUCOSE_GRIDLINE_VALUES_TO_SHOW}
            y={y}
            yAxisPosition="right"
          />
          <Chart.DataLine data={points} strokeColor={colors.text.interactive} strokeWidth={2.5} x={x} y={y} />
        </ChartCanvas>
      )}
    </View>
  );
}

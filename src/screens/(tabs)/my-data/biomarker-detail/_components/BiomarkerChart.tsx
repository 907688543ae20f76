/*
 * Draws one biomarker's results as a line with points, value labels, range labels and a tooltip
 * above a time axis. The outer component measures its width and mounts the drawing once that is
 * known. The drawing turns the results into points and bounds, derives one time scale and one
 * value scale from them, and hands both to the parts it draws, so that everything lines up. A
 * press travels back through the time scale to the nearest point and is reported to the parent,
 * which holds the selection.
 */
import { curveMonotoneX, line } from 'd3-shape';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import { Chart } from '@/components/charts/Chart';
import { ChartWords } from '@/components/charts/ChartWords';
import { describePoints } from '@/components/charts/describePoints';
import type { EnrichedBiomarkerResult } from '@/data/labs/labRecords';
import { getLabStatusColors } from '@/design-system/theme/getLabStatusColors';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { ABBREV_MONTH_DAY_YEAR_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';
import { formatNumber } from '@/lib/formatNumber';

import {
  type BiomarkerChartPoint,
  getBiomarkerChartData,
  getTimeDomain,
} from '../_data/getBiomarkerChartData';
import { BiomarkerChartPoints } from './BiomarkerChartPoints';
import { BiomarkerChartRangeLabels } from './BiomarkerChartRangeLabels';
import { BiomarkerChartTooltip } from './BiomarkerChartTooltip';
import { BiomarkerChartValueLabels } from './BiomarkerChartValueLabels';

interface BiomarkerChartProps {
  biomarker: EnrichedBiomarkerResult;
  historicalResults: readonly EnrichedBiomarkerResult[];
  selectedPoint?: BiomarkerChartPoint;
  /** Called without a point when the selected one is pressed again. */
  onPointSelect: (point?: BiomarkerChartPoint) => void;
}

/**
 * The time axis takes its 24 out of this height, which leaves 240 - 24 = 216 for the plot.
 */
const HEIGHT = 240;
const TIME_AXIS_HEIGHT = 24;
/** Above the highest point there is room for its tooltip. */
const INSETS = { top: 24, right: 40, bottom: 12, left: 12 };
const CONTENT_HEIGHT = HEIGHT - TIME_AXIS_HEIGHT;

/** Every result over time, on the band of the lab's range. A press selects the point that is nearest in time. */
export function BiomarkerChart({ onPointSelect, ...props }: BiomarkerChartProps) {
  const styles = createStyles(useTheme());
  // Stays 0 until the first layout, and nothing is drawn until then because the horizontal
  // positions depend on the width.
  const [width, setWidth] = useState(0);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.chart}>
      {width > 0 && <Drawing {...props} onPointSelect={onPointSelect} width={width} />}
    </View>
  );
}

/**
 * Separate from the measuring component, so that the hooks for scales and path run only with a
 * width above 0.
 */
function Drawing({
  biomarker,
  historicalResults,
  selectedPoint,
  onPointSelect,
  width,
}: BiomarkerChartProps & { width: number }) {
  const styles = createStyles(useTheme());
  const { optimalFill, optimalStroke, line: lineColor } = getLabStatusColors(useTheme()).chart;
  // Memoized because the time domain and the path depend on the identity of the points and would
  // otherwise be recomputed at each render, such as after every selection.
  const { historicalData: points, chartBounds } = useMemo(
    () => getBiomarkerChartData(biomarker, historicalResults),
    [biomarker, historicalResults],
  );
  const { chartMin, chartMax, optimalRangeMin, optimalRangeMax } = chartBounds;
  // Without points the domain falls back to the current time. The memo keeps it from moving with
  // every render.
  const [timeMin, timeMax] = useMemo(() => getTimeDomain(points), [points]);
  const timeScale = Chart.useTimeScale({
    min: timeMin,
    max: timeMax,
    contentWidth: width,
    contentInsetLeft: INSETS.left,
    contentInsetRight: INSETS.right,
  });
  const valueScale = Chart.useLinearScale({
    min: chartMin,
    max: chartMax,
    contentHeight: CONTENT_HEIGHT,
    contentInsetTop: INSETS.top,
    contentInsetBottom: INSETS.bottom,
  });
  // The monotone curve does not swing above or below two neighbouring values, so it suggests no
  // peak that was not measured. It needs the points in order of time. For no points the generator
  // returns null, hence the empty path.
  const path = useMemo(
    () =>
      line<BiomarkerChartPoint>(
        ({ date }) => timeScale(date),
        ({ value }) => valueScale(value),
      ).curve(curveMonotoneX)(points) ?? '',
    [points, timeScale, valueScale],
  );
  // Replaces the drawing for screen readers, since the Svg itself is hidden from them.
  const description = describePoints(
    points.map(({ date, value }) => ({
      value,
      text: () =>
        `${formatNumber(value, 1, 1)} ${biomarker.unit ?? ''} on ${formatDate(date, ABBREV_MONTH_DAY_YEAR_FORMAT)}`,
    })),
  );
  // One bound is enough for a band. The open side then ends at the bottom or top value that the
  // chart data fills in for the missing bound.
  const hasLabBounds = biomarker.labLowerBound !== null || biomarker.labUpperBound !== null;
  const scales = { points, selectedPoint, timeScale, valueScale };

  const select = (x: number) => {
    // Only the horizontal distance counts, so a press far above or below a point still finds it.
    const distance = ({ date }: BiomarkerChartPoint) => Math.abs(timeScale(date) - x);
    // Sorts a copy, because the points have to stay oldest first. With points at x 80 and 130, a
    // press at 100 is 20 and 30 away and picks the first. At equal distances the older one wins.
    const [nearest] = points.toSorted((one, other) => distance(one) - distance(other));
    // Points are compared by date, and pressing the selected one again clears the selection.
    // Without points the nearest is undefined, which clears it too.
    onPointSelect(nearest?.date === selectedPoint?.date ? undefined : nearest);
  };
  // Larger values lie higher and so have a smaller y. The upper bound is therefore the top of the
  // band, and its height is the y of the lower bound minus this.
  const bandTop = valueScale(optimalRangeMax);
  return (
    <>
      <Chart.InteractionHandlers onSingleTap={({ x }) => select(x)}>
        <ChartWords description={description} />
        <Svg aria-hidden height={CONTENT_HEIGHT} width={width}>
          {hasLabBounds && (
            <Rect
              fill={optimalFill}
              fillOpacity={0.15}
              height={valueScale(optimalRangeMin) - bandTop}
              rx={4}
              stroke={optimalStroke}
              strokeOpacity={0.4}
              width={width - INSETS.left - INSETS.right}
              x={INSETS.left}
              y={bandTop}
            />
          )}
          <Path d={path} fill="none" stroke={lineColor} strokeWidth={2} />
          <BiomarkerChartPoints {...scales} />
          <BiomarkerChartValueLabels {...scales} plotBottom={CONTENT_HEIGHT - INSETS.bottom} />
        </Svg>
        <BiomarkerChartRangeLabels
          {...chartBounds}
          hasLabBounds={hasLabBounds}
          left={width - INSETS.right + 4}
          valueScale={valueScale}
        />
        <BiomarkerChartTooltip {...scales} />
      </Chart.InteractionHandlers>
      <Chart.TimeAxis
        contentInsetLeft={INSETS.left}
        contentInsetRight={INSETS.right}
        formatType="no-time"
        numberOfTicks={4}
        style={styles.axis}
        timeScale={timeScale}
      />
    </>
  );
}

const createStyles = stylesFromTheme(() => ({
  chart: { height: HEIGHT },
  axis: { height: TIME_AXIS_HEIGHT },
}));

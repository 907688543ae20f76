/*
 * Draws each target as a dashed horizontal line from its start to its end and writes its value
 * above the right end. A name is left out if the target runs on beyond the page, or if a later
 * target's name would lie over it. The checks compare positions on the scales, so the outcome
 * depends on the page's width and height.
 */
import { Fragment } from 'react';
import { Line } from 'react-native-svg';

import type { ChartTimeScale, ChartValueScale } from '@/components/charts/chartScales';
import { getMetricTintColor } from '@/components/trends/metricCatalogue';
import { writeMetricValue } from '@/components/trends/metricValues';
import { DevicePlatform } from '@/constants/DevicePlatform';
import type { TrendMetric } from '@/data/gql/enums';
import type { TargetLine } from '@/data/habit-targets/useTrendLinesForMetric';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';
import { HOUR_MS } from '@/lib/dateHelper/units';

import type { TrendChartTimePeriod } from './chartPoints';

interface TrendLinesProps {
  metric: TrendMetric;
  unit: string | null;
  timePeriod: TrendChartTimePeriod;
  timeScale: ChartTimeScale;
  y: ChartValueScale;
  trendLines: readonly TargetLine[];
}

const ABOVE_LINE = 8;
/** Of a name, with some room beside it. */
const NAME_WIDTH = 80;
const FONT_SIZE = DevicePlatform.shouldHandleEnlargedText ? 16 : 12;

/**
 * The member's targets over the days of a page. Each is named where it ends, unless the name of one that followed soon
 * after would cover it.
 */
export function TrendLines({ metric, timePeriod, timeScale, trendLines, unit, y }: TrendLinesProps) {
  const theme = useTheme();
  const { endTimestamp } = timePeriod;
  // The opacity is appended to the colour as hex digits, so the tint must be a plain hex string.
  const color = theme.dark ? theme.colors.white : getMetricTintColor(metric, theme) + HexOpacity.percent50;
  // A target that goes on is cut off one day after endTimestamp.
  const rightOf = ({ end }: TargetLine) => timeScale(Math.min(end, endTimestamp + 24 * HOUR_MS));
  // The end may exceed endTimestamp by one unit and still count as on the page.
  const isNamed = ({ end }: TargetLine) => end <= endTimestamp + 1;
  // Only a later target that is itself eligible for a name can cover this one. With right ends at
  // 250 and 300 and heights of 100 and 92, the gaps of 50 and 8 are below 80 and the font size, so
  // the earlier name goes. Either gap alone being large enough keeps it.
  const isCovered = (line: TargetLine) =>
    trendLines.some(
      (later) =>
        later.start > line.start &&
        isNamed(later) &&
        rightOf(later) - rightOf(line) < NAME_WIDTH &&
        Math.abs(y(later.value) - y(line.value)) < FONT_SIZE,
    );
  return trendLines.map((line) => {
    const { start, value } = line;
    const right = rightOf(line);
    // The text ends at x, so the minimum of 70 keeps a short target's name from running off the
    // left edge.
    const name = {
      children: writeMetricValue({ metric, value, unit }),
      fontSize: FONT_SIZE,
      fontWeight: '600',
      textAnchor: 'end',
      x: Math.max(right, 70),
      y: y(value) - ABOVE_LINE,
    } as const;
    // The start serves as the key, so no two targets in the list may begin at the same moment.
    return (
      <Fragment key={start}>
        <Line
          stroke={color}
          strokeDasharray="5 3"
          strokeWidth={2}
          x1={timeScale(start)}
          x2={right}
          y1={y(value)}
          y2={y(value)}
        />
        {isNamed(line) && !isCovered(line) && (
          <>
            {/* Sets the name off from the bars behind it. */}
            <TideraSvgText
              {...name}
              stroke={theme.colors.background.primary}
              strokeLinejoin="round"
              strokeWidth={4}
            />
            <TideraSvgText {...name} fill={theme.colors.text.secondary} />
          </>
        )}
      </Fragment>
    );
  });
}

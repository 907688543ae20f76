/*
 * Draws one day of glucose as a page of the scrolled strip: gridlines, the curve, a bracket with
 * the date above it and a time axis below. The scale for the levels comes from the parent, while
 * the time scale is made here from the day itself, so heights compare across days and each day has
 * the full width to itself. The curve and the axis below it read the same time scale, which keeps
 * the hours under their points.
 */
import { endOfDay } from 'date-fns/endOfDay';
import { memo } from 'react';
import { View } from 'react-native';
import { G, Line, Svg } from 'react-native-svg';

import { Chart } from '@/components/charts/Chart';
import type { ChartValueScale } from '@/components/charts/chartScales';
import { GlucoseChartGradientDataLine } from '@/components/glucose/GlucoseChartGradientDataLine';
import type { ChartGlucosePoint } from '@/data/glucose/ChartGlucosePoint';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';
import { displayableRelativeDate } from '@/lib/dateHelper/dateTexts';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { testProperties } from '@/lib/testProperties';

import { CHART_CONTENT_HEIGHT } from './ignoreGlucoseChartLayout';

interface IgnoreGlucoseChartItemProps {
  /** "yyyy-MM-dd" */
  day: string;
  metrics: readonly ChartGlucosePoint[];
  contentWidth: number;
  /**
   * Shared by all the days. A new object here makes each mounted day draw again, since memo
   * compares props by identity.
   */
  glucoseScale: ChartValueScale;
}

const LABEL_TOP = 13;
/**
 * The bracket is a level line at y 20 with an upright at each end from 15 to 25. The label's
 * baseline at 13 stays above both.
 */
const BRACKET = { side: 5, y: 20, reach: 5 };

/** One day of the strip. */
export const IgnoreGlucoseChartItem = memo(function IgnoreGlucoseChartItem({
  day,
  metrics,
  contentWidth,
  glucoseScale,
}: IgnoreGlucoseChartItemProps) {
  const { colors } = useTheme();
  const date = parseDate(day);
  // Ends at the last millisecond of the day, so the next midnight belongs to the following item
  // alone.
  const timeScale = Chart.useTimeScale({
    min: date.getTime(),
    max: endOfDay(date).getTime(),
    contentWidth,
  });
  // With a width of 400 the bracket runs from 5 to 395, which leaves a gap of 10 between the
  // brackets of neighbouring days.
  const [left, right] = [BRACKET.side, contentWidth - BRACKET.side];
  const stroke = { stroke: colors.text.tertiary, strokeWidth: 0.5 };
  const ends = { y1: BRACKET.y - BRACKET.reach, y2: BRACKET.y + BRACKET.reach };
  return (
    <View style={{ width: contentWidth }}>
      <Svg height={CHART_CONTENT_HEIGHT} width={contentWidth}>
        <G {...testProperties(`ignore_glucose-group-${day}`)}>
          <Chart.Gridlines
            contentWidth={contentWidth}
            edgePadding={0}
            valuesToShow={Chart.GLUCOSE_GRIDLINE_VALUES_TO_SHOW}
            y={glucoseScale}
            yAxisPosition="right"
          />
          <GlucoseChartGradientDataLine
            data={metrics}
            showPending
            strokeWidth={2.5}
            x={timeScale}
            y={glucoseScale}
          />
          <Line
            {...stroke}
            {...testProperties(`ignore_glucose-horizontal-line-${day}`)}
            x1={left}
            x2={right}
            y1={BRACKET.y}
            y2={BRACKET.y}
          />
          <Line
            {...stroke}
            {...ends}
            {...testProperties(`ignore_glucose-v-line1-${day}`)}
            x1={left}
            x2={left}
          />
          <Line
            {...stroke}
            {...ends}
            {...testProperties(`ignore_glucose-v-line2-${day}`)}
            x1={right}
            x2={right}
          />
          <TideraSvgText
            fill={colors.text.tertiary}
            fontSize={12}
            fontWeight="600"
            textAnchor="middle"
            x={contentWidth / 2}
            y={LABEL_TOP}>
            {displayableRelativeDate(date, 'EEE d MMM')}
          </TideraSvgText>
        </G>
      </Svg>
      <Chart.TimeAxis
        contentInsetLeft={0}
        contentInsetRight={0}
        fontSize={10}
        numberOfTicks={4}
        style={{ height: Chart.X_AXIS_HEIGHT }}
        timeScale={timeScale}
      />
    </View>
  );
});

/*
 * Draws one day as a column of fixed width: grid, glucose line and optional name in an Svg, with
 * the time axis below it. The time scale is made here for the day, while the value scale comes
 * from the strip, so that neighbouring days share their heights.
 */
import { endOfDay } from 'date-fns/endOfDay';
import { memo } from 'react';
import { View } from 'react-native';
import { G, Path, Svg } from 'react-native-svg';

import { Chart } from '@/components/charts/Chart';
import type { ChartValueScale } from '@/components/charts/chartScales';
import type { ChartGlucosePoint } from '@/data/glucose/ChartGlucosePoint';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';
import { displayableRelativeDate } from '@/lib/dateHelper/dateTexts';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { testProperties } from '@/lib/testProperties';

import { GlucoseChartGradientDataLine } from './GlucoseChartGradientDataLine';

interface GlucoseDayStripItemProps {
  /** "yyyy-MM-dd" */
  day: string;
  /**
   * The strip passes the same empty array for days without points, so memo can skip them when it
   * renders again.
   */
  metrics: readonly ChartGlucosePoint[];
  contentHeight: number;
  /**
   * Has to equal the length the strip gives in getItemLayout, or days would drift from their
   * computed offsets.
   */
  contentWidth: number;
  /**
   * Must be built for the same contentHeight, since the Svg cuts off at that height.
   */
  glucoseScale: ChartValueScale;
  showName: boolean;
}

/** One day of the strip. */
export const GlucoseDayStripItem = memo(function GlucoseDayStripItem({
  day,
  metrics,
  contentHeight,
  contentWidth,
  glucoseScale,
  showName,
}: GlucoseDayStripItemProps) {
  const date = parseDate(day);
  // The day's own length is spread over the full width, so a day of 23 or 25 hours is as wide as
  // the others. With a width of 360 and a day of 24 hours from midnight, noon lies at about 180.
  const timeScale = Chart.useTimeScale({
    min: date.getTime(),
    max: endOfDay(date).getTime(),
    contentWidth,
  });
  return (
    <View style={{ width: contentWidth }}>
      <Svg height={contentHeight} width={contentWidth}>
        <G {...testProperties(`glucose-day-${day}`)}>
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
          {showName && <DayName date={date} width={contentWidth} />}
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

/**
 * Keeps the bracket off the edges, so those of neighbouring days stay 10 apart. On a width of 300
 * it runs from 5 to 295.
 */
const SIDE = 5;

/** The day, over a bracket from its beginning to its end. */
function DayName({ date, width }: { date: Date; width: number }) {
  // Name and bracket share a colour. The text's baseline at 13 keeps it just above the bracket's
  // ends, which reach from 15 to 25 with the bar at 20.
  const { text } = useTheme().colors;
  return (
    <>
      <Path
        d={`M${SIDE} 15V25M${SIDE} 20H${width - SIDE}M${width - SIDE} 15V25`}
        stroke={text.tertiary}
        strokeWidth={0.5}
      />
      <TideraSvgText
        fill={text.tertiary}
        fontSize={12}
        fontWeight="600"
        textAnchor="middle"
        x={width / 2}
        y={13}>
        {displayableRelativeDate(date, 'EEE d MMM')}
      </TideraSvgText>
    </>
  );
}

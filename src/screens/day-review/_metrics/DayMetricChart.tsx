/*
 * Draws the history of a metric as bars, with the highest value written at the left and a date
 * under each bar. Bars are sized as shares of the highest value and laid out by flex, whereas the
 * dates need positions in points, so these are worked out from the measured width. The whole chart
 * is hidden from screen readers.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { HorizontalAxis } from '@/components/charts/HorizontalAxis';
import { useAxisColor } from '@/components/charts/useAxisColor';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2 } from '@/design-system/typography/Caption2';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';

import { type DayMetricRecord, formatTick } from './dayReviewMetrics';
import { GrowingBar } from './GrowingBar';

/** A day without a value keeps a trace of a bar. */
const TRACE = 0.02;
/**
 * The bars are spaced by it and the dates are placed with it, so both have to use this one value.
 */
const GAP = 8;

/** A bar for each day, the day itself last. */
export function DayMetricChart({ history, name }: Pick<DayMetricRecord, 'history' | 'name'>) {
  const styles = createStyles(useTheme());
  const axisColor = useAxisColor();
  // It is 0 until the first layout reports the real width; that renders the chart again and puts
  // the dates in place.
  const [width, setWidth] = useState(0);
  // The distance from one bar's start to the next. Eight bars have only seven gaps, hence the one
  // added: a width of 312 gives 320 / 8 = 40, so bars are 32 wide and their centres lie at 16, 56
  // and so on up to 296.
  const step = (width + GAP) / history.length;
  // Days without a value count as 0 here. For 1000, 2000, none and 3000 the highest is 3000, and
  // the bars get a third, two thirds, the trace and the full height.
  const highest = Math.max(...history.map(({ value }) => value ?? 0));
  return (
    <View
      accessibilityElementsHidden
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={styles.chart}>
      <View style={styles.ticks}>
        <Caption2 allowFontScaling={false} color="tertiary">
          {formatTick(name, highest)}
        </Caption2>
      </View>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.days}>
        <View style={styles.bars}>
          {history.map(({ date, value }, index) => (
            <GrowingBar
              key={date}
              share={Math.max(TRACE, (value ?? 0) / highest)}
              style={[styles.bar, index === history.length - 1 && styles.reviewedDay]}
            />
          ))}
        </View>
        <HorizontalAxis
          color={axisColor}
          contentInsetLeft={0}
          contentInsetRight={0}
          hideLabelsNearEdges={false}
          hideTimeLine
          lineColor={axisColor}
          range={[0, width]}
          style={styles.dates}
          ticks={history.map(({ date }, index) => ({
            x: index * step + (step - GAP) / 2,
            text: formatDate(parseDate(date), 'M/d'),
          }))}
        />
      </View>
    </View>
  );
}

/**
 * The bars line up at the bottom edge, from where they grow. The style of the reviewed day comes
 * after that of a bar in the list, and so replaces its colour.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  chart: { flex: 1, flexDirection: 'row', gap: spacing.s, marginTop: spacing.s },
  ticks: { minWidth: 28 },
  days: { flex: 1 },
  bars: { alignItems: 'flex-end', flex: 1, flexDirection: 'row', gap: GAP },
  bar: {
    backgroundColor: colors.text.secondary + HexOpacity.percent40,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    flex: 1,
  },
  reviewedDay: { backgroundColor: colors.text.interactive },
  dates: { height: 24 },
}));

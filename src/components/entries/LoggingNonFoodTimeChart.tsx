/*
 * Lets the member find a time by moving a strip of glucose under a fixed line. Each move shows at
 * once at the line, while the parent hears of it only after a short delay; until then the time can
 * be read through the ref. A date that comes from the parent takes the other way and moves the
 * strip, unless it is the one that was just reported from here. Glucose is loaded for the days
 * around the date alone.
 */
import { addDays } from 'date-fns/addDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { memo, type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chart } from '@/components/charts/Chart';
import { ChartCanvas } from '@/components/charts/ChartCanvas';
import { GlucoseDayStrip, type GlucoseDayStripHandle } from '@/components/glucose/GlucoseDayStrip';
import { Layout } from '@/constants/Layout';
import { useGlucoseMetricsForLoggingChart } from '@/data/glucose/useGlucoseMetricsForLoggingChart';
import { FadeInAfterLayout } from '@/design-system/layout/FadeInAfterLayout';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { useTimeout } from '@/lib/hooks/useTimeout';

export interface TimeChartHandle {
  /** Where the member has just moved the chart, until `setSelectedStartDate` hears of it. A press can come before. */
  getMoved: () => Date | undefined;
}

interface LoggingNonFoodTimeChartProps {
  ref?: Ref<TimeChartHandle>;
  /** Stands under the line in the middle. */
  date: Date;
  /** The member has moved another time there. */
  setSelectedStartDate: (date: Date) => void;
  maxFutureDays?: number;
}

const HEIGHT = Math.round(Layout.screen.height * 0.3);
const INDICATOR_WIDTH = 110;
const MOST_DAYS_BACK = 45;
const DAYS_AROUND = 7;
const SETTLED_MS = 300;
/**
 * One shared array, so that the list keeps its identity for all dates that are too old.
 */
const NO_DAYS: string[] = [];

const daysBetween = (start: Date, end: Date) =>
  eachDayOfInterval({ start, end }).map((day) => formatDate(day));

/** The member's glucose, to find the time of a log by. */
export const LoggingNonFoodTimeChart = memo(function LoggingNonFoodTimeChart({
  date,
  setSelectedStartDate,
  maxFutureDays = 1,
  ref,
}: LoggingNonFoodTimeChartProps) {
  const strip = useRef<GlucoseDayStripHandle>(null);
  // The time last reported to the parent, in epoch milliseconds. It tells the chart's own date
  // coming back as a prop from one set elsewhere.
  const picked = useRef<number>(undefined);
  const moved = useRef<Date>(undefined);
  useImperativeHandle(ref, () => ({ getMoved: () => moved.current }), []);
  const settle = useTimeout();
  const [pointedAt, setPointedAt] = useState(date);
  const [days] = useState(() =>
    daysBetween(addDays(Date.now(), -MOST_DAYS_BACK), addDays(Date.now(), maxFutureDays)),
  );
  const isTooOld = differenceInDays(Date.now(), date) > MOST_DAYS_BACK;
  // The strip has all days, but only those around the time get their glucose.
  const day = formatDate(date);
  // Depends on the day as text and not on the date, so a move within the day keeps the same list.
  // 2025-06-18 gives the 15 days from 06-11 to 06-25.
  const daysWithGlucose = useMemo(() => {
    const middle = parseDate(day);
    return isTooOld ? NO_DAYS : daysBetween(addDays(middle, -DAYS_AROUND), addDays(middle, DAYS_AROUND));
  }, [day, isTooOld]);
  const { isLoading, metricsByDay } = useGlucoseMetricsForLoggingChart({ dates: daysWithGlucose });

  const time = date.getTime();
  useEffect(() => {
    // The chart's own pick has come back, and the strip already stands there. Going on would also
    // drop a move that the member has begun since.
    if (time === picked.current) return;
    picked.current = undefined;
    moved.current = undefined;
    settle.clear(); // what was moved before no longer counts
    strip.current?.updateChartDate(new Date(time));
    setPointedAt(new Date(time));
  }, [settle, time]);

  const move = (moment: Date) => {
    setPointedAt(moment);
    moved.current = moment;
    // picked has to be set before the parent is told, as the effect compares the new date with it.
    // moved is emptied because from here on the parent holds the time.
    const pick = () => {
      moved.current = undefined;
      picked.current = moment.getTime();
      setSelectedStartDate(moment);
    };
    settle.set({ callback: pick, delay: SETTLED_MS });
  };
  // Stands below all the hooks, since React needs them to run in the same order on each render.
  // The ref keeps working, and getMoved gives undefined as long as nothing is moved.
  if (isTooOld) return null;
  if (isLoading)
    return (
      <View style={styles.chart}>
        <LoadingIndicator />
      </View>
    );
  return (
    <FadeInAfterLayout style={styles.chart}>
      <GlucoseDayStrip
        days={days}
        height={HEIGHT}
        metricsByDay={metricsByDay}
        onMoved={move}
        ref={strip}
        time={date}>
        <View style={styles.indicator}>
          <ChartCanvas>
            <Chart.FixedIndicator
              containerWidth={INDICATOR_WIDTH}
              height={HEIGHT - Chart.X_AXIS_HEIGHT}
              time={pointedAt}
            />
          </ChartCanvas>
        </View>
      </GlucoseDayStrip>
    </FadeInAfterLayout>
  );
});

const styles = StyleSheet.create({
  chart: { height: HEIGHT, marginTop: 12 },
  indicator: { alignSelf: 'center', height: HEIGHT, width: INDICATOR_WIDTH },
});

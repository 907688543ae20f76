/*
 * Draws an ignored or proposed range within the glucose of the surrounding days. The start date
 * picks a window of days, kept until a start falls outside it; the metrics of those days feed the
 * strip, and a separate query over the range itself decides whether to note that it holds no data.
 */
import { differenceInDays } from 'date-fns/differenceInDays';
import { memo, type Ref, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GlucoseDayStrip, type GlucoseDayStripHandle } from '@/components/glucose/GlucoseDayStrip';
import { Layout } from '@/constants/Layout';
import { REAL_GLUCOSE_KINDS } from '@/data/glucose/UiGlucose';
import { useGlucoseInRange } from '@/data/glucose/useGlucoseInRange';
import { useGlucoseMetricsForLoggingChart } from '@/data/glucose/useGlucoseMetricsForLoggingChart';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { Footnote } from '@/design-system/typography/Footnote';

import { getDayWindow } from '../_data/getDayWindow';

interface IgnoreGlucoseChartProps {
  ref?: Ref<GlucoseDayStripHandle>;
  startDate: Date;
  endDate: Date;
}

export const CHART_HEIGHT = Math.round(Layout.screen.height / 4);
const MOST_DAYS = 45;
const NO_DAYS: string[] = [];

/** A stretch that is ignored, or is to be, within the glucose of the days around it. */
export const IgnoreGlucoseChart = memo(function IgnoreGlucoseChart({
  ref,
  startDate,
  endDate,
}: IgnoreGlucoseChartProps) {
  const [dayWindow, setDayWindow] = useState(() => getDayWindow(startDate));
  const { days, first, last } = dayWindow;
  // Setting state while rendering makes React render again at once, so getDayWindow has to return
  // a window that contains the start, or this would repeat. A start past the last day but still in
  // the future keeps the present window.
  const isOutside = startDate < first || (startDate > last && startDate.getTime() <= Date.now());
  if (isOutside) setDayWindow(getDayWindow(startDate));

  // 45 full days still draw, 46 do not. The hooks below run either way, as React needs them in the
  // same order; the metrics hook then gets an empty list of days.
  const isTooOld = differenceInDays(Date.now(), startDate) > MOST_DAYS;
  const [start, end] = [startDate.getTime(), endDate.getTime()];
  const ignoredRange = useMemo(() => [start, end], [start, end]);
  const series = useGlucoseMetricsForLoggingChart({ dates: isTooOld ? NO_DAYS : days, ignoredRange });
  const measured = useGlucoseInRange(start, end, REAL_GLUCOSE_KINDS);

  if (isTooOld || !days.length || days.length > MOST_DAYS) return null;
  if (series.isLoading || (measured.isLoading && !measured.value))
    return (
      <View style={{ height: CHART_HEIGHT }}>
        <LoadingIndicator />
      </View>
    );
  // The notice waits for a finished query without a loading error, so neither a pending nor a
  // failed load is reported as missing data.
  return (
    <View>
      <GlucoseDayStrip
        days={days}
        height={CHART_HEIGHT}
        metricsByDay={series.metricsByDay}
        ref={ref}
        showDayNames
        time={startDate}
      />
      {!measured.data.length && !measured.isPending && !measured.isLoadingError && (
        <View style={styles.notice}>
          <TideraIcon color="negative" name="warning-amber" size={13} />
          <Footnote>There is no glucose data in the selected range</Footnote>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 4,
    justifyContent: 'center',
    paddingVertical: 4,
  },
});

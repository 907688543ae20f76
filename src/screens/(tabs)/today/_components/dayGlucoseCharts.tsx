/*
 * Wraps the glucose chart for two kinds of day: a window around the current time, and a whole past
 * day. Each component works out its start and end and shares useDisplay for the rest, which ties
 * the chart to the timeline store. The tie goes both ways: a time picked on the chart selects a
 * card, and the selected card is passed back as the active entry.
 */
import { memo, useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { GlucoseChartDisplay } from '@/components/glucose/GlucoseChartDisplay';
import { useUpdatedNow } from '@/data/selected-day/useUpdatedNow';
import { getTodaysWindow } from '@/data/timeline/useDayWindow';
import { findItemIndexAt, useTimeline } from '@/data/timeline/useTimeline';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';

import { GlucoseChartContainer } from './GlucoseChartContainer';

interface DayChartProps {
  chartStyle?: StyleProp<ViewStyle>;
  displayProps: GlucoseChartDisplay;
}

/** Each new card is felt, so a finger that stays on one selects it once. */
function selectCardAt(time: Date): void {
  // Read at the moment of the touch and without a subscription, so the function needs no hook and
  // keeps one identity for all charts.
  const { items, selectedItemIndex, updateSelectedItemIndexBasedOnTime } = useTimeline.getState();
  if (findItemIndexAt(items, time) !== selectedItemIndex) updateSelectedItemIndexBasedOnTime(time);
}

/**
 * The memo keeps the display object the same until one of its inputs changes. The caller's
 * displayProps are spread first, so the fields set here win over them.
 */
function useDisplay({ chartStyle, displayProps }: DayChartProps, isToday: boolean): GlucoseChartDisplay {
  const activeEntryId = useTimeline((state) => state.selectedItemId);
  return useMemo(
    () => ({
      ...displayProps,
      zoomEnabled: true,
      style: chartStyle,
      onTimeSelected: selectCardAt,
      activeEntryId,
      isToday,
    }),
    [activeEntryId, chartStyle, displayProps, isToday],
  );
}

/** The last 24 hours and the two to come. */
export const NowLatestGlucoseChart = memo(function NowLatestGlucoseChart(props: DayChartProps) {
  // The window follows the shared now, so it moves forward when that is updated.
  const [startTime, endTime] = getTodaysWindow(useUpdatedNow().now);
  return (
    <GlucoseChartContainer
      display={useDisplay(props, true)}
      endTime={endTime}
      isTodayGlucoseChart
      startTime={startTime}
    />
  );
});

/** A past "yyyy-MM-dd" day, whole. */
export const FullDayGlucoseChart = memo(function FullDayGlucoseChart({
  clientDate,
  ...props
}: DayChartProps & { clientDate: string }) {
  const [startTime, endTime] = useTimeRangeForDay(clientDate);
  return <GlucoseChartContainer display={useDisplay(props, false)} endTime={endTime} startTime={startTime} />;
});

/*
 * Turns the records of a window into what the glucose chart draws: a series, entries, spikes and
 * zones. The records come from one source, while insights and the day review are fetched apart and
 * added as entries. Both follow the range of the source rather than the one asked for, so that
 * they fit the chart that is on screen during a change of window.
 */
import { useMemo } from 'react';

import type { ChartItem } from '@/data/glucose/ChartEntry';
import { getChartEntries } from '@/data/glucose/getChartEntries';
import { getChartMetrics } from '@/data/glucose/getChartMetrics';
import { getChartSpikeStates } from '@/data/glucose/getChartSpikeStates';
import type { GlucoseChartData } from '@/data/glucose/GlucoseChartData';
import { useInsightsByClientDateRange } from '@/data/glucose/useInsightsByClientDateRange';
import { useGetDayReviewTimelineItem } from '@/data/timeline/dayReviewTimelineItem';
import { formatDate } from '@/lib/dateHelper/formatDate';

import { useChartDataInRange } from './useChartDataInRange';

/**
 * Fields that a chart item needs but that insights and day reviews do not have themselves.
 */
const madeUp = { imageKey: null, isExcludedFromZone: false, machineState: 'COMPLETE' };

/** A day review has its place at the end of its day. */
function useDayReviewEntry(end: number): ChartItem | null {
  const review = useGetDayReviewTimelineItem(end);
  return useMemo(
    () =>
      review && {
        ...madeUp,
        id: review.id,
        title: 'Day review',
        note: 'Day review',
        timestamp: review.timestamp,
        type: 'DAY_REVIEW',
      },
    [review],
  );
}

/** An insight that several days list stands on the chart once. */
function useInsightEntries(start: number, end: number): ChartItem[] {
  // The query takes client dates, so a window that starts or ends within a day asks for the
  // insights of that whole day.
  const { data: days } = useInsightsByClientDateRange({
    startClientDate: formatDate(start),
    endClientDate: formatDate(end),
  });
  return useMemo(() => {
    const byId = new Map<string, ChartItem>();
    // The first occurrence wins, and the map keeps the order of the feed. While there are no days
    // yet, the list is empty.
    for (const { activeAt, content, id } of days?.flatMap(({ feed }) => feed) ?? [])
      if (!byId.has(id))
        byId.set(id, {
          ...madeUp,
          id,
          title: content?.title ?? undefined,
          note: content?.description ?? undefined,
          timestamp: activeAt,
          type: 'INSIGHT',
        });
    return [...byId.values()];
  }, [days]);
}

export interface RangedGlucoseChartData extends GlucoseChartData {
  /** The window that is drawn: the one asked for, or the one before until the new one is complete. */
  range: readonly [start: number, end: number];
}

/** All that the glucose chart of a window shows; null until the local records are there. */
export function useDataForGlucoseChart(start: number, end: number): RangedGlucoseChartData | null {
  const { value: source } = useChartDataInRange(start, end);
  // After a change from 17 to 16 June, this stays at 17 June until the new source arrives. Before
  // any source there is the asked window.
  const [from, to] = source?.range ?? [start, end];
  const insightEntries = useInsightEntries(from, to);
  const dayReviewEntry = useDayReviewEntry(to);

  // Kept apart from the memo below, so that an insight or a day review that arrives later does not
  // compute the series anew.
  const series = useMemo(() => {
    const { metrics, zones, ignoredGlucose, range } = source ?? {};
    return metrics && zones && ignoredGlucose && range
      ? getChartMetrics(range, metrics, zones, ignoredGlucose)
      : null;
  }, [source]);

  return useMemo(() => {
    if (!source || !series) return null;
    const { anomalies, glucoseStates, lifestyle, metrics, range, sleep, zones } = source;
    // A source can come with parts that have no value yet. The chart waits for these five, whereas
    // missing lifestyle entries count as none.
    if (!metrics || !zones || !sleep || !anomalies || !glucoseStates) return null;
    return {
      range,
      metrics: series,
      entries: getChartEntries(
        range,
        metrics,
        sleep,
        anomalies,
        zones,
        dayReviewEntry,
        insightEntries,
        lifestyle ?? [],
      ),
      spikes: getChartSpikeStates(glucoseStates),
      zones,
    };
  }, [source, series, dayReviewEntry, insightEntries]);
}

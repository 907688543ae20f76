import { getMetricChartType } from '@/components/trends/metricCatalogue';
import { getMetricValues } from '@/components/trends/metricValues';
import { FAKE_DATA_VALUE } from '@/data/glucose/chartConstants';
import type { TrendMetric } from '@/data/gql/enums';
import type { CommonMetricDataPointFragment } from '@/data/gql/graphql';
import type { HistoryPeriod } from '@/data/trends/augmentTimePeriodsWithAdjacentValues';
import { displayableFullDate, displayableFullDateRange } from '@/lib/dateHelper/dateTexts';
import { parseDate } from '@/lib/dateHelper/formatDate';

export interface TrendChartDataPoint {
  value: number;
  /** The largest of its numbers, where the metric has several. */
  maxMetricValue: number;
  /** The middle of its days. */
  timestamp: number;
  /** Its weight in an average. */
  hoursOfData: number;
  displayableDate: string;
  /** Nothing is known of these days. */
  hideValue: boolean;
}

/** One page of the chart. */
export interface TrendChartTimePeriod {
  startDate: string;
  endDate: string;
  /** The midnights that begin its first and its last day. */
  startTimestamp: number;
  endTimestamp: number;
  /** The oldest first. */
  data: TrendChartDataPoint[];
  /** How many days share a point. */
  aggregationDays: number;
}

/** Of the area in which points are drawn. */
export const TREND_DETAILS_CHART_CONTENT_HEIGHT = 150;
/** Above it, for the average and for what is told of a selected point. */
export const CHART_TOP_SPACE = 95;

const midnight = (date: string) => parseDate(date).getTime();

export const getDisplayableDateForDataPoint = ({
  startDate,
  endDate,
}: Pick<CommonMetricDataPointFragment, 'startDate' | 'endDate'>): string =>
  startDate === endDate
    ? displayableFullDate(midnight(startDate))
    : displayableFullDateRange(midnight(startDate), midnight(endDate));

const heightOf = (metric: TrendMetric, value: number) =>
  getMetricChartType(metric) === 'multiple-bars' && value > 0
    ? Math.max(...getMetricValues({ metric, value, context: 'GENERIC' }).map((part) => part.value))
    : value;

export function getChartDataPoint(
  metric: TrendMetric,
  point: CommonMetricDataPointFragment,
): TrendChartDataPoint {
  const value = point.value ?? FAKE_DATA_VALUE;
  return {
    value,
    maxMetricValue: heightOf(metric, value),
    timestamp: (midnight(point.startDate) + midnight(point.endDate)) / 2,
    hoursOfData: point.hoursOfData ?? 0,
    displayableDate: getDisplayableDateForDataPoint(point),
    hideValue: point.value === null || point.value === undefined,
  };
}

export const getChartTimePeriod = (
  metric: TrendMetric,
  { startDate, endDate, values }: HistoryPeriod,
  aggregationDays: number,
): TrendChartTimePeriod => ({
  startDate,
  endDate,
  startTimestamp: midnight(startDate),
  endTimestamp: midnight(endDate),
  data: values.flatMap((point) => (point ? getChartDataPoint(metric, point) : [])),
  aggregationDays,
});

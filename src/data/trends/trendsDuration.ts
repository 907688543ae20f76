/** How many days a trend looks back. */
export type TrendsDuration = '7d' | '14d' | '30d' | '90d';

export const DURATION_VALUES_TO_DAYS: Record<TrendsDuration, number> = {
  '7d': 7,
  '14d': 14,
  '30d': 30,
  '90d': 90,
};

export const DEFAULT_DURATION: TrendsDuration = '14d';

export const isTrendsDuration = (text: string): text is TrendsDuration =>
  Object.hasOwn(DURATION_VALUES_TO_DAYS, text);

const AGGREGATION_DAYS: Record<TrendsDuration, number> = { '7d': 1, '14d': 1, '30d': 3, '90d': 6 };

/** How many days share a point of the chart. */
export const getAggregationDaysForDuration = (duration: TrendsDuration): number => AGGREGATION_DAYS[duration];

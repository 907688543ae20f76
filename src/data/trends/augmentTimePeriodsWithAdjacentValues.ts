import type { CommonMetricDataPointFragment, MetricHistoryQuery } from '@/data/gql/graphql';

type Period = NonNullable<MetricHistoryQuery['getMetricHistory']>['data'][number];

export interface HistoryPeriod extends Period {
  /** The last point of the older neighbour, as far as it is loaded. */
  previousAdjacentValue: CommonMetricDataPointFragment | null;
  /** The first point of the newer neighbour. */
  nextAdjacentValue: CommonMetricDataPointFragment | null;
}

/** Lets a line run on over the border of its period. The newest period comes first. */
export const augmentTimePeriodsWithAdjacentValues = (periods: readonly Period[]): HistoryPeriod[] =>
  periods.map((period, index) => ({
    ...period,
    previousAdjacentValue: periods[index + 1]?.values.at(-1) ?? null,
    nextAdjacentValue: periods[index - 1]?.values[0] ?? null,
  }));

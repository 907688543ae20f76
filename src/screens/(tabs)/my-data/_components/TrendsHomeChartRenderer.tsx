/*
 * Picks the small chart for a metric: a line when the metric's chart type is 'line', and bars for
 * whatever else the catalogue answers.
 */
import { TrendsHomeBarChart } from '@/components/habits/TrendsHomeBarChart';
import { getMetricChartType } from '@/components/trends/metricCatalogue';
import type { TrendMetric } from '@/data/gql/enums';
import type { TargetLine } from '@/data/habit-targets/useTrendLinesForMetric';

import type { ChartInput } from '../_utils/getChartInput';
import { TrendsHomeLineChart } from './TrendsHomeLineChart';

interface TrendsHomeChartRendererProps {
  metric: TrendMetric;
  datesAndValues: ChartInput;
  trendLines?: TargetLine[];
  chartTint: string;
  shouldInvertHighlight: boolean;
}

/**
 * The line chart gets the points alone. Tint, trend lines and highlight reach the bar chart
 * through the spread, from which `metric` has been taken out.
 */
export const TrendsHomeChartRenderer = ({ metric, ...chart }: TrendsHomeChartRendererProps) =>
  getMetricChartType(metric) === 'line' ? (
    <TrendsHomeLineChart datesAndValues={chart.datesAndValues} />
  ) : (
    <TrendsHomeBarChart {...chart} />
  );

/*
 * Checks the order and the grouping of the habit rows, with and without targets, on the plain
 * function behind the sections.
 */
import type { TrendMetric } from '@/data/gql/enums';
import type { HabitTarget } from '@/data/habit-targets/habitMetrics';

import type { MetricTrendsItem } from './useMetricsData';
import { getHabitRows } from './useMyDataSections';

const METRICS: TrendMetric[] = ['SLEEP_DURATION', 'STEPS_SUM', 'TOTAL_PROTEIN', 'TOTAL_FIBER', 'WEIGHT_AVG'];
const rows = METRICS.map((metric): MetricTrendsItem => ({
  type: 'metricTrends',
  metric,
  unit: '',
  value: 1,
  data: { startDate: '', endDate: '', values: [] },
}));
const target = (metricType: HabitTarget['metricType'], priority?: number): HabitTarget => ({
  metricType,
  priority,
  targetValue: 1,
});
/**
 * The weight row is no habit, so it must not turn up in any result.
 */
const HABITS = METRICS.slice(0, 4);
/**
 * Writes a metric row as its metric and a subheader as its label, so that one list shows order and
 * groups together.
 */
const textsOf = (targets?: HabitTarget[]) =>
  getHabitRows(rows, HABITS, targets).map((row) =>
    row.type === 'metricTrends' ? row.metric : 'label' in row && row.label,
  );

test('up to three habits stand by priority', () => {
  // Only the first two are compared. Sleep has no target and protein no priority, so these two tie
  // behind them.
  expect(
    textsOf([target('total_fiber', 1), target('step_count', 2), target('total_protein')]).slice(0, 2),
  ).toEqual(['TOTAL_FIBER', 'STEPS_SUM']);
  expect(textsOf()).toEqual(HABITS);
});

test('more of them stand in two groups, and a group without habits has no name', () => {
  const others = [target('step_count', 4), target('sleep_duration'), target('total_fiber', 5)];
  expect(textsOf([...others, target('total_protein', 2)])).toEqual([
    'Primary',
    'TOTAL_PROTEIN',
    'Secondary',
    'STEPS_SUM',
    'TOTAL_FIBER',
    'SLEEP_DURATION',
  ]);
  // With -1 in place of 2 no habit is left for the first group, so its heading goes too.
  expect(textsOf([...others, target('total_protein', -1)])[0]).toBe('Secondary');
});

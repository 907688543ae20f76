/*
 * Runs getMetricValues over a table of metrics, contexts and expected texts. Each row passes 'lbs'
 * as the unit, so a row that reads otherwise shows that the metric writes units of its own.
 */
import { getMetricValues, type MetricValueContext } from './metricValues';

test.each([
  ['SLEEP_DURATION', 45, 'GENERIC', '45 mins'],
  ['SLEEP_DURATION', 1, 'GENERIC', '1 min'],
  ['SLEEP_DURATION', 59.6, 'GENERIC', '1 h 0 m'],
  ['SLEEP_DURATION', 90, 'TREND_CHART_AXIS_LABEL', '1h 30m'],
  ['SPIKE_DURATION', 0, 'GENERIC', '0 mins'],
  ['ENERGY_BALANCE', 185002100, 'GENERIC', '1,850 cal in 2,100 cal out'],
  ['WEIGHT_AVG', 163.24, 'GENERIC', '163.2 lbs'],
  ['STEPS_SUM', 8230.3, 'GENERIC', '8,230 lbs'],
] as const)('%s of %d in %s reads %s', (metric, value, context: MetricValueContext, text) => {
  const parts = getMetricValues({ metric, value, unit: 'lbs', context });
  // A null unit becomes an empty array, which flat() drops, so an axis label gets no trailing
  // space.
  expect(parts.flatMap(({ displayValue, unit }) => [displayValue, unit ?? []].flat()).join(' ')).toBe(text);
});

/*
 * Feeds `planHabitLoops` with the habits that are saved, those that the member saw, and what she
 * changed or removed, and compares the planned writes as text. Saved habits have a target of 50
 * and chosen ones 10, so an expected line tells whose target was taken. The order of the lines
 * counts too: what gets a ring comes before what loses its own.
 */
import type { SupportedTargetMetricType } from '@/data/gql/enums';

import { planHabitLoops } from './planHabitLoops';

type Metric = SupportedTargetMetricType;

/**
 * Priorities run from 1 in the order given.
 */
const habits = (...metrics: Metric[]) =>
  metrics.map((metricType, index) => ({ metricType, targetValue: 50, priority: index + 1 }));
const choice = (...metrics: Metric[]) => metrics.map((metric): [Metric, number] => [metric, 10]);
/**
 * A removal has neither target nor priority; both join as empty text, and trimming leaves the bare
 * metric, as in `total_protein`.
 */
const describeAll = (changes: ReturnType<typeof planHabitLoops>) =>
  changes.map(({ metric, target, priority }) => [metric, target, priority].join(' ').trim());

const SEEN = choice('total_protein', 'total_fiber', 'step_count');

test.each([
  ['nothing', habits('water_intake', 'net_carbs', 'total_calories'), SEEN, [], [], []],
  [
    'a target, and keeps that of another phone',
    habits('total_protein', 'total_fiber', 'step_count'),
    SEEN,
    ['total_fiber'],
    [],
    ['total_fiber 10 2'],
  ],
  [
    'a habit, and keeps another one that a coach has exchanged',
    habits('total_protein', 'water_intake', 'step_count'),
    choice('total_fiber', 'step_count', 'net_carbs'),
    ['net_carbs'],
    ['total_protein'],
    ['step_count 50 1', 'net_carbs 10 2', 'water_intake 50 3', 'total_protein'],
  ],
  [
    'a habit for which a coach has put another one',
    habits('water_intake', 'total_fiber', 'step_count'),
    choice('total_fiber', 'step_count', 'net_carbs'),
    ['net_carbs'],
    ['total_protein'],
    ['total_fiber 50 1', 'step_count 50 2', 'net_carbs 10 3', 'water_intake 50 -1'],
  ],
  [
    'a habit where another one has gone',
    habits('total_protein', 'total_fiber'),
    choice('total_fiber', 'step_count', 'net_carbs'),
    ['net_carbs'],
    ['total_protein'],
    ['total_fiber 50 1', 'step_count 10 2', 'net_carbs 10 3', 'total_protein'],
  ],
] satisfies [string, ReturnType<typeof habits>, [Metric, number][], Metric[], Metric[], string[]][])(
  'changes %s',
  (_, before, chosen, changed, removed, expected) => {
    expect(describeAll(planHabitLoops(before, { chosen, changed, removed }))).toEqual(expected);
  },
);

/*
 * Turns habit targets into the names, units and goal sentences that explain habit loops.
 * `createMinimalHabitLoopsContext` converts every target with `toHabitLoop`, which takes the goal
 * from `shownGoal` and its wording from the tables here, and then picks at most one habit to reach
 * and one limit.
 */
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { getTimePartsFromMinutes } from '@/lib/dateHelper/durations';
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { formatNumber } from '@/lib/formatNumber';
import { roundToDecimals } from '@/lib/roundToDecimals';

import { type HabitTarget, isLimitTarget, PERIOD_MAPPING } from './habitMetrics';

export interface LogItem {
  emoji: string;
  name: string;
}

export interface HabitLoop {
  metric: SupportedTargetMetricType;
  name: string;
  goal: number;
  /**
   * Kept in the plural; `unitOf` makes it singular for an amount of 1.
   */
  unit: string;
  goalDescription: string;
  /** What the explanation lets the member log by a tap. */
  logItems?: LogItem[];
}

/** The member's habits as the explanation of habit loops needs them. */
export interface HabitLoopsContext {
  progressHabits?: HabitLoop[];
  limitHabits?: HabitLoop[];
}

/**
 * The units belong to the goals that `shownGoal` returns, not to the stored targets: exercise and
 * sleep are stored in milliseconds but shown in minutes and hours. Changing a unit here means
 * changing the conversion too.
 */
const NAMES: Readonly<Record<SupportedTargetMetricType, [name: string, unit: string]>> = {
  total_protein: ['Total Protein', 'g'],
  step_count: ['Steps', 'steps'],
  exercise_duration: ['Exercise', 'min'],
  total_fiber: ['Total Fiber', 'g'],
  total_saturated_fat: ['Saturated Fat', 'g'],
  total_calories: ['Calories', 'cal'],
  net_carbs: ['Net Carbs', 'g'],
  sleep_duration: ['Sleep', 'hrs'],
  strenuous_workouts: ['Strenuous Workouts', 'workouts'],
  spike_free_days: ['Spike-Free Days', 'days'],
  water_intake: ['Water Intake', 'oz'],
  mindful_minutes: ['Mindful Minutes', 'min'],
  energy_balance: ['Energy Balance', 'cal'],
};

/**
 * Metrics without an entry get `logItems: undefined`, so readers must allow for its absence.
 */
const LOG_ITEMS: Partial<Record<SupportedTargetMetricType, LogItem[]>> = {
  total_protein: [
    { emoji: '🫘', name: 'Beans' },
    { emoji: '🥑', name: 'Avocado' },
    { emoji: '🐟', name: 'Fish' },
  ],
  step_count: [
    { emoji: '🏃‍➡️', name: 'Walk' },
    { emoji: '🏃‍♀️‍➡️', name: 'Jog' },
    { emoji: '🏃‍♂️‍➡️', name: 'Run' },
  ],
  exercise_duration: [
    { emoji: '🏋️', name: 'Weights' },
    { emoji: '🚴‍♂️', name: 'Cycling' },
    { emoji: '🏊‍♀️', name: 'Swimming' },
  ],
  total_fiber: [
    { emoji: '🫘', name: 'Beans' },
    { emoji: '🥗', name: 'Salad' },
    { emoji: '🥑', name: 'Avocado' },
  ],
};

function shownGoal(metric: SupportedTargetMetricType, target: number): number {
  // Exercise is cut to whole minutes: 1,800,000 ms gives 30. Mindful time is already in minutes
  // and passes through unchanged below.
  if (metric === 'exercise_duration') return Math.floor(target / MINUTE_MS);
  if (metric !== 'sleep_duration') return target;
  const { hours, minutes } = getTimePartsFromMinutes(target / MINUTE_MS);
  // Minutes become a decimal part of the hour: 7 h 30 min gives 7 + 0.5 = 7.5, and 7 h 20 min
  // gives 7.3. The rounding can fill the hour, so 7 h 58 min gives 8.
  return hours + roundToDecimals(minutes / 60, 1);
}

/** "3 workouts", but "1 workout". */
export const unitOf = (amount: number, unit: string): string =>
  amount === 1 ? unit.replace(/s$/, '') : unit;

function toHabitLoop({ metricType: metric, targetValue }: HabitTarget): HabitLoop {
  const [name, unit] = NAMES[metric] ?? [metric, ''];
  const goal = shownGoal(metric, targetValue);
  const aim = isLimitTarget(metric) ? 'Keep under' : 'Aim for';
  // For 3 strenuous workouts the description reads "Aim for 3 workouts per week". `goal` stays an
  // unformatted number, while the sentence holds it formatted.
  return {
    metric,
    name,
    goal,
    unit,
    goalDescription: `${aim} ${formatNumber(goal, 1)}${unit === 'g' ? '' : ' '}${unitOf(goal, unit)} per ${PERIOD_MAPPING[metric]}`,
    logItems: LOG_ITEMS[metric],
  };
}

/** One habit to reach and one limit to keep are enough to explain them all. */
export function createMinimalHabitLoopsContext(targets: readonly HabitTarget[]): HabitLoopsContext {
  const habits = targets.map(toHabitLoop);
  // The first match wins, so the order of `targets` decides which habit is explained. Anything
  // that isn't a limit counts as progress, energy balance included.
  const progress = habits.find(({ metric }) => !isLimitTarget(metric));
  const limit = habits.find(({ metric }) => isLimitTarget(metric));
  // A kind without a match leaves its key out altogether, so no targets at all give an empty
  // object.
  return { ...(progress && { progressHabits: [progress] }), ...(limit && { limitHabits: [limit] }) };
}

import { SupportedTargetMetricType } from '@/data/gql/enums';
import { decodeEnergyBalance } from '@/data/trends/decodeEnergyBalance';
import { HOUR_MS, MINUTE_MS } from '@/lib/dateHelper/units';

/** One habit target of a day. */
export interface HabitTarget {
  metricType: SupportedTargetMetricType;
  /** In the metric's unit: durations of exercise and sleep in milliseconds, mindful time in minutes. */
  targetValue: number;
  /** 1 to 3 are the habit loops, drawn as rings. Habits with higher numbers are followed without one. */
  priority?: number | null;
}

export const MOST_HABIT_LOOPS = 3;
/** What takes the ring from a habit. The backend follows it on and finds it a place behind the others. */
export const WITHOUT_RING = -1;

/** Whether a habit of that priority is a habit loop. The backend gives the first places to those without one. */
export const hasRing = (priority?: number | null): boolean =>
  typeof priority !== 'number' || (priority >= 1 && priority <= MOST_HABIT_LOOPS);

/** All metrics that a habit can follow. */
export const AVAILABLE_TARGETS: readonly SupportedTargetMetricType[] = [
  'step_count',
  'exercise_duration',
  'sleep_duration',
  'total_protein',
  'total_fiber',
  'strenuous_workouts',
  'spike_free_days',
  'water_intake',
  'mindful_minutes',
  'total_saturated_fat',
  'net_carbs',
  'total_calories',
  'energy_balance',
];

/** The order in which members see habits, and so of the rings from the outer to the inner one. */
export const ALL_TARGETS: readonly SupportedTargetMetricType[] = [
  'spike_free_days',
  'mindful_minutes',
  'strenuous_workouts',
  'total_fiber',
  'water_intake',
  'exercise_duration',
  'total_protein',
  'sleep_duration',
  'step_count',
  'total_saturated_fat',
  'net_carbs',
  'total_calories',
];

/** Summed over the week. */
export const WEEKLY_TARGETS: readonly SupportedTargetMetricType[] = [
  'strenuous_workouts',
  'spike_free_days',
  'mindful_minutes',
];

/** Counted in whole units, and drawn as a ring of as many segments. */
export const DISCRETE_TARGETS: readonly SupportedTargetMetricType[] = [
  'strenuous_workouts',
  'spike_free_days',
];

/** Met by staying at the target or under it. */
export const LIMIT_TARGETS: readonly SupportedTargetMetricType[] = [
  'total_saturated_fat',
  'net_carbs',
  'total_calories',
];

/** The target with which a habit begins when nothing better is known of the member. */
export const RECOMMENDED_TARGET_MAPPING: Readonly<Record<SupportedTargetMetricType, number>> = {
  step_count: 10_000,
  exercise_duration: 30 * MINUTE_MS,
  sleep_duration: 7 * HOUR_MS,
  total_protein: 150,
  total_fiber: 30,
  strenuous_workouts: 3,
  spike_free_days: 3,
  water_intake: 96,
  mindful_minutes: 30,
  total_saturated_fat: 15,
  net_carbs: 100,
  total_calories: 2000,
  energy_balance: 0,
};

const has = (set: readonly string[]) => (key: string) => set.includes(key);

export const isAvailableTarget = (key: string): key is SupportedTargetMetricType =>
  has(AVAILABLE_TARGETS)(key);
export const isAvailableTargetFromMetric = isAvailableTarget;

/** A newer backend can name habits for which this version of the app has no words. Its answers come in without them. */
export const onlyKnownHabits = <T extends { metricType: string }>(habits: readonly T[]): T[] =>
  habits.filter(({ metricType }) => isAvailableTarget(metricType));

export const isWeeklyTarget = has(WEEKLY_TARGETS);
export const isDiscreteTarget = has(DISCRETE_TARGETS);
export const isLimitTarget = has(LIMIT_TARGETS);

export const PERIOD_MAPPING = Object.fromEntries(
  AVAILABLE_TARGETS.map((key) => [key, isWeeklyTarget(key) ? 'week' : 'day']),
) as Readonly<Record<SupportedTargetMetricType, 'day' | 'week'>>;

interface Attempt {
  targetValue: number;
  metricValue: number;
  /** For habits that stay under a limit. */
  isReversed: boolean;
}

export const hasMetTarget = ({ targetValue, metricValue, isReversed }: Attempt): boolean =>
  isReversed ? metricValue <= targetValue : metricValue >= targetValue;

/** What has been reached, as a number that can be held against the target. */
export const getComparableValue = ({ metric, actual }: { metric: string; actual: number }): number =>
  metric === 'energy_balance' ? decodeEnergyBalance(actual).energyConsumed : actual;

export const isTargetComplete = (habit: { metric: string; actual: number; goal: number }): boolean =>
  hasMetTarget({
    targetValue: habit.goal,
    metricValue: getComparableValue(habit),
    isReversed: isLimitTarget(habit.metric),
  });

/** For sorting habits as members see them. A metric outside of that order comes first. */
export const byDisplayOrder = (one: SupportedTargetMetricType, other: SupportedTargetMetricType): number =>
  ALL_TARGETS.indexOf(one) - ALL_TARGETS.indexOf(other);

/*
 * Translates string keys into trend metrics and trend metrics into habit target types, and tells
 * which metrics belong to certain groups. Each table is read in one direction only. The first two
 * are partial, and their lookups turn a miss into null, so callers must deal with metrics that
 * have no counterpart.
 */
import { SupportedTargetMetricType, TrendMetric } from '@/data/gql/enums';

/** Goes with every request for trends. */
export const TRENDS_API_VERSION = '0.1';

/**
 * Not reversible: spike_count and spike_free_days both lead to SpikeCount, exercise_duration and
 * strenuous_workouts both to ExerciseDuration. From the trend alone nobody can tell which key was
 * asked for, so callers that need the key have to hold on to it.
 */
const TREND_METRICS: Partial<Record<string, TrendMetric>> = {
  glucose_avg: TrendMetric.GlucoseAvg,
  meal_score_avg: TrendMetric.MealScoreAvg,
  spike_count: TrendMetric.SpikeCount,
  spike_duration: TrendMetric.SpikeDuration,
  stability_score: TrendMetric.StabilityScoreAvg,
  waking_glucose: TrendMetric.WakingGlucoseAvg,
  exercise_duration: TrendMetric.ExerciseDuration,
  step_count: TrendMetric.StepsSum,
  sleep_duration: TrendMetric.SleepDuration,
  total_calories: TrendMetric.TotalCalories,
  total_carbs: TrendMetric.TotalCarbs,
  total_fat: TrendMetric.TotalFat,
  total_fiber: TrendMetric.TotalFiber,
  total_protein: TrendMetric.TotalProtein,
  total_sugar: TrendMetric.TotalSugar,
  total_added_sugar: TrendMetric.TotalAddedSugar,
  water_intake: TrendMetric.WaterIntake,
  spike_free_days: TrendMetric.SpikeCount,
  mindful_minutes: TrendMetric.MindfulMinutes,
  strenuous_workouts: TrendMetric.ExerciseDuration,
  total_saturated_fat: TrendMetric.TotalSaturatedFat,
  net_carbs: TrendMetric.NetCarbs,
  total_calories_burned: TrendMetric.TotalCaloriesBurned,
};

/**
 * The keys are the string values of TrendMetric, so step_count goes through StepsSum, here
 * STEPS_SUM, to the target type StepCount. Trends without a line here, such as GlucoseAvg, give
 * null.
 */
const TARGET_METRICS: Partial<Record<TrendMetric, SupportedTargetMetricType>> = {
  EXERCISE_DURATION: SupportedTargetMetricType.ExerciseDuration,
  SLEEP_DURATION: SupportedTargetMetricType.SleepDuration,
  TOTAL_FIBER: SupportedTargetMetricType.TotalFiber,
  TOTAL_PROTEIN: SupportedTargetMetricType.TotalProtein,
  NET_CARBS: SupportedTargetMetricType.NetCarbs,
  TOTAL_SATURATED_FAT: SupportedTargetMetricType.TotalSaturatedFat,
  WATER_INTAKE: SupportedTargetMetricType.WaterIntake,
  STEPS_SUM: SupportedTargetMetricType.StepCount,
  TOTAL_CALORIES: SupportedTargetMetricType.TotalCalories,
};

/**
 * Calories eaten count among these, TotalCaloriesBurned does not.
 */
const MACRO_METRICS = new Set<TrendMetric>([
  TrendMetric.TotalCalories,
  TrendMetric.TotalCarbs,
  TrendMetric.TotalFat,
  TrendMetric.TotalProtein,
  TrendMetric.TotalFiber,
  TrendMetric.TotalSugar,
  TrendMetric.TotalAddedSugar,
  TrendMetric.TotalSaturatedFat,
  TrendMetric.NetCarbs,
]);

/** The trend that shows how the metric of a habit or of a day develops. Two keys can share one. */
export const getMetricForType = (key: string): TrendMetric | null => TREND_METRICS[key] ?? null;

/** The habit whose colours and targets belong to a trend. */
export const getAssociatedTargetMetricType = (metric: TrendMetric): SupportedTargetMetricType | null =>
  TARGET_METRICS[metric] ?? null;

/** Whether the metrics of a day know it. These two only count over a week. */
export const isSupportedMetric = (metric: string): boolean =>
  metric !== SupportedTargetMetricType.SpikeFreeDays && metric !== SupportedTargetMetricType.MindfulMinutes;

/**
 * A trend that is missing from the set counts as no macro, so a new one has to be entered there as
 * well.
 */
export const isMacroMetric = (metric: TrendMetric): boolean => MACRO_METRICS.has(metric);

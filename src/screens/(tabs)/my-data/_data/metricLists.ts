/*
 * Holds the groups of metrics and puts them together into the list to request for a member. The
 * order within each array matters, because the request keeps it and the cards follow it.
 */
import { TrendMetric } from '@/data/gql/enums';

export const CORE_4_NUTRITION_METRICS: TrendMetric[] = [
  TrendMetric.TotalCalories,
  TrendMetric.TotalProtein,
  TrendMetric.TotalFat,
  TrendMetric.TotalCarbs,
];

export const NUTRITION_METRICS: TrendMetric[] = [
  ...CORE_4_NUTRITION_METRICS,
  TrendMetric.TotalFiber,
  TrendMetric.TotalSugar,
  TrendMetric.TotalAddedSugar,
  TrendMetric.TotalSaturatedFat,
  TrendMetric.NetCarbs,
];

const BASE_METRICS: TrendMetric[] = [
  TrendMetric.ExerciseDuration,
  TrendMetric.EnergyBalance,
  TrendMetric.TotalCaloriesBurned,
  TrendMetric.SleepDuration,
  TrendMetric.StepsSum,
  ...NUTRITION_METRICS,
  TrendMetric.WaterIntake,
  TrendMetric.MindfulMinutes,
  TrendMetric.WeightAvg,
];

const CYCLE_METRICS: TrendMetric[] = [TrendMetric.MenstrualFlowAvg, TrendMetric.BasalBodyTemperatureAvg];

const GLUCOSE_METRICS: TrendMetric[] = [
  TrendMetric.GlucoseAvg,
  TrendMetric.GlucoseStd,
  TrendMetric.MealScoreAvg,
  TrendMetric.SpikeCount,
  TrendMetric.SpikeDuration,
  TrendMetric.StabilityScoreAvg,
  TrendMetric.WakingGlucoseAvg,
];

interface MemberFacts {
  importsCycle: boolean;
  hadGlucose: boolean;
  hasReadingToday: boolean;
}

/** What to ask for, in the order in which the cards stand. Glucose leads while a sensor is worn. */
export function getMetricsToRequest({
  importsCycle,
  hadGlucose,
  hasReadingToday,
}: MemberFacts): TrendMetric[] {
  // This can be the shared BASE_METRICS array itself and not a copy, so callers must not change
  // the result.
  const metrics = importsCycle ? [...BASE_METRICS, ...CYCLE_METRICS] : BASE_METRICS;
  if (!hadGlucose) return metrics;
  // A member who imports the cycle and had glucose, but has no reading today, gets the 17 base
  // metrics, then 2 for the cycle, then 7 for glucose. With a reading today the same 7 come first.
  return hasReadingToday ? [...GLUCOSE_METRICS, ...metrics] : [...metrics, ...GLUCOSE_METRICS];
}

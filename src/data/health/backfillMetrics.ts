/*
 * Ties each trend to the kinds of health data that must be read to fill it, and lists the trends a
 * member can pick. backfillHealthData looks up BACKFILLS, while getAvailableHealthMetrics builds
 * its choices from OFFERED and REPRODUCTIVE. A trend in those two lists needs an entry in
 * BACKFILLS too: without one nothing is read for it, and the backfill can still report success.
 */
import { TrendMetric } from '@/data/gql/enums';

import type { HealthData } from './HealthData';

/**
 * The name is a label in words; `reads` decides what happens. backfillHealthData takes the string
 * 'glucose' out and looks the other values up in HEALTH_READERS.
 */
interface Backfill {
  name: string;
  /** What is read for it. Glucose goes a way of its own. */
  reads: (keyof HealthData)[] | 'glucose';
}

const GLUCOSE: Backfill = { name: 'glucose', reads: 'glucose' };
/**
 * Both energy trends read the same two kinds, so a backfill of both reads each kind once.
 */
const energy = (name: string): Backfill => ({ name, reads: ['activeEnergyBurned', 'basalEnergyBurned'] });

/** The trends that the phone's health store can fill. */
export const BACKFILLS: Partial<Record<TrendMetric, Backfill>> = {
  [TrendMetric.GlucoseAvg]: GLUCOSE,
  [TrendMetric.GlucoseStd]: GLUCOSE,
  [TrendMetric.MealScoreAvg]: GLUCOSE,
  [TrendMetric.SpikeCount]: GLUCOSE,
  [TrendMetric.SpikeDuration]: GLUCOSE,
  [TrendMetric.StabilityScoreAvg]: GLUCOSE,
  [TrendMetric.WakingGlucoseAvg]: GLUCOSE,
  [TrendMetric.StepsSum]: { name: 'steps', reads: ['steps', 'stepSum'] },
  [TrendMetric.SleepDuration]: { name: 'sleep', reads: ['sleep'] },
  [TrendMetric.ExerciseDuration]: { name: 'exercise', reads: ['exercise', 'heartRate'] },
  [TrendMetric.HeartRateAvg]: { name: 'heart rate', reads: ['heartRate'] },
  [TrendMetric.WeightAvg]: { name: 'weight', reads: ['weightAverage'] },
  [TrendMetric.WaterIntake]: { name: 'water intake', reads: ['waterConsumption', 'waterIntakeSum'] },
  [TrendMetric.MindfulMinutes]: { name: 'mindfulness', reads: ['mindfulness'] },
  [TrendMetric.TotalCaloriesBurned]: energy('calories burned'),
  [TrendMetric.EnergyBalance]: energy('energy balance'),
  [TrendMetric.MenstrualFlowAvg]: { name: 'menstrual cycle', reads: ['menstruation'] },
  [TrendMetric.BasalBodyTemperatureAvg]: { name: 'basal body temperature', reads: ['basalBodyTemperature'] },
};

/**
 * Looks at the key alone, so a trend that can't be filled must be left out of BACKFILLS, not set
 * to undefined.
 */
export const isBackfillableMetric = (metric: TrendMetric): boolean => metric in BACKFILLS;

/**
 * GlucoseAvg stands for all the glucose trends, as they share one import.
 */
const OFFERED: [metric: TrendMetric, name: string][] = [
  [TrendMetric.GlucoseAvg, 'Glucose'],
  [TrendMetric.TotalCaloriesBurned, 'Active Energy Burned'],
  [TrendMetric.EnergyBalance, 'Basal Energy Burned'],
  [TrendMetric.ExerciseDuration, 'Exercise'],
  [TrendMetric.SleepDuration, 'Sleep'],
  [TrendMetric.HeartRateAvg, 'Heart Rate'],
  [TrendMetric.StepsSum, 'Steps'],
  [TrendMetric.WaterIntake, 'Water Intake'],
  [TrendMetric.MindfulMinutes, 'Mindfulness'],
  [TrendMetric.WeightAvg, 'Weight'],
];
/**
 * Kept apart so that getAvailableHealthMetrics can leave them out; otherwise they come last.
 */
const REPRODUCTIVE: typeof OFFERED = [
  [TrendMetric.MenstrualFlowAvg, 'Menstrual Flow'],
  [TrendMetric.BasalBodyTemperatureAvg, 'Basal Body Temperature'],
];

/** What the member can import months of. */
export const getAvailableHealthMetrics = (reproductiveEnabled = true) =>
  (reproductiveEnabled ? [...OFFERED, ...REPRODUCTIVE] : OFFERED).map(([id, name]) => ({ id, name }));

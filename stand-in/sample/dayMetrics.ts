/*
 * Gathers one record of figures per requested date from the logs, the statistics of dayStats and
 * the heart rate. The statistics are computed once for all dates and looked up by date, while the
 * logs are filtered anew for each day in the history's time zone. Many figures are null or
 * undefined when nothing lies behind them, so that a lack of data can be told from a measured
 * value. The records keep the order of the dates passed in.
 */
import { wholeDays } from '../ranges';
import type { TrendMetric } from '../types';
import { between } from './between';
import { addDays, HOUR_MS, MINUTE_MS, startOfDay } from './calendar';
import { dayStats } from './dayStats';
import type { History } from './history';
import { isMeal, sumOf } from './logRecord';

export interface MetricsOfDay {
  date: string;
  /** How much of the day lies behind the sums, and behind what the sensor tells. */
  hours: number;
  hoursOfGlucose: number;
  strenuousWorkouts: number;
  values: Partial<Record<TrendMetric, number | null>>;
}

/**
 * These three rates make up the burned calories: 24 hours, 10,000 steps and 30 minutes of exercise
 * give 1416 + 400 + 150 = 1966.
 */
const RESTING_CALORIES_PER_HOUR = 59;
const CALORIES_PER_STEP = 0.04;
const CALORIES_PER_MINUTE_OF_EXERCISE = 5;
const FLUID_OUNCES_PER_ML = 0.034;

const round = (value: number, decimals = 0) => Math.round(value * 10 ** decimals) / 10 ** decimals;
/** The app rounds what it shows, and what was rounded before would come out apart from its own sums. */
export const withoutBinaryError = (sum: number) => round(sum, 8);
/**
 * Makes 0 count as no data, so a day with a sum of 0 steps has no step value.
 */
const orNull = (value: number) => value || null;
const average = (values: number[]) =>
  values.length ? round(values.reduce((sum, value) => sum + value, 0) / values.length) : null;

/** The calories eaten stand before the last five digits, the burned ones in them. */
const energyBalance = (eaten: number, burned: number) => round(eaten) * 100_000 + round(burned);

/** What each day adds up to, from the same logs and readings that the app shows. */
export function dayMetrics(history: History, dates: string[], now: number): MetricsOfDay[] {
  const { zone } = history;
  // Dates without statistics are absent from this map, hence the optional access to `stat` below.
  const stats = new Map(dayStats(history, dates).map((stat) => [stat.clientDate, stat]));
  const logs = history.activeLogs();
  return dates.map((date) => {
    const isOfDay = wholeDays({ fromDate: date, toDate: date }, zone);
    const ofDay = logs.filter(({ timestamp }) => isOfDay(timestamp));
    const ofType = (type: string) => ofDay.filter((log) => log.type === type);
    const meals = ofDay.filter(isMeal);
    const eaten = (nutrient: string) => (meals.length ? withoutBinaryError(sumOf(nutrient, meals)) : null);
    // The end is the start of the next calendar day, so the length of a day is not assumed to be
    // 24 hours.
    const [start, end] = [startOfDay(date, zone), startOfDay(addDays(date, 1), zone)];
    // Today counts up to `now` only, and a day still to come gives 0. At 15:20 on an ordinary day
    // this is 15.3.
    const hours = round(Math.max(0, Math.min(end, now) - start) / HOUR_MS, 1);
    const stat = stats.get(date);
    const calories = eaten('calories');
    const steps = stat?.stepsSum || 0;
    // Without steps there is no estimate, even if exercise was logged.
    const burned = stat?.stepsSum
      ? round(
          hours * RESTING_CALORIES_PER_HOUR +
            steps * CALORIES_PER_STEP +
            (stat.exerciseDurationMinutes ?? 0) * CALORIES_PER_MINUTE_OF_EXERCISE,
        )
      : null;
    const water = ofType('WATER_INTAKE').reduce((sum, { payload }) => {
      const volume = typeof payload?.volume === 'number' ? payload.volume : 0;
      // Any unit but ml, a missing one included, counts as fluid ounces: 500 ml add 17, and a
      // plain 8 adds 8.
      return sum + volume * (String(payload?.unit).toLowerCase() === 'ml' ? FLUID_OUNCES_PER_ML : 1);
    }, 0);
    const mindful = ofType('MINDFUL_TIME').reduce(
      (sum, { timestamp, endTimestamp }) => sum + ((endTimestamp ?? timestamp) - timestamp) / MINUTE_MS,
      0,
    );
    // If several logs of the day name a flow, the first in the list decides.
    const flow = ofType('REPRODUCTIVE').find(({ payload }) => payload?.menstrualFlow)?.payload?.menstrualFlow;
    const netCarbs = meals.length ? withoutBinaryError(sumOf('carbs', meals) - sumOf('fiber', meals)) : null;
    // The energy balance needs both sides, neither of them 0: 2000 eaten and 1966 burned become
    // 200001966. The burned part has to stay below 100,000 to leave the eaten part intact.
    return {
      date,
      hours,
      hoursOfGlucose: stat?.hoursOfData ?? 0,
      strenuousWorkouts: ofType('EXERCISE').filter(({ payload }) => payload?.isStrenuous).length,
      values: {
        GLUCOSE_AVG: stat?.glucoseAvg,
        GLUCOSE_STD: stat?.glucoseStd,
        MEAL_SCORE_AVG: stat?.mealScoreAvg,
        SPIKE_COUNT: stat?.hoursOfData ? stat.spikeCount : null,
        SPIKE_DURATION: stat?.hoursOfData ? round((stat.spikeDuration ?? 0) / MINUTE_MS) : null,
        STABILITY_SCORE_AVG: stat?.dayScore,
        WAKING_GLUCOSE_AVG: stat?.wakingGlucoseAvg,
        SLEEP_DURATION: orNull(stat?.sleepDurationMinutes ?? 0),
        EXERCISE_DURATION: stat ? stat.exerciseDurationMinutes : null,
        STEPS_SUM: orNull(steps),
        HEART_RATE_AVG: average(between(history.heartRate(), start, end).map(({ value }) => value)),
        WEIGHT_AVG: stat?.weightAvg,
        TOTAL_CALORIES: calories,
        TOTAL_CARBS: eaten('carbs'),
        TOTAL_FAT: eaten('fat'),
        TOTAL_PROTEIN: eaten('protein'),
        TOTAL_FIBER: eaten('fiber'),
        TOTAL_SUGAR: eaten('sugar'),
        TOTAL_ADDED_SUGAR: eaten('sugarAdded'),
        TOTAL_SATURATED_FAT: eaten('saturatedFat'),
        NET_CARBS: netCarbs,
        WATER_INTAKE: orNull(round(water, 1)),
        MINDFUL_MINUTES: orNull(round(mindful)),
        TOTAL_CALORIES_BURNED: burned,
        ENERGY_BALANCE: calories && burned ? energyBalance(calories, burned) : null,
        MENSTRUAL_FLOW_AVG: flow?.value,
      },
    };
  });
}

/*
 * Simulates the glucose readings of a day by adding up a slow base level, a night pattern, meals,
 * workouts, swings and noise. response gives the shape of a single rise, which riseAfter scales
 * and sums over the meals and glucoseCurve subtracts for workouts.
 */
import { HOUR_MS, MINUTE_MS } from './calendar';
import type { MealEffect } from './mealEffect';
import type { DayPlan } from './planDay';
import { createRandom, normal } from './random';

export interface Reading {
  time: number;
  value: number;
}

const bell = (distance: number, width: number) => Math.exp(-((distance / width) ** 2));

/** Rises to 1 at the peak and falls slowly after it. */
export function response(ms: number, peakMinutes: number): number {
  // Time in units of the peak: for a peak at 50 minutes, 50 gives 1 and 100 gives about 0.54. From
  // 400 minutes on it is 0.
  const part = ms / MINUTE_MS / peakMinutes;
  return part > 0 && part < 8 ? part ** 2 * Math.exp(2 * (1 - part)) : 0;
}

export const riseAfter = (meals: MealEffect[], time: number) =>
  meals.reduce((sum, meal) => sum + meal.rise * response(time - meal.time, meal.peak), 0);

/** What the sensor measures on one day, every five minutes. Yesterday's dinner still counts after midnight. */
export function glucoseCurve(day: DayPlan, yesterday: DayPlan): Reading[] {
  const random = createRandom(day.noiseSeed);
  const meals = [...yesterday.meals, ...day.meals];
  const readings: Reading[] = [];
  let noise = 0;
  // No reading falls on midnight.
  for (let time = day.start + 2 * MINUTE_MS; time < day.end; time += 5 * MINUTE_MS) {
    // Each value keeps 85% of the last, so the noise drifts instead of jumping. It is drawn before
    // the gap check, so a gap does not shift the random numbers of later readings.
    noise = noise * 0.85 + normal(random) * 1.2;
    if (day.gaps.some(([from, to]) => from <= time && time < to)) continue;
    const hour = (time - day.start) / HOUR_MS;
    const base = 92 + 3 * Math.sin(time / (50 * HOUR_MS)) + 2 * Math.sin(time / (17 * HOUR_MS));
    const night = 6 * bell(hour - 6, 2) - 5 * bell(hour - 2.5, 2);
    const workouts = day.workouts.reduce((sum, [from]) => sum + 14 * response(time - from, 50), 0);
    const swings = day.swings.reduce(
      (sum, swing) => sum + swing.height * bell(time - swing.time, HOUR_MS / 3),
      0,
    );
    const value = base + night + riseAfter(meals, time) - workouts + swings + noise;
    readings.push({ time, value: Math.round(value) });
  }
  return readings;
}

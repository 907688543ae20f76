/*
 * Makes up heart rate and steps for a planned day. Both are sampled at fixed intervals and depend
 * on whether the moment falls into a workout, the waking hours or the night.
 */
import { HOUR_MS, MINUTE_MS } from './calendar';
import type { Reading } from './glucoseCurve';
import type { DayPlan } from './planDay';
import { createRandom } from './random';

const isAwake = (day: DayPlan, time: number) =>
  time > day.start + 6.5 * HOUR_MS && time < day.start + 22.5 * HOUR_MS;

function everyMinutes(
  minutes: number,
  { start, end }: DayPlan,
  measure: (time: number) => number,
): Reading[] {
  const readings: Reading[] = [];
  for (let time = start + 2 * MINUTE_MS; time < end; time += minutes * MINUTE_MS)
    readings.push({ time, value: Math.round(measure(time)) });
  return readings;
}

/** Steps and heart beats fit the day's workouts and its night. */
export function movementOf(day: DayPlan) {
  // The seed comes from the plan, so a day gives the same movement each time. Heart rate and steps
  // draw from one generator in turn: swapping them changes both.
  const random = createRandom(day.noiseSeed + 1);
  const isBusy = (time: number) => day.workouts.some(([from, to]) => from <= time && time < to);
  const heartRate = everyMinutes(10, day, (time) => {
    const rate = isBusy(time) ? 118 : isAwake(day, time) ? 68 : 54;
    return rate + 10 * random();
  });
  const steps = everyMinutes(15, day, (time) => {
    const walked = isBusy(time) ? 1500 : 0;
    // Squaring favours small counts: a draw of 0.5 gives 65 steps, not 130. Quarter hours without
    // steps are dropped below.
    return isAwake(day, time) ? walked + 260 * random() ** 2 : 0;
  }).filter(({ value }) => value > 0);
  return { heartRate, steps };
}

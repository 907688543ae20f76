/*
 * Simulates one day of meals and glucose readings. planDay draws the meals and a possible workout
 * from a generator seeded by the date, and sampleDay goes on drawing from that same generator for
 * the baseline, a gap and the noise. The order of the draws therefore matters: one more or one
 * fewer changes what follows.
 */
import { addDays, dayOf, DAY_MS, startOfDay } from './calendar';
import type { SampleMember } from './members';
import { createRandom, normal } from './random';

const MINUTE_MS = 60_000;
const USUAL_MEALS = [
  { hour: 7.8, carbs: 45 },
  { hour: 12.6, carbs: 55 },
  { hour: 16, carbs: 20 },
  { hour: 19.2, carbs: 60 },
];

/** Each day has random numbers of its own, so that it stays the same while the calendar moves on. */
function planDay(date: string, zone: string, seed: number) {
  const random = createRandom(seed * 7919 + Date.parse(date) / DAY_MS);
  const start = startOfDay(date, zone);
  // Rounds to five minutes, the step of the readings: hour 7.83 becomes 7:50.
  const at = (hour: number) => start + Math.round(hour * 12) * 5 * MINUTE_MS;
  const meals = USUAL_MEALS.map(({ hour, carbs }) => ({
    time: at(hour + random() - 0.5),
    carbs: Math.round(carbs * (0.6 + 0.8 * random())),
    fiber: Math.round(2 + 8 * random()),
    protein: Math.round(8 + 30 * random()),
    fat: Math.round(5 + 25 * random()),
  }));
  const exerciseTime = random() < 0.4 ? at(17 + random()) : Infinity;
  return { start, end: startOfDay(addDays(date, 1), zone), meals, exerciseTime, random };
}

/** Rises to 1 at the peak and falls slowly after it. */
const response = (ms: number, peakMinutes: number) => {
  const part = Math.max(0, ms / MINUTE_MS / peakMinutes);
  // Gives 1 at the peak and about 0.54 at twice that time. Times before the start count as 0, and
  // so does a workout at Infinity.
  return part ** 2 * Math.exp(2 * (1 - part));
};

/** One day up to the present. Scores and statistics are computed from it, never made up beside it. */
export function sampleDay({ zone, daysWithSensor }: SampleMember, date: string, seed: number, now: number) {
  if (date <= addDays(dayOf(now, zone), -daysWithSensor)) return { meals: [], readings: [] };
  const { start, end, meals, exerciseTime, random } = planDay(date, zone, seed);
  // The meals of the day before are included because a late dinner still acts after midnight.
  const eaten = [...planDay(addDays(date, -1), zone, seed).meals, ...meals].map((meal) => ({
    time: meal.time,
    rise: Math.max(4, meal.carbs * 0.95 - meal.fiber * 1.4 - meal.protein * 0.18),
    peak: 38 + meal.fat * 0.6 + meal.protein * 0.2,
  }));
  const base = 92 + 3 * normal(random);
  const gapStart = random() < 0.12 ? start + random() * 20 * 60 * MINUTE_MS : Infinity;
  const gapEnd = gapStart + (30 + 90 * random()) * MINUTE_MS;
  const readings: { time: number; value: number }[] = [];
  let noise = 0;
  // Draws run in order of time, so a later `now` adds readings without altering earlier ones.
  for (let time = start; time < Math.min(end, now); time += 5 * MINUTE_MS) {
    noise = noise * 0.85 + normal(random) * 1.3;
    const hour = (time - start) / (60 * MINUTE_MS);
    const night = 7 * Math.exp(-(((hour - 6) / 2) ** 2)) - 5 * Math.exp(-(((hour - 2.5) / 2) ** 2));
    const food = eaten.reduce((sum, meal) => sum + meal.rise * response(time - meal.time, meal.peak), 0);
    const exercise = 14 * response(time - exerciseTime, 50);
    if (time < gapStart || time > gapEnd)
      readings.push({ time, value: Math.round(base + night + food - exercise + noise) });
  }
  return { meals: meals.filter(({ time }) => time <= now), readings };
}

/*
 * Computes the statistics of a zone and, once its range is over, a score. Glucose gives a base
 * from 0 to 1, and the foods and their attributes can each move it by up to 0.1 either way.
 * scoreZone first decides whether a score is due, then judgeGlucose and judgeFoods supply the
 * parts that it adds up.
 */
import { HOUR_MS, MINUTE_MS } from './calendar';
import { FOODS, type Food } from './foods';
import type { Reading } from './glucoseCurve';
import type { ZoneRange } from './layZones';
import { isMeal, sumOf } from './logRecord';

/** The top of the target range; 70 is its bottom. */
export const TARGET = 140;
/** Until then a sensor may still deliver what is missing. */
export const LATE_READINGS_MS = 48 * HOUR_MS;

/**
 * Partial, because a logged name may have no entry; such a food counts as neither processed nor
 * containing seed oils.
 */
const FOODS_BY_NAME: Partial<Record<string, Food>> = FOODS;
const within = (lowest: number, value: number, highest: number) => Math.min(highest, Math.max(lowest, value));
const round = (value: number) => Math.round(value * 1000) / 1000;
/** 1 at or under `best`, 0 at or over `worst`. */
const grade = (value: number, best: number, worst: number) =>
  round(within(0, (worst - value) / (worst - best), 1));

/** How the foods move the score. Each part counts in points of the scale from 1 to 10, the sums in tenths of it. */
function judgeFoods(logs: ZoneRange['logs']) {
  const sum = (nutrient: string) => round(sumOf(nutrient, logs));
  const foods = logs.flatMap((log) => log.foods.map(({ name }) => FOODS_BY_NAME[name]));
  const sums = {
    sumProtein: sum('protein'),
    sumFiber: sum('fiber'),
    sumCarbs: sum('carbs'),
    sumMonounsaturatedFat: sum('monounsaturatedFat'),
    sumPolyunsaturatedFat: sum('polyunsaturatedFat'),
    sumTransFat: 0,
  };
  const points = (amount: number, most: number) => Math.round(within(0, amount, most) * 100) / 100;
  // Each part has its own ceiling: 50 g of protein would give 0.5 but count as 0.3. The first 30 g
  // of carbs are free, and 60 g cost 0.3.
  const impacts = {
    proteinScoreImpact: points(sums.sumProtein / 100, 0.3),
    fiberScoreImpact: points(sums.sumFiber / 30, 0.4),
    carbsScoreImpact: -points((sums.sumCarbs - 30) / 100, 0.6),
    healthyFatsScoreImpact: points(sums.sumMonounsaturatedFat / 50, 0.3),
    unhealthyFatsScoreImpact: -points(sums.sumPolyunsaturatedFat / 50, 0.3),
  };
  const attributes = {
    microNutrientsImpact: sums.sumFiber > 6 ? 0.3 : 0,
    highlyProcessedImpact: foods.some((food) => food?.isHighlyProcessed) ? -0.3 : 0,
    seedOilsImpact: foods.some((food) => food?.hasSeedOils) ? -0.3 : 0,
  };
  const total = (parts: Record<string, number>) =>
    round(within(-0.1, Object.values(parts).reduce((one, other) => one + other, 0) / 10, 0.1));
  return {
    ...sums,
    ...impacts,
    macrosScore: total(impacts),
    ...attributes,
    attributesScore: total(attributes),
  };
}

function judgeGlucose(readings: Reading[], baseline: number, peak: number, avg: number) {
  // Compares each reading with the one three places earlier, 15 minutes at the usual step. Falls
  // and fewer than four readings leave 0.
  const steepest = Math.max(
    0,
    ...readings.slice(3).map(({ value }, index) => value - (readings[index]?.value ?? value)),
  );
  const scores = {
    gds: grade(peak - baseline, 12, 80),
    as: grade(avg - baseline, 4, 50),
    diffs: grade(steepest, 8, 45),
    aucts: grade(avg, 100, 150),
  };
  // The rise to the peak counts twice, hence the division by 5.
  return { ...scores, rawScore: round((2 * scores.gds + scores.as + scores.diffs + scores.aucts) / 5) };
}

export interface ZoneScore {
  mayUpdate: boolean;
  final: boolean;
  scoreVersion: 1 | 2;
  score?: number;
  glucoseDelta?: number;
  avg?: number;
  timeAboveRange?: number;
  peak?: number;
  raw?: Partial<Record<string, number | null>>;
}

/** The statistics of a zone from the readings in its range. Its score comes once the range is over. */
export function scoreZone(
  { range: [start, end], logs }: ZoneRange,
  readings: Reading[],
  version: 1 | 2,
  now: number,
): ZoneScore {
  const isOver = now >= end;
  const hasFood = logs.some(isMeal);
  // More than three quarters of the range must have readings: two hours need at least 19 of 24.
  const isCovered = readings.length * 5 * MINUTE_MS > 0.75 * (end - start);
  const hasScore = isOver && hasFood && isCovered;
  // A zone with food but too few readings stays open for late ones; one without food is final when
  // its range ends.
  const mayUpdate = !isOver || (hasFood && !hasScore && now < end + LATE_READINGS_MS);
  const [first] = readings;
  if (!first) return { mayUpdate, final: !mayUpdate, scoreVersion: version };

  const values = readings.map(({ value }) => value);
  const peak = Math.max(...values);
  const avg = values.reduce((sum, value) => sum + value, 0) / values.length;
  const common = {
    mayUpdate,
    final: !mayUpdate,
    scoreVersion: version,
    peak,
    avg: Math.round(avg * 10) / 10,
    glucoseDelta: peak - first.value,
    timeAboveRange: 5 * values.filter((value) => value > TARGET).length,
  };
  if (!hasScore) return common;
  const glucose = judgeGlucose(readings, first.value, peak, avg);
  const foods = judgeFoods(logs);
  // For example, 0.7 + 0.05 - 0.03 gives 72.
  const score = Math.round(
    within(1, 100 * (glucose.rawScore + foods.macrosScore + foods.attributesScore), 100),
  );
  const raw = { ...glucose, ...foods, glucoseBaseline: first.value, glucoseEnd: values.at(-1) ?? null };
  // Version 2 runs from 1 to 10, so 72 becomes 7. The lower limit catches scores under 5, which
  // would round to 0.
  return { ...common, score: version === 1 ? score : Math.max(1, Math.round(score / 10)), raw };
}

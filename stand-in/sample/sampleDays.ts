/*
 * Makes the sample days of a member on demand and keeps them. A day joins its plan with movement
 * and a glucose curve, which also needs the plan of the day before. Plans and finished days are
 * therefore stored apart: a plan may be needed for a date that never becomes a day itself.
 */
import type { World } from '../world';
import { between } from './between';
import { addDays, DAY_MS, dayOf, daysBetween } from './calendar';
import { glucoseCurve, type Reading } from './glucoseCurve';
import type { SampleMember } from './members';
import { movementOf } from './movement';
import { type DayPlan, planDay } from './planDay';

export interface SampleDay extends DayPlan {
  glucose: Reading[];
  heartRate: Reading[];
  steps: Reading[];
}

/** What the phone would have measured during a log. */
function measure({ heartRate, steps }: Pick<SampleDay, 'heartRate' | 'steps'>, from: number, to: number) {
  const rates = between(heartRate, from, to).map(({ value }) => value);
  return {
    heartRate: {
      discreteAverage: Math.round(rates.reduce((sum, rate) => sum + rate, 0) / rates.length),
      discreteMin: Math.min(...rates),
      discreteMax: Math.max(...rates),
    },
    steps: { cumulativeSum: between(steps, from, to).reduce((sum, { value }) => sum + value, 0) },
  };
}

/** Gives the days with a sensor up to now, the last one whole. Every day is made once. */
export function createSampleDays(member: SampleMember, { seed, written }: World) {
  const { zone, daysWithSensor } = member;
  const lastDay = dayOf(written.begun, zone);
  const plans = new Map<string, DayPlan>();
  const days = new Map<string, SampleDay>();

  function planOf(date: string): DayPlan {
    // Counted back from the day on which the sample world began, so later days have a negative
    // age.
    const age = (Date.parse(lastDay) - Date.parse(date)) / DAY_MS;
    const plan = plans.get(date) ?? planDay(member, date, age, seed);
    plans.set(date, plan);
    return plan;
  }
  function makeDay(date: string): SampleDay {
    const plan = planOf(date);
    const movement = movementOf(plan);
    // The payload is replaced on the log of the stored plan itself, and the finished day shares
    // that log.
    for (const log of plan.logs) {
      if (log.type === 'EXERCISE' || log.type === 'SLEEP')
        log.payload = {
          ...log.payload,
          metricStats: measure(movement, log.timestamp, log.endTimestamp ?? 0),
        };
    }
    return { ...plan, ...movement, glucose: glucoseCurve(plan, planOf(addDays(date, -1))) };
  }

  if (!daysWithSensor) return () => [];
  // The first day stays fixed while the end follows `now`, so the list grows as time passes.
  return (now: number) =>
    daysBetween(addDays(lastDay, 1 - daysWithSensor), dayOf(now, zone)).map((date) => {
      const day = days.get(date) ?? makeDay(date);
      days.set(date, day);
      return day;
    });
}

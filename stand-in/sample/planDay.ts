import { DAY_MS } from './calendar';
import type { SampleMember } from './members';
import { createRandom, normal } from './random';
import { sketchDay } from './sketchDay';
import { SPECIAL_DAYS } from './specialDays';
import { usualDay } from './usualDay';

export type DayPlan = ReturnType<typeof planDay>;

const CYCLE_DAYS = 28;

/** All that happens on one day of a member with a sensor. `age` counts the days back from the one on which the world began. */
export function planDay(member: SampleMember, date: string, age: number, seed: number) {
  // Each day has random numbers of its own, so that it stays the same while the calendar moves on.
  const random = createRandom(seed * 7919 + Date.parse(date) / DAY_MS);
  const day = sketchDay(member, date);
  const weight = random() < 0.6 ? Math.round(10 * (163 + 0.06 * age + 0.5 * normal(random))) / 10 : null;

  (SPECIAL_DAYS[age] ?? usualDay)(day, random);

  const dayOfCycle = ((((9 - age) % CYCLE_DAYS) + CYCLE_DAYS - 1) % CYCLE_DAYS) + 1;
  if (dayOfCycle <= 5) {
    const menstrualFlow = { value: 2, description: 'Medium', source: 'Health Connect' };
    const payload = { dayOfCycle, phase: 'menstrual', averageCycleLength: CYCLE_DAYS };
    day.log('REPRODUCTIVE', 8, {
      payload: { ...payload, menstrualFlow: { ...menstrualFlow, firstDayOfCycle: dayOfCycle === 1 } },
    });
  }
  // A sensor lasts ten days, and the next one takes a while to warm up.
  if (age % 10 === 4) day.gap(9, 9.6);
  return { ...day, age, weight, noiseSeed: random() * 2 ** 32 };
}

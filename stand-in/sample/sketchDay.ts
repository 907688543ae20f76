/*
 * Builds one sample day as a set of logs beside the events that belong to them or stand alone,
 * such as meals, workouts, swings and gaps. Callers place everything by decimal hours, which are
 * turned into timestamps on whole minutes. The helpers for meals, exercise, sleep and water all
 * end in log, which numbers and stores the record. The arrays in the returned object are the ones
 * the helpers push to, so they fill with each call.
 */
import type { HealthLogType } from '../types';
import { addDays, HOUR_MS, MINUTE_MS, startOfDay } from './calendar';
import type { Dish } from './dishes';
import { exerciseIcon } from './exerciseIcon';
import { foodItemsOf } from './foodItems';
import { createLogRecord, type LogRecord } from './logRecord';
import { type MealEffect, mealEffect } from './mealEffect';
import type { SampleMember } from './members';
import { minutesAsleep } from './sleepStages';

export type Span = [from: number, to: number];
export type DaySketch = ReturnType<typeof sketchDay>;

/** An empty day, to be filled by hours of its clock. What happens to the member's body stands beside its logs. */
export function sketchDay({ id: userId, zone }: SampleMember, date: string) {
  const start = startOfDay(date, zone);
  // Taken from the next date, not 24 hours on, since a day on which the clock changes has 23 or 25
  // hours.
  const end = startOfDay(addDays(date, 1), zone);
  const logs: LogRecord[] = [];
  const meals: MealEffect[] = [];
  const workouts: Span[] = [];
  /** Rises and lows that no log explains. */
  const swings: { time: number; height: number }[] = [];
  /** Without readings. */
  const gaps: Span[] = [];
  const ignored: Span[] = [];

  // The clock changes early in the morning: hours before that count from midnight on, later ones back from the next.
  const at = (hour: number) =>
    Math.round((hour < 1 ? start + hour * HOUR_MS : end - (24 - hour) * HOUR_MS) / MINUTE_MS) * MINUTE_MS;
  const span = (from: number, to: number): Span => [at(from), at(to)];

  function log(type: HealthLogType, hour: number, more: Partial<LogRecord> = {}) {
    const timestamp = at(hour);
    // Counts the logs so far, so the order of calls decides the ids: the third log of a day ends
    // in -3.
    const pubId = `${date}-${logs.length + 1}`;
    // A log with an end is created three minutes after that end, one without three minutes after
    // its start.
    const createdAt = (more.endTimestamp ?? timestamp) + 3 * MINUTE_MS;
    // Spread last, more can replace any of the values before it, even the type.
    const record = createLogRecord({ pubId, userId, type, timestamp, createdAt, ...more });
    logs.push(record);
    return record;
  }

  return {
    date,
    start,
    end,
    at,
    logs,
    meals,
    workouts,
    swings,
    gaps,
    ignored,
    log,
    meal(hour: number, dish: Dish, more: Partial<LogRecord> = {}) {
      // This is the id that log will give the record below, so the foods and their log agree.
      // Nothing may be logged in between.
      const pubId = `${date}-${logs.length + 1}`;
      const foods = foodItemsOf(dish, pubId);
      // The effect comes from the foods of the dish, also when more replaces the foods that the
      // log shows.
      meals.push(mealEffect(at(hour), { foods }));
      return log('FOOD_WITH_MACROS', hour, { title: dish.title, foods, ...more });
    },
    exercise(hour: number, minutes: number, title: string, isStrenuous = false) {
      const endTimestamp = at(hour) + minutes * MINUTE_MS;
      workouts.push([at(hour), endTimestamp]);
      const payload = { isStrenuous, icon: exerciseIcon(title) };
      return log('EXERCISE', hour, { title, note: title, endTimestamp, payload });
    },
    /** The hours before midnight are negative. */
    night(toBed: number, up: number) {
      // Sleep begins 0.3 hours after going to bed and ends 0.2 hours before getting up: night(-1,
      // 7) means in bed from 23:00 to 7:00 and asleep from 23:18 to 6:48.
      const [fellAsleepAt, wokeUpAt] = span(toBed + 0.3, up - 0.2);
      const sleepMetadata = {
        fellAsleepAt,
        wokeUpAt,
        lastModifiedTime: at(up),
        sleepType: 'ASLEEP',
        asleepDuration: minutesAsleep(fellAsleepAt, wokeUpAt),
        externalIds: [`night-${date}`],
        sources: ['Health Connect'],
      };
      const payload = { isImportedFromHealthApp: true, sleepMetadata };
      return log('SLEEP', toBed, { title: 'Sleep', endTimestamp: at(up), payload });
    },
    water: (hour: number, volume: number, source = 'tidera') =>
      log('WATER_INTAKE', hour, {
        title: `Water - ${volume} fl oz`,
        payload: { volume, unit: 'fl_oz', source },
      }),
    swing: (hour: number, height: number) => void swings.push({ time: at(hour), height }),
    gap: (from: number, to: number) => void gaps.push(span(from, to)),
    ignore: (from: number, to: number) => void ignored.push(span(from, to)),
  };
}

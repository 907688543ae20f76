/*
 * Collects what the assistant may know about a member and offers it as one object of values and
 * lookups. The current moment and the zone are taken once, so all parts of an answer agree on what
 * "today" is. Days are date strings in the member's zone, and lookups turn them into moments when
 * they need to. Readings and meals that lie after the current moment are held back.
 */
import type { Asker } from '../backend';
import { between } from '../sample/between';
import {
  addDays,
  clockIn,
  dayOf,
  daysBetween,
  HOUR_MS,
  MINUTE_MS,
  startOfDay,
  wallClock,
} from '../sample/calendar';
import { dayStats } from '../sample/dayStats';
import { isMeal, type LogRecord, sumOf } from '../sample/logRecord';

export type Facts = ReturnType<typeof gatherFacts>;

const MACROS = ['calories', 'protein', 'fat', 'saturatedFat', 'carbs', 'fiber', 'sugar'];

/** What the assistant knows when it is asked. */
export function gatherFacts(asker: Pick<Asker, 'history' | 'now'>) {
  const history = asker.history();
  const now = asker.now();
  const { zone } = history;
  const today = dayOf(now, zone);
  const clock = (time: number) => clockIn(time, zone);
  /** The moment with its distance from UTC, as a clock on the member's wall shows it. */
  function localIso(time: number) {
    // The wall clock minus the true moment is the offset: -210 minutes gives the sign "-", 3 hours
    // and 30 minutes, so "-03:30". Sign and size are split first, because rounding -3.5 down would
    // give -4.
    const minutes = Math.round((wallClock(time, zone) - time) / MINUTE_MS);
    const sign = minutes < 0 ? '-' : '+';
    const [hours, rest] = [Math.floor(Math.abs(minutes) / 60), Math.abs(minutes) % 60];
    const offset = [hours, rest].map((part) => String(part).padStart(2, '0')).join(':');
    // The shifted moment prints the wall clock's digits as if they were UTC. Cutting after 19
    // characters removes the milliseconds and the "Z", and the real offset takes their place.
    return `${new Date(wallClock(time, zone)).toISOString().slice(0, 19)}${sign}${offset}`;
  }
  /** Up to now. */
  const glucoseBetween = (from: number, to: number) =>
    between(history.glucose(), from, Math.min(now + 1, to));
  const isOf = (date: string, time: number) => dayOf(time, zone) === date;

  function toMeal(log: LogRecord) {
    // A zone can hold several logs, and then all its meals share its score and rise. A log in no
    // zone has neither.
    const stats = history.zones().find(({ logs }) => logs.some(({ pubId }) => pubId === log.pubId))?.stats;
    // Scores of version 1 are divided by ten: 74 becomes 7, and 3 becomes 1, as 1 is the least. A
    // score of 0 or none becomes null.
    const score = stats?.score;
    return {
      id: log.pubId,
      name: log.title || log.foods.map(({ name }) => name).join(', ') || 'Meal',
      time: clock(log.timestamp),
      timestamp: log.timestamp,
      glucoseScore: score ? Math.max(1, Math.round(stats.scoreVersion === 1 ? score / 10 : score)) : null,
      glucoseScoreMayUpdate: stats?.mayUpdate ?? false,
      rise: stats?.glucoseDelta,
      macros: Object.fromEntries(MACROS.map((name) => [name, Math.round(sumOf(name, [log]) * 10) / 10])),
    };
  }

  return {
    now,
    zone,
    today,
    yesterday: addDays(today, -1),
    clock,
    dayOf: (time: number) => dayOf(time, zone),
    localIso,
    logs: history.activeLogs,
    // The zone decides which day a meal falls on, and one logged ahead of now does not count yet.
    mealsOf: (date: string) =>
      history
        .activeLogs()
        .filter((log) => isMeal(log) && isOf(date, log.timestamp) && log.timestamp <= now)
        .map(toMeal),
    glucoseBetween,
    /** None when the sensor has been silent for an hour. */
    newestGlucose: () => between(history.glucose(), now - HOUR_MS, now + 1).at(-1),
    /** How much of the day lies behind the member. */
    lengthOf: (date: string) => Math.min(now, startOfDay(addDays(date, 1), zone)) - startOfDay(date, zone),
    // It ends where the next day starts, not 24 hours later, so a day on which the clocks change
    // is covered in full.
    glucoseOf: (date: string) => glucoseBetween(startOfDay(date, zone), startOfDay(addDays(date, 1), zone)),
    /** One record a day, up to today. */
    statsOfLast: (days: number) => dayStats(history, daysBetween(addDays(today, 1 - days), today)),
  };
}

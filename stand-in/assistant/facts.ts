import type { Asker } from '../backend';
import { between } from '../sample/between';
import { addDays, dayOf, daysBetween, MINUTE_MS, startOfDay, wallClock } from '../sample/calendar';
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
  const clock = (time: number) =>
    new Intl.DateTimeFormat('en-US', { timeZone: zone, hour: 'numeric', minute: '2-digit' }).format(time);
  /** The moment with its distance from UTC, as a clock on the member's wall shows it. */
  function localIso(time: number) {
    const minutes = Math.round((wallClock(time, zone) - time) / MINUTE_MS);
    const sign = minutes < 0 ? '-' : '+';
    const [hours, rest] = [Math.floor(Math.abs(minutes) / 60), Math.abs(minutes) % 60];
    const offset = [hours, rest].map((part) => String(part).padStart(2, '0')).join(':');
    return `${new Date(wallClock(time, zone)).toISOString().slice(0, 19)}${sign}${offset}`;
  }
  const isOf = (date: string, time: number) => dayOf(time, zone) === date;

  function toMeal(log: LogRecord) {
    const stats = history.zones().find(({ logs }) => logs.some(({ pubId }) => pubId === log.pubId))?.stats;
    const score = stats?.scoreVersion === 1 && stats.score ? Math.round(stats.score / 10) : stats?.score;
    return {
      id: log.pubId,
      name: log.title || log.foods.map(({ name }) => name).join(', ') || 'Meal',
      time: clock(log.timestamp),
      timestamp: log.timestamp,
      glucoseScore: score ? Math.max(1, score) : null,
      glucoseScoreMayUpdate: stats?.mayUpdate ?? false,
      rise: stats?.glucoseDelta,
      macros: Object.fromEntries(MACROS.map((name) => [name, Math.round(sumOf(name, [log]) * 10) / 10])),
    };
  }

  return {
    now,
    today,
    yesterday: addDays(today, -1),
    clock,
    localIso,
    logs: history.activeLogs,
    mealsOf: (date: string) =>
      history
        .activeLogs()
        .filter((log) => isMeal(log) && isOf(date, log.timestamp) && log.timestamp <= now)
        .map(toMeal),
    glucoseOf: (date: string) =>
      between(history.glucose(), startOfDay(date, zone), Math.min(now, startOfDay(addDays(date, 1), zone))),
    /** One record a day, up to today. */
    statsOfLast: (days: number) => dayStats(history, daysBetween(addDays(today, 1 - days), today)),
  };
}

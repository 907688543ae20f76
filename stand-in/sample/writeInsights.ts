import { between } from './between';
import { dayOf, HOUR_MS } from './calendar';
import type { History } from './history';
import { isMeal, type LogRecord, sumOf } from './logRecord';

const DELAY_MS = 10_000;
const WALK = { url: '/blog/a-walk-after-meals', title: 'A walk after meals', categories: ['Exercise'] };

/** A few words on each meal, ten seconds after its score. */
const onMeals = (history: History) =>
  history.zones().flatMap(({ range, stats, logs, updatedAt }) => {
    const meal = logs.find(isMeal);
    if (!meal || !stats?.score || stats.glucoseDelta === undefined) return [];
    const createdAt = Math.max(range[1], meal.createdAt) + DELAY_MS;
    const isCalm = stats.glucoseDelta < 30;
    const change = `${meal.title || 'This meal'} raised your glucose by ${stats.glucoseDelta} mg/dL.`;
    return {
      id: `insight-${meal.pubId}`,
      type: 'MEAL_REVIEW',
      title: isCalm ? 'A gentle response' : 'A quick rise',
      description: `${change} ${isCalm ? 'Your body handled it well.' : 'A walk after the meal softens the rise.'}`,
      metadata: isCalm ? [] : [WALK],
      logId: meal.pubId,
      clientDate: dayOf(meal.timestamp, history.zone),
      createdAt,
      updatedAt: Math.max(createdAt, updatedAt),
      deletedAt: null,
    };
  });

/** On a meal that has no score yet, from its foods alone. */
export function writeMealInsight(log: LogRecord, zone: string, createdAt: number) {
  const [protein, fiber] = ['protein', 'fiber'].map((nutrient) => Math.round(sumOf(nutrient, [log])));
  return {
    id: `insight-${log.pubId}`,
    type: 'MEAL_REVIEW',
    title: 'A first look',
    description: `${log.title || 'This meal'} brings ${protein} g of protein and ${fiber} g of fiber. Both keep the rise after it small.`,
    metadata: [],
    logId: log.pubId,
    clientDate: dayOf(log.timestamp, zone),
    createdAt,
    updatedAt: createdAt,
    deletedAt: null,
  };
}

/** In the morning, on the day before. Now and then one is withdrawn an hour later. */
const onDays = (history: History, now: number) =>
  history.days().flatMap(({ date, start, end, age }) => {
    const values = between(history.glucose(), start, end).map(({ value }) => value);
    if (!values.length) return [];
    const average = Math.round(values.reduce((sum, value) => sum + value, 0) / values.length);
    const createdAt = end + 7 * HOUR_MS;
    const withdrawnAt = createdAt + HOUR_MS;
    const deletedAt = age % 7 === 2 && withdrawnAt <= now ? withdrawnAt : null;
    return {
      id: `insight-${date}`,
      type: 'DAILY_INSIGHT_GLUCOSE',
      title: `Your day at ${average} mg/dL`,
      description: `Your glucose was between ${Math.min(...values)} and ${Math.max(...values)} mg/dL, and ${average} on average.`,
      metadata: [],
      logId: null,
      clientDate: date,
      createdAt,
      updatedAt: deletedAt ?? createdAt,
      deletedAt,
    };
  });

export const writeInsights = (history: History, now: number) =>
  [...onMeals(history), ...onDays(history, now)].filter(({ createdAt }) => createdAt <= now);

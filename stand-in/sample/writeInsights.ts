/*
 * Writes short texts on a member's meals and days out of the history of readings. Meals are
 * described from their scored zones, days from the readings between their start and end, and each
 * text carries the time from which it may be seen. writeInsights joins both and keeps what is due.
 * writeMealInsight needs no score, and gives its text the same id as the later one on that meal.
 */
import { between } from './between';
import { dayOf, HOUR_MS } from './calendar';
import { describeHigh, describeLow } from './describeLow';
import type { History } from './history';
import { knownSum, listNutrients } from './listNutrients';
import { isMeal, type LogRecord } from './logRecord';

const DELAY_MS = 10_000;
const WALK = { url: '/blog/a-walk-after-meals', title: 'A walk after meals', categories: ['Exercise'] };

/** In mg/dL. */
const HIGHEST_IN_TARGET = 140;

/** A few words on each meal, ten seconds after its score. */
const onMeals = (history: History) =>
  history.zones().flatMap(({ range, stats, logs, updatedAt }) => {
    // A zone gets one text at most, on the first meal among its logs.
    const meal = logs.find(isMeal);
    // A rise of zero is a result and passes, while a score of zero counts as none.
    if (!meal || !stats?.score || stats.glucoseDelta === undefined) return [];
    // The later of the two counts, so a meal logged after its zone was over is not described
    // before it existed.
    const createdAt = Math.max(range[1], meal.createdAt) + DELAY_MS;
    const isCalm = stats.glucoseDelta < 30;
    const name = meal.title || 'This meal';
    const change = stats.glucoseDelta
      ? `${name} raised your glucose by ${stats.glucoseDelta} mg/dL.`
      : `${name} did not raise your glucose.`;
    // Whoever was low needed the rise.
    const around = between(history.glucose(), range[0] - HOUR_MS, range[1]);
    const low = describeLow(around, history.zone);
    // A low goes before a high, and either takes the place of the advice.
    const extreme = low ?? describeHigh(around);
    const isGood = isCalm && around.every(({ value }) => value <= HIGHEST_IN_TARGET);
    // A rise of 10 mg/dL that reaches 150 is calm but above the target, so it is called small and
    // not handled well.
    const advice = isGood
      ? 'Your body handled it well.'
      : isCalm
        ? 'That is a small rise.'
        : 'A walk after the meal softens the rise.';
    return {
      id: `insight-${meal.pubId}`,
      type: 'MEAL_REVIEW',
      title: low ? 'A low near this meal' : isCalm ? 'A gentle response' : 'A clear rise',
      description: `${change} ${extreme ?? advice}`,
      metadata: isCalm || extreme ? [] : [WALK],
      logId: meal.pubId,
      clientDate: dayOf(meal.timestamp, history.zone),
      createdAt,
      updatedAt: Math.max(createdAt, updatedAt),
      deletedAt: null,
    };
  });

/** From here on, in grams, a meal holds enough of it to soften the rise. */
const ENOUGH = { protein: 10, fiber: 4 };

/**
 * Tries three sentences in turn: praise for protein or fiber, then the plain amounts, then a
 * remark that nothing is known.
 */
function describeFoods(log: LogRecord): string {
  const name = log.title || 'This meal';
  // An unknown sum counts as zero here, so it never earns praise.
  const enough = (['protein', 'fiber'] as const).filter(
    (nutrient) => (knownSum(nutrient, [log]) ?? 0) >= ENOUGH[nutrient],
  );
  // Only what reaches its threshold is named: with 26 g of protein and 1 g of fiber, the fiber is
  // left out.
  if (enough.length)
    return `${name} gave you ${listNutrients(enough, [log])}. ${enough.length > 1 ? 'Both keep' : 'That keeps'} the rise after it smaller.`;
  const known = listNutrients(['carbs', 'protein', 'fiber'], [log]);
  return known
    ? `${name} gave you ${known}.`
    : 'This meal came without nutrients, so there is nothing to say of it yet.';
}

/** On a meal that has no score yet, from its foods alone. */
export function writeMealInsight(log: LogRecord, zone: string, createdAt: number) {
  return {
    id: `insight-${log.pubId}`,
    type: 'MEAL_REVIEW',
    title: 'A first look',
    description: describeFoods(log),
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
    const readings = between(history.glucose(), start, end);
    const values = readings.map(({ value }) => value);
    // Without readings the average would be a division by zero and the lowest value Infinity.
    if (!values.length) return [];
    const average = Math.round(values.reduce((sum, value) => sum + value, 0) / values.length);
    const createdAt = end + 7 * HOUR_MS;
    const withdrawnAt = createdAt + HOUR_MS;
    // Days of age 2, 9, 16 and so on lose their text, but only once the hour has passed; until
    // then it stands like the others.
    const deletedAt = age % 7 === 2 && withdrawnAt <= now ? withdrawnAt : null;
    return {
      id: `insight-${date}`,
      type: 'DAILY_INSIGHT_GLUCOSE',
      title: `Your day at ${average} mg/dL`,
      description: [
        `Your glucose was between ${Math.min(...values)} and ${Math.max(...values)} mg/dL, and ${average} on average.`,
        describeLow(readings, history.zone),
        describeHigh(readings),
      ]
        .filter(Boolean)
        .join(' '),
      metadata: [],
      logId: null,
      clientDate: date,
      createdAt,
      updatedAt: deletedAt ?? createdAt,
      deletedAt,
    };
  });

/**
 * Texts are also made for times still ahead, so those are held back until now reaches them.
 */
export const writeInsights = (history: History, now: number) =>
  [...onMeals(history), ...onDays(history, now)].filter(({ createdAt }) => createdAt <= now);

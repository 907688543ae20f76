import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isSameDay } from 'date-fns/isSameDay';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';

import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';

import { getSuggestedMealIdentity } from './getSuggestedMealIdentity';

const SUGGESTED_MEAL_LOOKBACK_DAYS = 7;
const SUGGESTED_MEAL_MAX_DAYS_AGO = 3;
const SUGGESTED_MEAL_MIN_DISTINCT_DAYS = 2;
const SUGGESTED_MEAL_LOOKAHEAD_MINUTES = 120;
/** Whoever eats at 1 a.m. still eats on the day before. */
const BIOLOGICAL_DAY_START_HOUR = 4;
const DAY_MINUTES = 24 * 60;

/** The minutes since the biological day began, by the clock on the wall. */
const getBiologicalTime = (time: Date) =>
  ((time.getHours() - BIOLOGICAL_DAY_START_HOUR) * 60 + time.getMinutes() + DAY_MINUTES) % DAY_MINUTES;

function getBiologicalDate(time: Date): string {
  const isBeforeStart = time.getHours() < BIOLOGICAL_DAY_START_HOUR;
  return formatDate(isBeforeStart ? subDays(time, 1) : time);
}

const average = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** Only a few days back, and none before the member began. */
export function isSuggestedMealDateEligible(target: Date, now: Date, startedAt?: string | null): boolean {
  const daysAgo = differenceInCalendarDays(now, target);
  if (daysAgo < 0 || daysAgo > SUGGESTED_MEAL_MAX_DAYS_AGO) return false;
  return !startedAt || startOfDay(target) >= startOfDay(parseDate(startedAt));
}

/** The days whose meals can be suggested, in epoch milliseconds. */
export function getSuggestedMealLookbackRange(target: Date): { start: number; end: number } {
  const day = startOfDay(target);
  return { start: subDays(day, SUGGESTED_MEAL_LOOKBACK_DAYS).getTime(), end: day.getTime() - 1 };
}

/** What the member often ate at about this time in the days before, and not yet on the target day. Best first. */
export function getSuggestedMeals(
  meals: readonly FoodLogWithFoodItems[],
  loggedMeals: readonly FoodLogWithFoodItems[],
  target: Date,
  now: Date = target,
): FoodLogWithFoodItems[] {
  const isToday = isSameDay(target, now);
  if (isToday && now.getHours() < BIOLOGICAL_DAY_START_HOUR) return [];
  const time = getBiologicalTime(now);
  // Of another day all hours up to midnight count.
  const cutOff = isToday
    ? Math.min(time + SUGGESTED_MEAL_LOOKAHEAD_MINUTES, DAY_MINUTES)
    : DAY_MINUTES - BIOLOGICAL_DAY_START_HOUR * 60 - 1;
  const { start, end } = getSuggestedMealLookbackRange(target);
  const candidates = meals.filter(
    ({ isLegacyType, items, timestamp }) =>
      !isLegacyType &&
      items.length > 0 &&
      timestamp >= start &&
      timestamp <= end &&
      getBiologicalTime(new Date(timestamp)) <= cutOff,
  );
  const groups = new Map<string, FoodLogWithFoodItems[]>();
  for (const meal of candidates) {
    const identity = getSuggestedMealIdentity(meal);
    groups.set(identity, [...(groups.get(identity) ?? []), meal]);
  }
  for (const meal of loggedMeals)
    if (isSameDay(meal.timestamp, target)) groups.delete(getSuggestedMealIdentity(meal));

  return [...groups.values()]
    .map((group) => {
      const eatenAt = group.map(({ timestamp }) => new Date(timestamp));
      const times = eatenAt.map(getBiologicalTime);
      return {
        meal: group.reduce((latest, meal) => (meal.timestamp > latest.timestamp ? meal : latest)),
        frequency: group.length,
        distinctDays: new Set(eatenAt.map(getBiologicalDate)).size,
        order: average(isToday ? times.map((one) => Math.abs(one - time)) : times),
      };
    })
    .filter(({ distinctDays }) => distinctDays >= SUGGESTED_MEAL_MIN_DISTINCT_DAYS)
    .sort(
      (one, other) =>
        other.frequency - one.frequency ||
        one.order - other.order ||
        other.meal.timestamp - one.meal.timestamp,
    )
    .map(({ meal }) => meal);
}

/** Now for today; on an earlier day the hour at which the member ate it last. */
export function getSuggestedMealLogTimestamp(
  { timestamp }: Pick<FoodLogWithFoodItems, 'timestamp'>,
  target: Date,
  now: Date,
): number {
  if (isSameDay(target, now)) return now.getTime();
  const eatenAt = new Date(timestamp);
  return new Date(target).setHours(
    eatenAt.getHours(),
    eatenAt.getMinutes(),
    eatenAt.getSeconds(),
    eatenAt.getMilliseconds(),
  );
}

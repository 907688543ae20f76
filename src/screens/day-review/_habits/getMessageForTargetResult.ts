import { isSaturday } from 'date-fns/isSaturday';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { getShownActual } from '@/data/habit-targets/getShownActual';
import type { HabitAttainment } from '@/data/habit-targets/habitHistory';
import { isLimitTarget, isTargetComplete, isWeeklyTarget } from '@/data/habit-targets/habitMetrics';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { componentsToFlatString, getValueComponents } from '@/data/habit-targets/valueComponents';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { roundToDecimals } from '@/lib/roundToDecimals';

export type HabitCtaType = 'configure_goal' | 'add_missing_food_log' | 'add_missing_exercise_log';

interface HabitMessage {
  title: string;
  message: string;
  ctaLabel?: string;
  ctaType?: HabitCtaType;
}

interface HabitResult {
  /** "yyyy-MM-dd" */
  date: string;
  attainment: HabitAttainment;
  previousDayAttainment: HabitAttainment | null;
  /** Days in a row. */
  streak: number;
  isToday: boolean;
}

/** A goal that is passed by so much may be raised; one that is missed by so much may be too high. */
const FAR_ABOVE = 1.5;
const FAR_BELOW = 0.5;
const ALMOST = 0.8;
/** Of food, water or sleep, far more is not better. */
const MAY_BE_RAISED: readonly SupportedTargetMetricType[] = ['step_count', 'exercise_duration'];
/** From here on, as a share of the limit, one lighter choice does not make up for it. */
const FAR_OVER = 1.2;

const FROM_MEALS: readonly SupportedTargetMetricType[] = [
  'total_protein',
  'total_fiber',
  'total_saturated_fat',
  'net_carbs',
  'total_calories',
];
const FROM_WORKOUTS: readonly SupportedTargetMetricType[] = ['exercise_duration', 'strenuous_workouts'];

/** A value as its card shows it. */
function asShown(value: number, metric: SupportedTargetMetricType): number {
  switch (metric) {
    case 'exercise_duration':
    case 'sleep_duration':
      return Math.trunc(value / MINUTE_MS) * MINUTE_MS;
    case 'mindful_minutes':
      return Math.trunc(value);
    case 'water_intake':
    case 'strenuous_workouts':
      return roundToDecimals(value, 1);
    default:
      return Math.round(value);
  }
}

const describeValue = (value: number, metric: SupportedTargetMetricType) =>
  componentsToFlatString(getValueComponents(value, metric, { context: 'TRACKED_HABIT_GOAL_VALUE' }));

/** What lies between the value and the goal. It adds up with the two, and is null where they look alike. */
function describeDifference(attainment: HabitAttainment): string | null {
  const { goal, metric } = attainment;
  const difference = Math.abs(asShown(goal, metric) - asShown(getShownActual(attainment), metric));
  return difference ? describeValue(difference, metric) : null;
}

/** The weeks of habits begin on Sunday. */
const endsWeek = (date: string) => isSaturday(parseDate(date));

function describeMissingLogs(metric: SupportedTargetMetricType): HabitMessage | undefined {
  if (FROM_MEALS.includes(metric))
    return {
      title: 'No meals yet',
      message: 'Did you forget to log one? It counts for this habit at once.',
      ctaLabel: 'Add a missing meal',
      ctaType: 'add_missing_food_log',
    };
  if (FROM_WORKOUTS.includes(metric))
    return {
      title: 'No workouts yet',
      message: 'Did you move without logging it? Add the workout, and it counts.',
      ctaLabel: 'Add a missing workout',
      ctaType: 'add_missing_exercise_log',
    };
  // Nobody takes no step and has no sleep in a whole day: nothing was measured.
  if (metric === 'step_count')
    return { title: 'No steps yet', message: 'None have come in for this day from your phone or watch.' };
  if (metric === 'sleep_duration')
    return { title: 'No sleep yet', message: 'None has come in for the night before this day.' };
  return undefined;
}

function describeSuccess({ attainment, isToday, streak }: HabitResult): HabitMessage {
  const { actual, goal, metric } = attainment;
  const name = METRIC_NAME_MAPPING[metric].toLowerCase();
  const isLimit = isLimitTarget(metric);
  // Whether a limit was kept is known when the day is over.
  if (isLimit && isToday) {
    const left = describeDifference(attainment);
    return {
      title: 'Within your limit',
      message: left ? `${left} left for today.` : 'You are right at it, with nothing left for today.',
    };
  }
  // To eat so little is no success, if it is true at all.
  if (metric === 'total_calories' && actual < FAR_BELOW * goal)
    return {
      title: 'Little for a whole day',
      message: 'Did you forget to log a meal? If not, take care to eat enough.',
      ctaLabel: 'Add a missing meal',
      ctaType: 'add_missing_food_log',
    };
  const title = streak > 1 ? `${streak} days in a row` : isLimit ? 'Within your limit' : 'Goal reached';
  if (MAY_BE_RAISED.includes(metric) && goal > 0 && actual >= FAR_ABOVE * goal)
    return {
      title,
      message: `You went far beyond your goal for ${name}. Ready for a higher one?`,
      ctaLabel: 'Raise your goal',
      ctaType: 'configure_goal',
    };
  return {
    title,
    message: isLimit
      ? `You stayed at or under your limit for ${name}. Well done.`
      : `You met your goal for ${name}. Keep it going.`,
  };
}

function describeExcess({ attainment }: HabitResult): HabitMessage {
  const excess = describeDifference(attainment);
  const advice =
    attainment.actual > FAR_OVER * attainment.goal
      ? 'One day says little: see how the whole week went.'
      : 'One lighter choice a day is often enough.';
  return { title: 'Over your limit', message: `${excess ? `By ${excess}` : 'Only just'}. ${advice}` };
}

function describeShortfall({ attainment, date, previousDayAttainment, ...day }: HabitResult): HabitMessage {
  const { actual, goal, metric } = attainment;
  // The night before a day is over when the day begins.
  const isToday = day.isToday && metric !== 'sleep_duration';
  // A day has room for one day without a spike only, today with it.
  const isOutOfReach = metric === 'spike_free_days' && goal - actual > 7 - parseDate(date).getDay();
  if (isWeeklyTarget(metric) && (isToday ? isOutOfReach : !endsWeek(date)))
    return {
      title: 'The week so far',
      message: `${describeValue(getShownActual(attainment), metric)} of ${describeValue(goal, metric)} ${isToday ? 'so far' : 'by that day'}.`,
    };
  const missing = describeDifference(attainment);
  if (!missing)
    return {
      title: 'So close',
      message: isToday ? 'A touch more, and you reach your goal.' : 'Next to nothing was missing.',
    };
  const period = isWeeklyTarget(metric) ? 'this week' : 'today';
  if (isToday) return { title: 'Still time', message: `${missing} to go ${period}.` };
  if (actual >= ALMOST * goal) return { title: 'So close', message: `Only ${missing} short of your goal.` };
  if (previousDayAttainment && actual > previousDayAttainment.actual && !isWeeklyTarget(metric))
    return {
      title: 'On the way up',
      message: `More than the day before, with ${missing} left to your goal.`,
    };
  return {
    title: 'Not this time',
    message: `${missing} short of your goal. Small steps count: a goal that fits your days is easier to keep.`,
    ...(actual < FAR_BELOW * goal && { ctaLabel: 'Adjust your goal', ctaType: 'configure_goal' }),
  };
}

/** What a habit's card says about the day. */
export function getMessageForTargetResult(result: HabitResult): HabitMessage {
  const { actual, metric } = result.attainment;
  // It compares what was eaten with what was burned, and so is neither reached nor missed.
  if (metric === 'energy_balance')
    return { title: 'Energy balance', message: 'What you ate that day, beside what your body used.' };
  const missing = actual === 0 ? describeMissingLogs(metric) : undefined;
  if (missing) return missing;
  if (isTargetComplete(result.attainment)) return describeSuccess(result);
  return isLimitTarget(metric) ? describeExcess(result) : describeShortfall(result);
}

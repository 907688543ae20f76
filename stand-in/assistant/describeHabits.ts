/*
 * Answers questions about sleep and exercise from the daily records of the last seven days. Each
 * answer opens with the tool call that carries the chart's numbers, followed by text worked out
 * from the same days, so that both agree. Without any data, a single sentence suggests what to do
 * instead.
 */
import type { Piece, Question } from './Question';
import { count, inHours, mean, weekdayOf } from './texts';
import { numbersOfDays } from './tools';

/** In minutes, what most adults need. */
const ENOUGH_SLEEP = { from: 7 * 60, to: 10 * 60 };

export function describeSleep({ facts }: Question): Piece[] {
  // Nights without a length are dropped here, so they do not lower the average.
  const nights = facts
    .statsOfLast(7)
    .flatMap(({ clientDate, sleepDurationMinutes: minutes }) => (minutes ? [{ clientDate, minutes }] : []));
  const last = nights.at(-1);
  if (!last) return ['I know of no sleep in the last week. Connect your health app, and I can see it.'];
  // A night belongs to the day it ends on. If today has no record yet, the text names the weekday
  // of the latest night instead.
  const isLastNight = last.clientDate === facts.today;
  const average = inHours(mean(nights.map(({ minutes }) => minutes)));
  // From 420 to 600 minutes the night is praised, below that comes advice, and above it no
  // verdict. Parts that do not apply are empty strings, which the filter removes.
  return [
    numbersOfDays(facts, 'sleepDurationMinutes', 7),
    `${isLastNight ? 'Last night' : `In the night to ${weekdayOf(last.clientDate)}`} you slept **${inHours(last.minutes)}**.`,
    nights.length > 1 ? ` Your average of the ${nights.length} nights in this chart is ${average}.` : '',
    last.minutes < ENOUGH_SLEEP.from
      ? '\n\nMost adults need seven hours or more. After a short night the same breakfast can raise glucose more, and protein with it helps.'
      : last.minutes <= ENOUGH_SLEEP.to
        ? '\n\nThat is a good night, and your glucose will thank you for it.'
        : '',
  ].filter((piece) => piece !== '');
}

export function describeExercise({ facts }: Question): Piece[] {
  const minutes = facts.statsOfLast(7).map(({ exerciseDurationMinutes }) => exerciseDurationMinutes);
  // Zero minutes is falsy, so this counts the days with exercise: 30, 0 and 45 give 2 days and a
  // sum of 75.
  const days = minutes.filter(Boolean).length;
  if (!days) return ['You have logged no exercise in the last 7 days. A walk after dinner is an easy start.'];
  const sum = Math.round(minutes.reduce((total, value) => total + value, 0));
  return [
    numbersOfDays(facts, 'exerciseDurationMinutes', 7),
    `In the last 7 days you exercised on **${count(days, 'day')}**, ${count(sum, 'minute')} in all.`,
  ];
}

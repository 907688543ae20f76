/*
 * Puts a member's glucose into words, for right now, for one day or for the last week. The day and
 * the week each start from the facts, return a tool call with the numbers and follow it with
 * sentences that sum them up. Lows, very high values and gaps in the readings take precedence over
 * praise and advice, which appear only when none of these has anything to say.
 */
import { HOUR_MS, MINUTE_MS } from '../sample/calendar';
import { describeHigh, describeLow, isLow } from '../sample/describeLow';
import type { Facts } from './facts';
import type { Piece, Question } from './Question';
import { dayIn, inHours, mean, weekdayOf } from './texts';
import { glucoseOfDay, numbersOfDays } from './tools';

/** What to do at once. It comes before any other answer while the member is low. */
export function helpWithLow(facts: Facts): Piece[] {
  // The list is empty unless the newest reading is low, so it can be spread in front of any other
  // answer.
  const newest = facts.newestGlucose();
  if (!isLow(newest)) return [];
  return [
    `**Take 15 grams of sugar now, and check your glucose again after 15 minutes.** It was ${newest.value} mg/dL at ${facts.clock(newest.time)}, which is low. If you feel confused or faint, have somebody call 911.\n\n`,
  ];
}

/**
 * Each reading stands for five minutes, so 12 readings count as one hour.
 */
const READING_MS = 5 * MINUTE_MS;
/** With less of it, nothing can be said of the whole day. */
const LEAST_COVERED = 0.7;

/**
 * Up to 140 the day is calm, whatever was eaten. Above it, advice about food is given only if a
 * meal came before the peak.
 */
function closeDay(highest: number, isToday: boolean, meal?: string): string {
  if (highest <= 140)
    return `That is a calm day${isToday ? ' so far' : ''}. Whatever you are doing, it works for you.`;
  return meal
    ? '- A ten-minute walk after that meal would soften the rise.\n- So would vegetables or protein before the carbs.'
    : 'No logged meal explains it. A workout, stress or a short night can raise glucose, too.';
}

export function describeGlucose({ text, facts }: Question): Piece[] {
  const { date, name } = dayIn(text, facts);
  const readings = facts.glucoseOf(date);
  // Without a reading the mean would divide by zero and the search for the peak would have no
  // start.
  const [first] = readings;
  if (!first) return [`There are no glucose readings for ${name.toLowerCase()}. Is your sensor connected?`];
  const values = readings.map(({ value }) => value);
  // Of equal peaks the earliest stays, as only a greater value replaces it.
  const highest = readings.reduce((top, reading) => (reading.value > top.value ? reading : top), first);
  // The mean of hundreds and zeros is a percentage. Rounding down turns 99.6 into 99, so 100%
  // appears only if every reading was in target.
  const inTarget = Math.floor(mean(values.map((value) => (value >= 70 && value <= 140 ? 100 : 0))));
  // The last meal before the peak counts if it is less than 2.5 hours older: for a peak at 14:00,
  // one at 11:45 does and one at 11:15 does not.
  const cause = facts
    .mealsOf(date)
    .findLast(({ timestamp }) => timestamp <= highest.time && highest.time - timestamp < 2.5 * HOUR_MS);
  const low = describeLow(readings, facts.zone);
  // Ten hours into a day, 70% is seven hours, so fewer than 84 readings bring up the gap.
  const covered = readings.length * READING_MS;
  const gap =
    covered < LEAST_COVERED * facts.lengthOf(date) &&
    `${name} your sensor has sent readings for only ${inHours(covered / MINUTE_MS)}, so there may be more to the day than this.`;
  return [
    'Let me look at your readings. ',
    glucoseOfDay(facts, date),
    `${name} your glucose averaged **${Math.round(mean(values))} mg/dL**, and it was between 70 and 140 for **${inTarget}%** of the time.\n\n`,
    `The highest point was **${highest.value} mg/dL** at ${facts.clock(highest.time)}${cause ? `, after *${cause.name}*` : ''}.\n\n`,
    // What softens a rise can deepen a fall, so a day with a low gets no such advice.
    [low, describeHigh(readings), gap].filter(Boolean).join('\n\n') ||
      closeDay(highest.value, date === facts.today, cause?.name),
  ];
}

export function describeWeek({ facts }: Question): Piece[] {
  // Days without an average are left out, so they neither fill a row nor pull the mean down.
  const days = facts.statsOfLast(7).filter(({ glucoseAvg }) => glucoseAvg);
  if (!days.length) return ['There are no glucose readings in the last week.'];
  const rows = days.map(
    ({ clientDate, glucoseAvg, percentTimeInTarget, spikeCount }) =>
      `| ${weekdayOf(clientDate)} | ${Math.round(glucoseAvg ?? 0)} | ${Math.floor(percentTimeInTarget ?? 0)}% | ${spikeCount} |`,
  );
  const readings = days.flatMap(({ clientDate }) => facts.glucoseOf(clientDate));
  // Over a whole week a time alone would be ambiguous, so the weekday goes with it.
  const low = describeLow(
    readings,
    facts.zone,
    (time) => `on ${weekdayOf(facts.dayOf(time))} at ${facts.clock(time)}`,
  );
  // The average is taken over the days' averages, so each day weighs the same, however many
  // readings it has.
  return [
    numbersOfDays(facts, 'glucoseAvg', 7),
    'This is your week:\n\n',
    `| Day | Average | In target | Spikes |\n|---|---|---|---|\n${rows.join('\n')}\n\n`,
    `Your average was **${Math.round(mean(days.map(({ glucoseAvg }) => glucoseAvg ?? 0)))} mg/dL**.`,
    ...[low, describeHigh(readings)].flatMap((extreme) => (extreme ? `\n\n${extreme}` : [])),
  ];
}

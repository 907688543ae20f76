/*
 * Picks one sentence about a day's energy by trying four explanations in a fixed order: a meal or
 * workout, the members' notes, the night before, then the course of the day. The first that yields
 * a sentence wins, and undefined passes the turn to the next. Each one compares the ratings with
 * the day's average or with the middle of the scale, and stays silent where the difference is too
 * small. All of them read the same sources and change nothing.
 */
import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { UiGlucoseState } from '@/data/glucose/UiGlucoseState';
import { formattedDurationForMinutes } from '@/lib/dateHelper/durations';
import { HOUR_MS, MINUTE_MS } from '@/lib/dateHelper/units';

import { averageOf } from './averageOf';
import { analyzeContext, type EnergyContextAnalysis } from './energyContextKeywords';
import type { EnergySleepWindow } from './findSleepWindow';
import { getWorkoutDisplayName } from './getWorkoutDisplayName';

export interface EnergySources {
  /** Of the day. */
  checkIns: readonly CheckInResponse[];
  /** Of the day before. */
  previousCheckIns: readonly CheckInResponse[];
  meals: readonly UiEntry[];
  workouts: readonly UiEntry[];
  /**
   * Matched to meals by start time, so a state that began before the meal is not tied to it.
   */
  glucoseStates: readonly UiGlucoseState[];
  sleep: EnergySleepWindow | null;
}

/** What a meal or a workout does shows within this time. */
const REACH_MS = 2 * HOUR_MS;
/** Ratings that differ less from the day's average tell nothing. */
const NOTABLE = 0.75;

/**
 * Both ends count: for a meal at 12:00, a rating at 14:00 is within reach and one at 14:01 is not.
 */
const isWithinReach = (time: number, since: number) => since <= time && time <= since + REACH_MS;

/** How far the ratings after a moment lie from the day's average; nothing where there are none. */
function getDeviation(checkIns: readonly CheckInResponse[], since: number, average: number) {
  // One rating can count for several events, as when a meal and a workout lie less than two hours
  // apart.
  const after = checkIns.filter(({ timestamp }) => isWithinReach(timestamp, since));
  return after.length ? averageOf(after) - average : undefined;
}

function describeGlucose(states: readonly UiGlucoseState[], since: number): string {
  // The unrounded start is preferred, since rounding could move a state across the edge of the
  // reach; a missing or zero one falls back to the rounded start.
  const types = states
    .filter(({ startTime, unroundedStartTime }) => isWithinReach(unroundedStartTime || startTime, since))
    .map(({ type }) => type);
  // The order is fixed and repeats are merged, so two spikes and a crash read "spiked and
  // dropped".
  const events = [types.includes('spike') && 'spiked', types.includes('crash') && 'dropped'].filter(Boolean);
  return events.length ? `, when your glucose ${events.join(' and ')}` : '';
}

/** The meal or the workout after which the ratings stood out most. */
function describeEvent({ checkIns, glucoseStates, meals, workouts }: EnergySources, average: number) {
  // Meals and workouts take the same shape here so that they can compete in one ranking. A workout
  // counts from its end, or from its start where no end is known.
  const events = [
    ...meals.map(({ note, timestamp, title }) => ({
      since: timestamp,
      name: title && `“${title}”`,
      glucose: describeGlucose(glucoseStates, timestamp),
      /** The meal's own words can speak for what was felt, as "coffee" does. */
      words: analyzeContext([title, note].filter(Boolean).join(' ')),
    })),
    ...workouts.map(({ endTimestamp, timestamp, title }) => ({
      since: endTimestamp ?? timestamp,
      name: `your ${getWorkoutDisplayName(title)}`,
      glucose: '',
      words: null,
    })),
  ];
  const [strongest] = events
    .flatMap(({ since, words, ...event }) => {
      const deviation = getDeviation(checkIns, since, average);
      // An event without a name cannot be put in a sentence, and one without later ratings has no
      // deviation. Ratings averaging 3.5 on a day averaging 3 differ by 0.5 and are dropped too.
      if (!event.name || deviation === undefined || Math.abs(deviation) < NOTABLE) return [];
      const isHigher = deviation > 0;
      // Matching words add 0.75 to the weight: a coffee followed by +0.8 weighs 1.55 and beats a
      // workout at +1.5. Words that point the other way cost nothing.
      const isBackedByWords = words?.impact === (isHigher ? 'positive' : 'negative');
      return { ...event, isHigher, weight: Math.abs(deviation) + (isBackedByWords ? NOTABLE : 0) };
    })
    .toSorted((one, other) => other.weight - one.weight);
  if (!strongest) return undefined;
  const { glucose, isHigher, name } = strongest;
  // Glucose is mentioned for lower energy only; after a rise it is left out.
  return `Your energy was ${isHigher ? 'higher' : 'lower'} after ${name}${isHigher ? '' : glucose}.`;
}

const SUBJECTS: Record<EnergyContextAnalysis['category'], string> = {
  food: 'food',
  activity: 'activity',
  sleep: 'sleep',
  physical: 'how your body felt',
  work: 'work',
  mood: 'your mood',
  social: 'the people around you',
  environment: 'the weather',
};
/**
 * A rating of exactly 3 bears out neither a good nor a bad note.
 */
const MIDDLE_RATING = 3;

/** What the notes beside the ratings have in common, where the ratings bear them out. */
function describeNotes({ checkIns }: EnergySources) {
  const counts = new Map<string, number>();
  for (const { answer, context } of checkIns) {
    const words = analyzeContext(context);
    // Without words this falls to the second comparison, but the check below discards the rating
    // anyway.
    const isBorneOut = words?.impact === 'positive' ? answer > MIDDLE_RATING : answer < MIDDLE_RATING;
    if (!words || !isBorneOut) continue;
    const link = `${words.impact === 'positive' ? 'good' : 'low'} energy to ${SUBJECTS[words.category]}`;
    counts.set(link, (counts.get(link) ?? 0) + 1);
  }
  // The sort is stable, so among equally frequent links the one noted first wins.
  const [most] = [...counts].toSorted(([, one], [, other]) => other - one);
  return most && `Your notes link ${most[0]}.`;
}

const SHORT_NIGHT_MS = 6.5 * HOUR_MS;
const LONG_NIGHT_MS = 7.5 * HOUR_MS;

function describeNight({ sleep }: EnergySources, average: number) {
  const { endTimestamp, payload, timestamp } = sleep?.night ?? {};
  if (!endTimestamp || !timestamp) return undefined;
  // The measured sleep is in minutes. Where it is missing or zero, the whole span from start to
  // end stands in for it.
  const asleep = (payload?.sleepMetadata?.asleepDuration ?? 0) * MINUTE_MS || endTimestamp - timestamp;
  const duration = formattedDurationForMinutes(asleep / MINUTE_MS);
  // Length and average must agree. Nights from 6.5 to 7.5 hours say nothing, and neither does a
  // short night before a good day.
  if (asleep < SHORT_NIGHT_MS && average < MIDDLE_RATING)
    return `Your energy was low after ${duration} of sleep.`;
  return asleep > LONG_NIGHT_MS && average > MIDDLE_RATING
    ? `Your energy was good after ${duration} of sleep.`
    : undefined;
}

const spreadOf = (ratings: readonly number[]) => Math.max(...ratings) - Math.min(...ratings);

interface RatedPart {
  title: string;
  average?: number;
}

function describeCourse(
  { checkIns }: EnergySources,
  average: number,
  parts: readonly RatedPart[],
): string | undefined {
  const rated = parts.flatMap((part) => (part.average === undefined ? [] : [part.average]));
  // One part of the day has nothing to be compared with.
  if (rated.length < 2) return undefined;
  if (spreadOf(rated) < NOTABLE) {
    // Ups and downs within a part of the day do not show in its average.
    const isEven = checkIns.length > 2 && spreadOf(checkIns.map(({ answer }) => answer)) <= 1;
    return isEven ? 'Your energy stayed even through the day.' : undefined;
  }
  // A part without ratings gets a deviation of 0, so it cannot outrank a rated part that differs
  // from the average.
  const deviationOf = (part: RatedPart) => (part.average ?? average) - average;
  const [outstanding] = parts.toSorted(
    (one, other) => Math.abs(deviationOf(other)) - Math.abs(deviationOf(one)),
  );
  return (
    outstanding &&
    `Your energy was ${deviationOf(outstanding) > 0 ? 'highest' : 'lowest'} in the ${outstanding.title.toLowerCase()}.`
  );
}

/** The one sentence that says most about the day's energy. */
export const findKeyInsight = (
  sources: EnergySources,
  average: number,
  partsOfDay: readonly RatedPart[],
): string | undefined =>
  describeEvent(sources, average) ??
  describeNotes(sources) ??
  describeNight(sources, average) ??
  describeCourse(sources, average, partsOfDay);

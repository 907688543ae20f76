/*
 * Holds the texts that explain each metric, and picks the advice that goes with its value. The
 * advice is not only a random choice: for metrics whose tips lower glucose, the function first
 * looks for a low on that day, then checks whether the value is already good, and only then gives
 * a tip with a note about the doctor. The order matters, because a low average would otherwise
 * pass as a good one. The day's own value is taken from the end of the history, since the record's
 * text is formatted and cannot be compared.
 */
import { ASK_DOCTOR_FIRST } from '@/data/glucose/glucoseTexts';
import type { TideraCommunityIconProps } from '@/design-system/icons/TideraCommunityIcon';

import type { DayMetricRecord, DayReviewMetricName } from './dayReviewMetrics';

interface MetricDescription {
  /**
   * Typed by the icon component, so a name that it does not accept fails to compile.
   */
  icon: TideraCommunityIconProps['name'];
  label: string;
  description: string;
  /**
   * Text for the reader only. The limits that the code compares with stand in ABOUT_GLUCOSE and
   * have to be changed along with it: "70 to 99" here goes with 100 there, "90 to 110" with 111.
   */
  idealValue: string;
  /** One of them is shown at a time. */
  recommendations: readonly string[];
}

/** What each number of the day means, and what a member can do about it. */
export const METRIC_DESCRIPTIONS: Readonly<Record<DayReviewMetricName, MetricDescription>> = {
  avg_meal_score: {
    icon: 'silverware-fork-knife',
    label: 'Meal score',
    description: 'The average of the scores that your meals got for the glucose response after them.',
    idealValue: 'The closer to the highest score, the gentler your glucose rose after meals.',
    recommendations: [
      'Begin a meal with vegetables or protein, and eat the carbs last.',
      'Take a ten minute walk after your largest meal.',
      'Swap a refined side such as white rice for beans, lentils or vegetables.',
    ],
  },
  spike_duration: {
    icon: 'timer-outline',
    label: 'Spike time',
    description: 'How long your glucose was in a spike, and on its way back from one.',
    idealValue: 'Short. After most meals glucose is back where it began within two to three hours.',
    recommendations: [
      'Move soon after you eat: working muscles take up glucose.',
      'Make the portion of carbs smaller, and add protein or fiber to it.',
      'Keep sweets for the end of a meal rather than for between meals.',
    ],
  },
  spike_count: {
    icon: 'chart-line-variant',
    label: 'All spikes',
    description: 'How often your glucose rose fast and high, also where a meal explains it.',
    idealValue: 'None or one. A single spike is no reason to worry.',
    recommendations: [
      'Open the meal before a spike and see which food you could swap.',
      'Drink water in place of juice and soft drinks.',
      'Eat at regular times, so that you do not come to a meal very hungry.',
    ],
  },
  sleep_duration: {
    icon: 'sleep',
    label: 'Sleep',
    description: 'How long you slept in the night before this day.',
    idealValue: '7 to 9 hours for most adults.',
    recommendations: [
      'Go to bed and get up at the same time, also on weekends.',
      'Have your last meal about three hours before bed.',
      'Leave caffeine for the morning.',
    ],
  },
  waking_glucose: {
    icon: 'weather-sunset-up',
    label: 'Waking glucose',
    description: 'Your glucose around the time at which you woke up, before food plays a part.',
    idealValue: '70 to 99 mg/dL for people without diabetes.',
    recommendations: [
      'Try an earlier or lighter dinner, and compare the next mornings.',
      'A short walk after dinner can lower the morning after.',
      'Look at several mornings together: one short or stressful night can raise the number.',
    ],
  },
  glucose_avg: {
    icon: 'water-outline',
    label: 'Average glucose',
    description: 'The average of all your readings of the day.',
    idealValue: 'About 90 to 110 mg/dL for people without diabetes.',
    recommendations: [
      'Build meals around vegetables, protein and whole foods.',
      'Spread movement over the day: a few minutes every hour add up.',
      'Replace one sweetened drink a day with water or tea.',
    ],
  },
  glucose_variability: {
    icon: 'pulse',
    label: 'Variability',
    description: 'How far your readings lay from their average, as a share of it.',
    idealValue: 'Below about 20 % for people without diabetes.',
    recommendations: [
      'Pair carbs with protein, fat or fiber.',
      'Eat breakfast with protein: what you begin with shapes the day.',
      'Do not skip meals only to make up for them later.',
    ],
  },
  time_in_target: {
    icon: 'target',
    label: 'Time in target',
    description: 'The share of the day that your glucose spent in your target range.',
    idealValue:
      'Over 90 % for most people without diabetes. The last percent is not worth chasing, but talk to your doctor about time below 70 mg/dL.',
    recommendations: [
      'Find the hours above the range on the chart, and the meal before them.',
      'Choose fruit with skin and seeds over juice.',
      'Plan a walk for the time of day at which you are often high.',
    ],
  },
  step_count: {
    icon: 'shoe-print',
    label: 'Steps',
    description: 'All the steps that your phone or watch has counted.',
    idealValue: '7,000 to 10,000. Every step above what is usual for you counts.',
    recommendations: [
      'Take your phone calls on foot.',
      'Get off one stop early, or park at the far end.',
      'Walk for ten minutes after each meal.',
    ],
  },
  exercise_duration: {
    icon: 'run',
    label: 'Exercise',
    description: 'The length of all your workouts of the day.',
    idealValue: 'About 30 minutes on most days, which makes 150 minutes a week.',
    recommendations: [
      'Put your workouts into your calendar like any other appointment.',
      'Add two days of strength training a week: muscles store glucose.',
      'Too busy? Three times ten minutes do as much as thirty at once.',
    ],
  },
};

/** Those whose advice lowers glucose, with the level below which there is nothing to lower. */
const ABOUT_GLUCOSE: Partial<Record<DayReviewMetricName, number>> = {
  avg_meal_score: 0,
  spike_duration: 0,
  spike_count: 0,
  waking_glucose: 100,
  glucose_avg: 111,
  glucose_variability: 0,
  time_in_target: 0,
};

/** In mg/dL. A day with less is not one on which to eat less. */
const LOW_GLUCOSE = 70;
/**
 * Takes the place of any tip, because the tips of these metrics aim at lowering glucose. It names
 * the value of LOW_GLUCOSE in words, so the two must change together.
 */
const ABOUT_LOWS =
  'Your glucose fell below 70 mg/dL on this day. Do not eat less or later because of it, and talk to your doctor if you felt it or if it happens again.';
/**
 * Given without the note about the doctor, as it asks for no change.
 */
const NOTHING_TO_LOWER = 'This is where it should be. What you do now works for you.';

/** One thing to try. `chance`, from 0 to 1, chooses it. */
export function getRecommendation(
  { history, lowestGlucose, name }: Omit<DayMetricRecord, 'value'>,
  chance: number,
): string {
  const { recommendations } = METRIC_DESCRIPTIONS[name];
  // With three tips a chance of 0.5 gives floor(1.5) = 1, the second one. A chance of exactly 1
  // would point past the end, which the empty text catches.
  const recommendation = recommendations[Math.floor(chance * recommendations.length)] ?? '';
  // A limit of 0 marks a metric that is about glucose but has no level to compare with. No value
  // from zero up is below it, so the tip is given, and being falsy it also keeps the value out of
  // the test for a low: 2 spikes are not 2 mg/dL.
  const idealBelow = ABOUT_GLUCOSE[name];
  // Compared with undefined, since 0 is a valid limit. Sleep, steps and exercise end here with the
  // plain tip, whatever the glucose of the day was.
  if (idealBelow === undefined) return recommendation;
  // An unknown value becomes Infinity, so it counts neither as a low nor as good. Zero would be
  // taken for both.
  const value = history.at(-1)?.value ?? Infinity;
  // An average below the limit proves a low, too, where the lowest reading is not known.
  if ((lowestGlucose ?? Infinity) < LOW_GLUCOSE || (idealBelow && value < LOW_GLUCOSE)) return ABOUT_LOWS;
  // Waking glucose, limit 100, with no low reading: 95 needs no tip, while 100 and above get one.
  // At 65 the line before has already returned.
  return value < idealBelow ? NOTHING_TO_LOWER : `${recommendation} ${ASK_DOCTOR_FIRST}`;
}

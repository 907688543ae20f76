/*
 * Holds the wording that members read about each habit metric: its name, why it matters and a call
 * to act on it. The three tables share one type and are looked up by metric, and
 * `getDisplayableMetricName` derives the title form from the names, so that form needs no table of
 * its own.
 */
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { capitalise } from '@/lib/stringUtils';

/**
 * Covers the whole metric type, so a metric added to it fails type checking until each table has a
 * text for it.
 */
type TextPerMetric = Readonly<Record<SupportedTargetMetricType, string>>;

/**
 * Written with a capital on the first word alone. The title form lowercases the name and then
 * capitalises each word, turning "Total saturated fat" into "Total Saturated Fat"; an abbreviation
 * in capitals would not survive that. `METRIC_UNIT_NAME_MAPPING` is this same object, so an edit
 * here also changes the text next to values. The names in `habitLoopsContext.ts` are a separate
 * table and don't follow.
 */
export const METRIC_NAME_MAPPING: TextPerMetric = {
  step_count: 'Steps',
  exercise_duration: 'Exercise',
  sleep_duration: 'Sleep',
  total_protein: 'Total protein',
  total_fiber: 'Total fiber',
  strenuous_workouts: 'Strenuous workouts',
  spike_free_days: 'Spike free days',
  water_intake: 'Water intake',
  mindful_minutes: 'Mindful time',
  total_saturated_fat: 'Total saturated fat',
  net_carbs: 'Net carbs',
  total_calories: 'Calories',
  energy_balance: 'Energy balance',
};

/** Written next to values. */
export const METRIC_UNIT_NAME_MAPPING = METRIC_NAME_MAPPING;

/**
 * These sentences explain the metric itself and mention no target value, so they hold whatever
 * goal a member has set.
 */
export const METRIC_DESCRIPTION_MAPPING: TextPerMetric = {
  step_count: 'Frequent movement throughout the day—especially after meals—is key to stable glucose.',
  exercise_duration: 'Any type of exercise improves insulin sensitivity and overall health.',
  strenuous_workouts:
    'Workouts that push your heart rate, like HIIT or CrossFit, have unique metabolic benefits.',
  total_calories:
    'Calorie consumption is estimated based on your age, sex, height, weight, and goals (maintenance, loss, or gain).',
  total_protein: 'Protein builds glucose-absorbing muscle mass, and helps you feel full.',
  total_fiber: 'Eating fiber supports stable blood sugar and a healthy gut.',
  spike_free_days:
    'Avoiding sharp rises and falls in blood sugar is the best way to build optimal metabolic health.',
  total_saturated_fat: 'Limiting saturated fat intake is key to improving cardiovascular health.',
  net_carbs:
    'Net carbs are the amount of carbs in your diet minus the fiber. This is a good indicator of the carbs that are actually absorbed.',
  sleep_duration:
    'Low or poor-quality sleep impacts glucose the next day, and can increase cravings and stress.',
  water_intake: 'Staying hydrated improves digestion, mood, nutrient absorption, and overall health.',
  mindful_minutes:
    'Whether its breathing exercises, yoga or meditation, being mindful reduces stress, which improves metabolic health.',
  energy_balance: '',
};

/**
 * Numbers in these texts are fixed: the 7-8 hours for sleep don't follow
 * `RECOMMENDED_TARGET_MAPPING`, which starts sleep at 7 hours, so a change to one calls for a look
 * at the other.
 */
export const METRIC_IMPERATIVE_MAPPING: TextPerMetric = {
  step_count: 'Aim for more steps to motivate yourself to get up and get moving.',
  exercise_duration: 'Use this target to work toward exercising every day, even at low intensity.',
  strenuous_workouts: 'Start adding more into your routine!',
  total_calories: '',
  total_protein: "Ensure you're getting enough in your daily diet.",
  total_fiber: 'Set a target to work towards increasing your intake.',
  spike_free_days: 'Aim for gentle rises every day.',
  total_saturated_fat: 'Avoid excessive saturated fat intake.',
  net_carbs: "Ensure you're getting a balanced amount of carbs and fiber.",
  sleep_duration: 'Try to get 7-8 hours of good sleep a night.',
  water_intake: 'Use this target to remind yourself to drink more water!',
  mindful_minutes: 'Aim for mindfulness every day.',
  energy_balance: '',
};

/** The metric's name as a title: "Spike Free Days". */
export const getDisplayableMetricName = (metric: SupportedTargetMetricType): string =>
  METRIC_NAME_MAPPING[metric].toLowerCase().split(' ').map(capitalise).join(' ');

/*
 * Holds the answers that can be chosen for the health profile, and offers them in two wordings.
 * Each row has one id and two labels, and both exported sets are read from the same rows when the
 * module loads. As the ids are shared, an answer that was chosen in one wording is found again in
 * the other.
 */
import type { HealthProfileOption } from './HealthProfileOption';

/**
 * The positions count: the labels are picked by their index, 1 or 2.
 */
type Row = readonly [id: string, personalDetails: string, healthHistory: string];

// The two set-up tasks ask for the same answers, each in its own words.
const TABLES = {
  HEALTH_GOAL_OPTIONS: [
    ['weight-loss', 'Lose weight', 'Weight loss'],
    ['energy', 'Improve energy', 'Improve energy levels'],
    ['sleep', 'Sleep better', 'Better sleep'],
    ['performance', 'Improve performance', 'Athletic performance'],
    ['longevity', 'Support longevity', 'Longevity'],
    ['blood-sugar', 'Manage blood sugar', 'Blood sugar management'],
  ],
  SLEEP_HOURS_OPTIONS: [
    ['less-than-5', 'Less than 5 hours', 'Less than 5 hours'],
    ['5-6', '5 to 6 hours', '5-6 hours'],
    ['7-8', '7 to 8 hours', '7-8 hours'],
    ['more-than-8', 'More than 8 hours', 'More than 8 hours'],
  ],
  STRESS_LEVEL_OPTIONS: [
    ['1-3', 'Low (1 to 3)', '1-3 (Very low)'],
    ['4-6', 'Moderate (4 to 6)', '4-6 (Moderate)'],
    ['7-8', 'High (7 to 8)', '7-8 (High)'],
    ['9-10', 'Very high (9 to 10)', '9-10 (Very high)'],
  ],
  EXERCISE_DAYS_OPTIONS: [
    ['0', '0 days', 'None'],
    ['1-2', '1 to 2 days', '1-2 days'],
    ['3-4', '3 to 4 days', '3-4 days'],
    ['5-6', '5 to 6 days', '5-6 days'],
    ['7', '7 days', 'Every day'],
  ],
  ALCOHOL_CONSUMPTION_OPTIONS: [
    ['none', 'None', "I don't drink"],
    ['1-2', '1 to 2 drinks/week', '1-2 drinks per week'],
    ['3-7', '3 to 7 drinks/week', '3-7 drinks per week'],
    ['8-14', '8 to 14 drinks/week', '8-14 drinks per week'],
    ['15+', '15+ drinks/week', '15+ drinks per week'],
  ],
  TOBACCO_USE_OPTIONS: [
    ['yes', 'Yes', 'Yes'],
    ['no', 'No', 'No'],
  ],
  DIET_APPROACH_OPTIONS: [
    ['keto', 'Keto', 'Ketogenic'],
    ['low-carb', 'Low carb', 'Low carb'],
    ['vegan', 'Vegan', 'Vegan'],
    ['vegetarian', 'Vegetarian', 'Vegetarian'],
    ['paleo', 'Paleo', 'Paleo'],
    ['mediterranean', 'Mediterranean', 'Mediterranean'],
    ['whole30', 'Whole30', 'Whole30'],
    ['intermittent-fasting', 'Intermittent fasting', 'Intermittent fasting'],
  ],
  FOOD_ALLERGY_OPTIONS: [
    ['gluten', 'Gluten', 'Gluten'],
    ['dairy', 'Dairy', 'Dairy'],
    ['eggs', 'Eggs', 'Eggs'],
    ['peanuts', 'Peanuts', 'Peanuts'],
    ['soy', 'Soy', 'Soy'],
    ['tree-nuts', 'Tree nuts', 'Tree nuts'],
    ['shellfish', 'Shellfish', 'Shellfish'],
  ],
} as const satisfies Record<string, readonly Row[]>;

/**
 * The keys come from the tables, so a new table is a type error until the function below returns
 * it too. An id has a meaning only within its own list: '7-8' is a number of hours for sleep and a
 * level for stress.
 */
type HealthProfileOptions = Readonly<Record<keyof typeof TABLES, readonly HealthProfileOption[]>>;

/**
 * For the row of 'energy', column 1 gives the label 'Improve energy' and column 2 gives 'Improve
 * energy levels'. The id is the same in both.
 */
function inWordsOf(column: 1 | 2): HealthProfileOptions {
  // Keeps the order of the rows, which is therefore the order of the options.
  const read = (rows: readonly Row[]) => rows.map((row) => ({ id: row[0], label: row[column] }));
  // Written out by name so that the compiler can check that no list is missing.
  return {
    HEALTH_GOAL_OPTIONS: read(TABLES.HEALTH_GOAL_OPTIONS),
    SLEEP_HOURS_OPTIONS: read(TABLES.SLEEP_HOURS_OPTIONS),
    STRESS_LEVEL_OPTIONS: read(TABLES.STRESS_LEVEL_OPTIONS),
    EXERCISE_DAYS_OPTIONS: read(TABLES.EXERCISE_DAYS_OPTIONS),
    ALCOHOL_CONSUMPTION_OPTIONS: read(TABLES.ALCOHOL_CONSUMPTION_OPTIONS),
    TOBACCO_USE_OPTIONS: read(TABLES.TOBACCO_USE_OPTIONS),
    DIET_APPROACH_OPTIONS: read(TABLES.DIET_APPROACH_OPTIONS),
    FOOD_ALLERGY_OPTIONS: read(TABLES.FOOD_ALLERGY_OPTIONS),
  };
}

/**
 * Built once, so the lists stay the same objects from render to render.
 */
export const PersonalDetailsOptions = inWordsOf(1);
export const HealthHistoryOptions = inWordsOf(2);

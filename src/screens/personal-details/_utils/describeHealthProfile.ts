/*
 * Turns a health profile into the short texts of the review, one per row. Single choices are
 * looked up in their option tables, while rows that cover several lists go through joinLists,
 * which names each list and leaves out the empty ones.
 */
import type { HealthHistoryGoalsProfile } from '@/data/health-profile/HealthHistoryGoalsProfile';
import type { HealthProfileOption } from '@/data/health-profile/HealthProfileOption';
import { PersonalDetailsOptions as options } from '@/data/health-profile/healthProfileOptions';
import {
  formatHealthProfileBoolean,
  formatHealthProfileChoice,
  formatHealthProfileList,
} from '@/data/health-profile/healthProfileTexts';

/**
 * A name, its values and the table that gives their titles. The table is left out for lists the
 * member typed in, which have no options.
 */
type Part = readonly [name: string, values?: readonly string[], options?: readonly HealthProfileOption[]];

const SEPARATOR = ' · ';

/**
 * An empty array from flatMap adds nothing, so an empty list leaves no stray separator. Conditions
 * and supplements without medications give "Conditions: … · Supplements: …". With all lists empty
 * the join yields an empty string, and "None added" takes its place.
 */
const joinLists = (parts: readonly Part[]): string =>
  parts
    .flatMap(([name, values, table]) =>
      values?.length ? `${name}: ${formatHealthProfileList(values, table)}` : [],
    )
    .join(SEPARATOR) || 'None added';

/** The answers of the health profile in one line each. */
export function describeHealthProfile(profile: Partial<HealthHistoryGoalsProfile> = {}) {
  // A profile that is still undefined arrives here as an empty object, so the fields are undefined
  // and the formatters supply the text for a missing answer.
  const sleep = formatHealthProfileChoice(profile.sleepHours, options.SLEEP_HOURS_OPTIONS);
  const stress = formatHealthProfileChoice(profile.stressLevel, options.STRESS_LEVEL_OPTIONS);
  const alcohol = formatHealthProfileChoice(profile.alcoholConsumption, options.ALCOHOL_CONSUMPTION_OPTIONS);
  return {
    goals: formatHealthProfileList(profile.healthGoals, options.HEALTH_GOAL_OPTIONS),
    medical: joinLists([
      ['Conditions', profile.medicalConditions],
      ['Medications', profile.medications],
      ['Supplements', profile.supplements],
    ]),
    rhythm: `Sleep: ${sleep}${SEPARATOR}Stress: ${stress}`,
    movement: formatHealthProfileChoice(profile.exerciseDays, options.EXERCISE_DAYS_OPTIONS),
    alcoholAndTobacco: `Alcohol: ${alcohol}${SEPARATOR}Tobacco: ${formatHealthProfileBoolean(profile.tobaccoUse)}`,
    diet: joinLists([
      ['Approach', profile.dietApproach, options.DIET_APPROACH_OPTIONS],
      ['Allergies', profile.foodAllergies, options.FOOD_ALLERGY_OPTIONS],
    ]),
  };
}

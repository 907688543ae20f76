/*
 * Checks the exact wording for meals, doses and symptoms, the record for the assistant, and the
 * helpers that work out meal periods, earlier macros and habits. Small builders supply a plain
 * default suggestion, and each case overrides only what it is about. Many inputs sit right at a
 * threshold, so a changed limit or rounding shows up as a different sentence.
 */
import { buildGLP1LogGuideSuggestion, glp1LogGuideScreenData } from './buildGLP1LogGuideSuggestion';
import { glp1GuideHabitsFromTargets } from './glp1GuideHabits';
import type { DoseSuggestion, FoodSuggestion } from './GLP1LogGuideSuggestion';
import { glp1GuidePreviousMacros, mealPeriodForTimestamp } from './useGLP1LogGuideSuggestionStore';

/**
 * `as const` keeps the metric a literal type, which a habit requires; a plain string would not
 * fit.
 */
const protein = (actual: number) => ({ metric: 'total_protein', goal: 100, actual }) as const;
const fiber = (actual: number) => ({ metric: 'total_fiber', goal: 30, actual }) as const;
const steps = (actual: number) => ({ metric: 'step_count', goal: 7000, actual }) as const;
/**
 * Takes what is left instead of what is done: with nothing done yet, the goal equals the
 * remainder.
 */
const exercise = (left: number) => ({ metric: 'exercise_duration', goal: left, actual: 0 }) as const;
const MINUTE_MS = 60_000;

/**
 * `more` is spread last, so a case can replace any default. Without habits there are no targets at
 * all.
 */
const meal = (loggedProteinGrams: number, more: Partial<FoodSuggestion> = {}): FoodSuggestion => ({
  kind: 'food',
  mealPeriod: 'lunch',
  isToday: true,
  macrosPending: false,
  loggedProteinGrams,
  loggedFiberGrams: 0,
  previousProteinGrams: 0,
  previousFiberGrams: 0,
  habits: [],
  ...more,
});
/**
 * Protein stands at 70 of 100 g by default, which is where the 30 g in the dose text come from.
 */
const dose = (more: Partial<DoseSuggestion> = {}): DoseSuggestion => ({
  kind: 'dose',
  status: 'taken',
  isToday: true,
  symptomLabels: [],
  habits: [protein(70)],
  ...more,
});
/**
 * 60 g for the day and 30 g from the meal make 90 g, so 10 g are left, few enough for one meal.
 */
const NICE = "Nice protein at lunch — aim for another ~10g at your next meal to hit today's 100g target.";
/**
 * 95 g and 8 g exceed the 100 g goal, but 8 g is below the 10 g portion, so the target is covered
 * without praise.
 */
const COVERED = "Lunch is logged, and today's 100g protein target is covered.";

// The expected text doubles as the title of each case. The pairs around a limit belong together:
// 25 g of fiber leaves 5 g, which is named, while 26 g leaves 4 g and lets the steps speak. In the
// same way 4.48 minutes of exercise give way to 500 steps, and 4.5 minutes are named as 5.
test.each([
  [NICE, meal(30, { habits: [protein(60)] })],
  // The day's 80 g hold the 20 g that the meal had before.
  [NICE, meal(30, { habits: [protein(80)], previousProteinGrams: 20 })],
  [
    "Nice protein at lunch — 30g. About 60g still to go toward today's 100g target.",
    meal(30, { habits: [protein(10)] }),
  ],
  [
    "Nice protein at lunch — 30g. About 10g still to go toward that day's 100g target.",
    meal(30, { habits: [protein(60)], isToday: false }),
  ],
  [
    "Lunch is logged, with about 8g of protein. You're still ~32g short of that day's 100g target.",
    meal(8, { habits: [protein(60)], isToday: false }),
  ],
  [
    `${COVERED} Fiber is still about 5g short of today's target.`,
    meal(8, { habits: [protein(95), fiber(25)] }),
  ],
  [
    `${COVERED} About 1,500 steps left on today's target.`,
    meal(8, { habits: [protein(95), fiber(26), steps(5500)] }),
  ],
  [COVERED, meal(8, { habits: [protein(95), steps(6501)] })],
  [
    "Meal logged. About 500 steps left on today's target.",
    meal(8, { habits: [steps(6500), exercise(4.48 * MINUTE_MS)] }),
  ],
  [
    "Meal logged. About 5 minutes of movement left on today's target.",
    meal(8, { habits: [exercise(4.5 * MINUTE_MS)] }),
  ],
  [
    "Meal saved. I'll line it up with your protein and fiber targets once the items are in.",
    meal(0, { macrosPending: true }),
  ],
  [
    "Dose logged. Protein is about 30g short of today's 100g target — a solid next meal keeps the day on track.",
    dose(),
  ],
  ['Dose logged. That keeps the day honest.', dose({ isToday: false })],
  ["Dose held, as you logged it. Today's food targets are unchanged.", dose({ status: 'held' })],
  [
    'Logged nausea and something else. Noted — your dose stays as you set it. If this keeps building, message your clinician.',
    { kind: 'symptom' as const, labels: ['Nausea', 'Other'] },
  ],
  [
    'Nothing notable logged. Glad this one is sitting quietly.',
    { kind: 'symptom' as const, labels: ['Nothing to report', ' '] },
  ],
  [
    'Logged something else. Noted — your dose stays as you set it. If this keeps building, message your clinician.',
    { kind: 'symptom' as const, labels: ['Pain in the upper belly', 'Code 12'] },
  ],
])('%s', (text, suggestion) => expect(buildGLP1LogGuideSuggestion(suggestion)).toBe(text));

// `toEqual` also fails on an additional defined field, so the label "Nausea" could not slip into
// the record unnoticed.
test("the assistant gets whole numbers, and none of the member's words", () => {
  const data = glp1LogGuideScreenData(dose({ habits: [protein(69.6)], symptomLabels: ['Nausea'] }));
  expect(data).toEqual({
    programType: 'GLP1_PROGRAM',
    kind: 'dose',
    status: 'taken',
    isToday: true,
    reportedSymptom: true,
    habits: [{ metric: 'total_protein', actual: 70, goal: 100 }],
  });
});

test('the day has four meals', () => {
  // A date and time without an offset is read as local time, and the hour is taken in local time
  // too, so this holds in any time zone.
  const periodAt = (time: string) => mealPeriodForTimestamp(new Date(`2025-06-18T${time}`).getTime());
  // After the first limit at 05:00, each pair holds the last minute of one period and the first of
  // the next: 11:00, 15:00 and 21:00.
  const times = ['04:59', '05:00', '10:59', '11:00', '14:59', '15:00', '20:59', '21:00'];
  expect(times.map(periodAt)).toEqual([
    'snack',
    'breakfast',
    'breakfast',
    'lunch',
    'lunch',
    'dinner',
    'dinner',
    'snack',
  ]);
});

test('a meal that moves to another day brings nothing along', () => {
  const noon = new Date('2025-06-18T12:00').getTime();
  // The null stands for a log whose fiber is unknown; it has to come out as 0.
  const original = { originalTimestamp: noon, originalProteinGrams: 20, originalFiberGrams: null };
  const move = (hours: number) =>
    glp1GuidePreviousMacros({ ...original, logTimestamp: noon + hours * 60 * MINUTE_MS });
  // Eleven hours after noon is 23:00 on the same day, so the 20 g still count. Thirteen hours
  // after is 01:00 on the next day, where the log has added nothing yet.
  expect([move(11), move(13)]).toEqual([
    { proteinGrams: 20, fiberGrams: 0 },
    { proteinGrams: 0, fiberGrams: 0 },
  ]);
});

test('only habits with a target count, the last target of each', () => {
  // Covers a repeated metric, a target of 0 and a metric that the guide does not use.
  const targets = [
    { metricType: 'step_count', targetValue: 7000 },
    { metricType: 'total_protein', targetValue: 60 },
    { metricType: 'total_protein', targetValue: 80 },
    { metricType: 'total_fiber', targetValue: 0 },
    { metricType: 'sleep_duration', targetValue: 7 },
  ] as const;
  // The result follows the guide's own order of metrics, so protein precedes steps although the
  // steps target was given first. A metric without a value counts as 0.
  expect(glp1GuideHabitsFromTargets(targets, { step_count: 100 })).toEqual([
    { metric: 'total_protein', goal: 80, actual: 0 },
    { metric: 'step_count', goal: 7000, actual: 100 },
  ]);
});

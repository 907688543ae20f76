/*
 * Turns what has just been logged, a meal, a dose or symptoms, into one short text, and into a
 * small record that goes with it. Both exported functions branch on `kind` and work from their
 * argument alone, without shared state. For a meal, `project` first works out how far the day is
 * from a nutrient target with this meal counted in, and the describing functions choose their
 * wording from that result. Amounts pass through `whole`, so the texts and the record hold no
 * fractions, negative values or NaN.
 */
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { formatNumber } from '@/lib/formatNumber';
import { capitalise } from '@/lib/stringUtils';

import { getSymptomPhrase } from './getSymptomPhrase';
import type { GLP1GuideHabit } from './glp1GuideHabits';
import type { DoseSuggestion, FoodSuggestion, GLP1LogGuideSuggestion } from './GLP1LogGuideSuggestion';

/** From here on a meal is praised for what it holds. */
const GOOD_PORTION_G = 10;
/** What one meal can bring. */
const ONE_MEAL_G = 40;
/**
 * The least remaining amount that gets a sentence, compared with >= after rounding: 5 g of fiber
 * is named, 4 g is not, and 499 steps are passed over.
 */
const WORTH_NAMING = { fiberGrams: 5, minutes: 5, steps: 500 };

/** A whole number, never less than nothing; no number counts as nothing. */
const whole = (value: number): number => (Number.isFinite(value) ? Math.max(0, Math.round(value)) : 0);

/**
 * A habit whose goal is 0 is treated like a missing one, so callers need only one check for "no
 * target".
 */
const findHabit = (habits: readonly GLP1GuideHabit[], metric: GLP1GuideHabit['metric']) =>
  habits.find((habit) => habit.metric === metric && habit.goal > 0);

type Nutrient = 'protein' | 'fiber';

/** How the day stands in a nutrient with the meal counted in. */
function project(suggestion: FoodSuggestion, nutrient: Nutrient) {
  // The metric name is built from the nutrient, so `Nutrient` may only hold words that have a
  // matching `total_` metric.
  const habit = findHabit(suggestion.habits, `total_${nutrient}`);
  if (!habit) return null;
  // While the foods are unknown the meal neither adds nor takes away anything: the day's value
  // stands as it is.
  const [logged, previous] = suggestion.macrosPending
    ? [0, 0]
    : nutrient === 'protein'
      ? [suggestion.loggedProteinGrams, suggestion.previousProteinGrams]
      : [suggestion.loggedFiberGrams, suggestion.previousFiberGrams];
  const goal = whole(habit.goal);
  // The earlier version of an edited meal comes off before the new one goes on: 80 g for the day,
  // 20 g before and 30 g now make 90 g, which leaves 10 g of a 100 g goal. Each `|| 0` keeps a
  // single NaN from turning the whole sum into 0.
  const reached = whole((habit.actual || 0) - (previous || 0) + (logged || 0));
  return { nutrient, goal, logged: whole(logged), remaining: Math.max(0, goal - reached) };
}
/**
 * Null, for a nutrient without a target, is excluded here, so callers have to deal with it before
 * they describe anything.
 */
type Projection = NonNullable<ReturnType<typeof project>>;

const dayOf = ({ isToday }: { isToday: boolean }) =>
  isToday ? { day: "today's", Day: "Today's" } : { day: "that day's", Day: "That day's" };

/**
 * Two questions choose the text: is anything left of the target, and did this meal hold a good
 * portion. `logged` is already rounded, so 9.5 g counts as 10 g and is praised.
 */
function describeNutrient(suggestion: FoodSuggestion, { nutrient, goal, logged, remaining }: Projection) {
  const { mealPeriod } = suggestion;
  const { day } = dayOf(suggestion);
  const isGoodPortion = logged >= GOOD_PORTION_G;
  if (!remaining)
    return isGoodPortion
      ? `Nice ${nutrient} at ${mealPeriod} — that covers ${day} ${goal}g target.`
      : `${capitalise(mealPeriod)} is logged, and ${day} ${goal}g ${nutrient} target is covered.`;
  if (!isGoodPortion)
    return `${capitalise(mealPeriod)} is logged, with about ${logged}g of ${nutrient}. You're still ~${remaining}g short of ${day} ${goal}g target.`;
  // No next meal can add to a day that is over.
  return remaining <= ONE_MEAL_G && suggestion.isToday
    ? `Nice ${nutrient} at ${mealPeriod} — aim for another ~${remaining}g at your next meal to hit ${day} ${goal}g target.`
    : `Nice ${nutrient} at ${mealPeriod} — ${logged}g. About ${remaining}g still to go toward ${day} ${goal}g target.`;
}

/**
 * Names one thing at most. Exercise comes first, and steps are looked at only when fewer than 5
 * minutes are left or there is no exercise target. Null means that nothing is worth a sentence.
 */
function describeMovement(suggestion: FoodSuggestion): string | null {
  const { day } = dayOf(suggestion);
  const exercise = findHabit(suggestion.habits, 'exercise_duration');
  // Exercise is kept in milliseconds. The division comes before the rounding, so 4.5 minutes left
  // become 5 and are named, while 4.48 become 4 and are not.
  const minutes = exercise ? whole((exercise.goal - Math.max(0, exercise.actual)) / MINUTE_MS) : 0;
  if (minutes >= WORTH_NAMING.minutes) return `About ${minutes} minutes of movement left on ${day} target.`;
  const walk = findHabit(suggestion.habits, 'step_count');
  // A day beyond its goal gives a negative difference, which `whole` turns into 0, so no steps are
  // named.
  const steps = walk ? whole(whole(walk.goal) - whole(walk.actual)) : 0;
  return steps >= WORTH_NAMING.steps ? `About ${formatNumber(steps)} steps left on ${day} target.` : null;
}

function describePendingMeal(suggestion: FoodSuggestion, protein: Projection | null): string {
  const { day, Day } = dayOf(suggestion);
  if (!protein)
    return "Meal saved. I'll line it up with your protein and fiber targets once the items are in.";
  return protein.remaining
    ? `Meal saved. About ${protein.remaining}g of protein still to go toward ${day} ${protein.goal}g target — worth a look once this meal's items are in.`
    : `Meal saved. ${Day} protein target is already covered.`;
}

/**
 * Protein leads. Fiber and movement are added only once the protein target is covered, so that a
 * text asks for one thing at a time.
 */
function describeMeal(suggestion: FoodSuggestion): string {
  const protein = project(suggestion, 'protein');
  // This has to come before the other texts, since they would present the unknown amounts as 0 g.
  if (suggestion.macrosPending) return describePendingMeal(suggestion, protein);
  const fiber = project(suggestion, 'fiber');
  const movement = describeMovement(suggestion);
  if (!protein) {
    // Without a protein target fiber takes over the lead, and movement is then left out.
    if (fiber) return describeNutrient(suggestion, fiber);
    return `Meal logged. ${movement ?? 'A protein-forward plate is the useful next check on a GLP-1 day.'}`;
  }
  const lead = describeNutrient(suggestion, protein);
  if (protein.remaining) return lead;
  if (fiber && fiber.remaining >= WORTH_NAMING.fiberGrams)
    return `${lead} Fiber is still about ${fiber.remaining}g short of ${dayOf(suggestion).day} target.`;
  return movement ? `${lead} ${movement}` : lead;
}

/**
 * The order of the checks decides what is said: held and not started come first, so everything
 * below them is about a dose that was taken. There a symptom goes before protein advice.
 */
function describeDose(suggestion: DoseSuggestion): string {
  const { habits, isToday, status, symptomLabels } = suggestion;
  const phrase = getSymptomPhrase(symptomLabels);
  const { Day } = dayOf(suggestion);
  if (status === 'held')
    return phrase
      ? `Dose held, as you logged it, and you noted ${phrase}. Your dose stays as you set it.`
      : `Dose held, as you logged it. ${Day} food targets are unchanged.`;
  if (status === 'not_started')
    return `Marked as not started${phrase ? `, and you noted ${phrase}` : ''}. ${Day} food targets are still here whenever you are.`;
  if (phrase)
    return `Dose logged, and you noted ${phrase}. If that keeps building, message your clinician — your dose stays as you set it.`;
  // For another day this is `false`, and the text falls through to the plain closing one, because
  // a next meal could not help that day.
  const protein = isToday && findHabit(habits, 'total_protein');
  const remaining = protein ? whole(whole(protein.goal) - whole(protein.actual)) : 0;
  return protein && remaining
    ? `Dose logged. Protein is about ${remaining}g short of today's ${whole(protein.goal)}g target — a solid next meal keeps the day on track.`
    : 'Dose logged. That keeps the day honest.';
}

/**
 * The phrase is null for an empty list and for answers such as "none". A label that cannot be
 * quoted still yields a phrase, so it never ends in the text for a quiet day.
 */
function describeSymptoms(labels: readonly string[]): string {
  const phrase = getSymptomPhrase(labels);
  return phrase
    ? `Logged ${phrase}. Noted — your dose stays as you set it. If this keeps building, message your clinician.`
    : 'Nothing notable logged. Glad this one is sitting quietly.';
}

/** What the assistant says about the log. */
export function buildGLP1LogGuideSuggestion(suggestion: GLP1LogGuideSuggestion): string {
  if (suggestion.kind === 'food') return describeMeal(suggestion);
  return suggestion.kind === 'dose' ? describeDose(suggestion) : describeSymptoms(suggestion.labels);
}

/**
 * Picks the three fields by name, so anything else on a habit stays behind. Units are unchanged:
 * exercise is still in milliseconds.
 */
const roundHabits = (habits: readonly GLP1GuideHabit[]) =>
  habits.map(({ metric, actual, goal }) => ({ metric, actual: whole(actual), goal: whole(goal) }));

/** What the assistant gets to know beside the text. The member's own words are not among it. */
export function glp1LogGuideScreenData(suggestion: GLP1LogGuideSuggestion): Record<string, unknown> {
  const { kind } = suggestion;
  const base = { programType: 'GLP1_PROGRAM', kind };
  // Labels can be free text, so only whether there was a symptom is passed on, judged by the same
  // function that words the sentence.
  if (kind === 'symptom') return { ...base, reportedSymptom: !!getSymptomPhrase(suggestion.labels) };
  const { isToday, habits } = suggestion;
  if (kind === 'dose') {
    const reportedSymptom = !!getSymptomPhrase(suggestion.symptomLabels);
    return { ...base, status: suggestion.status, isToday, reportedSymptom, habits: roundHabits(habits) };
  }
  const { mealPeriod, macrosPending, loggedProteinGrams, loggedFiberGrams } = suggestion;
  // `macrosPending` goes along because it tells unknown grams from a real 0. The habits are the
  // day's values as given, without this meal's projection.
  return {
    ...base,
    mealPeriod,
    isToday,
    macrosPending,
    loggedProteinGrams: whole(loggedProteinGrams),
    loggedFiberGrams: whole(loggedFiberGrams),
    habits: roundHabits(habits),
  };
}

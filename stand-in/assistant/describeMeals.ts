/*
 * Describes the meals of a day, or the one meal whose log the member has open. Meals come from the
 * facts with score and rise attached, while the nutrient texts are made from the raw logs, so both
 * are looked up and matched by id. What is not known yet, be it nutrients, score or rise, is said
 * openly and not shown as zero.
 */
import { HOUR_MS } from '../sample/calendar';
import { describeHigh, describeLow } from '../sample/describeLow';
import { listNutrients } from '../sample/listNutrients';
import type { Piece, Question } from './Question';
import { count, dayIn } from './texts';
import { nutritionOf } from './tools';

/** So long a meal shows in the glucose. */
const REACH_MS = 2 * HOUR_MS;

export function describeMeals({ text, facts }: Question): Piece[] {
  const { date, name } = dayIn(text, facts);
  const meals = facts.mealsOf(date);
  if (!meals.length)
    return [
      nutritionOf(facts, date),
      `You have logged no meal for ${name.toLowerCase()}. Tell me what you ate, and I will log it.`,
    ];
  const logs = facts.logs().filter(({ pubId }) => meals.some(({ id }) => id === pubId));
  const nutrients = listNutrients(['calories', 'protein', 'fiber'], logs);
  // The best score comes first, and of equal scores the meal that was listed first. The filter
  // makes a new array, so sorting leaves `meals` in its order.
  const [best] = meals
    .filter(({ glucoseScore }) => glucoseScore)
    .sort((one, other) => (other.glucoseScore ?? 0) - (one.glucoseScore ?? 0));
  // A score can still come if a meal is less than two hours old and the sensor has sent readings
  // since. For a meal three hours ago the text says that none has a score.
  const isScoreToCome = meals.some(
    ({ timestamp }) =>
      timestamp > facts.now - REACH_MS && facts.glucoseBetween(timestamp, facts.now + 1).length > 0,
  );
  return [
    nutritionOf(facts, date),
    `${name} you logged **${count(meals.length, 'meal')}**${nutrients ? ` with ${nutrients}` : '. Not all that they hold is known'}.\n\n`,
    best
      ? `*${best.name}* got the best score: **${best.glucoseScore}** of 10.`
      : isScoreToCome
        ? 'A score comes two hours after each meal.'
        : 'None of them has a score: that takes sensor readings for two hours after a meal.',
  ];
}

export function describeThisMeal({ facts, logId }: Question): Piece[] {
  const log = facts.logs().find(({ pubId }) => pubId === logId);
  // The way through the day's meals adds score and rise to the log. It also rules out logs that
  // are no meals or lie in the future.
  const meal = log && facts.mealsOf(facts.dayOf(log.timestamp)).find(({ id }) => id === logId);
  if (!meal) return ['I cannot find that meal any more.'];
  const nutrients = listNutrients(['carbs', 'fiber', 'protein'], [log]);
  const had = nutrients ? `*${meal.name}* had ${nutrients}. ` : `What *${meal.name}* held is not known. `;
  // Compared with undefined, because a rise of 0 is known and deserves an answer.
  if (meal.rise === undefined) return [`${had}Its effect on your glucose is not known yet.`];
  // For a meal at 12:00 this spans 11:00 to 14:00, or up to now if that is earlier.
  const around = facts.glucoseBetween(log.timestamp - HOUR_MS, log.timestamp + REACH_MS);
  return [
    `${had}Your glucose rose by **${meal.rise} mg/dL**.\n\n`,
    // Whoever was low needed the rise.
    describeLow(around, facts.zone) ??
      describeHigh(around) ??
      (meal.rise < 30
        ? 'That is a gentle rise.'
        : 'To soften the rise next time, eat the protein first, or walk for ten minutes afterwards.'),
  ];
}

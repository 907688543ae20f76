import { foodItemDetails } from '@/components/food/foodItemDetails';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { mapBackendFoodItemToUIFoodItem } from '@/data/foodItems/mapBackendFoodItemToUIFoodItem';
import { mapNutritionixInstantSearchResultsToFoodItemResults } from '@/data/foodItems/nutritionixFoods';
import { mapUserFoodItemToFoodItemResult, mapUserRecipeToFoodItemResult } from '@/data/foodItems/userFoods';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { createMeal } from '@/data/logs/createMeal';
import { getFoodItemsForLogs } from '@/data/logs/hooks/getFoodItemsForLogs';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { nutritionixClient } from '@/lib/food-database/nutritionixClient';
import { updateNutritionixUserId } from '@/lib/food-database/remoteUserId';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';
import { createRandom } from '@test/openPhone';
import { withStandIn } from '@test/withStandIn';

import { getConvertedFoodItemResult } from './_details/getConvertedFoodItemResult';

/**
 * With SEED=12 and RUNS=3 the test covers seeds 12, 13 and 14; with RUNS=1 it repeats just the one
 * seed that a failure has named.
 */
const RUNS = Number(process.env.RUNS ?? 20);
const FIRST_SEED = Number(process.env.SEED ?? 1);
/**
 * The offset is part of the text, so the moment does not depend on the machine's time zone: 20:40
 * at -04:00 is 00:40 UTC on the next day.
 */
const now = Date.parse('2026-05-20T20:40:00-04:00');
const standIn = withStandIn({ now: () => now });
const state = useLoggingWithMacrosState.getState;
const LIST = 'logFoodItems';
/** Ann's lunch and dinner. */
const PAST_MEALS = ['2026-05-20-4', '2026-05-20-7'];

beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));
beforeAll(() => updateNutritionixUserId(7));

const search = async (query: string) =>
  mapNutritionixInstantSearchResultsToFoodItemResults(await nutritionixClient.getInstantSearchResults(query));
const foodsOf = async (meals: readonly string[]) =>
  [...(await getFoodItemsForLogs(meals)).values()]
    .flat()
    .map((backendFoodItem) => mapBackendFoodItemToUIFoodItem({ backendFoodItem, isForDifferentLog: true }));

/** As the review shows them. */
const textsOf = (items: readonly FoodItemResult[]) =>
  items.map((item) => `${item.name}: ${foodItemDetails(item)}`);

async function run(seed: number) {
  const random = createRandom(seed);
  // An empty list yields undefined in spite of the type, so callers must pick from lists that hold
  // something.
  const pick = <T,>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
  const inAnotherServing = <Item extends FoodItemResult>(item: Item): Item => {
    const converted = getConvertedFoodItemResult({
      sourceItem: item,
      selectedServingUnit: pick([item.serving.unit, ...item.servingUnits.map(({ unitName }) => unitName)]),
      selectedServingQuantity: pick([1 / 3, 0.5, 2, 100]),
    });
    // A serving that cannot be converted leaves the item as it was, so the step still adds or
    // edits a valid food.
    return converted.conversionError ? item : converted;
  };
  const add = (item: FoodItemResult) => state().addFoodItem(LIST, item, 'test');
  // Each step is a function, so its picks read the state at the moment it runs and not when the
  // list is built.
  const steps = [
    async () => add(pick(await search(pick(['egg', 'rice', 'yogurt', 'bread', 'soup'])))),
    async () => add(inAnotherServing(pick(await foodsOf(PAST_MEALS)))),
    () => add(inAnotherServing(mapUserFoodItemToFoodItemResult(pick(state().usersCustomFoodItems)))),
    () => add(inAnotherServing(mapUserRecipeToFoodItemResult(pick(state().usersRecipes)))),
    async () => state().duplicateFoodItem(LIST, pick(state().logFoodItems).id),
    async () => state().editFoodItem(LIST, inAnotherServing(pick(state().logFoodItems))),
    async () => state().removeFoodItem(LIST, pick(state().logFoodItems).id),
  ];
  // Each seed gets its own timestamp, one millisecond apart, by which the saved meal is found
  // again below.
  state().startNewLog(now - seed);
  // The first four steps add a food; the last three need one to work on, so an empty meal, at the
  // start or after a removal, draws from the first four only.
  for (let step = 0; step < 8; step++) await pick(state().logFoodItems.length ? steps : steps.slice(0, 4))();

  const { derived, logFoodItems } = state();
  // Taken before saving, so that it holds what was shown whatever createLog does to the state.
  const shown = [...textsOf(logFoodItems), derived.logMacros];
  await state().createLog('ann', { mutateAsync: createMeal });
  const meals = Object.values(standIn().world.written.diaries).flatMap(({ logs }) => Object.values(logs));
  const { pubId = '' } = meals.find(({ timestamp }) => timestamp === now - seed) ?? {};
  const stored = await foodsOf([pubId]);
  return { shown, stored: [...textsOf(stored), getTotalMacros(stored.map(({ macros }) => macros))] };
}

test('the backend stores each meal as the review has shown it', async () => {
  // Two of the steps pick from these lists, which must be filled before the first run.
  await Promise.all([state().loadUserFoodItems(), state().loadUserRecipes()]);
  for (let seed = FIRST_SEED; seed < FIRST_SEED + RUNS; seed++) {
    const { shown, stored } = await run(seed);
    // The seed stands on both sides so that a failure prints it beside the differing meal.
    expect({ seed, meal: stored }).toEqual({ seed, meal: shown });
  }
}, 600_000);

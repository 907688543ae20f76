/*
 * Checks the conversions between stored foods, hits of the food database and the inputs that meals
 * are saved with, along with barcode comparison and search ranking. The tests call the mapping
 * functions directly on small literal objects and need no backend. They share two bases, `food`
 * for a stored food and `item` for a food in a meal, and each test overrides just the fields that
 * it is about. A changed default in either base therefore shifts the numbers that several tests
 * expect.
 */
import { FoodItemSourceType, NutrientsProvider } from '@/data/gql/enums';
import { logger } from '@/lib/instrumentation/logger';
import { sampleUserFood } from '@test/sampleUserFood';

import { convertToUPCABarcode } from './convertToUPCABarcode';
import type { FoodItemResult } from './FoodItemResult';
import { getRankedSearchResultsBasedOnQuery } from './getRankedSearchResultsBasedOnQuery';
import {
  getFoodLogInputsForCreate,
  getFoodLogInputsForUpdate,
  mapLogFoodItemToUserFoodItem,
} from './mealInputs';
import {
  mapNutritionixFoodItemToFoodItemResult,
  mapNutritionixGraphQLResultsToFoodItemResults,
  mapNutritionixInstantSearchResultsToFoodItemResults,
} from './nutritionixFoods';
import {
  convertUserRecipeToUserRecipeWithMacros,
  mapUserFoodItemToFoodItemResult,
  mapUserRecipeToFoodItemResult,
  type UserFoodItem,
} from './userFoods';

/**
 * One portion of 100 g with 500 calories, unless a test says otherwise. The expected weights and
 * calories below follow from these defaults.
 */
const food = (fields: Partial<UserFoodItem>) =>
  sampleUserFood({ macros: { calories: 500 }, quantity: 1, unit: 'portion', massGrams: 100, ...fields });

test('offers a recipe by the serving', () => {
  // Four foods of 500 calories make 2000, which 4 servings share: 500 each. The 800 g of the
  // recipe give 200 g a serving in the same way.
  const userFoodItems = [1, 2, 3, 4].map(() => food({}));
  const recipe = {
    recipeId: 'pie',
    displayName: 'Pie',
    quantity: 4,
    massGrams: 800,
    metadata: null,
    userFoodItems,
  };
  const offered = mapUserRecipeToFoodItemResult(convertUserRecipeToUserRecipeWithMacros(recipe));
  expect(offered.serving).toEqual({ quantity: 1, unit: 'serving', massGrams: 200 });
  expect(offered.macros.calories).toBe(500);
  const withSalt = [...userFoodItems, food({ massGrams: null })];
  // A missing weight of the recipe and a missing weight of a single ingredient must end alike:
  // mass 0, and the serving as the one unit on offer, since grams could not be converted.
  for (const changes of [{ massGrams: null }, { userFoodItems: withSalt }]) {
    const unweighed = convertUserRecipeToUserRecipeWithMacros({ ...recipe, ...changes });
    expect(mapUserRecipeToFoodItemResult(unweighed)).toMatchObject({
      serving: { massGrams: 0 },
      servingUnits: [{ unitName: 'serving', value: 1 }],
    });
  }
});

test('weighs a corrected food by its present portion, in the item and in what is stored with it', () => {
  const slice = { unitName: 'slice', value: 25 };
  // The stored portion of 50 g is out of date, as the food itself now says 100 g for 1 portion.
  // Only the unit that the food is measured in gets corrected; the slice keeps its 25 g.
  const servingUnits = [{ unitName: 'portion', value: 50 }, slice];
  const item = mapUserFoodItemToFoodItemResult(food({ metadata: { servingUnits, servingSizes: [] } }));
  const corrected = [{ unitName: 'portion', value: 100 }, slice];
  // The corrected units have to appear in both places, because the metadata is stored again with
  // the item and would otherwise bring the old weight back.
  expect(item).toMatchObject({
    servingUnits: corrected,
    servingSizes: [],
    metadata: { servingUnits: corrected },
  });
  // Without a mass there is nothing to correct by, so the stored 50 g stay.
  const unweighed = food({ massGrams: null, metadata: { isOpenFood: true, servingUnits } });
  expect(mapUserFoodItemToFoodItemResult(unweighed)).toMatchObject({ isOpenFood: true, servingUnits });
});

test('drops metadata of an unknown form and says so without its content', () => {
  const warn = jest.spyOn(logger, 'warn').mockImplementation();
  expect(mapUserFoodItemToFoodItemResult(food({ metadata: { remark: 'secret' } })).metadata).toBeUndefined();
  // The warning may name the key `remark` but not its value: the lookahead fails the match if
  // `secret` follows anywhere later in the logged text.
  expect(JSON.stringify(warn.mock.calls)).toMatch(/remark(?!.*secret)/);
  // Gives the real logger back, so that later tests do not run with a silenced one.
  warn.mockRestore();
});

test('reads hits of the food database', () => {
  // The grey apple picture stands for no picture at all, so the hit is expected to come without an
  // icon.
  const photo = { thumb: 'https://images.test/nix-apple-grey.png' };
  const apple = { food_name: 'apple pie', serving_qty: 1, serving_unit: 'slice', photo };
  const bar = { food_name: 'bar', brand_name: null, brand_name_item_name: 'Hill Farm Bar', nix_item_id: '7' };
  // The second hit takes serving and photo from the first, while the fields of `bar` replace its
  // name and add the brand fields and the id.
  const hits = [apple, { ...apple, ...bar, nf_calories: 90 }];
  const [common, branded] = mapNutritionixInstantSearchResultsToFoodItemResults(hits);
  // A common food has no item id, so its raw name serves as `providerId` and must keep its
  // spelling; only the shown name is capitalised.
  expect(common).toMatchObject({ name: 'Apple Pie', providerId: 'apple pie', isCommonFood: true });
  expect(common?.iconUrl).toBeUndefined();
  expect(branded).toMatchObject({ name: 'Hill Farm Bar', providerId: '7', macros: { calories: 90 } });

  // An amount of 0 and an empty unit are unusable and become 1 serving. The mass is rounded to two
  // decimals, 12.3456 to 12.35.
  const found = { id: '1', name: 'Soup', servingAmount: 0, servingUnit: '', servingMassGrams: 12.3456 };
  const [soup] = mapNutritionixGraphQLResultsToFoodItemResults([
    { ...found, macros: { fat: null, carbs: 3 } },
  ]);
  expect(soup).toMatchObject({
    serving: { quantity: 1, unit: 'serving', massGrams: 12.35 },
    macros: { carbs: 3 },
  });
  // An unknown amount must stay unknown and not turn into 0.
  expect(soup?.macros.fat).toBeUndefined();
});

/**
 * The uneven macros matter to the rounding test below: one that rounds up, one that rounds down to
 * nothing and one that is null.
 */
const item: FoodItemResult = {
  provider: NutrientsProvider.OpenAi,
  providerId: '1',
  name: 'Eggs',
  macros: { protein: 12.5, fiber: 0.4, fat: null },
  serving: { quantity: 2, unit: 'egg', massGrams: 100 },
  servingSizes: [],
  servingUnits: [],
  isOpenFood: false,
  hasChildItems: false,
};

test('sends metadata to every provider that it may belong to', () => {
  const ofDatabase = { servingUnits: [], servingSizes: [] };
  // Gives a pair: whether Passio metadata was sent, then whether Nutritionix metadata was.
  const sent = (fields: Partial<FoodItemResult>) => {
    const meal = { foodItems: [{ ...item, ...fields }], logTimestamp: 5 };
    const [first] = getFoodLogInputsForCreate(meal).items;
    return [!!first?.passioMetadata, !!first?.nutritionixMetadata];
  };
  expect(sent({})).toEqual([false, false]);
  expect(sent({ metadata: ofDatabase })).toEqual([false, true]);
  // `groupId` marks the metadata as Passio's, and that mark wins over the serving lists that would
  // otherwise point to the food database.
  expect(sent({ metadata: { groupId: 1, ...ofDatabase } })).toEqual([true, false]);
  // Here form and provider disagree, so the metadata goes to both.
  expect(sent({ metadata: ofDatabase, provider: NutrientsProvider.Passio })).toEqual([true, true]);
  // Empty metadata has neither form; the nutrition label as the source is what sends it to the
  // second field.
  expect(sent({ metadata: {}, source: FoodItemSourceType.NutritionLabel })).toEqual([false, true]);
});

// Both items have an `id`, which is given on the phone. Only the `publicId` shows that the backend
// knows the item, so the new one must be sent without a `foodItemId`.
test('tells the items that a meal has from new ones', () => {
  const foodItems = [
    { ...item, id: 'eggs', publicId: 'eggs' },
    { ...item, id: 'new' },
  ];
  const { items } = getFoodLogInputsForUpdate({ logId: 'meal', foodItems, logTimestamp: 5 });
  expect(items.map(({ foodItemId }) => foodItemId)).toEqual(['eggs', undefined]);
});

// 12.5 rounds up to 13, 0.4 down to 0, and the null of fat becomes 0 as well.
test('stores the ingredients of a recipe with whole amounts', () =>
  expect(mapLogFoodItemToUserFoodItem(item).macros).toEqual({ protein: 13, fiber: 0, fat: 0 }));

// Only 13 digits with a leading 0 lose that digit. A code of 13 digits that starts with 1 and one
// of 14 digits that starts with 0 stay as they are.
test('compares barcodes in one form', () =>
  expect(['0123456789012', '1234567890123', '01234567890123'].map(convertToUPCABarcode)).toEqual([
    '123456789012',
    '1234567890123',
    '01234567890123',
  ]));

// In the second row "Rice" equals one of the words and gets 1002 points, "Chicken rice bowl" gets
// 2 + 1 and "Fried rice" 1. An empty query leaves the order alone.
test.each([
  ['egg', ['Scrambled egg', 'Eggs', 'Egg', 'Eggnog'], ['Egg', 'Eggs', 'Eggnog', 'Scrambled egg']],
  ['chicken, rice', ['Rice', 'Fried rice', 'Chicken rice bowl'], ['Rice', 'Chicken rice bowl', 'Fried rice']],
  ['', ['b', 'a'], ['b', 'a']],
])('puts the foods of the member that are called most like "%s" first', (query, names, ranked) => {
  const items = names.map((name) => ({ name }));
  expect(getRankedSearchResultsBasedOnQuery(query, items).map(({ name }) => name)).toEqual(ranked);
});

test('completes a food and keeps the serving that the member has seen, if it has a weight', () => {
  const bar = {
    food_name: 'protein bar',
    brand_name: 'Hill Farm',
    serving_qty: 1,
    serving_weight_grams: 28.349,
  };
  const seen = { quantity: 1, unit: 'bar', massGrams: 45 };
  const complete = (serving?: FoodItemResult['serving']) =>
    mapNutritionixFoodItemToFoodItemResult(bar, false, '12', serving);
  // The serving that was seen has a weight, 45 g, so it replaces the 28.349 g of the database.
  expect(complete(seen)).toMatchObject({ name: 'protein bar (Hill Farm)', barcode: '12', serving: seen });
  // Without a weight the seen serving is given up, its quantity of 2 included. The database names
  // no unit for this food, so it falls back to `serving`.
  expect(complete({ quantity: 2, unit: 'bar' }).serving).toEqual({
    quantity: 1,
    unit: 'serving',
    massGrams: 28.35,
  });
  // Small words such as "and" stay in lower case when a common name is capitalised.
  const rice = { food_name: 'grilled chicken and rice', serving_qty: 1 };
  expect(mapNutritionixFoodItemToFoodItemResult(rice, true).name).toBe('Grilled Chicken and Rice');
});

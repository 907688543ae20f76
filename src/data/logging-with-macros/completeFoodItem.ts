import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { mapNutritionixFoodItemToFoodItemResult } from '@/data/foodItems/nutritionixFoods';
import { NutrientsProvider } from '@/data/gql/enums';
import { nutritionixClient } from '@/lib/food-database/nutritionixClient';
import { chooseNutritionixFoodForName } from '@/lib/food-database/rankFoodItems';

/** The food database's search tells little more than names. The rest is asked for when the food is wanted. */
export const isPartialItem = ({ isPartialResult, provider }: FoodItemResult): boolean =>
  !!isPartialResult && provider === NutrientsProvider.Nutritionix;

async function findFood({ isCommonFood, name, providerId }: FoodItemResult) {
  const { foods = [] } = isCommonFood
    ? await nutritionixClient.getFoodDetailsForNaturalInput(name)
    : await nutritionixClient.getItemByNixItemId(providerId);
  const food = chooseNutritionixFoodForName(foods, name);
  if (!food) throw new Error('No matching food item found');
  return food;
}

/** The item with all that the food database knows of it, in the serving that it had. */
export async function completeFoodItem<Item extends FoodItemResult>(item: Item): Promise<Item> {
  const food = await findFood(item);
  const { barcode, id, isCommonFood = false, serving, source } = item;
  const complete = mapNutritionixFoodItemToFoodItemResult(food, isCommonFood, barcode, serving);
  // Left partial, it would be asked for again, and lose what the member has changed meanwhile.
  return { ...item, ...complete, id, source, isPartialResult: false };
}

/** The food as the database serves it. */
export const getCompleteFood = async (item: FoodItemResult): Promise<FoodItemResult> =>
  mapNutritionixFoodItemToFoodItemResult(await findFood(item), false);

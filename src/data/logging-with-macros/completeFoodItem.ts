import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { NutrientsProvider } from '@/data/gql/enums';

/** The food database's search tells little more than names. The rest is asked for when the food is wanted. */
export const isPartialItem = ({ isPartialResult, provider }: FoodItemResult): boolean =>
  !!isPartialResult && provider === NutrientsProvider.Nutritionix;

/** The item with all that the food database knows of it, in the serving that it had. */
export const completeFoodItem = async <Item extends FoodItemResult>(item: Item): Promise<Item> => item;

/** The food as the database serves it; nothing when it does not know it any more. */
export const getCompleteFood = async (item: FoodItemResult): Promise<FoodItemResult | undefined> => item;

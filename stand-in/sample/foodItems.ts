/*
 * Turns a dish into the food items of a logged meal by scaling the per-serving values in FOODS.
 * foodItemsOf looks up each food of the dish and hands it to foodItem with its number of servings.
 */
import type { BackendFoodItem } from '../types';
import type { Dish } from './dishes';
import { type Food, FOODS } from './foods';

const SOURCES = {
  database: { provider: 'NUTRITIONIX', sourceType: 'TEXT_SEARCH' },
  AI: { provider: 'OPEN_AI', sourceType: 'AI_DESCRIBE' },
  recipe: { provider: 'USER_RECIPES', sourceType: 'MY_FOODS' },
} as const;

/** Some servings of a food as an item of the meal `logId`. */
export function foodItem(logId: string, name: string, food: Food, servings: number): BackendFoodItem {
  const { from, isHighlyProcessed, unit, quantity, massGrams, macros } = food;
  const id = name.toLowerCase().replaceAll(' ', '-');
  const amounts: Record<string, number> = {};
  // Rounds to a tenth after scaling, so rounding errors are not multiplied by the servings.
  for (const [key, amount] of Object.entries(macros)) amounts[key] = Math.round(amount * servings * 10) / 10;
  // Added sugar is taken as 80% of the sugar in highly processed food: 65 g in one Cola gives 52.
  amounts.sugarAdded = isHighlyProcessed ? Math.round(macros.sugar * servings * 8) / 10 : 0;
  return {
    ...SOURCES[from],
    foodItemId: `${logId}-${id}`,
    logId,
    name,
    displayName: name,
    providerId: id,
    quantity: quantity * servings,
    unit,
    massGrams: Math.round(massGrams * servings),
    macros: amounts,
    metadata:
      from === 'database'
        ? {
            servingUnits: [{ unitName: unit, value: massGrams / quantity }],
            servingSizes: [{ unitName: unit, quantity }],
          }
        : null,
    barcode: null,
    ingredients: null,
  };
}

export const foodItemsOf = (dish: Dish, logId: string) =>
  dish.foods.map(([name, servings]) => foodItem(logId, name, FOODS[name], servings));

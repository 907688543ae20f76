/*
 * Provides the foods and recipes that a member has saved. One fixed set is written out in short
 * form through `food` and `recipe`, and `sampleOwnFoods` copies it for each member who has sensor
 * days, putting in the member's id.
 */
import type { UserFoodItem, UserRecipe } from '../types';
import type { SampleMember } from './members';

/** What a member has saved to log again. */
export interface OwnFoods {
  items: UserFoodItem[];
  /** A changed recipe is a new one, and the old one is no longer active. */
  recipes: UserRecipe[];
}

/**
 * The order matters, as the rows below are bare numbers and a swapped pair would still compile.
 */
type Amounts = [calories: number, protein: number, fat: number, carbs: number, sugar: number, fiber: number];

/**
 * A fixed moment, so that the records do not depend on when the program runs.
 */
const SINCE = Date.parse('2026-01-05T12:00:00Z');

/**
 * The amounts hold for the whole of `massGrams`. `more` is spread last and can replace the
 * quantity and unit, while the mass stays: the granola is 0.5 cup and still 60 g. The id follows
 * from the name, "own-grandma-s-granola", so the carrots of both recipes share one id despite
 * their different masses.
 */
function food(name: string, massGrams: number, amounts: Amounts, more: Partial<UserFoodItem> = {}) {
  const [calories, protein, fat, carbs, sugar, fiber] = amounts;
  return {
    userId: '',
    userFoodItemId: `own-${name.toLowerCase().replaceAll(/[^a-z]+/g, '-')}`,
    name,
    displayName: name,
    macros: { calories, protein, fat, carbs, sugar, fiber },
    metadata: null,
    sourceProvider: 'USER_FOOD_ITEMS',
    sourceProviderId: null,
    quantity: massGrams,
    unit: 'g',
    massGrams,
    ingredients: null,
    barcode: null,
    createdAt: SINCE,
    updatedAt: SINCE,
    ...more,
  } satisfies UserFoodItem;
}

const recipe = (recipeId: string, displayName: string, quantity: number, userFoodItems: UserFoodItem[]) => ({
  recipeId,
  displayName,
  quantity,
  massGrams: userFoodItems.reduce((sum, { massGrams }) => sum + (massGrams ?? 0), 0),
  metadata: null,
  userFoodItems,
});

/** The recipes are those that stand in Ann's meals. */
const ANNS: OwnFoods = {
  items: [
    food("Grandma's granola", 60, [270, 6.5, 9, 41, 12, 5], {
      quantity: 0.5,
      unit: 'cup',
      barcode: '805509998595',
    }),
    food('Morning smoothie', 350, [245, 9, 4.5, 44, 29, 6], { quantity: 1, unit: 'glass' }),
  ],
  recipes: [
    recipe('roasted-vegetables', 'Roasted vegetables', 4, [
      food('Carrots', 300, [123, 2.8, 0.7, 28.7, 14.2, 8.4]),
      food('Zucchini', 250, [43, 3, 0.8, 7.8, 6.3, 2.5]),
      food('Red onion', 140, [56, 1.5, 0.1, 13, 5.9, 2.4]),
      food('Olive oil', 30, [265, 0, 30, 0, 0, 0]),
    ]),
    recipe('lentil-stew', 'Lentil stew', 4, [
      food('Lentils, dry', 300, [1056, 74, 3.2, 190, 6.1, 32]),
      food('Canned tomatoes', 400, [128, 6.4, 1, 28, 16, 8]),
      food('Carrots', 200, [82, 1.9, 0.5, 19.1, 9.5, 5.6]),
      food('Olive oil', 25, [221, 0, 25, 0, 0, 0]),
    ]),
  ],
};

/** A new member has none yet. */
export function sampleOwnFoods({ daysWithSensor, id: userId }: SampleMember): OwnFoods {
  if (!daysWithSensor) return { items: [], recipes: [] };
  // Copies the item, so that the shared set keeps no member's id. The copy is shallow: `macros` is
  // still the same object for all members and must not be changed in place.
  const owned = (item: UserFoodItem) => ({ ...item, userId });
  return {
    items: ANNS.items.map(owned),
    recipes: ANNS.recipes.map((one) => ({ ...one, userFoodItems: one.userFoodItems.map(owned) })),
  };
}

/** Grams in one serving; calories in kcal, sodium in mg. */
export interface Nutrients {
  calories: number;
  protein: number;
  fat: number;
  carbs: number;
  sugar: number;
  fiber: number;
  /**
   * The three kinds of fat need not add up to `fat`: almonds have 13.5 g here against 14.2 g in
   * total.
   */
  saturatedFat: number;
  monounsaturatedFat: number;
  polyunsaturatedFat: number;
  sodium: number;
}

/**
 * One serving of a food. `quantity`, `unit` and `massGrams` describe the same amount: half an
 * avocado is 0.5 fruit and 100 g. foodItem divides the mass by the quantity, so the quantity must
 * not be 0.
 */
export interface Food {
  quantity: number;
  unit: string;
  massGrams: number;
  macros: Nutrients;
  /** Where the member found it. */
  from: 'database' | 'AI' | 'recipe';
  /**
   * Decides in foodItem whether part of the sugar is reported as added. Left out, it counts as
   * false.
   */
  isHighlyProcessed?: boolean;
  hasSeedOils?: boolean;
}

/**
 * The order within the tuple carries the meaning. Two swapped numbers still pass the type check,
 * so compare a new row with these labels.
 */
type Energy = [calories: number, protein: number, fat: number, carbs: number, sugar: number, fiber: number];
type Fats = [saturated: number, monounsaturated: number, polyunsaturated: number];

/**
 * Builds an entry of FOODS from compact rows, with energy and fats in separate tuples so that the
 * table stays readable.
 */
function food(
  quantity: number,
  unit: string,
  massGrams: number,
  [calories, protein, fat, carbs, sugar, fiber]: Energy,
  [saturatedFat, monounsaturatedFat, polyunsaturatedFat]: Fats,
  sodium: number,
  more: Partial<Food> = {},
): Food {
  const fats = { saturatedFat, monounsaturatedFat, polyunsaturatedFat };
  // Everything ends up in one flat object, because foodItem scales the entries in a single loop.
  const macros = { calories, protein, fat, carbs, sugar, fiber, ...fats, sodium };
  // `more` is spread last so that it can replace the default source, as `{ from: 'AI' }` does for
  // the green salad.
  return { quantity, unit, massGrams, macros, from: 'database', ...more };
}

const PROCESSED = { isHighlyProcessed: true };
/**
 * Stands for both flags at once, whatever the cooking: the cinnamon roll and the pizza use it too.
 */
const FRIED = { isHighlyProcessed: true, hasSeedOils: true };

/**
 * Amounts are for one serving as given by the first three arguments, so 'Whole wheat toast' holds
 * the values of two slices. The keys serve as display names as well, and foodItem derives its ids
 * from them, so renaming a food changes the ids of its items. `satisfies` checks the entries yet
 * keeps the exact keys for FoodName.
 */
export const FOODS = {
  Almonds: food(1, 'oz', 28, [164, 6, 14.2, 6.1, 1.2, 3.5], [1.1, 8.9, 3.5], 0),
  Apple: food(1, 'medium', 182, [95, 0.5, 0.3, 25.1, 18.9, 4.4], [0.1, 0, 0.1], 2),
  Avocado: food(0.5, 'fruit', 100, [160, 2, 14.7, 8.5, 0.7, 6.7], [2.1, 9.8, 1.8], 7),
  Banana: food(1, 'medium', 118, [105, 1.3, 0.4, 27, 14.4, 3.1], [0.1, 0, 0.1], 1),
  'Black coffee': food(1, 'cup', 237, [2, 0.3, 0, 0, 0, 0], [0, 0, 0], 5),
  Blueberries: food(1, 'cup', 148, [84, 1.1, 0.5, 21.5, 14.7, 3.6], [0, 0.1, 0.2], 1),
  'Brown rice': food(1, 'cup', 195, [216, 5, 1.8, 44.8, 0.7, 3.5], [0.4, 0.6, 0.6], 10),
  'Cheddar cheese': food(1, 'slice', 28, [113, 7, 9.3, 0.4, 0.1, 0], [5.3, 2.6, 0.3], 174),
  'Chicken breast': food(4, 'oz', 113, [187, 35, 4, 0, 0, 0], [1.1, 1.4, 0.9], 84),
  'Chicken noodle soup': food(1, 'bowl', 350, [174, 11, 5.4, 20, 2.4, 1.9], [1.4, 2.1, 1.2], 960, {
    from: 'AI',
  }),
  'Cinnamon roll': food(1, 'large', 180, [630, 9, 23, 98, 56, 2.6], [9, 9, 4], 710, FRIED),
  Cola: food(20, 'fl oz', 620, [240, 0, 0, 65, 65, 0], [0, 0, 0], 75, PROCESSED),
  'Dark chocolate': food(2, 'squares', 20, [120, 1.6, 8.5, 9.2, 4.8, 2.2], [4.9, 2.6, 0.3], 4),
  'French fries': food(1, 'medium', 117, [365, 4, 17.2, 48, 0.3, 4.4], [2.7, 7.2, 5.8], 246, FRIED),
  Granola: food(0.75, 'cup', 80, [360, 9, 12, 56, 21, 6], [2, 5, 4], 20, { hasSeedOils: true }),
  'Greek yogurt': food(1, 'cup', 200, [146, 20, 3.8, 7.8, 7.1, 0], [2.5, 0.9, 0.1], 68),
  'Green salad': food(1, 'bowl', 200, [120, 3, 9, 8.5, 3.6, 3.4], [1.3, 6.3, 1], 180, { from: 'AI' }),
  Hamburger: food(1, 'sandwich', 215, [540, 30, 28, 40, 8, 2.2], [10.5, 11, 3], 790, FRIED),
  Hummus: food(0.25, 'cup', 62, [146, 4.7, 10.6, 9.3, 0.4, 3.4], [1.6, 3.2, 4.9], 262),
  'Lentil stew': food(1, 'serving', 320, [310, 17, 8, 44, 6, 14], [1.2, 5, 1.2], 520, { from: 'recipe' }),
  Oatmeal: food(1, 'cup', 234, [158, 5.9, 3.2, 27.4, 1.1, 4], [0.7, 1, 1.2], 115),
  'Orange juice': food(8, 'fl oz', 248, [112, 1.7, 0.5, 25.8, 20.8, 0.5], [0.1, 0.1, 0.1], 2),
  'Peanut butter': food(1, 'tbsp', 16, [96, 3.6, 8.2, 3.6, 1.7, 0.8], [1.7, 4.2, 2], 68),
  'Pepperoni pizza': food(2, 'slices', 222, [596, 25, 24, 68, 7.2, 4.6], [10.6, 8, 4], 1370, FRIED),
  'Protein shake': food(1, 'bottle', 330, [160, 30, 3, 5, 1, 1], [0.5, 1.5, 0.5], 230, PROCESSED),
  'Roasted vegetables': food(1, 'cup', 180, [130, 3, 7, 15, 7, 4.6], [1, 5, 0.8], 240, { from: 'recipe' }),
  'Salmon fillet': food(5, 'oz', 142, [292, 31, 17.5, 0, 0, 0], [3.4, 5.9, 5.5], 86),
  'Scrambled eggs': food(2, 'large', 122, [182, 12.2, 13.4, 2, 1.7, 0], [4.1, 5.4, 2.5], 177),
  'Spaghetti Bolognese': food(1, 'plate', 400, [570, 27, 19, 72, 9, 6], [6.5, 8.5, 1.8], 790, {
    from: 'recipe',
  }),
  'Sweet potato': food(1, 'medium', 151, [136, 3, 0.2, 31.2, 9.8, 5], [0, 0, 0.1], 54),
  Tofu: food(4, 'oz', 113, [163, 19.5, 9.8, 3.1, 0.7, 2.6], [1.4, 2.2, 5.5], 16),
  'Turkey sandwich': food(1, 'sandwich', 210, [390, 25, 13, 43, 6, 4], [3.5, 4.5, 3.5], 930, { from: 'AI' }),
  'White rice': food(1, 'cup', 158, [205, 4.3, 0.4, 44.5, 0.1, 0.6], [0.1, 0.1, 0.1], 2),
  'Whole wheat toast': food(2, 'slices', 64, [162, 8, 2.2, 27.6, 2.8, 3.8], [0.5, 0.4, 1.2], 290),
} satisfies Record<string, Food>;

/**
 * Follows the table by itself: a new key in FOODS is a valid name at once, and a removed one
 * becomes a type error where it is still used.
 */
export type FoodName = keyof typeof FOODS;

/*
 * Defines the sample meals as a fixed record, each with a title and the foods in it. Food names
 * are typed as FoodName, so a misspelled one does not compile. The order of the dishes with more
 * than one food matters as well: findFoodsInPhoto picks among them by position, so adding,
 * removing or moving one changes what a photo yields.
 */
import type { FoodName } from './foods';

export interface Dish {
  title: string;
  /** Each with the number of its usual servings. */
  foods: [name: FoodName, servings: number][];
}

/**
 * Takes the foods as separate arguments, which lets the pairs be checked as tuples without a cast.
 */
const dish = (title: string, ...foods: Dish['foods']): Dish => ({ title, foods });

/**
 * Left without an annotation so that the compiler keeps the exact keys. Servings are factors: 1.5
 * of oatmeal means one and a half times its usual serving, not 1.5 of its unit.
 */
export const DISHES = {
  eggsOnToast: dish('Eggs on toast', ['Scrambled eggs', 1], ['Whole wheat toast', 1], ['Black coffee', 1]),
  oatmeal: dish('Oatmeal with blueberries', ['Oatmeal', 1.5], ['Blueberries', 0.5], ['Black coffee', 1]),
  yogurt: dish('Yogurt with berries', ['Greek yogurt', 1], ['Blueberries', 1], ['Almonds', 0.5]),
  peanutToast: dish('Toast with peanut butter', ['Whole wheat toast', 1], ['Peanut butter', 2]),
  granola: dish('Granola, banana and juice', ['Granola', 1], ['Banana', 1], ['Orange juice', 1]),

  sandwich: dish('Turkey sandwich and apple', ['Turkey sandwich', 1], ['Apple', 1]),
  chickenSalad: dish('Chicken salad', ['Green salad', 1], ['Chicken breast', 1], ['Avocado', 1]),
  soup: dish('Chicken noodle soup', ['Chicken noodle soup', 1], ['Whole wheat toast', 0.5]),
  burger: dish('Burger and fries', ['Hamburger', 1], ['French fries', 1]),
  tofuBowl: dish('Tofu bowl', ['Tofu', 1], ['Brown rice', 1], ['Roasted vegetables', 1]),
  /** One food from the database, one that AI found, and a serving of a recipe. */
  threeSources: dish(
    'Rice with salad and vegetables',
    ['White rice', 1],
    ['Green salad', 1],
    ['Roasted vegetables', 1],
  ),

  apple: dish('Apple and almonds', ['Apple', 1], ['Almonds', 1]),
  banana: dish('Banana', ['Banana', 1]),
  chocolate: dish('Dark chocolate', ['Dark chocolate', 1]),
  hummus: dish('Hummus', ['Hummus', 1]),
  twoEggs: dish('Two eggs', ['Scrambled eggs', 1]),
  /** Lifts glucose over 250. */
  sugarFeast: dish('Cinnamon roll and cola', ['Cinnamon roll', 1], ['Cola', 1.2]),

  salmon: dish('Salmon with sweet potato', ['Salmon fillet', 1], ['Sweet potato', 1], ['Green salad', 0.5]),
  spaghetti: dish('Spaghetti Bolognese', ['Spaghetti Bolognese', 1], ['Green salad', 0.5]),
  chickenRice: dish(
    'Chicken with rice',
    ['Chicken breast', 1.5],
    ['White rice', 1],
    ['Roasted vegetables', 1],
  ),
  pizza: dish('Pepperoni pizza', ['Pepperoni pizza', 1]),
  lentils: dish('Lentil stew', ['Lentil stew', 1.5]),
};

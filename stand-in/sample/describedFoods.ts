import { foodItem } from './foodItems';
import { type Food, FOODS } from './foods';

const NUMBERS = ['zero', 'one', 'two', 'three', 'four', 'five', 'six'];

const singular = (word: string) => word.toLowerCase().replace(/s$/, '');

/** The food that a word means: "eggs" are scrambled eggs, "chicken" is a chicken breast. */
function foodCalled(word: string) {
  const foods: [string, Food][] = Object.entries(FOODS);
  const words = foods.map(([name]) => name.split(' ').map(singular));
  const last = words.findIndex((name) => name.at(-1) === singular(word));
  return foods[last >= 0 ? last : words.findIndex((name) => name.includes(singular(word)))];
}

/** What AI finds in the description of a meal. It guesses what it does not know. */
export function describedFoods(description: string, logId: string) {
  const found = new Map<string, ReturnType<typeof foodItem>>();
  let count = 0;
  for (const word of description.match(/[a-z]+|\d+/gi) ?? []) {
    const number = Number(word) || NUMBERS.indexOf(word.toLowerCase());
    const [name, food] = foodCalled(word) ?? [];
    if (name && food) found.set(name, foodItem(logId, name, food, count > 0 ? count / food.quantity : 1));
    count = Math.max(0, number);
  }
  if (!found.size)
    found.set('', foodItem(logId, description.trim() || 'Sandwich', FOODS['Turkey sandwich'], 1));
  return [...found.values()];
}

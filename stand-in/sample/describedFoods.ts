/*
 * Finds foods in a text by comparing words with known names, and in a photo by a checksum that
 * picks a dish. For a text, findFoods cuts it into parts, and readPart goes through the words of
 * each, asking foodAt for the food and servingsOf for the amount. The same input gives the same
 * result, as nothing here depends on chance or time. describedFoods turns the finds into items of
 * a log.
 */
import { COMMON_FOODS, type Picture } from './commonFoods';
import { DISHES, type Dish } from './dishes';
import { foodItem } from './foodItems';
import { type Food, FOODS } from './foods';

/** Some servings of a food that AI has made out. */
export interface FoundFood {
  name: string;
  food: Food;
  servings: number;
  picture?: Picture;
}

/**
 * The position of a word is its value, so the order must stay.
 */
const NUMBERS = ['zero', 'one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten'];
const MEASURES = ['oz', 'fl oz', 'cup', 'tbsp'];
const ASIDE = ['a', 'an', 'bowl', 'of', 'piece', 'plate'];
const GUESS: Food = { ...FOODS['Turkey sandwich'], unit: 'serving' };

/**
 * Known names and described words both pass through this, so a name like "hummus" still matches,
 * as "hummu" on both sides.
 */
const singular = (word: string) => word.toLowerCase().replace(/s$/, '');

const capitalized = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);
const pictureOf = (name: string) => COMMON_FOODS.find((food) => food.name === name.toLowerCase())?.picture;

const OF_MEALS = Object.entries<Food>(FOODS).map(([name, food]) => ({ name, food }));
const OTHERS = COMMON_FOODS.map(({ name, ...food }) => ({
  name: capitalized(name),
  food: { ...food, from: 'database' as const },
}));
/**
 * The foods of FOODS must stay in front: foodAt slices them off by their count, and at equal
 * length its stable sort prefers them.
 */
const KNOWN = [...OF_MEALS, ...OTHERS].map((known) => ({
  ...known,
  words: known.name.split(' ').map(singular),
}));

function readNumber(word: string): number | undefined {
  // "3/4" gives 0.75, and a plain "2" is divided by the default of 1.
  const [above, below = 1] = word.split('/').map(Number);
  if (above) return above / below;
  if (word === 'half') return 0.5;
  const index = NUMBERS.indexOf(word);
  return index > 0 ? index : undefined;
}

/** The food that these words begin with: "turkey sandwich" whole, "eggs" as scrambled ones, "chicken" as a breast. */
function foodAt(words: readonly string[]) {
  const whole = KNOWN.filter((known) => known.words.every((word, index) => word === words[index]));
  const [longest] = whole.sort((a, b) => b.words.length - a.words.length);
  if (longest) return { ...longest, length: longest.words.length };
  const [first = ''] = words;
  // When no full name fits, a name ending in this word is preferred. Only then may the word stand
  // anywhere in a name, and only among FOODS.
  const meant =
    KNOWN.find(({ words: name }) => name.at(-1) === first) ??
    KNOWN.slice(0, OF_MEALS.length).find(({ words: name }) => name.includes(first));
  return meant && { ...meant, length: 1 };
}

/** "Two slices of toast" are one serving of two slices, "two glasses of juice" are two servings. */
function servingsOf({ unit, quantity }: Food, count: number, between: readonly string[]) {
  // Three of a food served as 2 pancakes are 3 / 2 = 1.5 servings, and three cups of one served as
  // 0.5 cup are 6.
  const isUnit = between.includes(singular(unit));
  const isCounted = !between.length && !MEASURES.includes(unit);
  return isUnit || isCounted ? count / quantity : count;
}

function readPart(part: string): FoundFood[] {
  // Fractions are tried first, or "1/2" would fall apart into two numbers.
  const words = (part.toLowerCase().match(/\d+\/\d+|[\d.]*\d|[a-z]+/g) ?? []).map(singular);
  const found: FoundFood[] = [];
  let count: number | undefined;
  let between: string[] = [];
  for (let index = 0; index < words.length; index++) {
    const word = words[index] ?? '';
    const number = readNumber(word);
    const isAside = !!number || ASIDE.includes(word);
    const match = isAside ? undefined : foodAt(words.slice(index));
    if (match) {
      const { food, length, name } = match;
      const servings = count ? servingsOf(food, count, between) : 1;
      found.push({ name, food, servings, picture: pictureOf(name) });
      // The loop adds the last step itself, so a name of two words moves on by two in all.
      index += length - 1;
    } else if (!isAside) between.push(word);
    // A food uses up the count, as `number` is undefined on a match, and a new number replaces the
    // old one. Either way the words in between are forgotten.
    if (match || number) [count, between] = [number, []];
  }
  const name = part.replace(/^[\s\d./]*((a|an|some|the|my) )?(.* of )?/i, '').trim();
  if (!found.length && /[a-z]/i.test(name)) found.push({ name: capitalized(name), food: GUESS, servings: 1 });
  return found;
}

/** What AI finds in the description of a meal. It guesses what it does not know. */
export function findFoods(description: string): FoundFood[] {
  const parts = description.split(/[,;\n]|\.\s|\band\b|\bwith\b|\bplus\b/i);
  // A food named twice is kept once, at its first place but with its last amount.
  const byName = new Map(parts.flatMap(readPart).map((found) => [found.name, found]));
  return [...byName.values()];
}

const onPlate = ({ foods }: Dish) =>
  foods.map(([name, servings]): FoundFood => ({
    name,
    food: FOODS[name],
    servings,
    picture: pictureOf(name),
  }));

/** What AI sees in a photo: always the same in the same one. */
export function findFoodsInPhoto(base64: string): FoundFood[] {
  const dishes = Object.values<Dish>(DISHES).filter(({ foods }) => foods.length > 1);
  let sum = 0;
  // Samples one character in 97, which keeps the sum cheap for a large photo.
  for (let index = 0; index < base64.length; index += 97) sum += base64.charCodeAt(index);
  const dish = dishes[sum % dishes.length];
  return dish ? onPlate(dish) : [];
}

export const describedFoods = (description: string, logId: string) =>
  findFoods(description || 'Sandwich').map(({ food, name, servings }) =>
    foodItem(logId, name, food, servings),
  );

import type { LogRecord } from './logRecord';

const UNITS = {
  calories: 'calories',
  carbs: 'g of carbs',
  fiber: 'g of fiber',
  protein: 'g of protein',
};
type Nutrient = keyof typeof UNITS;

const AND = new Intl.ListFormat('en-US');

/** Writes a list with commas and "and". */
export const listOf = (items: readonly string[]) => AND.format(items);

/** What these meals hold together. Nothing where one of their foods does not tell: its part is not zero. */
export function knownSum(nutrient: Nutrient, logs: readonly Pick<LogRecord, 'foods'>[]): number | undefined {
  let sum = 0;
  for (const { foods } of logs) {
    if (!foods.length) return undefined;
    for (const { macros } of foods) {
      const amount: unknown = macros?.[nutrient];
      if (typeof amount !== 'number') return undefined;
      sum += amount;
    }
  }
  return Math.round(sum);
}

/** "24 g of carbs and 1 g of fiber", as far as it is known. */
export const listNutrients = (nutrients: readonly Nutrient[], logs: readonly Pick<LogRecord, 'foods'>[]) =>
  listOf(
    nutrients.flatMap((nutrient) => {
      const sum = knownSum(nutrient, logs);
      return sum === undefined ? [] : `${sum.toLocaleString('en-US')} ${UNITS[nutrient]}`;
    }),
  );

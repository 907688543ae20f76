import { MACRO_KEYS, type Macros } from './Macros';

const known = new Set<string>(MACRO_KEYS);
const nutrientsOf = (record: unknown): [key: string, value: unknown][] =>
  Object.entries(record ?? {}).filter(([key]) => known.has(key));

/** The nutrients of a stored item. Whatever is no amount is left out. */
export const readMacros = (record: unknown): Macros =>
  Object.fromEntries(
    nutrientsOf(record).filter(
      (nutrient): nutrient is [string, number | null] =>
        typeof nutrient[1] === 'number' || nutrient[1] === null,
    ),
  );

/** The nutrients that an analysis has found: numbers, or nothing. Anything else fails. */
export const MacrosObjectReference = {
  parse(record: unknown): Macros {
    const wrong = nutrientsOf(record).find(([, value]) => value !== undefined && typeof value !== 'number');
    if (wrong) throw new TypeError(`The amount of ${wrong[0]} is no number`);
    return readMacros(record);
  },
};

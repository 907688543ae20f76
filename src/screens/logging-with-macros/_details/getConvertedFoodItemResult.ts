import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { logger } from '@/lib/instrumentation/logger';
import type { Macros } from '@/lib/macros/Macros';
import { mapMacros } from '@/lib/macros/mapMacros';
import { isGramUnit } from '@/lib/macros/servings';

type Serving = FoodItemResult['serving'];

/** Units of one name can differ in case and in blanks around it, by where they come from. */
export const normalizeUnitName = (name: string): string => name.trim().toLowerCase();

const DECIMALS = 1e8;
const round = (value: number): number => Math.round(value * DECIMALS) / DECIMALS;

const scale = (macros: Macros, ratio: number): Macros =>
  mapMacros(macros, (amount) => round((amount || 0) * ratio));

function isRefused(values: readonly (number | undefined)[], what: string): boolean {
  const isNegative = values.some((value = 0) => value < 0);
  if (isNegative)
    logger.warn('Macro nutrients conversion invalid input', {
      message: `${what} must be a non-negative number`,
    });
  return isNegative;
}

/** The nutrients of another serving, by its weight. */
export function calculateMacronutrientsForCompleteServingSizes({
  macros,
  source,
  destination,
}: {
  macros: Macros;
  source: Serving;
  destination: Serving;
}): { macros: Macros; servingSize: Serving } {
  const [from = 0, to = 0] = [source.massGrams, destination.massGrams];
  if (isRefused([source.quantity, destination.quantity], 'quantity') || isRefused([from, to], 'massGrams'))
    return { macros, servingSize: source };
  if (from === to && source.quantity === destination.quantity) return { macros, servingSize: source };
  return { macros: scale(macros, round(to / from)), servingSize: destination };
}

function scaleByQuantity(macros: Macros, from: number, to: number): Macros {
  if (isRefused([from, to], 'quantity') || from === to) return macros;
  // A food of the member's own can say that it is served by none of its unit. That counts as one, as in its grams.
  return scale(macros, to / (from || 1));
}

/** The item in another serving. Only grams lead from one unit to another. */
export function getConvertedFoodItemResult<Item extends FoodItemResult>({
  sourceItem,
  selectedServingUnit,
  selectedServingQuantity: quantity,
}: {
  sourceItem: Item;
  selectedServingUnit: string;
  selectedServingQuantity: number;
}): Item {
  const { macros, serving, servingUnits } = sourceItem;
  const ownUnit = normalizeUnitName(serving.unit);
  const ownGrams = serving.massGrams && serving.massGrams > 0 ? serving.massGrams : undefined;
  // A food whose weight nobody knows lists its unit as one gram.
  const isUnweighed = (unit: string, grams: number) =>
    !ownGrams &&
    grams === 1 &&
    normalizeUnitName(unit) === ownUnit &&
    ownUnit !== 'ml' &&
    !isGramUnit(ownUnit);
  const gramsOf = (unit: string, amount: number) => {
    const listed = servingUnits.find(
      ({ unitName }) => normalizeUnitName(unitName) === normalizeUnitName(unit),
    );
    return listed && !isUnweighed(unit, listed.value) ? listed.value * amount : undefined;
  };
  const to = gramsOf(selectedServingUnit, quantity);

  if (ownUnit === normalizeUnitName(selectedServingUnit)) {
    const massGrams = ownGrams && serving.quantity > 0 ? (ownGrams / serving.quantity) * quantity : to;
    return {
      ...sourceItem,
      serving: { unit: selectedServingUnit, quantity, massGrams },
      macros: scaleByQuantity(macros, serving.quantity, quantity),
    };
  }

  const from = ownGrams ?? gramsOf(serving.unit, serving.quantity);
  if (!from || !to || from < 0 || to < 0) return { ...sourceItem, conversionError: 'unit_not_convertible' };
  const destination = { unit: selectedServingUnit, quantity, massGrams: to };
  const converted = calculateMacronutrientsForCompleteServingSizes({
    macros,
    source: { ...serving, massGrams: from },
    destination,
  });
  // 100 ml can be 100 g: the same food, and yet in the unit that was chosen.
  return { ...sourceItem, serving: destination, macros: converted.macros };
}

/*
 * Checks which units and sizes a standard serving yields, with and without alternative measures,
 * and how typed weights become grams. The order of both lists is part of what is expected.
 */
import { calculateMassGrams, getServingConversionDataFromStandardServing, isGramUnit } from './servings';

type Serving = Parameters<typeof getServingConversionDataFromStandardServing>[0];

/**
 * Joins each list into one text, rounded to seven decimals so that floating-point noise does not
 * count.
 */
function listsOf(unit: string, amount: number, grams?: number, altMeasures?: Serving['altMeasures']) {
  const serving = { servingUnitName: unit, servingAmount: amount, servingMassGrams: grams, altMeasures };
  const data = getServingConversionDataFromStandardServing(serving);
  return {
    amount: data.correctedServingAmount,
    units: data.servingUnits.map(({ unitName, value }) => `${unitName} ${Number(value.toFixed(7))}`).join(),
    sizes: data.servingSizes
      .map(({ unitName, quantity }) => `${unitName} ${Number(quantity.toFixed(7))}`)
      .join(),
  };
}

const CUP = { measure: 'cup', qty: 1, serving_weight: 240 };
/**
 * The leading space and the capital are deliberate: the lists must show plain "tbsp".
 */
const TBSP = { measure: ' Tbsp', qty: 1, serving_weight: 15 };
const GRAMS = { measure: 'g', qty: 100, serving_weight: 100 };

// One "g" weighing 100 g becomes 100 units of 1 g, so the ounce size is 100 * 28.3495 = 2834.95.
// In the last case "Cup" is added beside "cup" because own names are compared with their case, and
// the slice without weight gets a size but no unit.
test.each([
  [
    listsOf('cup', 1, 240),
    1,
    'cup 240,tsp 4.999992,tbsp 15,fl oz 30,g 1,oz 28.3495,lb 453.592,kg 1000',
    'cup 1,g 1,oz 28.3495,lb 453.592,kg 1000,tsp 0.0208333,tbsp 0.0625,fl oz 0.125',
  ],
  [listsOf('g', 1, 100), 100, 'g 1,oz 28.3495,lb 453.592,kg 1000', 'g 1,oz 2834.95,lb 45359.2,kg 100000'],
  [
    listsOf('tbsp', 2, 30),
    2,
    'tbsp 15,tsp 4.999995,cup 240,fl oz 30,g 1,oz 28.3495,lb 453.592,kg 1000',
    'tbsp 1,g 2,oz 56.699,lb 907.184,kg 2000,tsp 0.666666,fl oz 4,cup 32',
  ],
  [listsOf('kg', 1, 1000), 1, 'kg 1000,g 1,oz 28.3495,lb 453.592', 'kg 1,g 1,oz 28.3495,lb 453.592,kg 1000'],
  [listsOf('serving', 1), 1, 'serving 1', 'serving 1'],
  [
    listsOf('cup', 1, 240, [CUP, TBSP, GRAMS]),
    1,
    'cup 240,tbsp 15,g 1,oz 28.3495,lb 453.592,kg 1000',
    'cup 1,tbsp 1,g 100,oz 28.3495,lb 453.592,kg 1000',
  ],
  [
    listsOf('Cup', 1, 240, [CUP, { measure: 'slice', qty: 2, serving_weight: 0 }]),
    1,
    'cup 240,Cup 240,g 1,oz 28.3495,lb 453.592,kg 1000',
    'cup 1,slice 2,Cup 1,g 1,oz 28.3495,lb 453.592,kg 1000',
  ],
])('lists the units of %j', (lists, amount, units, sizes) => expect(lists).toEqual({ amount, units, sizes }));

test('weighs what a member types', () => {
  expect(calculateMassGrams('250', 'mg')).toBe(0.25);
  // The comma is read as a decimal point: 2.5 * 28.3495.
  expect(calculateMassGrams('2,5', 'oz')).toBeCloseTo(70.87375, 8);
  expect(calculateMassGrams(5, 'ml')).toBe(5);
  expect(calculateMassGrams(3, 'cups')).toBe(3);
  expect(['Grams', 'gr', undefined].map(isGramUnit)).toEqual([true, false, false]);
});

/*
 * Pins down the arithmetic on nutrients, the texts shown for them and the reading of nutrients
 * from outside. The sums take a missing or null amount as nothing, while the texts tell the two
 * apart. Reading has a lenient form, which drops what is no amount, and a strict one, which
 * throws.
 */
import {
  calculateCoreMacroPercentages,
  calculateMacroAsPercentageOfCalories,
  calculateNetCarbs,
  getTotalMacros,
} from './macroArithmetic';
import type { Macros } from './Macros';
import { getDisplayableMacronutrientName, getDisplayableMacronutrientValue } from './macroTexts';
import { MacrosObjectReference, readMacros } from './readMacros';

// The shares add up to 100. Ten grams of each are 40, 90 and 40 of 170 calories, and the two
// shares of 23.5 cannot both round up to 24.
test.each([
  [{ protein: 10, fat: 10, carbs: 10 }, [24, 53, 23]],
  [{ protein: 25, fat: 10, carbs: 50 }, [26, 23, 51]],
  [{ protein: null, carbs: 10 }, [0, 0, 100]],
  [{}, [0, 0, 0]],
])('divides the calories of %j', (macros: Macros, [protein, fat, carbs]) =>
  expect(calculateCoreMacroPercentages(macros)).toEqual({ protein, fat, carbs }),
);

test('counts what is not known as nothing', () => {
  expect(calculateNetCarbs({ carbs: 30, fiber: 8, sugarAlcohol: 5 })).toBe(17);
  // 10 - 12 would be negative, so the result stops at 0.
  expect(calculateNetCarbs({ carbs: 10, fiber: 12 })).toBe(0);
  const total = getTotalMacros([{ calories: 100, sodium: 50 }, { calories: 50, protein: null }, null]);
  expect(total).toMatchObject({ calories: 150, protein: 0, sugarAlcohol: 0 });
  expect(total).not.toHaveProperty('sodium');
});

test('a total is rounded alike in whatever order its foods stand', () => {
  // The sum, 4.5, lies on the edge of rounding: a floating-point error that depends on the order
  // could turn 5 into 4.
  const foods = [0.1, 0.1, 4.3].map((fat) => ({ fat }));
  const texts = [foods, foods.toReversed()].map((all) =>
    getDisplayableMacronutrientValue(getTotalMacros(all).fat, 'fat'),
  );
  expect(texts).toEqual(['5', '5']);
});

test('gives the share of the calories', () => {
  const share = (macro: 'protein' | 'fiber' | 'netCarbs', macros: Macros) =>
    calculateMacroAsPercentageOfCalories({ macro, macros });
  expect(share('protein', { calories: 400, protein: 20 })).toBe(20);
  // 2.5 % of 400 calories is 10, so a gram of fiber counts 2 calories, not 4.
  expect(share('fiber', { calories: 400, fiber: 5 })).toBe(2.5);
  expect(share('netCarbs', { calories: 400, carbs: 30, fiber: 10 })).toBe(20);
  expect(share('protein', { calories: 0, protein: 20 })).toBe(0);
});

// Zero reads as dashes unless asked otherwise, but null reads as 0. Calories stay whole even with
// decimals switched on.
test.each([
  [0, 'protein', {}, '--'],
  [undefined, 'protein', {}, '--'],
  [undefined, 'protein', { hideIfUndefined: true }, ''],
  [null, 'protein', {}, '0'],
  [0, 'protein', { showNoValueAsZero: true }, '0'],
  [12.25, 'fat', { showDecimals: true }, '12.3'],
  [12, 'fat', { showDecimals: true }, '12'],
  [12, 'fat', { showDecimals: true, omitDecimalIfZero: false }, '12.0'],
  [1234.6, 'calories', { showDecimals: true, omitDecimalIfZero: false }, '1,235'],
] as const)('writes %s of %s with %j', (value, macro, options, text) =>
  expect(getDisplayableMacronutrientValue(value, macro, options)).toBe(text),
);

test('names nutrients', () => {
  const names = (isCompact: boolean) =>
    (['netCarbs', 'protein', 'sugarAlcohol', 'vitaminB12Added'] as const).map((macro) =>
      getDisplayableMacronutrientName(macro, isCompact),
    );
  expect(names(false)).toEqual(['Net carbs', 'Protein', 'Sugar Alcohol', 'Vitamin B 12 Added']);
  expect(names(true)).toEqual(['Net C', 'Prot', 'Sugar Alcohol', 'Vitamin B 12 Added']);
});

test('reads nutrients from outside', () => {
  expect(readMacros({ calories: 5, fat: null, protein: '3', colour: 1 })).toEqual({ calories: 5, fat: null });
  expect(readMacros(null)).toEqual({});
  // An unknown key is dropped before the check, so its text does not throw.
  expect(MacrosObjectReference.parse({ calories: 5, fat: undefined, colour: 'red' })).toEqual({
    calories: 5,
  });
  expect(MacrosObjectReference.parse(null)).toEqual({});
  expect(() => MacrosObjectReference.parse({ fat: null })).toThrow(TypeError);
});

/*
 * Checks the sentence on a meal with little, with enough and with no nutrients.
 */
import { foodItem } from './foodItems';
import { FOODS } from './foods';
import { createLogRecord } from './logRecord';
import { writeMealInsight } from './writeInsights';

test('a meal is praised for protein and fiber only where it has enough of them', () => {
  // Macros that a case leaves out keep the values of the juice. Without the argument the log has
  // no foods at all.
  const describe = (title: string, macros?: object) => {
    const item = foodItem('log', title, FOODS['Orange juice'], 1);
    const foods = macros ? [{ ...item, macros: { ...item.macros, ...macros } }] : [];
    const log = createLogRecord({
      pubId: 'log',
      userId: 'ann',
      type: 'FOOD_WITH_MACROS',
      timestamp: 1,
      createdAt: 1,
      title,
      foods,
    });
    return writeMealInsight(log, 'UTC', 1).description;
  };
  expect(describe('Juice', { carbs: 28, protein: 0, fiber: 1 })).toBe(
    'Juice gave you 28 g of carbs, 0 g of protein, and 1 g of fiber.',
  );
  // Unknown fiber is not praised, so 26 g of protein stands alone and the sentence goes on with
  // That, not Both.
  expect(describe('Stew', { protein: 26, fiber: null })).toMatch(/^Stew gave you 26 g of protein\. That/);
  expect(describe('Soup')).toMatch(/without nutrients/);
});

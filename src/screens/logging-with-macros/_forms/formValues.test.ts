/*
 * Checks the way from typed text to what is sent to the backend, for custom foods and recipes, and
 * the messages of the field rules. Most cases start from the initial values that the form itself
 * would use, change a few, and compare the resulting input.
 */
import { sampleUserFood } from '@test/sampleUserFood';

import { CustomFoodItemFormValidationSchema } from './customFoodFields';
import {
  type CustomFoodItemFormValues,
  getFormInitialValues,
  getNewUserFoodInputFromFormValues,
  getNewUserFoodItemInputBasedOnProviderFoodItem,
  getUpdateUserFoodInputFromFormValues,
} from './customFoodValues';
import { getFieldError } from './fieldRules';
import { getNewUserRecipeInputFromFormValues, RecipeFormValidationSchema } from './recipeValues';

const newFood = getFormInitialValues({ isCreateMode: true, copyFromProvider: false, incomingData: null });
/**
 * Values not named in a case stay those of a new food, such as the unit "g" and one "portion".
 */
const inputOf = (values: CustomFoodItemFormValues) =>
  getNewUserFoodInputFromFormValues({ ...newFood, ...values });

// Two ounces weigh 2 × 28.3495 = 56.699 g, and "2,5" reads as 2.5. A value that was never there is
// sent as undefined, while a weight or barcode that was emptied becomes null.
test.each([
  [{ servingWeightValue: '2', servingWeightUnit: 'oz' }, { massGrams: 56.699 }],
  [{ servingWeightValue: '2,5', servingWeightUnit: 'oz' }, { massGrams: 70.87375 }],
  [{ servingWeightValue: '50', servingWeightUnit: '' }, { massGrams: 50 }],
  [{}, { massGrams: undefined, barcode: undefined, macros: {} }],
  [{ barcode: ' 8 05509 99859 5' }, { barcode: '805509998595' }],
  // What is taken away must go on the backend too.
  [
    { servingWeightValue: '', barcode: '', sodium: '' },
    { massGrams: null, barcode: null, macros: {} },
  ],
  [
    { servingSizeValue: '0,5', calories: '12 kcal' },
    { quantity: 0.5, macros: { calories: 12 } },
  ],
])('%j is sent as %j', (values, input) => expect(inputOf(values)).toMatchObject(input));

test('a food that is opened and saved unchanged stays as it is', () => {
  // The weight goes into the form as a number in grams and the protein as the text "2.5". Both
  // must come back exactly, and the barcode must keep its leading zero.
  const food = sampleUserFood({ barcode: '011223344550', massGrams: 28.3495, macros: { protein: 2.5 } });
  const values = getFormInitialValues({ isCreateMode: false, copyFromProvider: false, incomingData: food });
  const { barcode, displayName, macros, massGrams, name, quantity, unit, userFoodItemId } = food;
  const sent = { barcode, displayName, macros, massGrams, name, quantity, unit, userFoodItemId };
  expect(getUpdateUserFoodInputFromFormValues(values, food)).toMatchObject(sent);
});

test('a food keeps the nutrients that its form does not show, until those that it shows are changed', () => {
  // The form has no field for sugarAlcohol, so it can survive only through the stored macros.
  const macros = { carbs: 20, fiber: 3, sugarAlcohol: 8 };
  const food = sampleUserFood({ macros });
  const values = getFormInitialValues({ isCreateMode: false, copyFromProvider: false, incomingData: food });
  // A new name leaves the shown nutrients equal to the stored ones, so the stored rest is merged
  // back in.
  const renamed = { ...values, foodName: 'Bar' };
  expect(getUpdateUserFoodInputFromFormValues(renamed, food).macros).toEqual(macros);
  expect(getNewUserFoodItemInputBasedOnProviderFoodItem(renamed, food).macros).toEqual(macros);
  // Carbs went from 20 to 10, so only what the form holds is sent. toEqual would fail if
  // sugarAlcohol were still there.
  expect(getUpdateUserFoodInputFromFormValues({ ...values, carbs: '10' }, food).macros).toEqual({
    carbs: 10,
    fiber: 3,
  });
});

test("a copy of a database's food can be logged in the member's serving, and in the food's own", () => {
  const cup = { unitName: 'cup', value: 240 };
  const metadata = {
    iconUrl: 'a.png',
    servingUnits: [cup],
    servingSizes: [{ unitName: 'cup', quantity: 1 }],
  };
  // "portion" is not among the food's units, so it is put first, with 50 g for one, and the cup
  // follows.
  const values = { ...newFood, foodName: 'Soup', servingWeightValue: '50' };
  expect(getNewUserFoodItemInputBasedOnProviderFoodItem(values, { metadata }).metadata).toMatchObject({
    iconUrl: 'a.png',
    servingUnits: [{ unitName: 'portion', value: 50 }, cup],
  });
  // "cup" is listed already, so nothing is added and the food keeps its own cup of 240 rather than
  // the 50 typed here.
  const inCups = { ...values, servingSizeUnit: 'cup' };
  expect(getNewUserFoodItemInputBasedOnProviderFoodItem(inCups, { metadata }).metadata).toEqual({
    ...metadata,
    rawApiFoodItem: undefined,
  });
});

/**
 * The rules come from the real schemas, so a changed label or limit shows up in the messages
 * below.
 */
const { barcode, calories, foodName, servingWeightUnit } = CustomFoodItemFormValidationSchema;
const { numberOfServings } = RecipeFormValidationSchema;
// Units are matched by exact case, so "G" fails. "abc" holds no number and falls back to 0, which
// is why it gets the message about the minimum. Servings may be fractions from 1 to 1000.
test.each([
  ['', foodName, 'Food name is required'],
  ['Soup', foodName, undefined],
  ['-1', calories, 'Calories (energy) must be at least 0'],
  ['', calories, undefined],
  ['1.5', barcode, 'Barcode must be a whole number'],
  ['011223344550', barcode, undefined],
  ['G', servingWeightUnit, 'Unit must be g, oz or ml'],
  ['oz', servingWeightUnit, undefined],
  ['0,5', numberOfServings, 'Number of servings must be at least 1'],
  ['abc', numberOfServings, 'Number of servings must be at least 1'],
  ['1,5', numberOfServings, undefined],
  ['1001', numberOfServings, 'Max number of servings is 1000'],
])('row %#: "%s"', (value, rule, error) => expect(getFieldError(rule, value)).toBe(error));

test('a recipe weighs what its ingredients weigh', () => {
  const ingredient = {
    provider: 'OPEN_AI' as const,
    providerId: '',
    name: 'Salt',
    macros: {},
    servingUnits: [],
    servingSizes: [],
    isOpenFood: false,
    hasChildItems: false,
  };
  // An ingredient of unknown weight adds nothing: the sum is 20 + 30 = 50.
  const ingredients = [undefined, 20, 30].map((massGrams) => ({
    ...ingredient,
    serving: { quantity: 1, unit: 'g', massGrams },
  }));
  // The weight is that of the whole recipe and is not divided by its 1.5 servings.
  expect(
    getNewUserRecipeInputFromFormValues({ name: 'Soup', numberOfServings: '1,5' }, ingredients),
  ).toMatchObject({ displayName: 'Soup', quantity: 1.5, massGrams: 50 });
});

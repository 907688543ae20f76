/*
 * Turns a recipe into the values of its form, and the entered values back into the input that
 * creates or updates a recipe. An update is the input of a new recipe plus the id, so it too
 * carries the whole list of ingredients and not just the changes.
 */
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { mapLogFoodItemToUserFoodItem } from '@/data/foodItems/mealInputs';
import type { UserRecipe } from '@/data/foodItems/userFoods';
import type { NewRecipeInput, UpdateRecipeInput } from '@/data/gql/graphql';
import type { Macros } from '@/lib/macros/Macros';
import { mapMacros } from '@/lib/macros/mapMacros';

import { type FieldRule, type FieldValue, readTypedNumber } from './fieldRules';

export const RecipeFormValidationSchema = {
  name: {
    label: 'Recipe name',
    kind: 'text',
    isRequired: true,
    placeholder: 'Enter a name for the recipe',
  },
  numberOfServings: {
    label: 'Number of servings',
    kind: 'number',
    isRequired: true,
    min: 1,
    max: { value: 1000, message: 'Max number of servings is 1000' },
    placeholder: 'Total servings this recipe makes',
  },
} as const satisfies Record<string, FieldRule>;

/**
 * The keys come from the rules above, so a field added there is part of the values as well.
 */
export type RecipeFormValues = { [Key in keyof typeof RecipeFormValidationSchema]?: FieldValue };

export const getRecipeInitialValues = (recipe?: UserRecipe | null): RecipeFormValues => ({
  name: recipe?.displayName ?? '',
  numberOfServings: recipe?.quantity,
});

/**
 * A missing amount counts as 0, and 30 over 4 servings gives 7.5. The number of servings must not
 * be zero.
 */
export const getMacrosPerRecipeServing = (macros: Macros, numberOfServings: number): Macros =>
  mapMacros(macros, (amount) => (amount ?? 0) / numberOfServings);

/**
 * Expects values that have passed the rules. An ingredient of unknown mass adds 0 to the sum.
 */
export const getNewUserRecipeInputFromFormValues = (
  { name, numberOfServings }: RecipeFormValues,
  ingredients: readonly FoodItemResult[],
): NewRecipeInput => ({
  displayName: String(name),
  quantity: readTypedNumber(numberOfServings, 1),
  userFoodItems: ingredients.map(mapLogFoodItemToUserFoodItem),
  massGrams: ingredients.reduce((sum, { serving }) => sum + (serving.massGrams ?? 0), 0),
});

export const getUpdateUserRecipeInputFromFormValues = (
  values: RecipeFormValues,
  recipeId: string,
  ingredients: readonly FoodItemResult[],
): UpdateRecipeInput => ({ ...getNewUserRecipeInputFromFormValues(values, ingredients), recipeId });

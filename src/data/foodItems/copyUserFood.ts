/*
 * Picks by name what a new food or recipe takes over from a stored one, so ids, owner and
 * timestamps stay behind. The recipe copy runs its ingredients through the food copy, which strips
 * their ids as well.
 */
import type { NewRecipeInput, NewUserFoodItemInput } from '@/data/gql/graphql';

import type { UserFoodItem, UserRecipe } from './userFoods';

type CopiedFood = Omit<UserFoodItem, 'userId' | 'userFoodItemId' | 'updatedAt' | 'createdAt'>;

/** A new food with all that the old one tells, but for its ids. */
export const getNewUserFoodItemInputFromExistingFoodItem = ({
  name,
  macros,
  metadata,
  displayName,
  quantity,
  sourceProvider,
  unit,
  barcode,
  ingredients,
  massGrams,
  sourceProviderId,
}: CopiedFood): NewUserFoodItemInput => ({
  name,
  macros,
  metadata,
  displayName,
  quantity,
  sourceProvider,
  unit,
  barcode,
  ingredients,
  massGrams,
  sourceProviderId,
});

/**
 * `recipeId` is not picked, so the backend gets a recipe without an id. `metadata` is passed on as
 * the same object, not cloned.
 */
export const getNewUserRecipeInputFromExistingRecipe = ({
  displayName,
  massGrams,
  metadata,
  quantity,
  userFoodItems,
}: UserRecipe): NewRecipeInput => ({
  displayName,
  quantity,
  massGrams,
  metadata,
  userFoodItems: userFoodItems.map(getNewUserFoodItemInputFromExistingFoodItem),
});

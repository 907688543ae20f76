import type { UpdateRecipeInput } from '@/data/gql/graphql';

import { usersRecipesManager } from './loggingDataCaches';
import { updateUserRecipeMutation } from './userFoodMutations';
import { readRecipeMetadata } from './userFoods';

/**
 * Changes a recipe. The backend puts a new one in its place, so the same change cannot be sent twice: after a failure
 * the list tells whether only the answer was lost.
 */
export async function updateRecipe(input: UpdateRecipeInput): Promise<void> {
  try {
    await updateUserRecipeMutation(input);
  } catch (error) {
    usersRecipesManager.invalidateCache();
    await usersRecipesManager.load();
    const isChanged = usersRecipesManager
      .getResult()
      .value?.some(({ metadata }) => readRecipeMetadata(metadata).createdFromRecipeId === input.recipeId);
    if (!isChanged) throw error;
  }
}

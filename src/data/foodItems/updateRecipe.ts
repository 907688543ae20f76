import type { UpdateRecipeInput } from '@/data/gql/graphql';
import { createMemberMap } from '@/lib/memberStore';

import { isAsSent } from './isAsSent';
import { usersRecipesManager } from './loggingDataCaches';
import { updateUserRecipeMutation } from './userFoodMutations';
import { readRecipeMetadata, type UserRecipeWithMacros } from './userFoods';

/** The recipes that took the place of others without an answer, by the ids under which those were opened. */
const successors = createMemberMap<string, string>('successorsOfRecipes');

const isMadeFrom =
  (id: string) =>
  ({ metadata }: UserRecipeWithMacros): boolean =>
    readRecipeMetadata(metadata).createdFromRecipeId === id;

/** What has become of a recipe that was opened under this id and changed since. */
export function findChangedRecipe(
  recipes: readonly UserRecipeWithMacros[],
  openedId: string,
): UserRecipeWithMacros | undefined {
  const successor = successors.get(openedId);
  return recipes.find((recipe) => recipe.recipeId === successor || isMadeFrom(successor ?? openedId)(recipe));
}

/**
 * Changes a recipe. The backend puts a new one in its place, so that the old one cannot be changed twice. After a
 * failure the list tells whether only the answer was lost, of this change or of an earlier one that it comes after.
 */
export async function updateRecipe(input: UpdateRecipeInput): Promise<void> {
  const recipeId = successors.get(input.recipeId) ?? input.recipeId;
  try {
    await updateUserRecipeMutation({ ...input, recipeId });
  } catch (error) {
    const successor = (await usersRecipesManager.reload())?.find(isMadeFrom(recipeId));
    if (!successor) throw error;
    successors.set(input.recipeId, successor.recipeId);
    if (!isAsSent(successor, { ...input, recipeId: successor.recipeId }))
      await updateUserRecipeMutation({ ...input, recipeId: successor.recipeId });
  }
}

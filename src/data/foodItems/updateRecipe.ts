import type { UpdateRecipeInput } from '@/data/gql/graphql';
import { inTurn } from '@/lib/inTurn';
import { createMemberMap } from '@/lib/memberStore';

import { isAsSent } from './isAsSent';
import { usersRecipesManager } from './loggingDataCaches';
import { updateUserRecipeMutation } from './userFoodMutations';
import { readRecipeMetadata, type UserRecipeWithMacros } from './userFoods';

/** Which recipe has taken the place of another one since the app started, by their ids. */
const successors = createMemberMap<string, string>('successorsOfRecipes');

function getPresentId(recipeId: string): string {
  const successor = successors.get(recipeId);
  return successor ? getPresentId(successor) : recipeId;
}

const isMadeFrom =
  (id: string) =>
  ({ metadata }: UserRecipeWithMacros): boolean =>
    readRecipeMetadata(metadata).createdFromRecipeId === id;

/** What a recipe that once had this id is now. */
export function findPresentRecipe(
  recipes: readonly UserRecipeWithMacros[],
  onceId: string,
): UserRecipeWithMacros | undefined {
  const id = getPresentId(onceId);
  return recipes.find(({ recipeId }) => recipeId === id) ?? recipes.find(isMadeFrom(id));
}

/** Writes of one recipe are done one after another, each to what the one before has left. */
export const writeRecipe = <R>(recipeId: string, write: (presentId: string) => Promise<R>): Promise<R> =>
  inTurn(`recipe ${recipeId}`, () => write(getPresentId(recipeId)));

async function replace(recipeId: string, input: UpdateRecipeInput): Promise<void> {
  const { updateRecipe: changed } = await updateUserRecipeMutation({ ...input, recipeId });
  if (changed && changed.recipeId !== recipeId) successors.set(recipeId, changed.recipeId);
}

/**
 * Changes a recipe. The backend puts a new one in its place, so that the old one cannot be changed twice. After a
 * failure the list tells whether only the answer was lost, of this change or of an earlier one that it comes after.
 */
export const updateRecipe = (input: UpdateRecipeInput): Promise<void> =>
  writeRecipe(input.recipeId, async (recipeId) => {
    try {
      await replace(recipeId, input);
    } catch (error) {
      const successor = (await usersRecipesManager.reload())?.find(isMadeFrom(recipeId));
      if (!successor) throw error;
      successors.set(recipeId, successor.recipeId);
      if (!isAsSent(successor, { ...input, recipeId: successor.recipeId }))
        await replace(successor.recipeId, input);
    }
  });

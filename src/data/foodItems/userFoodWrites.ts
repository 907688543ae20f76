import { writeOrFind } from '@/data/backend/writeOrFind';
import type { UpdateUserFoodItemInput } from '@/data/gql/graphql';
import { inTurn } from '@/lib/inTurn';

import { isAsSent } from './isAsSent';
import { usersFoodItemsManager, usersRecipesManager } from './loggingDataCaches';
import { findPresentRecipe, writeRecipe } from './updateRecipe';
import {
  deleteUserFoodItemMutation,
  deleteUserRecipeMutation,
  updateUserFoodItemMutation,
} from './userFoodMutations';

const turnOf = (userFoodItemId: string) => `own food ${userFoodItemId}`;

/** The backend also answers when there was nothing to delete. What it has then tells whether the member is rid of it. */
const unlessNothing = async (isDeleted: Promise<boolean | null | undefined>): Promise<true> => {
  if (await isDeleted) return true;
  throw new Error('Nothing was deleted');
};

export const updateUserFood = (input: UpdateUserFoodItemInput) =>
  inTurn(turnOf(input.userFoodItemId), () =>
    writeOrFind(
      () => updateUserFoodItemMutation(input),
      async () => (await usersFoodItemsManager.read()).some((food) => isAsSent(food, input)),
    ),
  );

export const deleteUserFood = (id: string) =>
  inTurn(turnOf(id), () =>
    writeOrFind(
      () => unlessNothing(deleteUserFoodItemMutation(id).then((answer) => answer.deleteUserFoodItem)),
      async () => !(await usersFoodItemsManager.read()).some(({ userFoodItemId }) => userFoodItemId === id),
    ),
  );

export const deleteRecipe = (recipeId: string) =>
  writeRecipe(recipeId, (id) =>
    writeOrFind(
      () => unlessNothing(deleteUserRecipeMutation(id).then((answer) => answer.deleteRecipe)),
      async () => !findPresentRecipe(await usersRecipesManager.read(), id),
    ),
  );

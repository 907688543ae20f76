import { writeOrFind } from '@/data/backend/writeOrFind';
import type { UpdateUserFoodItemInput } from '@/data/gql/graphql';
import { inTurn } from '@/lib/inTurn';
import { createMemberMap } from '@/lib/memberStore';

import { isAsSent } from './isAsSent';
import { usersFoodItemsManager, usersRecipesManager } from './loggingDataCaches';
import { findPresentRecipe, writeRecipe } from './updateRecipe';
import {
  deleteUserFoodItemMutation,
  deleteUserRecipeMutation,
  updateUserFoodItemMutation,
} from './userFoodMutations';
import type { UserFoodItem } from './userFoods';

const turnOf = (userFoodItemId: string) => `own food ${userFoodItemId}`;

/** The backend also answers when there was nothing to delete. What it has then tells whether the member is rid of it. */
const unlessNothing = async (isDeleted: Promise<boolean | null | undefined>): Promise<true> => {
  if (await isDeleted) return true;
  throw new Error('Nothing was deleted');
};

/** The last change of each food that is on its way. */
const unsaved = createMemberMap<string, UpdateUserFoodItemInput>('unsavedUserFoods');

/** The food as the member has entered it last. Its form could otherwise bring back what is being changed. */
export function withUnsavedChange(food: UserFoodItem): UserFoodItem {
  const change = Object.entries(unsaved.get(food.userFoodItemId) ?? {});
  return { ...food, ...Object.fromEntries(change.filter(([, value]) => value !== undefined)) };
}

/** Ends when the list shows the change. */
export async function updateUserFood(input: UpdateUserFoodItemInput): Promise<void> {
  const { userFoodItemId: id } = input;
  unsaved.set(id, input);
  try {
    await inTurn(turnOf(id), () =>
      writeOrFind(
        () => updateUserFoodItemMutation(input),
        async () => (await usersFoodItemsManager.read()).some((food) => isAsSent(food, input)),
      ),
    );
    await usersFoodItemsManager.reload();
  } finally {
    if (unsaved.get(id) === input) unsaved.delete(id);
  }
}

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

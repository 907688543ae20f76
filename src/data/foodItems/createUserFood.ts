import type { NewRecipeInput, NewUserFoodItemInput } from '@/data/gql/graphql';

import { usersFoodItemsManager, usersRecipesManager } from './loggingDataCaches';
import { createUserFoodItemMutation, createUserRecipeMutation } from './userFoodMutations';
import type { UserFoodsCache } from './UserFoodsCache';

/** After a failure perhaps only the answer was lost: then the list has what was made, and nobody makes it twice. */
async function createOnce<Item extends { displayName: string }, Made>(
  cache: UserFoodsCache<Item>,
  idOf: (item: Item) => string,
  displayName: string,
  create: () => Promise<Made>,
): Promise<Item | Made> {
  const known = cache.getResult().value?.map(idOf);
  try {
    return await create();
  } catch (error) {
    cache.invalidateCache();
    await cache.load();
    const isMade = (item: Item) => item.displayName === displayName && !known?.includes(idOf(item));
    const made = known && cache.getResult().value?.find(isMade);
    if (!made) throw error;
    return made;
  }
}

export const createUserFood = (input: NewUserFoodItemInput) =>
  createOnce(
    usersFoodItemsManager,
    ({ userFoodItemId }) => userFoodItemId,
    input.displayName ?? input.name,
    async () => (await createUserFoodItemMutation(input)).newUserFoodItem,
  );

export const createRecipe = (input: NewRecipeInput) =>
  createOnce(
    usersRecipesManager,
    ({ recipeId }) => recipeId,
    input.displayName,
    async () => (await createUserRecipeMutation(input)).createRecipe,
  );

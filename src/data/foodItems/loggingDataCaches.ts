/*
 * Keeps the member's own foods and own recipes in two caches, each given a function that fetches
 * its list and the texts for its errors. A list missing from the answer becomes an empty one, and
 * recipes get their macros before they reach the cache. Prefetch and reset act on both caches
 * together, so that neither is left with old data.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';
import { registerMemberData } from '@/lib/memberData';

import { GetActiveUserRecipes } from './graphql/GetActiveUserRecipes';
import { GetFoodItems } from './graphql/GetFoodItems';
import { convertUserRecipeToUserRecipeWithMacros } from './userFoods';
import { UserFoodsCache } from './UserFoodsCache';

const getUsersFoodItems = async () =>
  (await graphqlRequestClient.request(GetFoodItems)).getUserFoodItems ?? [];

const getUsersRecipes = tracer.wrap('getUsersRecipes', () =>
  graphqlRequestClient.request(GetActiveUserRecipes),
);

export const usersFoodItemsManager = new UserFoodsCache(getUsersFoodItems, {
  log: "[UsersCustomFoodItems] Error loading user's custom food items",
  error: "Error loading user's custom food items: ",
});

export const usersRecipesManager = new UserFoodsCache(
  async () => ((await getUsersRecipes()).getActiveRecipes ?? []).map(convertUserRecipeToUserRecipeWithMacros),
  {
    log: "[UsersCustomRecipes] Error loading user's custom recipes",
    error: "Error loading user's custom recipes: ",
  },
);

/** For whoever is about to open meal logging. */
export function prefetchLoggingData(): void {
  usersFoodItemsManager.prefetch();
  usersRecipesManager.prefetch();
}

export function resetLoggingDataCache(): void {
  usersFoodItemsManager.reset();
  usersRecipesManager.reset();
}

// Done on import, so the reset is registered as soon as anything uses these caches.
registerMemberData('resetLoggingDataCache', resetLoggingDataCache);

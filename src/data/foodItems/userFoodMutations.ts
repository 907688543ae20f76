/*
 * Sends the requests that create, change and delete the member's own foods and recipes. Each is
 * traced under its own name and hands back the backend's answer unchanged. Nothing here touches
 * the caches, waits for its turn or recovers from a lost answer; the functions that call these do
 * so.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type {
  NewRecipeInput,
  NewUserFoodItemInput,
  UpdateRecipeInput,
  UpdateUserFoodItemInput,
} from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

import { CreateUserFoodItem } from './graphql/CreateUserFoodItem';
import { CreateUserRecipe } from './graphql/CreateUserRecipe';
import { DeleteUserFoodItem } from './graphql/DeleteUserFoodItem';
import { DeleteUserRecipe } from './graphql/DeleteUserRecipe';
import { UpdateUserFoodItem } from './graphql/UpdateUserFoodItem';
import { UpdateUserRecipe } from './graphql/UpdateUserRecipe';

export const createUserFoodItemMutation = tracer.wrap(
  'createUserFoodItemMutation',
  (input: NewUserFoodItemInput) => graphqlRequestClient.request(CreateUserFoodItem, { input }),
);

/**
 * An answer does not prove a deletion: the caller has to look at its deleteUserFoodItem field.
 */
export const deleteUserFoodItemMutation = tracer.wrap('deleteUserFoodItemMutation', (id: string) =>
  graphqlRequestClient.request(DeleteUserFoodItem, { id }),
);

export const createUserRecipeMutation = tracer.wrap('createUserRecipeMutation', (input: NewRecipeInput) =>
  graphqlRequestClient.request(CreateUserRecipe, { input }),
);

export const deleteUserRecipeMutation = tracer.wrap('deleteUserRecipeMutation', (id: string) =>
  graphqlRequestClient.request(DeleteUserRecipe, { id }),
);

export const updateUserFoodItemMutation = tracer.wrap(
  'updateUserFoodItemMutation',
  (input: UpdateUserFoodItemInput) => graphqlRequestClient.request(UpdateUserFoodItem, { input }),
);

/**
 * The recipe in the answer can have another id than the one sent, and updateRecipe then remembers
 * it as the successor.
 */
export const updateUserRecipeMutation = tracer.wrap('updateUserRecipeMutation', (input: UpdateRecipeInput) =>
  graphqlRequestClient.request(UpdateUserRecipe, { input }),
);

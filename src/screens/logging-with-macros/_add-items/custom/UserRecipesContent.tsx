/*
 * Feeds the member's recipes from the store into the shared list renderer, with the loading state
 * taken from the recipes' manager. A recipe is mapped to a food item first, so it can use the same
 * row as a custom food.
 */
import { memo } from 'react';

import { usersRecipesManager } from '@/data/foodItems/loggingDataCaches';
import { mapUserRecipeToFoodItemResult, type UserRecipeWithMacros } from '@/data/foodItems/userFoods';
import { useUserFoods } from '@/data/foodItems/useUserFoods';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

import { ContentRenderer } from './ContentRenderer';
import { recipeActions } from './ownFoodActions';
import { OwnFoodRow } from './OwnFoodRow';

/**
 * Memoized on the recipe object: the mapping runs again when the store holds a new object for it.
 */
const UserRecipeRow = memo(function UserRecipeRow({ recipe }: { recipe: UserRecipeWithMacros }) {
  const item = mapUserRecipeToFoodItemResult(recipe);
  return <OwnFoodRow actions={recipeActions} id={recipe.recipeId} item={item} />;
});

/** The member's recipes, each as one serving. */
export const UserRecipesContent = () => (
  <ContentRenderer
    hasItems={useLoggingWithMacrosState((state) => state.derived.hasRecipes)}
    items={useLoggingWithMacrosState((state) => state.usersRecipes)}
    keyExtractor={({ recipeId }) => recipeId}
    loading={useUserFoods(usersRecipesManager)}
    mode="recipes"
    renderListItem={(recipe) => <UserRecipeRow recipe={recipe} />}
  />
);

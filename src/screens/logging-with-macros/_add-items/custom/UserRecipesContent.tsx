import { memo } from 'react';

import { mapUserRecipeToFoodItemResult, type UserRecipeWithMacros } from '@/data/foodItems/userFoods';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

import { ContentRenderer } from './ContentRenderer';
import { recipeActions } from './ownFoodActions';
import { OwnFoodRow } from './OwnFoodRow';

const UserRecipeRow = memo(function UserRecipeRow({ recipe }: { recipe: UserRecipeWithMacros }) {
  const item = mapUserRecipeToFoodItemResult(recipe);
  return <OwnFoodRow actions={recipeActions} id={recipe.recipeId} item={item} serving={item.serving} />;
});

/** The member's recipes, each as one serving. */
export const UserRecipesContent = () => (
  <ContentRenderer
    hasItems={useLoggingWithMacrosState((state) => state.derived.hasRecipes)}
    isLoading={useLoggingWithMacrosState((state) => state.isLoadingUsersRecipes)}
    items={useLoggingWithMacrosState((state) => state.usersRecipes)}
    keyExtractor={({ recipeId }) => recipeId}
    mode="recipes"
    renderListItem={(recipe) => <UserRecipeRow recipe={recipe} />}
  />
);

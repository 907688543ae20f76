/*
 * Keeps the foods and recipes that a member has made. Both lists live in one object in the
 * member's diary, and the sample lists serve until something is written. Mutations read that
 * object, build a new list and hand only that list to write, which carries the other over
 * unchanged.
 */
import { randomUUID } from 'node:crypto';

import type { Asker } from '../backend';
import { type OwnFoods, sampleOwnFoods } from '../sample/ownFoods';
import type { NewRecipeInput, NewUserFoodItemInput, Resolvers, UserFoodItem, UserRecipe } from '../types';

/**
 * Once stored, the diary's lists win even if they are empty, so deleted samples do not return.
 */
const read = ({ member, world }: Asker): OwnFoods =>
  world.diary(member.id).ownFoods ?? sampleOwnFoods(member);

function write(asker: Asker, change: Partial<OwnFoods>): void {
  // The first write stores both lists: adding a food also puts the sample recipes into the diary.
  const ownFoods = { ...read(asker), ...change };
  asker.world.change(() => {
    asker.world.diary(asker.member.id).ownFoods = ownFoods;
  });
}

const newFood = ({ member, now }: Asker, input: NewUserFoodItemInput): UserFoodItem => ({
  ...input,
  displayName: input.displayName ?? input.name,
  userId: member.id,
  userFoodItemId: randomUUID(),
  createdAt: now(),
  updatedAt: now(),
});

/**
 * Foods within a recipe get fresh ids of their own and do not appear among the member's food
 * items.
 */
const newRecipe = (asker: Asker, { userFoodItems, ...input }: NewRecipeInput): UserRecipe => ({
  ...input,
  recipeId: randomUUID(),
  userFoodItems: userFoodItems.map((food) => newFood(asker, food)),
});

export const ownFoods: Resolvers = {
  Query: {
    getUserFoodItems: (_, _input, asker) => read(asker).items,
    getActiveRecipes: (_, _input, asker) => read(asker).recipes,
  },
  Mutation: {
    newUserFoodItem(_, { input }, asker) {
      const food = newFood(asker, input);
      write(asker, { items: [food, ...read(asker).items] });
      return food;
    },
    /** Null clears a field, one that is left out stays. */
    updateUserFoodItem(_, { input }, asker) {
      const { items } = read(asker);
      if (!items.some(({ userFoodItemId }) => userFoodItemId === input.userFoodItemId))
        throw new Error(`No food ${input.userFoodItemId}`);
      // displayName is the exception to clearing by null, as a null there keeps the former name.
      const changed = (food: UserFoodItem) => ({
        ...food,
        ...input,
        displayName: input.displayName ?? food.displayName,
        updatedAt: asker.now(),
      });
      write(asker, {
        items: items.map((food) => (food.userFoodItemId === input.userFoodItemId ? changed(food) : food)),
      });
      return true;
    },
    deleteUserFoodItem(_, { id }, asker) {
      const { items } = read(asker);
      const kept = items.filter(({ userFoodItemId }) => userFoodItemId !== id);
      // An unknown id writes the same foods back, and the answer is then false.
      write(asker, { items: kept });
      return kept.length < items.length;
    },
    createRecipe(_, { input }, asker) {
      const recipe = newRecipe(asker, input);
      write(asker, { recipes: [recipe, ...read(asker).recipes] });
      return recipe;
    },
    /** Meals name the recipe as it was when they were logged, so a changed one is a new one. */
    updateRecipe(_, { input: { recipeId, ...input } }, asker) {
      const { recipes } = read(asker);
      if (!recipes.some((recipe) => recipe.recipeId === recipeId)) throw new Error(`No recipe ${recipeId}`);
      const metadata = { createdFromRecipeId: recipeId };
      // The new recipe takes the old one's place in the list under a new id. A further update with
      // the old id therefore throws. Metadata from the input gives way to the link back to the old
      // recipe.
      const changed = newRecipe(asker, { ...input, metadata });
      write(asker, { recipes: recipes.map((recipe) => (recipe.recipeId === recipeId ? changed : recipe)) });
      return changed;
    },
    deleteRecipe(_, { id }, asker) {
      const { recipes } = read(asker);
      const kept = recipes.filter(({ recipeId }) => recipeId !== id);
      write(asker, { recipes: kept });
      return kept.length < recipes.length;
    },
  },
};

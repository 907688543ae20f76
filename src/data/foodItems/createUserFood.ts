import { mayHaveWorked } from '@/data/backend/mayHaveWorked';
import type { NewRecipeInput, NewUserFoodItemInput } from '@/data/gql/graphql';
import { createMemberMap } from '@/lib/memberStore';

import { isAsSent } from './isAsSent';
import { usersFoodItemsManager, usersRecipesManager } from './loggingDataCaches';
import { updateRecipe } from './updateRecipe';
import {
  createUserFoodItemMutation,
  createUserRecipeMutation,
  updateUserFoodItemMutation,
} from './userFoodMutations';
import type { UserFoodsCache } from './UserFoodsCache';

interface Kind<Input, Item, Made> {
  cache: UserFoodsCache<Item>;
  idOf: (item: Item) => string;
  create: (input: Input) => Promise<Made>;
  change: (id: string, input: Input) => Promise<unknown>;
}

/** What was sent from one draft, and what there was before. */
interface Attempts<Input> {
  known: string[];
  sent: Input[];
}

/**
 * Saves what the member makes once and as she entered it last, however often she tries: when an answer is lost, the list
 * tells what an attempt has made, and the next one changes that. A draft keeps its name until it is saved.
 */
function createSaver<Input extends object, Item extends object, Made>(
  name: string,
  { cache, change, create, idOf }: Kind<Input, Item, Made>,
) {
  const unanswered = createMemberMap<string, Attempts<Input>>(name);

  /** Without them something older could be taken for what an attempt has made, and be changed. */
  async function readKnown(): Promise<string[]> {
    const items = cache.getResult().value ?? (await cache.reload());
    if (!items) throw new Error('What there was before is not known');
    return items.map(idOf);
  }

  async function findMade({ known, sent }: Attempts<Input>): Promise<Item | undefined> {
    const items = await cache.reload();
    if (!items) throw new Error('Whether it was made is not known');
    return items.find((item) => !known.includes(idOf(item)) && sent.some((input) => isAsSent(item, input)));
  }

  return async (draft: string, input: Input): Promise<Item | Made | undefined> => {
    const before = unanswered.get(draft);
    let made = before && (await findMade(before));
    const known = before?.known ?? (await readKnown());
    const attempts = { known, sent: [...(before?.sent ?? []), input] };
    unanswered.set(draft, attempts);
    if (!made)
      try {
        const answer = await create(input);
        unanswered.delete(draft);
        return answer;
      } catch (error) {
        made = mayHaveWorked(error) ? await findMade(attempts).catch(() => undefined) : undefined;
        if (!made) throw error;
      }
    if (!isAsSent(made, input)) {
      await change(idOf(made), input);
      made = await findMade({ known, sent: [input] }).catch(() => undefined);
    }
    unanswered.delete(draft);
    return made;
  };
}

export const createUserFood = createSaver('unansweredFoods', {
  cache: usersFoodItemsManager,
  idOf: ({ userFoodItemId }) => userFoodItemId,
  create: async (input: NewUserFoodItemInput) => (await createUserFoodItemMutation(input)).newUserFoodItem,
  change: (userFoodItemId, input) => updateUserFoodItemMutation({ ...input, userFoodItemId }),
});

export const createRecipe = createSaver('unansweredRecipes', {
  cache: usersRecipesManager,
  idOf: ({ recipeId }) => recipeId,
  create: async (input: NewRecipeInput) => (await createUserRecipeMutation(input)).createRecipe,
  change: (recipeId, input) => updateRecipe({ ...input, recipeId }),
});

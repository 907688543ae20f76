/*
 * Checks that saving a food or recipe ends with exactly one copy, holding what was entered last,
 * even if the connection breaks at different requests. A form gives a save function that stays
 * tied to one draft or recipe id, and the test calls it again after every failure. The lists are
 * read before and after over a working connection, and the lines that are new are compared with
 * what was saved.
 */
import type { NewRecipeInput, NewUserFoodItemInput } from '@/data/gql/graphql';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { createClientId } from './createClientId';
import { createRecipe, createUserFood } from './createUserFood';
import { resetLoggingDataCache, usersFoodItemsManager, usersRecipesManager } from './loggingDataCaches';
import { updateRecipe } from './updateRecipe';

const standIn = withStandIn();

const food = (name: string, calories: number): NewUserFoodItemInput => ({
  name,
  displayName: name,
  macros: { calories },
});
/**
 * Milk adds 0, so the calories read back for the recipe are those of the oats.
 */
const recipe = (displayName: string, calories: number): NewRecipeInput => ({
  displayName,
  quantity: 2,
  userFoodItems: [food('Oats', calories), food('Milk', 0)],
});

/** From the request with that number on, the first being 0, no answer comes back, and only that one arrives. */
function cutLine(number: number): void {
  // With cutLine(1), request 0 is answered, request 1 reaches the backend but its answer is thrown
  // away, and request 2 is not sent at all. The count goes up only after the answer, so the
  // requests have to come one after another.
  let count = 0;
  globalThis.fetch = async (...request) => {
    const answer = count <= number ? await line(...request) : undefined;
    if (count++ < number && answer) return answer;
    throw new TypeError('Network request failed');
  };
}
let line: typeof fetch;
const healLine = () => void (globalThis.fetch = line);

async function read() {
  const foods = (await usersFoodItemsManager.reload()) ?? [];
  const recipes = (await usersRecipesManager.reload()) ?? [];
  return [...foods, ...recipes].map(({ displayName, macros }) => `${displayName} ${macros?.calories}`);
}

beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));
// Has to be taken before a test calls cutLine, since this is what healLine puts back.
beforeAll(() => void (line = globalThis.fetch));
beforeEach(resetLoggingDataCache);
afterEach(healLine);

type Save = (name: string, calories: number) => Promise<unknown>;

/**
 * Opening a form fixes the id, and saving does not: all tries of one round share it, as when a
 * member presses save again.
 */
const FORMS: Record<string, () => Save> = {
  'a new food': () => {
    const draft = createClientId();
    return (name, calories) => createUserFood(draft, food(name, calories));
  },
  'a new recipe': () => {
    const draft = createClientId();
    return (name, calories) => createRecipe(draft, recipe(name, calories));
  },
  'a changed recipe': () => {
    // Needs the list to be loaded and not empty, which the read() before openForm sees to. The id
    // stays the old one for later tries, even if the first has already replaced the recipe in the
    // backend.
    const { recipeId } = usersRecipesManager.getResult().value![0]!;
    return (name, calories) => updateRecipe({ ...recipe(name, calories), recipeId });
  },
};

/** After which request of the first and of the second try. */
const CUTS = [0, 1, 2, 3].flatMap((first) => [0, 1, 2, 3].map((second) => [first, second] as const));

test.each(Object.entries(FORMS))(
  '%s is there once and as it was entered last, wherever the line was cut',
  async (form, openForm) => {
    for (const [first, second] of CUTS) {
      const before = await read();
      const save = openForm();
      const name = `${form} ${first} ${second}`;
      // Infinity cuts nothing, so the third try can go through. Its other name shows whether the
      // last entry has won over the earlier ones.
      const tries = [
        { cutAt: first, entered: name, calories: 100 },
        { cutAt: second, entered: name, calories: 200 },
        { cutAt: Infinity, entered: `sweet ${name}`, calories: 300 },
      ];
      let saved;
      for (const { cutAt, entered, calories } of tries) {
        cutLine(cutAt);
        // A rejection becomes false, so that a failed try leads to the next one instead of ending
        // the test.
        const isSaved = save(entered, calories).then(
          () => true,
          () => false,
        );
        if (await isSaved) saved = `${entered} ${calories}`;
        healLine();
        if (saved) break;
      }
      // One line is expected, so a second copy fails the test just as a leftover of an earlier try
      // does.
      expect((await read()).filter((line) => !before.includes(line))).toEqual([saved]);
    }
  },
);

test('a food like an older one is made beside it, also when the list was not there yet', async () => {
  const before = await read();
  await createUserFood(createClientId(), food('Twin', 100));
  const draft = createClientId();
  // With the list gone and the request failing, the older 'Twin 100' equals what was sent. It must
  // not be taken for the new food, or the next try would change it and leave one line instead of
  // two.
  resetLoggingDataCache();
  standIn().fail({ on: 'CreateUserFoodItem', offline: true });
  await expect(createUserFood(draft, food('Twin', 100))).rejects.toThrow('Network request failed');
  await createUserFood(draft, food('Twin', 200));
  expect((await read()).filter((line) => !before.includes(line))).toEqual(['Twin 200', 'Twin 100']);
});

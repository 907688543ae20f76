import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { mapUserFoodItemToFoodItemResult } from '@/data/foodItems/userFoods';
import { NutrientsProvider } from '@/data/gql/enums';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { MeContext } from '@/data/user/useMe';
import { useToastStore } from '@/design-system/toast/toastStore';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { updateNutritionixUserId } from '@/lib/food-database/remoteUserId';
import { delay } from '@/lib/promiseHelper';
import { alert } from '@/platform/alert';
import { noMember } from '@test/noMember';
import { sampleUserFood } from '@test/sampleUserFood';
import { withStandIn } from '@test/withStandIn';

import { CustomItemCreationFormOverlay } from './CustomItemCreationFormOverlay';

// No dialog opens in the tests. They count the questions asked, and answer one by calling the
// onPress of a recorded button.
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const standIn = withStandIn();
/**
 * Variables of the requests with this name, in the order in which they were recorded. An empty
 * list means that nothing was sent.
 */
const sent = (name: string) =>
  standIn()
    .requests.filter((request) => request.name === name)
    .map(({ variables }) => variables);
/**
 * A function and not a kept object, since a state that was read earlier does not show later
 * changes.
 */
const state = useLoggingWithMacrosState.getState;
const toast = () => useToastStore.getState().shown?.text1;
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const save = () => fireEvent.press(screen.getByTestId('save-new-custom-food-item-button'));
// Also during a save, when it is hidden from screen readers.
const back = () => fireEvent.press(screen.getByLabelText('Back', { includeHiddenElements: true }));
const bread = () => mapUserFoodItemToFoodItemResult(sampleUserFood());

// Hooks of one kind run in the order written, so the member is signed in before the id is set and
// before any loading.
beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));
beforeAll(() => updateNutritionixUserId(7));
beforeEach(async () => {
  jest.mocked(alert).mockClear();
  useToastStore.setState({ shown: undefined });
  state().reset();
  await Promise.all([state().loadUserFoodItems(), state().loadUserRecipes()]);
  // Emptied after the loading, so that `sent` holds only what the test itself caused.
  standIn().requests.length = 0;
  render(
    <QueryClientProvider client={queryClient}>
      <FeatureFlagsContextProvider>
        <MeContext value={noMember}>
          <CustomItemCreationFormOverlay />
        </MeContext>
      </FeatureFlagsContextProvider>
    </QueryClientProvider>,
  );
});

test('a food of which nothing was heard stays in its form until it is saved, and is there once', async () => {
  act(() => state().showCustomFoodItemForm({ data: { barcode: '011223344550' } }));
  // The name is still empty, so this press must not reach the backend.
  save();
  expect(sent('CreateUserFoodItem')).toEqual([]);
  type('Food name', 'Muesli');
  type('Protein', '7,5');
  // The backend stores the food and then the connection drops: the food exists, but the app hears
  // only of an error.
  standIn().fail({ on: 'CreateUserFoodItem', offline: true, afterWork: true });
  // The reads that could reveal the stored food fail as well, so the save has to end with the
  // error toast.
  standIn().fail({ on: 'GetFoodItems', offline: true, times: 2 });
  save();
  await waitFor(() => expect(toast()).toBe('Error creating food item. Please try again later.'));
  expect(state().customFoodItemFormIsVisible).toBe(true);

  type('Protein', '8,5');
  // The form stayed mounted, so this try carries the same draft id as the first. The list ends
  // with one Muesli, not two, and the comma in 8,5 is read as a decimal point.
  save();
  await waitFor(() => expect(state().customFoodItemFormIsVisible).toBe(false));
  expect(state().usersCustomFoodItems.filter(({ displayName }) => displayName === 'Muesli')).toMatchObject([
    { barcode: '011223344550', macros: { protein: 8.5 }, quantity: 1, unit: 'portion' },
  ]);
});

test('a changed food is not left without a question', async () => {
  const { userFoodItemId } = state().usersCustomFoodItems[0]!;
  act(() => state().goToEditCustomFoodItem(userFoodItemId));
  type('Food name', 'Oats');
  back();
  expect(state().customFoodItemFormIsVisible).toBe(true);
  // The mocked alert presses no button, so the question stays unanswered and the form open.
  expect(alert).toHaveBeenCalledTimes(1);
  save();
  // The save can still fail.
  back();
  expect(alert).toHaveBeenCalledTimes(2);
  // The second question is not answered either. The running save closes the form by itself.
  await waitFor(() => expect(state().customFoodItemFormIsVisible).toBe(false));
  expect(sent('UpdateUserFoodItem')).toMatchObject([{ input: { userFoodItemId, name: 'Oats' } }]);
  expect(state().usersCustomFoodItems[0]?.displayName).toBe('Oats');
});

test('a look into the form of a food leaves the amount that was eaten, and a change shows in its details', async () => {
  const food = state().usersCustomFoodItems[0]!;
  const item = mapUserFoodItemToFoodItemResult(food);
  // An id and an amount of its own tell the eaten item from the stored food, so details that were
  // filled again from the member's list would be noticed.
  const eaten = { ...item, id: 'eaten', serving: { ...item.serving, quantity: 3 } };
  act(() => {
    void state().openFoodItemDetails('logFoodItems', eaten, 'test');
    state().goToEditCustomFoodItem(food.userFoodItemId);
  });
  back();
  expect(state()).toMatchObject({ customFoodItemFormIsVisible: false, focusedLogFoodItem: eaten });

  act(() => state().goToEditCustomFoodItem(food.userFoodItemId));
  type('Food name', 'Porridge');
  save();
  await waitFor(() => expect(state().customFoodItemFormIsVisible).toBe(false));
  // The new name reaches the open details while their id stays, so they still stand for the item
  // that was eaten.
  expect(state().focusedLogFoodItem).toMatchObject({ id: 'eaten', name: 'Porridge' });
});

test("a food of the database that becomes the member's own takes the place that it has in the meal", async () => {
  const yogurt = { ...bread(), id: 'yogurt', name: 'Yogurt', provider: NutrientsProvider.Nutritionix };
  // Put in the meal first, because the details below are opened by id and not with an item.
  useLoggingWithMacrosState.setState({ logFoodItems: [yogurt] });
  act(() => {
    void state().openFoodItemDetails('logFoodItems', 'yogurt', 'test');
    state().createCustomFoodItemFromProviderFoodItem(yogurt);
  });
  save();
  await waitFor(() => expect(state().customFoodItemFormIsVisible).toBe(false));
  expect(state().focusedLogFoodItem).toMatchObject({ name: 'Yogurt', provider: 'USER_FOOD_ITEMS' });
  // The member's copy is in focus, and the id of the old item is remembered beside it, so that the
  // copy can replace that item instead of joining it.
  expect(state().focusedLogFoodItemReplacesItemId).toBe('yogurt');
});

test('a recipe is saved once it has a name, servings and an ingredient', async () => {
  act(() => state().showRecipeForm());
  // Nothing is filled in yet: the missing ingredient is told in a toast, the missing name in the
  // form.
  save();
  expect(toast()).toBe('Please add at least one ingredient to this recipe.');
  expect(screen.getByText('Recipe name is required')).toBeVisible();
  await act(() => state().addFoodItem('recipeFormIngredients', bread(), 'test'));
  type('Recipe name', 'Toast');
  // Above the maximum of 1000 in the form's rules, so the toast carries the message of that rule
  // and no request goes out.
  type('Number of servings', '2000');
  save();
  expect(useToastStore.getState().shown?.text2).toBe('Max number of servings is 1000');
  expect(sent('CreateUserRecipe')).toEqual([]);

  type('Number of servings', '2');
  save();
  await waitFor(() => expect(state().recipeFormIsVisible).toBe(false));
  // The mass is the sum over the ingredients, here a single bread of 60 grams. The 2 servings do
  // not halve it.
  expect(state().usersRecipes[0]).toMatchObject({ displayName: 'Toast', quantity: 2, massGrams: 60 });
  expect(state().focusedRecipeFormItem).toBeNull();

  act(() => state().goToEditUserRecipe(state().usersRecipes[0]!.recipeId));
  type('Recipe name', 'French toast');
  // What the food database has not told of yet is saved, too.
  standIn().fail({ on: 'food database: POST natural/nutrients', delayMs: 100 });
  // A partial result needs its nutrients first. With that answer held back by 100 ms, the save
  // starts while the banana is still on its way and has to wait for it.
  const banana = { ...bread(), name: 'Banana', isCommonFood: true, isPartialResult: true };
  // The update is stored before the 502 comes back, so the save still counts as done and the form
  // closes.
  standIn().fail({ on: 'UpdateUserRecipe', status: 502, afterWork: true });
  void state().addFoodItem('recipeFormIngredients', { ...banana, provider: 'NUTRITIONIX' }, 'test');
  save();
  await waitFor(() => expect(state().recipeFormIsVisible).toBe(false));
  // Matching a list also checks its length: exactly one update was sent, with both ingredients in
  // the order in which they were added.
  expect(sent('UpdateUserRecipe')).toMatchObject([
    { input: { userFoodItems: [{ name: 'Bread' }, { name: 'Banana' }] } },
  ]);
  expect(state().usersRecipes[0]?.displayName).toBe('French toast');
});

test('a recipe is left without a question until something has changed, also a description', async () => {
  const open = () => act(() => state().goToEditUserRecipe(state().usersRecipes[0]!.recipeId));
  open();
  back();
  expect(state().recipeFormIsVisible).toBe(false);

  open();
  act(() => state().setAiDescribeMealDescription('a cup of oats', 'recipeFormIngredients'));
  back();
  // With the description emptied again, the removed ingredient is the only change left, and it
  // alone must bring up the second question.
  act(() => state().setAiDescribeMealDescription('', 'recipeFormIngredients'));
  act(() => state().removeItemFromRecipe(state().recipeFormIngredients[0]!.id));
  back();
  expect(alert).toHaveBeenCalledTimes(2);
  expect(state().recipeFormIsVisible).toBe(true);
});

test('ingredients that were only described are looked for before a recipe is saved', async () => {
  act(() => state().goToEditUserRecipe(state().usersRecipes[0]!.recipeId));
  const { length } = state().recipeFormIngredients;
  act(() => state().setAiDescribeMealDescription('a banana', 'recipeFormIngredients'));
  save();
  await waitFor(() => expect(state().recipeFormIngredients.length).toBeGreaterThan(length));
  // This press only looked for the foods. The form stays open so that they can be checked, and the
  // emptied description lets the next press save.
  expect(sent('UpdateUserRecipe')).toEqual([]);
  expect(state()).toMatchObject({ recipeFormIsVisible: true, aiDescribeRecipeDescription: '' });
});

test('a late save and a late deletion of a recipe leave the form that is open by then', async () => {
  const [first] = state().usersRecipes;
  // Leaving and opening are two separate acts, so that the old form can unmount in between. In one
  // act React could batch both changes and keep the same form mounted.
  const openNext = () => {
    act(() => state().reset());
    act(() => state().showRecipeForm());
    type('Recipe name', 'Soup');
  };
  standIn().fail({ on: 'UpdateUserRecipe', delayMs: 200 });
  act(() => state().goToEditUserRecipe(first!.recipeId));
  save();
  openNext();
  await waitFor(() => expect(state().usersRecipes).not.toContainEqual(first));
  // The list is reloaded just before the save ends. The extra moment gives a wrong closing of the
  // new form time to happen.
  await act(() => delay(50));
  expect(state().recipeFormIsVisible).toBe(true);

  const { recipeId } = state().usersRecipes[0]!;
  act(() => state().reset());
  act(() => state().goToEditUserRecipe(recipeId));
  // Kept and not awaited, so that the next form is open before the deletion ends.
  const deletion = state().deleteUserRecipe(recipeId, 'recipe-form');
  openNext();
  await act(() => deletion);
  expect(state().recipeFormIsVisible).toBe(true);
});

test("only a food of the member's own can be deleted, not an ingredient that a recipe has stored", async () => {
  act(() => state().goToEditUserRecipe(state().usersRecipes[0]!.recipeId));
  const open = (item: FoodItemResult) =>
    act(() => state().openFoodItemDetails('recipeFormIngredients', item, 'test'));
  await open(state().recipeFormIngredients[0]!);
  expect(screen.queryByLabelText('Delete custom item')).toBeNull();
  // The same details with a food from the member's list do offer the deletion, which shows that
  // the button was absent above because of the item.
  await open(mapUserFoodItemToFoodItemResult(state().usersCustomFoodItems[0]!));
  expect(screen.getByLabelText('Delete custom item')).toBeVisible();
});

test('of several changes to a food all count, and the last one most, also when the first is slow', async () => {
  const { userFoodItemId } = state().usersCustomFoodItems[0]!;
  standIn().fail({ on: 'UpdateUserFoodItem', delayMs: 300 });
  for (const [field, text] of [
    ['Protein', '11'],
    ['Food name', 'Barley'],
    ['Food name', 'Barley flakes'],
  ] as const) {
    act(() => state().goToEditCustomFoodItem(userFoodItemId));
    type(field, text);
    save();
    back();
    // Presses the last button of the latest question, found in the third argument of the alert. It
    // leaves the form while the save goes on, so the next edit can begin.
    act(() => jest.mocked(alert).mock.lastCall?.[2]?.at(-1)?.onPress?.());
  }
  await waitFor(() => expect(sent('UpdateUserFoodItem')).toHaveLength(3));
  // Outlasts the 300 ms of the slow update. The reload after it makes the check compare what the
  // backend holds, not just the local list.
  await act(() => delay(600));
  await state().loadUserFoodItems({ haveChanged: true });
  // The protein of the first edit survives both renames, and the later of the two names wins.
  expect(state().usersCustomFoodItems[0]).toMatchObject({
    displayName: 'Barley flakes',
    macros: { protein: 11 },
  });
});

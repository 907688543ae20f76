import { Alert } from 'react-native';

import {
  prefetchLoggingData,
  resetLoggingDataCache,
  usersFoodItemsManager,
  usersRecipesManager,
} from '@/data/foodItems/loggingDataCaches';
import { updateRecipe } from '@/data/foodItems/updateRecipe';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { type Notice, onNotice } from '@/lib/notices';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

import { useLoggingWithMacrosState } from './useLoggingWithMacrosState';

const standIn = withStandIn();
const state = () => useLoggingWithMacrosState.getState();
/**
 * Counts only what was asked since the list of requests was last emptied.
 */
const asked = (operation: string) => standIn().requests.filter(({ name }) => name === operation).length;
const foods = () => state().usersCustomFoodItems.map(({ displayName }) => displayName);
const recipes = () => state().usersRecipes.map(({ displayName }) => displayName);

const notices: Notice[] = [];
onNotice((notice) => notices.push(notice));
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));
// The caches are emptied before loading, so that the lists really come from the backend. The
// requests are forgotten after it, or the loads made here would be counted in the tests.
beforeEach(async () => {
  resetLoggingDataCache();
  state().reset();
  await Promise.all([state().loadUserFoodItems(), state().loadUserRecipes()]);
  standIn().requests.length = 0;
  notices.length = 0;
});

test("loads the member's foods once for all who want them soon, and anew after a change or a failure", async () => {
  resetLoggingDataCache();
  // Two prefetches and two loads follow each other closely, yet each list is asked for once.
  prefetchLoggingData();
  prefetchLoggingData();
  await state().loadUserFoodItems();
  await usersFoodItemsManager.load();
  expect([asked('GetFoodItems'), asked('GetActiveUserRecipes')]).toEqual([1, 1]);
  expect(foods()).toContain("Grandma's granola");
  // A forced load that brings the same foods keeps the very same array, so whoever compares by
  // identity sees no change.
  const known = state().usersCustomFoodItems;
  await usersFoodItemsManager.load(true);
  expect(state().usersCustomFoodItems).toBe(known);

  // Two failures for two loads. The forced one keeps the foods that are known; the one after the
  // invalidation has nothing to keep and leaves an error. The third load gets through without
  // being forced.
  standIn().fail({ on: 'GetFoodItems', code: 'FORBIDDEN', times: 2 });
  await usersFoodItemsManager.load(true);
  expect(foods()).toContain("Grandma's granola");
  usersFoodItemsManager.invalidateCache();
  await usersFoodItemsManager.load();
  expect(usersFoodItemsManager.getResult()).toMatchObject({
    value: null,
    error: new Error("Error loading user's custom food items: FORBIDDEN"),
  });
  await state().loadUserFoodItems();
  expect(foods()).toContain("Grandma's granola");
});

test('a list that was asked for before a change or a sign-out never takes the place of what came after it', async () => {
  standIn().fail({ on: 'GetFoodItems', delayMs: 200 });
  const late = usersFoodItemsManager.load(true);
  // Lets the request go out before the reset, while its answer is still 150 ms away.
  await delay(50);
  resetLoggingDataCache();
  await late;
  expect(usersFoodItemsManager.getResult()).toEqual({ isLoading: true, value: null, error: null });
  expect(usersFoodItemsManager.hasFreshData()).toBe(false);
});

test('a copy of a custom food opens at once, and is gone when it is deleted there', async () => {
  const [granola] = state().usersCustomFoodItems;
  await state().duplicateCustomFoodItem('logFoodItems', granola!.userFoodItemId, 'MY_FOODS');
  expect(foods().filter((name) => name === granola!.displayName)).toHaveLength(2);
  const copy = state().focusedLogFoodItem!;
  expect(copy).toMatchObject({ name: granola!.displayName, barcode: granola!.barcode, source: 'MY_FOODS' });
  // The copy is a food of its own on the backend, so deleting it leaves the first one alone.
  expect(copy.providerId).not.toBe(granola!.userFoodItemId);

  state().showDeleteUserFoodItemConfirmationAlert(copy.providerId, 'food-item-details');
  // Two foods and the copy: nothing is deleted before the alert is answered by its first button.
  expect(foods()).toHaveLength(3);
  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  await delay(300);
  expect(foods()).toHaveLength(2);
  expect(state().focusedLogFoodItem).toBeNull();
  expect(notices).toMatchObject([{ text1: 'Custom food item deleted successfully' }]);
});

test('a food that was made although the answer was lost opens, and one that was refused is reported', async () => {
  const copy = () =>
    state().duplicateCustomFoodItem(
      'logFoodItems',
      state().usersCustomFoodItems[0]!.userFoodItemId,
      'MY_FOODS',
    );
  const before = foods().length;
  // The backend makes the food and only then answers with an error, so the copy has to be found
  // and opened although the call failed.
  standIn().fail({ on: 'CreateUserFoodItem', status: 502, afterWork: true });
  await copy();
  expect([foods().length, state().focusedLogFoodItem]).toEqual([before + 1, expect.anything()]);

  // Here the food was not made, so the action rejects and the list stays as long as it was.
  standIn().fail({ on: 'CreateUserFoodItem', code: 'FORBIDDEN' });
  await expect(copy()).rejects.toThrow('FORBIDDEN');
  expect(foods()).toHaveLength(before + 1);
});

test('a food that was made after the meal was closed does not open over the next one', async () => {
  const copy = state().duplicateCustomFoodItem(
    'logFoodItems',
    state().usersCustomFoodItems[0]!.userFoodItemId,
    'MY_FOODS',
  );
  // The meal is closed before the backend has answered, so the details of the copy would open over
  // a meal that did not ask for them.
  state().reset();
  state().startNewLog();
  await copy;
  expect(state().focusedLogFoodItem).toBeNull();
});

test('a food that the backend does not delete stays, and the member is told', async () => {
  const [granola] = state().usersCustomFoodItems;
  // The list cannot be read either, so nothing can show that the food is gone, and it has to stay
  // in view.
  for (const on of ['DeleteUserFoodItem', 'GetFoodItems']) standIn().fail({ on, offline: true });
  await state().deleteCustomFoodItem(granola!.userFoodItemId, 'custom-foods');
  await delay(300);
  expect(foods()).toContain(granola!.displayName);
  expect(notices).toMatchObject([{ type: 'error' }]);
});

test('a food that was deleted goes, though the answer was lost', async () => {
  const [granola] = state().usersCustomFoodItems;
  // The reverse case: the deletion was carried out and only its answer is lost. The list can still
  // be read, and the member is told of success.
  standIn().fail({ on: 'DeleteUserFoodItem', afterWork: true, offline: true });
  await state().deleteCustomFoodItem(granola!.userFoodItemId, 'custom-foods');
  await delay(300);
  expect(state().usersCustomFoodItems).not.toContainEqual(granola);
  expect(notices).toMatchObject([{ text1: 'Custom food item deleted successfully' }]);
});

test('open details follow a recipe that was changed in its form, also when the first answer was lost', async () => {
  const [stew] = state().usersRecipes.filter(({ displayName }) => displayName === 'Lentil stew');
  // Works on a copy, whose details are then open while its form is used.
  await state().duplicateUserRecipe('logFoodItems', stew!.recipeId, 'MY_FOODS');
  const opened = state().focusedLogFoodItem!;
  state().goToEditUserRecipe(opened.providerId);
  expect(state().recipeFormIngredients.map(({ name }) => name)).toContain('Lentils, dry');

  const input = { recipeId: opened.providerId, displayName: 'Stew', quantity: 2, userFoodItems: [] };
  // The first update is carried out but its answer is lost, and the recipes cannot be read to find
  // that out. The second update still names the old recipe id and has to succeed.
  standIn().fail({ on: 'UpdateUserRecipe', offline: true, afterWork: true });
  standIn().fail({ on: 'GetActiveUserRecipes', offline: true, times: 2 });
  await expect(updateRecipe(input)).rejects.toThrow('Network request failed');
  await updateRecipe({ ...input, displayName: 'Winter stew' });
  // Without this the load could be content with the list from before the change.
  usersRecipesManager.invalidateCache();
  await state().loadUserRecipes();
  state().hideRecipeForm();
  // The details keep their id within the meal and take over the new content.
  expect(state().focusedLogFoodItem).toMatchObject({ id: opened.id, name: 'Winter stew' });
  expect(state()).toMatchObject({ recipeFormIsVisible: false, recipeFormIngredients: [] });

  // The meal can still name it as it once was.
  state().goToEditUserRecipe(opened.providerId);
  expect(state().recipeFormData).toMatchObject({ displayName: 'Winter stew' });
  // An id that leads to no recipe opens no form and gives a notice instead.
  state().goToEditUserRecipe('long gone');
  expect(notices).toMatchObject([{ text1: expect.stringMatching(/can no longer be edited/) }]);

  await state().deleteUserRecipe(state().focusedLogFoodItem!.providerId, 'recipe-form');
  expect(recipes()).not.toContain('Winter stew');
});

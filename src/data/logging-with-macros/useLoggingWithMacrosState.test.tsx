import { waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';

import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { mapNutritionixInstantSearchResultsToFoodItemResults } from '@/data/foodItems/nutritionixFoods';
import { getAllImages } from '@/data/images/imageQueries';
import { deleteImage } from '@/data/images/ImagesWriter';
import { buildFoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { nutritionixClient } from '@/lib/food-database/nutritionixClient';
import { updateNutritionixUserId } from '@/lib/food-database/remoteUserId';
import { type Notice, onNotice } from '@/lib/notices';
import { delay } from '@/lib/promiseHelper';
import { sampleEntry } from '@test/sampleEntry';
import { sampleFoodItem } from '@test/sampleFoodItem';
import { withStandIn } from '@test/withStandIn';

import { getImageKeyForLogMutation } from './getImageKeyForLogMutation';
import { useLoggingWithMacrosState } from './useLoggingWithMacrosState';

const standIn = withStandIn({ now: () => Date.parse('2026-05-20T20:40:00-04:00') });
/**
 * Asks for the state anew each time, because a snapshot that was kept would not show what a later
 * action has set.
 */
const state = () => useLoggingWithMacrosState.getState();
const names = () => state().logFoodItems.map(({ name }) => name);

const toast = sampleFoodItem({ foodItemId: 'toast', name: 'Toast', displayName: 'Toast' });
/**
 * Apple and Toast by default, in that order. The tests below name them by the ids 'apple' and
 * 'toast'.
 */
const breakfast = (entry = {}, items = [sampleFoodItem(), toast]) =>
  buildFoodLogWithFoodItems({ log: sampleEntry(entry), items });
const edit = (entry = {}) => state().setExistingData({ logWithMacros: breakfast(entry) });

/**
 * Has its macros and serving already, so it needs no lookup: it still comes in while the food
 * database is offline, unlike a hit of the search.
 */
const food = (name: string): FoodItemResult => ({
  provider: 'OPEN_AI',
  providerId: name,
  name,
  macros: { calories: 100 },
  serving: { quantity: 1, unit: 'cup', massGrams: 100 },
  servingUnits: [],
  servingSizes: [],
  isOpenFood: false,
  hasChildItems: false,
});

const notices: Notice[] = [];
// The listener stays for the whole run and holds this very array, which is why it is emptied
// through its length and not replaced.
onNotice((notice) => notices.push(notice));
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
/**
 * Presses a button of the last alert, whose third argument is the list of buttons. If there is no
 * such alert or button nothing happens, and the expectation after it has to catch that.
 */
const answerAlert = (text: string) =>
  alert.mock.lastCall?.[2]?.find((button) => button.text === text)?.onPress?.();

beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));
beforeAll(() => updateNutritionixUserId(7));
// The new meal has to start after the reset, which would otherwise clear it. `mockClear` forgets
// the calls but keeps the empty implementation, so no real alert opens.
beforeEach(() => {
  state().reset();
  state().startNewLog(1000);
  notices.length = 0;
  alert.mockClear();
});

// A general title such as "Morning meal" is read as no title, whatever its case and outer spaces.
// The flag in the payload decides who wrote it, also for a general title; without the flag a title
// of its own is 'unknown'.
test.each([
  [{ title: 'Morning meal' }, null, 'ai'],
  [{ title: ' evening MEAL ' }, null, 'ai'],
  [{ title: 'Eggs' }, 'Eggs', 'unknown'],
  [{ title: 'Eggs', payload: { userEditedTitle: false } }, 'Eggs', 'ai'],
  [{ title: 'Morning meal', payload: { userEditedTitle: true } }, null, 'member'],
])('reads who wrote the title of a saved meal: %j', (entry, logTitle, logTitleProvenance) => {
  edit(entry);
  expect(state()).toMatchObject({ logTitle, logTitleProvenance });
  // Reading "Morning meal" as null must not count as a change by the member.
  expect(state().derived.existingHasChanges).toBe(false);
});

test('knows each change of a saved meal, and none after it is undone', () => {
  edit({ title: 'Eggs' });
  // Pairs of a change and its undoing, run one after the other on the same meal, so each undo has
  // to restore it fully for the next pair. The last one hands back a clone, which passes only if
  // items are compared by value and not by identity.
  const changes: [() => void, () => void][] = [
    [() => state().updateLogTitle('Ham'), () => state().updateLogTitle('Eggs')],
    [
      () => state().updateLogTimestamp({ timestamp: 5, changedViaTimePicker: true }),
      () => state().updateLogTimestamp({ timestamp: sampleEntry().timestamp, changedViaTimePicker: true }),
    ],
    [
      () => state().setSelectedLogImage({ uri: 'file:///a.jpg', timestamp: sampleEntry().timestamp }),
      () => state().removeLogImage(),
    ],
    [
      () => state().editFoodItem('logFoodItems', { ...state().logFoodItems[0]!, macros: { calories: 1 } }),
      () => state().editFoodItem('logFoodItems', structuredClone(state().existingData!.items[0]!)),
    ],
  ];
  for (const [change, undo] of changes) {
    change();
    expect(state().derived.existingHasChanges).toBe(true);
    undo();
    expect(state().derived.existingHasChanges).toBe(false);
  }
});

test('says that a title may no longer fit when other foods than before are in the meal', async () => {
  edit({ title: 'Apple on toast' });
  // Duplicating the apple and removing the first one leaves the same foods in another order and
  // under another id, which must not make the title outdated.
  state().duplicateFoodItem('logFoodItems', 'apple');
  state().removeFoodItem('logFoodItems', 'apple');
  expect(names()).toEqual(['Toast', 'Apple']);
  expect(state().derived.titleMayBeOutdated).toBe(false);
  await state().addFoodItem('logFoodItems', food('Soup'), 'test');
  expect(state().derived.titleMayBeOutdated).toBe(true);
  // A title that is set for the present foods settles the question, also when the member did not
  // type it.
  state().updateLogTitle('Soup', { isManualEdit: false });
  expect(state().derived.titleMayBeOutdated).toBe(false);
});

test('items of a changed meal keep their ids on the backend, copies and duplicates have none', () => {
  edit();
  state().duplicateFoodItem('logFoodItems', 'apple');
  expect(state().logFoodItems.map(({ publicId }) => publicId)).toEqual(['apple', 'toast', undefined]);
  // The focus is asked for by the id in the source meal, but the copies get ids of their own, so
  // the focused item must carry the new id of the second copy.
  state().setExistingData({ logWithMacros: breakfast(), shouldCopy: true, focusedFoodItemId: 'toast' });
  expect(state().logFoodItems.map(({ publicId }) => publicId)).toEqual([undefined, undefined]);
  expect(state().focusedLogFoodItem).toMatchObject({ name: 'Toast', id: state().logFoodItems[1]?.id });
  expect(state().derived.mode).toBe('new');
});

test('a past meal joins the meal with its title and photo', async () => {
  state().updateLogTitle(' Lunch ');
  // The titles are trimmed and joined with a comma: " Lunch " and "Eggs and toast" become "Lunch,
  // Eggs and toast".
  await state().copyPastLog('logFoodItems', breakfast({ title: 'Eggs and toast', imageKey: 'photo' }));
  expect(state()).toMatchObject({
    logTitle: 'Lunch, Eggs and toast',
    logTitleProvenance: 'member',
    logImageKey: 'photo',
    isReviewingLog: true,
  });
  // A general title adds nothing to the one that is there, and the photo of the first meal stays.
  await state().copyPastLog('logFoodItems', breakfast({ title: 'Morning meal' }));
  expect(state()).toMatchObject({ logTitle: 'Lunch, Eggs and toast', logImageKey: 'photo' });
  // The same two foods came in twice, so four different ids show that every copy gets its own.
  // With shared ids, editing or removing one would hit its twin.
  expect(new Set(state().logFoodItems.map(({ id }) => id)).size).toBe(4);
});

test("moves a new meal to its photo's time, and asks when the member has chosen the time", () => {
  const photo = (timestamp: number) => ({ uri: 'file:///a.jpg', timestamp });
  // The time of 1000 was not picked by the member, so the photo's 2000 replaces it without a
  // question.
  state().setSelectedLogImage(photo(2000));
  expect(state().logTimestamp).toBe(2000);
  expect(notices).toMatchObject([{ text1: 'Meal time updated' }]);

  state().updateLogTimestamp({ timestamp: 3000, changedViaTimePicker: true });
  // Now the time was picked by hand, so 3000 stays until the alert is answered. Saying yes takes
  // 4000 and clears the mark of the time picker.
  state().setSelectedLogImage(photo(4000));
  expect(state().logTimestamp).toBe(3000);
  answerAlert('Yes');
  expect(state()).toMatchObject({ logTimestamp: 4000, logTimestampChangedViaTimePicker: false });
});

/**
 * These hits do not have their full nutrients yet, so adding or opening one starts a lookup by
 * name.
 */
const searchFoods = async (query: string) =>
  mapNutritionixInstantSearchResultsToFoodItemResults(await nutritionixClient.getInstantSearchResults(query));
const FOOD_BY_NAME = 'food database: POST natural/nutrients';

test('a hit of the search gets its nutrients on its way into the meal, and is asked for only once', async () => {
  const [banana] = await searchFoods('banana');
  // Not awaited yet, since the loading flag is only up while the lookup runs.
  const adding = state().addFoodItem('logFoodItems', banana!, 'test');
  expect(state().isLoadingFullItemDetails).toBe(true); // which covers the plus
  await adding;
  expect(state().isLoadingFullItemDetails).toBe(false);
  const [added] = state().logFoodItems;
  expect(added).toMatchObject({ name: 'Banana', macros: { calories: expect.any(Number) } });

  // The item is complete by now, so opening it must show the edited 3 oz as they are. A second
  // lookup could put the database's serving over them.
  const edited = { ...added!, serving: { quantity: 3, unit: 'oz', massGrams: 85 } };
  state().editFoodItem('logFoodItems', edited);
  await state().openFoodItemDetails('logFoodItems', edited.id, 'test');
  expect(state().focusedLogFoodItem).toEqual(edited);
});

test('without the food database no food comes in without its nutrients, and none makes way for it', async () => {
  edit();
  const [banana] = await searchFoods('banana');
  // Five failures for the five lookups that follow: one single add, two adds of several foods, one
  // opening of details and the add before saving. The sixth, at the end, gets through.
  standIn().fail({ on: FOOD_BY_NAME, offline: true, times: 5 });
  await state().addFoodItem('logFoodItems', banana!, 'test', { replacesItemId: 'apple' });
  // When the foods are to replace an item, one failure keeps all of them out and the apple stays.
  // Without a replacement, as in the next call, the soup comes in although the banana fails.
  await state().addMultipleFoodItems([banana!, food('Soup')], 'test', { replacesItemId: 'apple' });
  expect(names()).toEqual(['Apple', 'Toast']);
  await state().addMultipleFoodItems([banana!, food('Soup')], 'test');
  expect(names()).toEqual(['Apple', 'Toast', 'Soup']);
  await state().openFoodItemDetails('logFoodItems', banana!, 'test');
  expect(state()).toMatchObject({ focusedLogFoodItem: null, isLoadingFullItemDetails: false });
  expect(notices.map(({ text1 }) => text1)).toEqual([
    'Error getting the complete food item. Please try again.',
    'Error getting the complete food items. Please try again.',
    'Error getting the complete food items. Please try again.',
    "Error getting food item's details",
  ]);

  // Saving waits for the lookup that is still running and fails along with it, so the meal is not
  // written without its banana.
  const mutateAsync = jest.fn();
  void state().addFoodItem('logFoodItems', banana!, 'test');
  await expect(state().createLog('ann', { mutateAsync })).rejects.toThrow('fetch failed');
  expect(mutateAsync).not.toHaveBeenCalled();

  await state().addMultipleFoodItems([banana!, food('Bread')], 'test');
  // The bread needs no lookup and goes in first, so the banana lands behind it although it was
  // listed before.
  expect(names()).toEqual(['Apple', 'Toast', 'Soup', 'Bread', 'banana']);
});

test('a past meal whose foods cannot be read leaves the meal as it is', async () => {
  // A saved meal that is handed over without its items, so they have to be read from the backend
  // first.
  const pastMeal = { ...breakfast({ id: '2026-05-20-4', title: 'Past' }), items: [] };
  standIn().fail({ on: 'GetFoodItemsForLogs', status: 502 });
  await state().copyPastLog('logFoodItems', pastMeal);
  // Nothing is taken over by halves: the title stays out as long as the foods are missing.
  expect(state()).toMatchObject({ logFoodItems: [], logTitle: null, isReviewingLog: false });
  expect(notices).toMatchObject([{ text1: expect.stringMatching(/^Error loading the food items/) }]);

  // The failure was for one request only, so the second try reads the three foods of that meal.
  await state().copyPastLog('logFoodItems', pastMeal);
  expect(state()).toMatchObject({ logTitle: 'Past', isReviewingLog: true });
  expect(names()).toHaveLength(3);
});

test('who copies a meal that has no foods yet is told so', async () => {
  // Empty as well, but here that is no failed read: the title is taken over and the member gets a
  // notice.
  const analysed = breakfast({ id: 'temp-7', title: 'Eggs' }, []);
  await state().copyPastLog('logFoodItems', analysed);
  expect(state()).toMatchObject({ logFoodItems: [], logTitle: 'Eggs' });
  state().showRecipeForm();
  // The overlay for choosing ingredients has to stay open when nothing was added, so that another
  // choice can be made there.
  useLoggingWithMacrosState.setState({ recipeIngredientSelectionOverlayIsVisible: true });
  await state().copyPastLog('recipeFormIngredients', analysed);
  expect(state().recipeIngredientSelectionOverlayIsVisible).toBe(true);
  expect(notices).toHaveLength(2);
});

test('a food that is still being looked up is saved with its meal, and joins no other one', async () => {
  const [banana] = await searchFoods('banana');
  // With a delay alone the lookups still succeed, only 200 ms late. Three are slowed: the one
  // before saving and the two that are overtaken by the next meal.
  standIn().fail({ on: FOOD_BY_NAME, delayMs: 200, times: 3 });
  void state().addFoodItem('logFoodItems', banana!, 'test');
  const mutateAsync = jest.fn(async () => {});
  // Must wait for the banana, which at this moment is not in the list yet.
  await state().createLog('ann', { mutateAsync });
  expect(mutateAsync).toHaveBeenCalledWith(
    expect.objectContaining({
      meal: expect.objectContaining({ items: [expect.objectContaining({ name: 'Banana' })] }),
    }),
  );

  const late = [
    state().addFoodItem('logFoodItems', banana!, 'test'),
    state().openFoodItemDetails('logFoodItems', banana!, 'test'),
  ];
  // Both lookups were started for the old meal and answer long after the new one has begun, so
  // their results must be dropped.
  state().reset({ delay: 10 });
  state().startNewLog(2000);
  await Promise.all(late);
  expect(state()).toMatchObject({ logFoodItems: [], focusedLogFoodItem: null });
});

test('an ingredient that is still being looked up joins no other recipe than its own, nor the meal', async () => {
  const [banana] = await searchFoods('banana');
  standIn().fail({ on: FOOD_BY_NAME, delayMs: 200, times: 3 });
  // Started for the meal before the form opens, so closing the recipe must not cancel it.
  const forMeal = state().addFoodItem('logFoodItems', banana!, 'test');
  state().showRecipeForm();
  const late = [
    state().addFoodItem('recipeFormIngredients', banana!, 'test'),
    state().openFoodItemDetails('recipeFormIngredients', banana!, 'test'),
  ];
  // Closing and opening again makes a different recipe, although the form looks the same to a late
  // answer.
  state().hideRecipeForm();
  state().showRecipeForm();
  await Promise.all([forMeal, ...late]);
  expect(names()).toEqual(['Banana']);
  expect(state()).toMatchObject({ recipeFormIngredients: [], focusedRecipeFormItem: null });
});

test('a replaced item goes at once, and the new one comes at the end of the list', async () => {
  edit();
  const added = state().addFoodItem('logFoodItems', food('Soup'), 'test', { replacesItemId: 'apple' });
  // Checked before the promise settles: the apple is gone already, as the soup needs no lookup
  // that could fail.
  expect(names()).toEqual(['Toast']);
  await added;
  expect(names()).toEqual(['Toast', 'Soup']);
});

test('ingredients go into the recipe and leave the meal alone', async () => {
  // The two modes differ on purpose. The source RECENT_FOODS shows that an ingredient takes it
  // from the recipe's mode and not from the meal's.
  state().setSelectedAddItemsMode('aiDescribe');
  state().setSelectedRecipeIngredientAddItemsMode('recent');
  state().showRecipeForm();
  await state().addFoodItem('recipeFormIngredients', food('Soup'), 'test');
  const [soup] = state().recipeFormIngredients;
  expect(soup).toMatchObject({ name: 'Soup', source: 'RECENT_FOODS' });
  state().duplicateFoodItem('recipeFormIngredients', soup!.id);
  state().removeFoodItem('recipeFormIngredients', soup!.id);
  await state().copyPastLog('recipeFormIngredients', breakfast());
  expect(state().recipeFormIngredients.map(({ name }) => name)).toEqual(['Soup', 'Apple', 'Toast']);
  expect(names()).toEqual([]);
});

test('a change of the focused item stays out of the meal until it is saved', async () => {
  edit();
  await state().openFoodItemDetails('logFoodItems', 'apple', 'test');
  // Writes straight into the focused item, which shows that it shares no nested object with the
  // list. The apple keeps its 95 calories until the item is saved.
  state().focusedLogFoodItem!.macros.calories = 1;
  expect(state().logFoodItems[0]?.macros.calories).toBe(95);
  state().editFoodItem('logFoodItems', state().focusedLogFoodItem!);
  expect(state().logFoodItems[0]?.macros.calories).toBe(1);
});

test('a meal that starts while the last one is still on view stays', async () => {
  edit();
  // A delayed reset leaves the old foods in place for 100 ms. Starting a new meal within that time
  // has to clear them at once and call off the pending reset, or it would wipe out the soup.
  state().reset({ delay: 100 });
  expect(names()).toEqual(['Apple', 'Toast']);
  state().setSelectedAddItemsMode('search');
  state().startNewLog(2000);
  await state().addFoodItem('logFoodItems', food('Soup'), 'test');
  // Longer than the delay of the reset, so one that was not called off would have run by now.
  await delay(150);
  expect(state()).toMatchObject({ logTimestamp: 2000, selectedAddItemsMode: 'search' });
  expect(names()).toEqual(['Soup']);
});

test('an analysis that began before the reset cannot add to the next meal', () => {
  const { aiAnalysisApplyToken } = state();
  state().reset();
  expect(state().aiAnalysisApplyToken).not.toBe(aiAnalysisApplyToken);
});

test("a title of the AI's follows the foods, one of the member's stays", async () => {
  const asked = () => standIn().requests.filter(({ name }) => name === 'SuggestFoodLogTitle');
  // The flag marks the title as the AI's, and only such a title is written anew when the foods
  // change.
  edit({ title: 'Apple and toast', payload: { userEditedTitle: false } });
  await state().addFoodItem('logFoodItems', food('Soup'), 'test');
  await waitFor(() => expect(state().logTitle).toBe('Apple, Toast and soup'));
  expect(state()).toMatchObject({ logTitleProvenance: 'ai', isAutoRegeneratingTitle: false });

  await state().addFoodItem('logFoodItems', food('Bread'), 'test');
  // Comes while a new title for the bread is still due, and has to stop it.
  state().updateLogTitle('Mine');
  // Leaves time for a request that was not stopped. The single one that is counted belongs to the
  // soup.
  await delay(1700);
  expect(state().logTitle).toBe('Mine');
  expect(asked()).toHaveLength(1);
});

test('a second try to save a meal uploads its photo no second time, unless the first upload has renamed it', async () => {
  const selectedImage = { uri: 'file:///a.jpg', timestamp: 1 };
  // Hands over the same image object each time, as a second press on save would.
  const getKey = () => getImageKeyForLogMutation({ userId: 'ann', logImageKey: null, selectedImage });
  const key = await getKey();
  expect(await getKey()).toBe(key);
  const [image] = await getAllImages();
  // Deleting the image stands for a rename: the remembered key no longer leads to an image, so the
  // photo has to be uploaded again under a new one.
  await deleteImage(image!);
  expect(await getKey()).not.toBe(key);
  expect(await getAllImages()).toHaveLength(1);
});

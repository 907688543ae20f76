/*
 * Runs the create, update and delete hooks together with the logging state, the query client and
 * the local database against a simulated backend. A test fills the state, lets one of its actions
 * call a hook's mutation, and then looks at the requests sent, the toast shown and the meal in the
 * database. A saved meal reaches the database through a sync, hence the many `waitFor` calls.
 * State, database, toast and request list are shared by the tests, so they are emptied before each
 * one.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { database } from '@/data/dbConfig/database';
import { databaseEntryToUiEntry } from '@/data/entries/databaseEntryToUiEntry';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { getFoodLogInputsForCreate } from '@/data/foodItems/mealInputs';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { fetchFoodLogsWithFoodItems } from '@/data/logs/hooks/fetchFoodLogsWithFoodItems';
import { findEntriesByNoteAndTypes } from '@/data/logs/logQueries';
import { useToastStore } from '@/design-system/toast/toastStore';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { delay } from '@/lib/promiseHelper';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { useCreateFoodLogWithMacros } from './useCreateFoodLogWithMacros';
import { useDeleteFoodLogWithMacros } from './useDeleteFoodLogWithMacros';
import { useUpdateFoodLogWithMacros } from './useUpdateFoodLogWithMacros';

// They look for longer than any test lasts.
jest.mock('@/data/insights/pollForInsights', () => ({ pollForInsights: () => {} }));
jest.mock('@/data/logs/followAnalyses', () => ({ followAnalyses: async () => {} }));

/**
 * Without an offset the string is read as local time, so this is noon on 18 June in whatever zone
 * the tests run.
 */
const now = new Date('2025-06-18T12:00').getTime();
const standIn = withStandIn({ now: () => now });
/**
 * Lets a test check both how often an operation was sent and with what input.
 */
const sent = (operation: string) =>
  standIn()
    .requests.filter(({ name }) => name === operation)
    .map(({ variables }) => variables);
const toast = () => useToastStore.getState().shown?.text1;
const state = () => useLoggingWithMacrosState.getState();

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
/**
 * All three hooks live in one rendered screen, so a test can pass whichever mutation an action
 * needs.
 */
const useMutations = () => ({
  create: useCreateFoodLogWithMacros(),
  update: useUpdateFoodLogWithMacros(),
  remove: useDeleteFoodLogWithMacros(),
});
const openScreen = () => renderHook(useMutations, { wrapper }).result;

/** Ends when the hook has told of it, too. */
const run = (work: () => Promise<unknown>) =>
  act(async () => {
    await work();
    // The extra turn of the event loop stays inside `act`, so the state updates that it brings are
    // flushed as well.
    await delay(0);
  });

/**
 * The name doubles as the provider's id, so foods with different names count as different foods.
 */
const food = (name: string): FoodItemResult => ({
  provider: 'NUTRITIONIX',
  providerId: name,
  name,
  macros: { calories: 100 },
  serving: { quantity: 1, unit: 'cup', massGrams: 100 },
  servingUnits: [],
  servingSizes: [],
  isOpenFood: false,
  hasChildItems: false,
});

/**
 * Gives undefined when no row has this title, so a test can wait for a meal to come or to go.
 */
const findMeal = async (title: string) => {
  const [row] = await findEntriesByNoteAndTypes(title, ['FOOD_WITH_MACROS']).fetch();
  return row && (await fetchFoodLogsWithFoodItems([databaseEntryToUiEntry(row)]))[0];
};

/**
 * Goes through the same state actions as a member's own entry. The foods are added one after
 * another to keep their order. It returns once the meal has arrived in the database, so the caller
 * gets it as it was stored.
 */
async function logMeal(title: string, ...foods: string[]) {
  const screen = openScreen();
  state().startNewLog(now);
  for (const name of foods) await state().addFoodItem('logFoodItems', food(name), 'test');
  state().updateLogTitle(title);
  await run(() => state().createLog('ann', screen.current.create));
  await waitFor(async () => expect(await findMeal(title)).toBeDefined());
  return (await findMeal(title))!;
}

beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));
beforeEach(async () => {
  atTime(now);
  await database.write((writer) => writer.reset());
  useToastStore.setState({ shown: undefined });
  state().reset();
  // Emptied in place, so that `sent` counts just the requests of the current test.
  standIn().requests.length = 0;
});

test('a new meal is saved once, with its foods', async () => {
  const screen = openScreen();
  state().startNewLog(now);
  await state().addFoodItem('logFoodItems', food('Soup'), 'test');
  state().updateLogTitle('Lunch');
  // Both calls start before either has ended, as with a double press. The single request expected
  // below means that the second call must not send its own.
  await run(() =>
    Promise.all([
      state().createLog('ann', screen.current.create),
      state().createLog('ann', screen.current.create),
    ]),
  );
  expect(sent('CreateFoodLogWithMacros')).toMatchObject([
    { input: { title: 'Lunch', userEditedTitle: true } },
  ]);
  await waitFor(async () => expect((await findMeal('Lunch'))?.items).toMatchObject([{ name: 'Soup' }]));
});

// The three faults differ in kind: a refusal by the backend, no network, and a bad HTTP status.
test.each([
  [{ code: 'FORBIDDEN' }, 'FORBIDDEN'],
  [{ offline: true }, 'Network request failed'],
  [{ status: 502 }, 'Code: 502'],
])('a meal that cannot be saved stays as it is, to be tried again: %j', async (fault, reason) => {
  const screen = openScreen();
  state().startNewLog(now);
  state().setSelectedLogImage({ uri: 'file:///soup.jpg', timestamp: now });
  await state().addFoodItem('logFoodItems', food('Soup'), 'test');
  // Without `times` the fault is used up by one request, which is why the second try below gets
  // through without `heal()`.
  standIn().fail({ on: 'CreateFoodLogWithMacros', ...fault });
  await run(() => expect(state().createLog('ann', screen.current.create)).rejects.toThrow(reason));
  await waitFor(() => expect(toast()).toBe('Error creating meal. Try again later.'));
  // The second try works from this same state, so the foods must outlast the failure and the
  // saving flag must be down again.
  expect(state()).toMatchObject({ isSavingLog: false, logFoodItems: [{ name: 'Soup' }] });

  await run(() => state().createLog('ann', screen.current.create));
  // The second try still carries the picture: its key is the user's id, a slash and 22 word
  // characters.
  expect(sent('CreateFoodLogWithMacros').at(-1)).toMatchObject({
    input: { imageKey: expect.stringMatching(/^ann\/\w{22}$/), items: [{ name: 'Soup' }] },
  });
});

test('a changed meal keeps its foods, and syncs the day that it has left', async () => {
  const logWithMacros = await logMeal('Dinner', 'Soup', 'Bread');
  const screen = openScreen();
  // 24 hours back and one second on gives 12:00:01 on 17 June, so the meal changes its day.
  const yesterday = now - 24 * 3600_000 + 1000;
  state().setExistingData({ logWithMacros });
  const [soup, bread] = state().logFoodItems;
  state().removeFoodItem('logFoodItems', soup!.id);
  await state().addFoodItem('logFoodItems', food('Apple'), 'test');
  state().updateLogTimestamp({ timestamp: yesterday, changedViaTimePicker: true });
  await run(() => state().saveUpdatedLog('ann', screen.current.update));

  await waitFor(async () => expect((await findMeal('Dinner'))?.timestamp).toBe(yesterday));
  const { items } = (await findMeal('Dinner'))!;
  // Bread must come back under the id that it had before, as the same item and not a new copy.
  // Soup was removed, and Apple is added after what was kept.
  expect(items).toMatchObject([{ name: 'Bread', foodItemId: bread!.publicId }, { name: 'Apple' }]);
  await waitFor(() =>
    expect(sent('PaginatedAnomaliesInRange')).toContainEqual(
      expect.objectContaining({ fromDate: '2025-06-17' }),
    ),
  );
});

test('a meal that was opened before its foods were read does not lose them', async () => {
  // The stored meal has two foods, but the copy handed to the state has none, just as if it had
  // been opened too early.
  const logWithMacros = { ...(await logMeal('Brunch', 'Soup', 'Bread')), items: [] };
  const screen = openScreen();
  standIn().fail({ on: 'GetFoodItemsForLogs', offline: true, times: 2 });
  state().setExistingData({ logWithMacros });
  await state().addFoodItem('logFoodItems', food('Apple'), 'test');
  await run(() =>
    expect(state().saveUpdatedLog('ann', screen.current.update)).rejects.toThrow('Network request failed'),
  );
  // No update may go out while the stored foods are unknown: one with Apple alone would take Soup
  // and Bread from the meal.
  expect(sent('UpdateFoodLogWithMacros')).toEqual([]);
  standIn().heal();

  // The same draft is saved again. Now that the foods can be read, the stored ones come first and
  // the added one follows.
  await run(() => state().saveUpdatedLog('ann', screen.current.update));
  const { items } = (await findMeal('Brunch'))!;
  expect(items.map(({ name }) => name)).toEqual(['Soup', 'Bread', 'Apple']);
});

test('a deleted meal is gone; one that could not be deleted stays open', async () => {
  const logWithMacros = await logMeal('Snack', 'Soup');
  const screen = openScreen();
  state().setExistingData({ logWithMacros });
  standIn().fail({ on: 'DeleteFoodLogWithMacros', code: 'FORBIDDEN' });
  await run(() => expect(state().deleteLog(screen.current.remove)).rejects.toThrow('FORBIDDEN'));
  // After a refusal the meal is still the open one and the saving flag is down, so the deletion
  // can be tried again.
  expect(state()).toMatchObject({ isSavingLog: false, existingData: { log: { id: logWithMacros.logId } } });
  expect(await findMeal('Snack')).toBeDefined();

  await run(() => state().deleteLog(screen.current.remove));
  await waitFor(async () => expect(await findMeal('Snack')).toBeUndefined());
});

test('a meal of which only the answer was lost is saved, and the member hears of no failure', async () => {
  // With `afterWork` the backend has stored the meal before the 502 goes out. Sending it again
  // could store it twice, hence the one request expected below.
  standIn().fail({ on: 'CreateFoodLogWithMacros', status: 502, afterWork: true });
  await logMeal('Lost toast', 'Toast');
  expect(sent('CreateFoodLogWithMacros')).toHaveLength(1);
  await waitFor(() => expect(toast()).toBe('Meal with 1 item created successfully'));
});

test('a change or deletion of a meal of which only the answer was lost is no failure', async () => {
  const logWithMacros = await logMeal('Supper', 'Soup');
  const screen = openScreen();
  // As above, the backend does its work and just the answer fails, so the success toast is the
  // right one.
  const loseAnswer = (on: string) => standIn().fail({ on, status: 502, afterWork: true });
  state().setExistingData({ logWithMacros });
  state().updateLogTitle('Late supper');
  loseAnswer('UpdateFoodLogWithMacros');
  await run(() => state().saveUpdatedLog('ann', screen.current.update));
  await waitFor(() => expect(toast()).toBe('Meal with 1 item updated successfully'));
  expect(await findMeal('Late supper')).toBeDefined();

  loseAnswer('DeleteFoodLogWithMacros');
  await run(() => state().deleteLog(screen.current.remove));
  await waitFor(() => expect(toast()).toBe('Meal deleted successfully'));
  expect(await findMeal('Late supper')).toBeUndefined();
});

test('a second try changes the meal whose answer was lost, and no other one', async () => {
  const screen = openScreen();
  // Calls the mutation directly, past the logging state, so that the test can choose the draft's
  // id. A failure is swallowed here because the toast is what tells of it.
  const save = (draft: string, title: string, ...names: string[]) => {
    const foodItems = names.map(food);
    const meal = getFoodLogInputsForCreate({ foodItems, logTimestamp: now, title });
    return run(() => screen.current.create.mutateAsync({ draft, meal }).catch(() => {}));
  };
  standIn().fail({ on: 'CreateFoodLogWithMacros', status: 502, afterWork: true });
  // With these reads failing too, the hook cannot find out that the meal was stored, so it reports
  // an error. When just the answer is lost, as in the earlier test, it reports success.
  standIn().fail({ on: 'PaginatedLogsInRange', offline: true, times: 2 });
  await save('one', 'Lost waffle', 'Waffle');
  await waitFor(() => expect(toast()).toBe('Error creating meal. Try again later.'));

  // A second meal with a waffle is saved in between, so the next try has a similar one that it
  // must leave alone.
  await save('another', 'Another waffle', 'Waffle', 'Milk');
  await save('one', 'Lost waffle', 'Waffle', 'Syrup', 'Tea');
  await waitFor(async () => expect((await findMeal('Lost waffle'))?.items).toHaveLength(3));
  expect((await findMeal('Another waffle'))?.items).toHaveLength(2);
  // Two tries with draft "one" leave one row: the second changed the stored meal, from one food to
  // three, and did not add another.
  expect(await findEntriesByNoteAndTypes('Lost waffle', ['FOOD_WITH_MACROS']).fetch()).toHaveLength(1);
});

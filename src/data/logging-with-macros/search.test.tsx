/*
 * Tests the text search and the barcode scan through the real logging store, while standIn()
 * records the requests and can delay or fail them. The tests share one store, one signed-in member
 * and one stored lunch. The store is reset before each test, and request counts are mostly
 * compared with a count taken earlier in the same test. Several tests rely on real waiting times,
 * which have to stay in step with the pause before a search.
 */
import { waitFor } from '@testing-library/react-native';

import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { insert } from '@/lib/database/operations';
import { updateNutritionixUserId } from '@/lib/food-database/remoteUserId';
import { type Notice, onNotice } from '@/lib/notices';
import { delay } from '@/lib/promiseHelper';
import { sampleUserFood } from '@test/sampleUserFood';
import { withStandIn } from '@test/withStandIn';

import { useLoggingWithMacrosState } from './useLoggingWithMacrosState';

/**
 * One fixed moment serves as the clock and as the time of the lunch, so the meal does not grow
 * older with the day the tests run.
 */
const now = Date.parse('2026-05-20T20:40:00-04:00');
const standIn = withStandIn({ now: () => now });
const state = () => useLoggingWithMacrosState.getState();
const INSTANT_SEARCH = 'food database: GET search/instant';
const ITEM = 'food database: GET search/item';
/**
 * Lists the queries that were really sent, in order. One that was replaced during the pause does
 * not show up here.
 */
const searched = () =>
  standIn()
    .requests.filter(({ name }) => name === INSTANT_SEARCH)
    .map(({ variables }) => (variables as { query: string }).query);
/**
 * Turns each group into one string, such as 'custom-foods: Fried rice', so a single comparison
 * checks both the order of the groups and their foods.
 */
const groups = () =>
  state().searchResults.map(({ type, items }) => `${type}: ${items.map(({ name }) => name).join()}`);
const isAtRest = () => !state().recentsSearchQueryIsProcessing && !state().providerSearchQueryIsProcessing;

/**
 * The name doubles as the id, so foods in one test need different names.
 */
const ownFood = (displayName: string) => sampleUserFood({ userFoodItemId: displayName, displayName });

/**
 * Collects for the whole run and is not emptied between tests. A test that checks notices has to
 * empty it first.
 */
const notices: Notice[] = [];
onNotice((notice) => notices.push(notice));

beforeAll(async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  updateNutritionixUserId(7);
  // Ann's lunch: white rice, a green salad and roasted vegetables.
  const lunch = { pubId: '2026-05-20-4', title: 'Lunch', timestamp: now };
  const row = { ...lunch, id: lunch.pubId, state: 'active', type: 'FOOD_WITH_MACROS' };
  await database.write((writer) => writer.batch([insert(LogsSchema, row)]));
});
// Without a delay the reset happens at once and also cancels the search, so a timer left by one
// test cannot write into the next.
beforeEach(() => state().reset());

test('searches once for what was typed last, in three places, in whichever order they answer', async () => {
  useLoggingWithMacrosState.setState({ usersCustomFoodItems: [ownFood('Fried rice'), ownFood('Bread')] });
  // Two letters are one too few, so nothing is looked up, not even among the member's own foods.
  state().performManualSearchForQuery('ri');
  expect([isAtRest(), groups()]).toEqual([true, []]);
  state().performManualSearchForQuery('ric');
  state().performManualSearchForQuery('white rice');
  // Holds back the past meals for two seconds, so that the food database answers first and both
  // stages can be seen.
  standIn().fail({ on: 'GetFoodItemsForLogs', delayMs: 2000 });
  expect(groups()).toEqual([]);
  state().performManualSearchForQuery('rice');
  expect(groups()).toEqual(['custom-foods: Fried rice']);
  expect(state().providerSearchQueryIsProcessing).toBe(true);

  await waitFor(() => expect(state().providerSearchQueryIsProcessing).toBe(false));
  expect(groups()).toEqual(['custom-foods: Fried rice', expect.stringMatching(/^food-db: .*Rice/)]);
  await waitFor(() => expect(isAtRest()).toBe(true));
  // The recent items answered last and still stand first: the order of the groups does not follow
  // the order of arrival.
  expect(groups()).toEqual([
    'recent-items: White rice',
    'custom-foods: Fried rice',
    expect.stringMatching(/^food-db: /),
  ]);
  // Four queries were typed, but only the last one outlived the pause.
  expect(searched()).toEqual(['rice']);
});

test('drops what comes back for an older query, and for one whose food is already added', async () => {
  standIn().fail({ on: INSTANT_SEARCH, delayMs: 400 });
  const before = searched().length;
  state().performManualSearchForQuery('apple');
  await waitFor(() => expect(searched()).toHaveLength(before + 1));
  // The request for 'apple' is on its way by now. The wait of 600 ms outlasts its delay of 400 ms,
  // so a late answer would have had time to show up.
  state().performManualSearchForQuery('ap');
  await delay(600);
  expect([isAtRest(), groups()]).toEqual([true, []]);

  state().performManualSearchForQuery('pear');
  state().clearManualSearchResults();
  // Longer than the pause of 1000 ms: a timer that had survived the clearing would have sent its
  // request by then.
  await delay(1200);
  expect(searched()).toHaveLength(before + 1);
  expect([isAtRest(), state().searchQuery]).toEqual([true, '']);
});

test('tells a food database that cannot be reached from one that knows no such food', async () => {
  standIn().fail({ on: INSTANT_SEARCH, offline: true });
  state().performManualSearchForQuery('apple');
  await waitFor(() => expect(state().providerSearchHasFailed).toBe(true));
  expect(state().providerSearchQueryIsProcessing).toBe(false);
  state().performManualSearchForQuery('appel');
  // Checked without waiting, since a new query has to take back the old failure before any answer
  // comes.
  expect(state().providerSearchHasFailed).toBe(false);
});

test('opens a scanned product: one of the member’s own, else that of the food database', async () => {
  // Requests made so far are cut off below, so only those of this scan count. One of the member's
  // own products must not need the food database.
  const before = standIn().requests.length;
  await state().setDetectedBarcode('logFoodItems', '805509998595');
  expect(state().focusedLogFoodItem).toMatchObject({ name: "Grandma's granola", source: 'BARCODE' });
  expect(
    standIn()
      .requests.slice(before)
      .map(({ name }) => name),
  ).not.toContain(ITEM);

  await state().setDetectedBarcode('logFoodItems', '850900011329');
  // While the details of one food are open, another scan leaves them in place. The same barcode
  // opens its product once they are closed.
  expect(state().focusedLogFoodItem?.name).toBe("Grandma's granola");
  state().closeFoodItemDetails('logFoodItems');
  await state().setDetectedBarcode('logFoodItems', '850900011329');
  expect(state().focusedLogFoodItem).toMatchObject({
    name: 'Greek Yogurt, Blueberry (Blue Meadow)',
    barcode: '850900011329',
  });
});

test('holds a barcode that nobody knows, and lets go of one that could not be looked up', async () => {
  await state().setDetectedBarcode('logFoodItems', '11');
  expect(state()).toMatchObject({
    detectedBarcode: '11',
    showBarcodeNotFound: true,
    isProcessingBarcode: false,
  });
  state().clearDetectedBarcode();
  notices.length = 0;
  standIn().fail({ on: ITEM, offline: true });
  // The code is the same as above, but now the lookup itself fails. The barcode is let go, so the
  // member can scan it again, and a notice appears in place of 'not found'.
  await state().setDetectedBarcode('logFoodItems', '11');
  expect(state()).toMatchObject({ detectedBarcode: null, showBarcodeNotFound: false });
  expect(notices).toMatchObject([{ type: 'error', text1: expect.stringMatching(/^An unknown error/) }]);
});

test('a known product is not called unknown because the last one was', async () => {
  await state().setDetectedBarcode('logFoodItems', '11');
  state().goToReview();
  // Not awaited yet: the old 'not found' has to be gone while the lookup still runs, not only once
  // it is answered.
  const scan = state().setDetectedBarcode('logFoodItems', '850900011329');
  expect(state().showBarcodeNotFound).toBe(false);
  await scan;
});

test('a scan that is answered after the meal was closed opens nothing', async () => {
  standIn().fail({ on: ITEM, delayMs: 200 });
  const scan = state().setDetectedBarcode('logFoodItems', '850900011329');
  // The lookup takes 200 ms, so the meal is closed while it is still under way.
  state().reset();
  await scan;
  expect(state()).toMatchObject({ focusedLogFoodItem: null, isProcessingBarcode: false });
});

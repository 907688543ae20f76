/*
 * Tests the food database's client together with the ranking of its hits and the mapping of its
 * nutrients. Requests are answered by withStandIn, which lists them and can be told to fail one.
 * The tests share the member's id, which is set anew before each of them, and a spy on the log,
 * whose newest entry shows how a request ended.
 */
import { logger } from '@/lib/instrumentation/logger';
import { withStandIn } from '@test/withStandIn';

import { mapNutritionixMacrosToTideraMacros } from './mapNutritionixMacrosToTideraMacros';
import { NO_ITEM_FOUND_ERROR_MESSAGE, nutritionixClient } from './nutritionixClient';
import { chooseNutritionixFoodForName, rankFoodItems } from './rankFoodItems';
import { updateNutritionixUserId } from './remoteUserId';

const standIn = withStandIn();
/**
 * The second argument of the newest call is what lastLog gives, so it has to be read before
 * another request writes its own entry.
 */
const log = jest.spyOn(logger, 'info').mockImplementation();
const lastLog = () => log.mock.lastCall?.[1];
const instantSearches = () => standIn().requests.filter(({ name }) => name.includes('search/instant'));

// A search waits until there is a member's id, so without this line the searches below would not
// go out.
beforeEach(() => updateNutritionixUserId(7));

test('finds foods in general before products, and sends a plain apostrophe', async () => {
  const hits = await nutritionixClient.getInstantSearchResults('greek yogurt');
  expect(hits[0]).toMatchObject({ food_name: 'greek yogurt' });
  // Behind the one food in general, each hit has to be a product, which is told by its id.
  expect(hits.slice(1).every(({ nix_item_id: id }) => id)).toBe(true);
  expect(lastLog()).toMatchObject({ endpoint: 'search_instant', remoteUserId: '7', emptyResult: 'false' });

  await nutritionixClient.getInstantSearchResults('nobody’s', { includeCommon: false });
  // The parameters are compared as texts, the two switches included.
  expect(instantSearches().at(-1)?.variables).toEqual({
    query: "nobody's",
    branded: 'true',
    common: 'false',
  });
  expect(lastLog()).toMatchObject({ emptyResult: 'true' });
});

test('waits for the member, and a search that is given up never goes out', async () => {
  // Zero stands for no member, as a number here and as a text further down, so neither may let the
  // waiting searches go.
  updateNutritionixUserId(0);
  const before = instantSearches().length;
  const abort = new AbortController();
  const givenUp = nutritionixClient.getInstantSearchResults('app', { signal: abort.signal });
  const wanted = nutritionixClient.getInstantSearchResults('apple');
  abort.abort();
  await expect(givenUp).rejects.toThrow(/^Nutritionix request cancelled$/);
  updateNutritionixUserId('0');
  expect(instantSearches()).toHaveLength(before);
  updateNutritionixUserId('12');
  expect((await wanted)[0]?.food_name).toBe('apple');
  // Two searches were begun but just one request is added: the one given up while waiting was
  // never sent.
  expect(instantSearches()).toHaveLength(before + 1);
});

test('finds a product by its barcode and again by its id, and tells an unknown one from a failure', async () => {
  const { foods = [] } = await nutritionixClient.getItemByUPC('850900011329');
  expect(foods[0]).toMatchObject({ food_name: 'Greek Yogurt, Blueberry', brand_name: 'Blue Meadow' });
  // The id that came with the barcode's answer has to lead to the same record.
  expect(await nutritionixClient.getItemByNixItemId(foods[0]?.nix_item_id ?? '')).toEqual({ foods });

  await expect(nutritionixClient.getItemByUPC('1')).rejects.toThrow(NO_ITEM_FOUND_ERROR_MESSAGE);
  expect(lastLog()).toMatchObject({ result: 'failed', reason: 'nutritionix_not_found' });
  // The same barcode now meets a server error. The message has to carry the status, and the log
  // may not claim an empty result, since the answer is not known.
  standIn().fail({ on: 'food database: GET search/item', status: 500 });
  await expect(nutritionixClient.getItemByUPC('1')).rejects.toThrow(
    /^\[NutritionixClient\] Error fetching item by UPC: .*500/,
  );
  expect(lastLog()).toMatchObject({ reason: 'nutritionix_server_error', emptyResult: 'unknown' });
});

test('a lookup on a lost connection ends', async () => {
  jest.useFakeTimers();
  // A promise that never settles acts as the lost connection, so only the client's own time limit
  // can end the lookup.
  const connection = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  // The catch is attached before the clock moves, so the rejection is already handled when it
  // comes.
  const failure = nutritionixClient.getItemByNixItemId('1').catch(String);
  // The async form also lets promise callbacks run between the timers.
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await failure).toContain('timed out');
  expect(lastLog()).toMatchObject({ reason: 'nutritionix_timeout' });
  connection.mockRestore();
  jest.useRealTimers();
});

/**
 * The tag is the name unless given, so two foods count as the same one only where a test says so.
 */
const common = (name: string, tag: string = name) => ({ food_name: name, tag_id: tag, serving_qty: 1 });
const branded = (name: string, brand?: string) => ({ food_name: name, brand_name: brand, serving_qty: 1 });

// Each row gives what is tested, the query, and some names in the order they must have among the
// hits.
test.each([
  ['a food in general before a product, before a brand of that name', 'kind', ['kind', 'Bar', 'Kind']],
  ['the brand that the query names, with a letter missing', 'blue meadow yog', ['Greek Yogurt', 'yogurt']],
  ['what does not fit last', 'apple pie', ['pie', 'plum']],
])('ranks %s', (_, query, names) => {
  const hits = rankFoodItems(
    [common('plum'), common('yogurt'), common('pie'), common('tart', 'pie'), common('kind')],
    [branded('Bar', 'Kind'), branded('Greek Yogurt', 'Blue Meadows Yog'), branded('Kind', 'Other')],
    query,
  ).map(({ food_name: name }) => name);
  // It shares its tag with "pie", so only one of the two may be left.
  expect(hits).not.toContain('tart');
  // Foods that the row does not name are passed over, but each named one has to be there exactly
  // once.
  expect(hits.filter((name) => names.includes(name))).toEqual(names);
});

test('takes the food of the same name, else the first', () => {
  const foods = [common('apple, raw'), common('Apple')];
  // "Apple" differs from the name only in its capital, so it goes before "apple, raw", although
  // that stands first.
  expect(chooseNutritionixFoodForName(foods, 'apple')).toBe(foods[1]);
  expect(chooseNutritionixFoodForName(foods, 'pear')).toBe(foods[0]);
  expect(chooseNutritionixFoodForName([], 'pear')).toBeUndefined();
});

test('believes the list of nutrients more than the fields', () => {
  const food = { ...common('apple'), nf_calories: 95, nf_protein: 1, nf_total_fat: NaN };
  const nutrients = [
    { attr_id: 208, value: 96 },
    { attr_id: 203, value: null },
    { attr_id: 999, value: 1 },
  ];
  const { calories, protein, fat } = mapNutritionixMacrosToTideraMacros({
    ...food,
    full_nutrients: nutrients,
  });
  // The list's 96 replaces the field's 95, and its null leaves protein undefined despite the
  // field's 1. Fat is not in the list, and its NaN counts as no value.
  expect([calories, protein, fat]).toEqual([96, undefined, undefined]);
  // A nutrient without a mapping is only logged; the others are still mapped.
  expect(log.mock.lastCall?.[0]).toMatch(/No mapping found for nutrient id 999$/);
});

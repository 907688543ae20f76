/*
 * Checks how past meals are searched, grouped by frequency or date, and described, and how a
 * stored item is made ready for the UI. Two small helpers build the meals from samples, so that a
 * test names just the fields it depends on. Grouping is tested both for whole meals and for single
 * items, the latter made by the mapping or by the search.
 */
import type { UiEntry } from '@/data/entries/UiEntry';
import {
  type BackendFoodItem,
  buildFoodLogWithFoodItems,
  getDisplayableMealDescription,
} from '@/data/logs/hooks/FoodLogWithFoodItems';
import { atTime } from '@test/atTime';
import { sampleEntry } from '@test/sampleEntry';
import { sampleFoodItem } from '@test/sampleFoodItem';

import {
  getFoodItemsInSectionByDate,
  getFoodItemsInSectionByFrequency,
  groupAndSortLogsByDate,
  groupAndSortLogsByFrequency,
} from './groupPastFoods';
import { mapBackendFoodItemToUIFoodItem } from './mapBackendFoodItemToUIFoodItem';
import {
  filterFoodItemsForSearchQuery,
  filterFoodLogsWithFoodItemsForSearchQueryGroupedByTimestamp,
} from './searchPastFoodItems';

const named = (displayName: string, fields: Partial<BackendFoodItem> = {}) =>
  sampleFoodItem({ displayName, ...fields });
const meal = (items: BackendFoodItem[], fields: Partial<UiEntry> = {}) =>
  buildFoodLogWithFoodItems({ log: sampleEntry(fields), items });

// Names and queries are normalized alike, then each word of the query is sought in the name.
// 'Yogurt, Greek-Style' becomes 'yogurt greekstyle', which has both 'greek' and 'yogurt' in it.
// 'yogurts' is not part of 'greek yogurt', so that query fails.
test.each([
  ['mac & cheese', 'Mac and Cheese Bites', true],
  ["o'brien", 'OBrien Potatoes', true],
  ['greek yogurt', 'Yogurt, Greek-Style', true],
  ['greek yogurts', 'Greek Yogurt', false],
  ['', 'Anything', true],
])('"%s" against %s', (query, name, isFound) =>
  expect(filterFoodItemsForSearchQuery([meal([named(name)])], query)).toHaveLength(isFound ? 1 : 0),
);

test('finds each name once, and as often as it was eaten when listed by meal', () => {
  // 'Apple ' and 'Apple' are one name because the mapping trims it. By meal they count twice, and
  // the empty meal drops out.
  const logs = [meal([named('Apple '), named('Pie')]), meal([named('Apple')]), meal([])];
  const names = (limit?: number) => filterFoodItemsForSearchQuery(logs, '', limit).map(({ name }) => name);
  expect([names(), names(1)]).toEqual([['Apple', 'Pie'], ['Apple']]);
  expect(filterFoodLogsWithFoodItemsForSearchQueryGroupedByTimestamp(logs, 'apple')).toHaveLength(2);
});

test('puts what was eaten most often first', () => {
  const items = [
    named('Pie'),
    named('Apple '),
    named('apple'),
    named('Eggs', { provider: 'OPEN_AI', providerId: '1' }),
    named('Eggs', { provider: 'OPEN_AI', providerId: '2' }),
    named('Eggs', { provider: 'OPEN_AI', quantity: 3 }),
  ].map((backendFoodItem) => mapBackendFoodItemToUIFoodItem({ backendFoodItem, isForDifferentLog: true }));
  // The limit of 3 leaves one row each for apples, eggs and pie.
  const [section] = getFoodItemsInSectionByFrequency(items, undefined, 3);
  expect(section?.title).toBe('Most frequent');
  // Each copy has a client id of its own, so this also checks that the first item of a group
  // stands for it: items[1] for both spellings of apple.
  expect(section?.data).toEqual([items[1], items[3], items[0]]);
  expect(getFoodItemsInSectionByFrequency([])).toEqual([]);
});

test('takes only photographed meals for the same one', () => {
  const lunch = (fields: Partial<UiEntry>) => meal([named('Soup'), named('Bread')], fields);
  // All five meals have the same title and foods, so only the image key can make a difference. The
  // expected 'd' stands for 'd' and 'e' together, while 'a', 'b' and 'c' stay apart.
  const plain = ['a', 'b', 'c'].map((id) => lunch({ id, title: 'Lunch' }));
  const photographed = ['d', 'e'].map((id) => lunch({ id, title: 'Lunch', imageKey: id }));
  const [section] = groupAndSortLogsByFrequency([...plain, ...photographed]);
  expect(section?.data.map(({ logId }) => logId)).toEqual(['d', 'a', 'b', 'c']);
});

test('gathers what was eaten on one day', () => {
  // 'Today' and 'Yesterday' depend on the clock, so it has to be set before the grouping.
  atTime('2025-11-03T09:00');
  const days = ['2025-11-03T08:00', '2025-11-02T19:00', '2025-11-02T08:00', '2024-03-03T08:00'];
  // Without a time zone in the text, Date reads these as local time, so each meal falls on the
  // same day on every machine.
  const logs = days.map((day) => meal([named('Apple')], { timestamp: new Date(day).getTime() }));
  expect(groupAndSortLogsByDate(logs).map(({ title, data }) => [title, data.length])).toEqual([
    ['Today', 1],
    ['Yesterday', 2],
    ['Sun, Mar 3, 2024', 1],
  ]);
  const found = filterFoodLogsWithFoodItemsForSearchQueryGroupedByTimestamp(logs, '');
  // Four meals on three days make three sections, and the given title replaces the names of the
  // days.
  expect(getFoodItemsInSectionByDate(found, 'Past').map(({ title }) => title)).toEqual([
    'Past',
    'Past',
    'Past',
  ]);
});

test('opens an item for editing, or takes it into another meal', () => {
  const open = (isForDifferentLog: boolean) =>
    mapBackendFoodItemToUIFoodItem({
      backendFoodItem: sampleFoodItem({ unit: null, quantity: null, massGrams: null, macros: null }),
      isForDifferentLog,
    });
  expect(open(false)).toMatchObject({
    id: 'apple',
    publicId: 'apple',
    macros: {},
    serving: { quantity: 1, unit: 'serving', massGrams: 0 },
  });
  const copy = open(true);
  // Two copies of one item must be told apart when both are in the same meal.
  expect(copy.id).not.toBe(open(true).id);
  expect(copy.publicId).toBeUndefined();
});

test('describes a meal', () => {
  const describe = (fields: Partial<UiEntry>) => getDisplayableMealDescription(meal([], fields));
  // An empty note still counts as the description and keeps the AI's text out. Once the entry is
  // 'UNREVIEWED' it is the other way round: the AI's text is shown in quotes, and without one a
  // note does not help.
  expect(describe({ note: '', aiDetectionMealDescription: 'two eggs' })).toBe('');
  expect(describe({ machineState: 'UNREVIEWED', aiDetectionMealDescription: 'two eggs' })).toBe('"two eggs"');
  expect(describe({ machineState: 'UNREVIEWED', note: 'x' })).toBeUndefined();
});

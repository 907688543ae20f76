import { renderHook, waitFor } from '@testing-library/react-native';

import type { UiEntry } from '@/data/entries/UiEntry';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { delay } from '@/lib/promiseHelper';
import { sampleEntry } from '@test/sampleEntry';
import { withStandIn } from '@test/withStandIn';

import { useFoodLogsWithFoodItemsFromEntries } from './useFoodLogsWithFoodItemsFromEntries';

const now = Date.parse('2026-05-20T20:40:00-04:00');
const standIn = withStandIn({ now: () => now });
const meal = (id: string, fields: Partial<UiEntry> = {}) => sampleEntry({ id, ...fields });
/** Ann's meal of three items and her salmon dinner. */
const [LUNCH, DINNER] = ['2026-05-20-4', '2026-05-20-7'] as const;
/**
 * Tests note the length of this list when they begin and look only at what came after.
 */
const asked = () =>
  standIn()
    .requests.filter(({ name }) => name === 'GetFoodItemsForLogs')
    .map(({ variables }) => variables);

const follow = (first: UiEntry[] | null) => {
  const hook = renderHook((entries: UiEntry[] | null) => useFoodLogsWithFoodItemsFromEntries(entries), {
    initialProps: first,
  });
  const itemsOf = () => hook.result.current.value?.map(({ logId, items }) => [logId, items.length]);
  return { ...hook, itemsOf, error: () => hook.result.current.error?.message };
};

beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));

test('shows meals at once and their items when they are in', async () => {
  standIn().fail({ on: 'GetFoodItemsForLogs', delayMs: 200 });
  const before = asked().length;
  // Each call builds a new list of equal content, which the second draw below needs. Only LUNCH
  // has items to ask for: "old" has the older form, "walk" is no meal and "temp-1" is unknown to
  // the backend.
  const entries = () => [
    meal(LUNCH),
    meal('old', { type: 'FOOD' }),
    meal('walk', { type: 'EXERCISE' }),
    meal('temp-1'),
  ];
  const { error, itemsOf, rerender } = follow(entries());
  const without = [
    ['old', 0],
    ['temp-1', 0],
  ];
  expect(itemsOf()).toEqual([[LUNCH, 0], ...without]);
  await waitFor(() => expect(itemsOf()).toEqual([[LUNCH, 3], ...without]));
  rerender(entries());
  await delay(50);
  expect(asked().slice(before)).toEqual([{ logIds: [LUNCH] }]);

  // The read fails as a whole because of DINNER, yet LUNCH keeps the 3 items known from before,
  // both during the read and after the failure.
  standIn().fail({ on: 'GetFoodItemsForLogs', status: 502 });
  rerender([meal(LUNCH), meal(DINNER)]);
  expect(itemsOf()).toEqual([
    [LUNCH, 3],
    [DINNER, 0],
  ]);
  await waitFor(() => expect(error()).toBe('Error loading food items for logs: Backend error (Code: 502)'));
  expect(itemsOf()).toEqual([
    [LUNCH, 3],
    [DINNER, 0],
  ]);
});

test('drops an answer for meals that are no longer asked for', async () => {
  standIn().fail({ on: 'GetFoodItemsForLogs', delayMs: 200 });
  const { itemsOf, rerender, result } = follow([meal(LUNCH)]);
  await delay(50);
  // The new list ends the earlier read's claim to the state. Otherwise its answer would put LUNCH
  // back over the empty result.
  rerender([]);
  await delay(300);
  expect(result.current).toMatchObject({ isLoading: false, error: null, value: null });
  // Null says that the logs are not known yet, so the hook goes back to loading, unlike the empty
  // list above.
  rerender(null);
  expect([result.current.isLoading, itemsOf()]).toEqual([true, []]);
});

test('cards share one request, also those that come a moment later, until the meal changes', async () => {
  const before = asked().length;
  // One stamp for all cards gives those of the same meal the same key.
  const updatedAt = new Date();
  const followCard = (index: number, fields?: Partial<UiEntry>) =>
    follow([meal(index % 2 ? LUNCH : DINNER, { updatedAt, ...fields })]);
  const allKnow = (cards: ReturnType<typeof follow>[]) =>
    waitFor(() => cards.forEach(({ result }) => expect(result.current.isLoading).toBe(false)));

  // Even numbers show DINNER and odd ones LUNCH, so 20 cards ask for two meals, DINNER first. The
  // two cards after them find the items already there.
  await allKnow(Array.from({ length: 20 }, (_, index) => followCard(index)));
  await allKnow([followCard(0), followCard(1)]);
  expect(asked().slice(before)).toEqual([{ logIds: [DINNER, LUNCH] }]);
  await allKnow([followCard(1, { updatedAt: new Date(now) })]);
  expect(asked().slice(before + 1)).toEqual([{ logIds: [LUNCH] }]);
});

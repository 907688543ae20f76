import { act, renderHook, waitFor } from '@testing-library/react-native';

import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { insert, type Operation, remove } from '@/lib/database/operations';
import { withStandIn } from '@test/withStandIn';

import { useFoodLogsOfDay } from './useFoodLogsOfDay';

const LONG = { timeout: 10_000 };
/**
 * In UTC this is already midnight of 21 May, while the member's day is still the 20th.
 */
const standIn = withStandIn({ now: () => Date.parse('2026-05-20T20:00:00-04:00') });

test('a day is not called empty before the first logs after a sign-in have arrived', async () => {
  await database.write((writer) => writer.reset());
  await signInWithPassword('ann@example.com', 'sample-password');
  standIn().fail({ on: 'PaginatedLogsInRange', delayMs: 300 });
  // A set keeps the order in which its values first came, so even a single draw with "no meals"
  // between loading and the meals fails the test.
  const seen = new Set<string>();
  renderHook(() => {
    const { foodLogsWithFoodItems: meals, isLoading } = useFoodLogsOfDay('2026-05-19');
    seen.add(meals.length ? 'meals' : isLoading ? 'loading' : 'no meals');
  });
  await waitFor(() => expect([...seen]).toEqual(['loading', 'meals']), { timeout: 10_000 });
});

test('a day is summed up when the items of all its meals are known', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const { result } = renderHook(useFoodLogsOfDay, { initialProps: '2026-05-19' });
  const isSummedUp = () => waitFor(() => expect(result.current.macros.isPending).toBe(false), LONG);
  await isSummedUp();
  const whole = result.current.macros.data.calories;
  const [row] = await database
    .query(LogsSchema)
    .where({ pubId: result.current.foodLogsWithFoodItems[0]?.logId })
    .fetch();
  if (!row) throw new Error('Ann has no meal');
  const change = (operation: Operation) => act(() => database.write((writer) => writer.batch([operation])));

  await change(remove(LogsSchema, row));
  await waitFor(() => expect(result.current.macros.data.calories).toBeLessThan(whole));
  standIn().fail({ on: 'GetFoodItemsForLogs', delayMs: 200 });
  // The stamp is part of the key under which items are kept, so raising it by 1 makes the phone
  // ask for this meal's items again.
  await change(insert(LogsSchema, { ...row, updatedAt: row.updatedAt + 1 }));
  await waitFor(() => expect(result.current.macros.isPending).toBe(true));
  // The day's other meals still have their items, so the list stays on screen and only the sum
  // waits.
  expect(result.current.isLoading).toBe(false);
  await isSummedUp();
  expect(result.current.macros.data.calories).toBe(whole);
});

test("yesterday's meals do not pass for today's while the phone is busy", async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const { rerender, result } = renderHook(useFoodLogsOfDay, { initialProps: '2026-05-19' });
  await waitFor(() => expect(result.current.macros).toMatchObject({ isPending: false }), { timeout: 10_000 });
  expect(result.current.foodLogsWithFoodItems).not.toEqual([]);
  // A read that never settles plays the busy phone. Once the last day has stayed for 200 ms, its
  // meals must give way to an empty list that still counts as loading.
  const read = jest.spyOn(database, 'rows').mockReturnValue(new Promise(() => {}));
  rerender('2026-05-20');
  await waitFor(() => expect(result.current).toMatchObject({ foodLogsWithFoodItems: [], isLoading: true }));
  read.mockRestore();
});

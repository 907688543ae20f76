import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { Storage } from '@/lib/auth/Storage';
import { resetMemberData } from '@/lib/memberData';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

import { createMeal } from './createMeal';

const standIn = withStandIn();
const asked = () => standIn().requests.map(({ name }) => name);

test('a meal that is unanswered at a sign-out is not looked for in the diary of the next member', async () => {
  const save = () =>
    createMeal({
      draft: 'meal 1',
      meal: { version: '1', items: [], log_timestamp: Date.parse('2026-05-20T12:00Z') },
    });
  await signInWithPassword('ann@example.com', 'sample-password');
  standIn().fail({ on: 'CreateFoodLogWithMacros', delayMs: 300 });
  const late = save();
  // The rejection can come while the sign-out is still being awaited. This handler keeps it from
  // counting as unhandled, and the `expect` below still sees it.
  late.catch(() => {});
  while (!asked().includes('CreateFoodLogWithMacros')) await delay(10);
  await Storage.forget();
  await resetMemberData();
  await expect(late).rejects.toThrow('signed out');

  await signInWithPassword('ben@example.com', 'sample-password');
  standIn().requests.length = 0;
  await save();
  expect(asked()).not.toContain('PaginatedLogsInRange');
});

test('a meal that is saved again, for its first answer was lost, stands on the phone as it was saved last', async () => {
  await signInWithPassword('ben@example.com', 'sample-password');
  const save = (title: string) =>
    createMeal({
      draft: 'meal 2',
      meal: { version: '1', items: [], log_timestamp: Date.now() - 60_000, title },
    });
  // With `afterWork` the meal is stored and only the answer fails. The failed pull then keeps the
  // first save from finding it.
  standIn().fail({ on: 'CreateFoodLogWithMacros', status: 502, afterWork: true });
  standIn().fail({ on: 'PaginatedLogsInRange', status: 502 });
  await expect(save('Soup')).rejects.toThrow('502');
  await save('Lentil soup');
  const rows = await database.query(LogsSchema).where({ type: 'FOOD_WITH_MACROS' }).fetch();
  expect(rows.map(({ isPendingForSync, title }) => [title, isPendingForSync])).toEqual([
    ['Lentil soup', false],
  ]);
});

test('two equal meals of one minute stay two, when the answer to the first and the second itself were lost', async () => {
  await signInWithPassword('ben@example.com', 'sample-password');
  const meal = { version: '1', items: [], log_timestamp: Date.now() - 3_600_000, title: 'Porridge' };
  const save = (draft: string) => createMeal({ draft, meal });
  standIn().fail({ on: 'CreateFoodLogWithMacros', status: 502, afterWork: true });
  standIn().fail({ on: 'PaginatedLogsInRange', status: 502 });
  await expect(save('first')).rejects.toThrow('502');
  // This one fails without `afterWork`, so nothing is stored. If the first meal has time T, the
  // second was sent with T + 1, and a pull that brings T is not mistaken for it.
  standIn().fail({ on: 'CreateFoodLogWithMacros', status: 502 });
  await expect(save('second')).rejects.toThrow('502');
  await save('first');
  await save('second');
  // Counts what the backend holds, since a double there need not show in the phone's rows.
  const { diaries } = standIn().world.written;
  const logs = Object.values(diaries).flatMap(({ logs: all }) => Object.values(all));
  expect(logs.filter(({ title }) => title === 'Porridge')).toHaveLength(2);
});

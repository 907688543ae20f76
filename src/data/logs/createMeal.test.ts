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
  standIn().fail({ on: 'CreateFoodLogWithMacros', status: 502, afterWork: true });
  standIn().fail({ on: 'PaginatedLogsInRange', status: 502 });
  await expect(save('Soup')).rejects.toThrow('502');
  await save('Lentil soup');
  const rows = await database.query(LogsSchema).where({ type: 'FOOD_WITH_MACROS' }).fetch();
  expect(rows.map(({ isPendingForSync, title }) => [title, isPendingForSync])).toEqual([
    ['Lentil soup', false],
  ]);
});

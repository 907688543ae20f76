import { HealthLogType } from '@/data/gql/enums';
import { atTime } from '@test/atTime';
import { type Fate, openPhone } from '@test/openPhone';

const reload = jest.fn(async () => {});
const loadApp = () => {
  jest.doMock('expo', () => ({ reloadAppAsync: reload }));
  jest.doMock('@/data/backend/queryClient', () => ({ clearQueryCache: async () => {} }));
  return {
    ...(require('@/data/logs/LogsWriter') as typeof import('@/data/logs/LogsWriter')),
    ...(require('@/data/logs/logQueries') as typeof import('@/data/logs/logQueries')),
    ...(require('./clearOfflineData') as typeof import('./clearOfflineData')),
  };
};

test('nothing is thrown away as long as an entry is only on this phone', async () => {
  atTime('2025-06-18T12:00');
  let fate: Fate = { failure: 'cut' };
  const phone = await openPhone(loadApp, () => fate);
  const app = phone.start();
  await app.createLogAndMarkItAsPending({
    type: HealthLogType.Exercise,
    timestamp: new Date('2025-06-18T08:00').getTime(),
    title: 'Run',
  });
  expect(await app.clearOfflineData()).toEqual({ unsent: 1 });
  expect([await app.countLogs(), reload.mock.calls.length]).toEqual([1, 0]);

  fate = {};
  expect(await app.clearOfflineData()).toEqual({ unsent: 0 });
  expect([await app.countLogs(), reload.mock.calls.length]).toEqual([0, 1]);
  expect(phone.backendLogs().map(({ title }) => title)).toEqual(['Run']);
});

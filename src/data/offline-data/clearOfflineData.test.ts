/*
 * Checks that clearing the offline data holds back until nothing is unsent. The app runs on a test
 * phone with one log and one photo, first with requests that fail, then with requests that go
 * through. The number of logs and of reloads shows whether anything was thrown away.
 */
import { HealthLogType } from '@/data/gql/enums';
import { atTime } from '@test/atTime';
import { type Fate, openPhone } from '@test/openPhone';

const reload = jest.fn(async () => {});
const upload = jest.fn(async () => {});
/**
 * Jest does not hoist `doMock`, so these calls must stand before the `require` calls below, which
 * load the modules that use the mocks. In return the factories may use `reload` and `upload`.
 */
const loadApp = () => {
  jest.doMock('expo', () => ({ reloadAppAsync: reload }));
  jest.doMock('@/platform/photoFile', () => ({ photoExists: async () => true }));
  jest.doMock('@/data/images/preloadImage', () => ({ preloadImage: async () => {} }));
  jest.doMock('@/data/images/uploadImageToS3', () => ({ uploadImageToS3: upload }));
  jest.doMock('@/data/backend/queryClient', () => ({ clearQueryCache: async () => {} }));
  return {
    ...(require('@/data/images/ImagesWriter') as typeof import('@/data/images/ImagesWriter')),
    ...(require('@/data/logs/LogsWriter') as typeof import('@/data/logs/LogsWriter')),
    ...(require('@/data/logs/logQueries') as typeof import('@/data/logs/logQueries')),
    ...(require('./clearOfflineData') as typeof import('./clearOfflineData')),
  };
};

test('nothing is thrown away as long as an entry or a photo is only on this phone', async () => {
  atTime('2025-06-18T12:00');
  // The phone gets a function that reads this variable, so a later assignment changes how requests
  // end.
  let fate: Fate = { failure: 'cut' };
  const phone = await openPhone(loadApp, () => fate);
  const app = phone.start();
  await app.createLogAndMarkItAsPending({
    type: HealthLogType.Exercise,
    timestamp: new Date('2025-06-18T08:00').getTime(),
    title: 'Run',
  });
  await app.createImage('ann/lunch', 'file:///lunch.jpg');
  // The log and the photo make two.
  expect(await app.clearOfflineData()).toEqual({ unsent: 2 });
  // One log is still there and no reload has happened.
  expect([await app.countLogs(), reload.mock.calls.length]).toEqual([1, 0]);

  // Without a failure the same call sends both, empties the database and reloads once.
  fate = {};
  expect(await app.clearOfflineData()).toEqual({ unsent: 0 });
  expect([await app.countLogs(), reload.mock.calls.length]).toEqual([0, 1]);
  expect(upload).toHaveBeenCalledWith('file:///lunch.jpg', expect.any(String), expect.any(String));
  expect(phone.backendLogs().map(({ title }) => title)).toEqual(['Run']);
});

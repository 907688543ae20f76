/*
 * Checks that unsent logs outlive a reset of the database. Of two logs, one is sent before the
 * reset and the other is carried across it and sent afterwards. A sync then fetches what the
 * backend has, and in the end phone and backend must both hold the two logs.
 */
import { HealthLogType } from '@/data/gql/enums';
import { atTime } from '@test/atTime';
import { type Fate, openPhone } from '@test/openPhone';

// No photo waits in this test.
jest.mock('@/platform/photoFile', () => ({}));
jest.mock('@/data/images/preloadImage', () => ({}));

const loadApp = () => ({
  ...(require('@/data/dbConfig/database') as typeof import('@/data/dbConfig/database')),
  ...(require('@/data/logs/LogsWriter') as typeof import('@/data/logs/LogsWriter')),
  ...(require('@/data/logs/syncLogs') as typeof import('@/data/logs/syncLogs')),
  ...(require('@/data/logs/syncPendingLogs') as typeof import('@/data/logs/syncPendingLogs')),
  ...(require('./unsentEntries') as typeof import('./unsentEntries')),
});

test('a member who was signed out finds all logs again, also one that needed a second try', async () => {
  atTime('2025-06-18T12:00');
  let fate: Fate = {};
  const phone = await openPhone(loadApp, () => fate);
  const app = phone.start();
  const timestamp = new Date('2025-06-18T08:00').getTime();
  for (const title of ['Run', 'Walk']) {
    // The first try fails for both logs.
    fate = { failure: 'cut' };
    await app.createLogAndMarkItAsPending({ type: HealthLogType.Exercise, timestamp, title });
    await app.syncPendingLogs();
    fate = {};
    // Run gets its second try before the reset, Walk only after it, so both ways are covered.
    if (title === 'Run') await app.syncPendingLogs();
  }
  // This has to come before the reset, which takes what is to be kept as its argument.
  const kept = await app.keepUnsentEntries();
  await app.database.write((writer) => writer.reset(kept));
  // Pending logs go out first, so the sync after it finds both at the backend.
  await app.syncPendingLogs();
  await app.syncLogs();
  const found = await phone.file.read<{ title: string; state: string }>('select title, state from logs');
  // Sorting makes the order on either side irrelevant, while a log stored twice would still show
  // as an extra entry.
  expect(
    [found, phone.backendLogs()].map((logs) => logs.map(({ state, title }) => `${title} ${state}`).sort()),
  ).toEqual([
    ['Run active', 'Walk active'],
    ['Run active', 'Walk active'],
  ]);
});

/*
 * Checks how the steps of a dataset are summed up or cut short, and at which level a failed sync
 * is logged. Both matter to syncAllDatasets, which files a failure under the cause of its error
 * and passes its message to the log.
 */
import { monitoring, silentSender } from '@/platform/monitoring';

import { handleSyncResultPromises } from './handleSyncResultPromises';
import { logSyncError } from './logSyncError';

test('sums up the steps and ends with the first that fails, naming the dataset', async () => {
  const step = async () => ({ created: 2, updated: 1, deleted: 5 });
  // Two steps of 2 created and 1 updated give 4 and 2. Deletions are not added up, so the total
  // stays 0 although each step reports 5.
  expect(await handleSyncResultPromises('images', [step, step])).toMatchObject({
    name: 'images',
    records: { created: 4, updated: 2, deleted: 0 },
  });
  const last = jest.fn(step);
  const failing = handleSyncResultPromises('images', [
    step,
    () => Promise.reject(new Error('No file')),
    last,
  ]);
  await expect(failing).rejects.toMatchObject({
    message: '[handleSyncResultPromises] Dataset: images => Error: No file',
    cause: 'images',
  });
  // Steps are passed as functions, so one that comes after a failure is not even begun.
  expect(last).not.toHaveBeenCalled();
});

test('logs passing failures as warnings', () => {
  const log = jest.fn();
  monitoring.setSender({ ...silentSender, log });
  logSyncError('Unknown field.', 'logs', '[push]');
  // The text contains 'Code: 502', one of the passing failures, hence a warning. A missing message
  // matches none of them and counts as an error.
  logSyncError('Backend error (Code: 502)', 'images');
  logSyncError(undefined, 'images');
  expect(log.mock.calls.map(([level, line]) => [level, line])).toEqual([
    ['error', '[push] Rejected sync in logs'],
    ['warn', '[syncDatabase] Rejected sync in images'],
    ['error', '[syncDatabase] Rejected sync in images'],
  ]);
});

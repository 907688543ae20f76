/*
 * Checks when a failed write is looked up with `find`, and which of the two results the caller
 * gets. Where nothing usable is found, the very error of the write must come back.
 */
import { markSignOut } from '@/lib/auth/watchSignOut';

import { BackendError } from './BackendError';
import { writeOrFind } from './writeOrFind';

const lost = new BackendError('Network request failed');
const refused = new BackendError('No', { status: 200, errors: [{ message: 'No' }] });
/**
 * Has status 200 like `refused`, but with this code the write may have worked, so it is looked up.
 */
const broken = new BackendError('Oh', {
  status: 200,
  errors: [{ message: 'Oh', extensions: { code: 'INTERNAL_SERVER_ERROR' } }],
});
const fail = (error: Error) => () => Promise.reject<string>(error);

test.each([
  ['worked', async () => 'answer', 'answer', 0],
  ['lost its answer', fail(lost), 'found', 1],
  ['broke the backend', fail(broken), 'found', 1],
  ['was refused', fail(refused), refused, 0],
])('a write that %s', async (_case, write, end, looks) => {
  const find = jest.fn(async () => 'found');
  // The caught error becomes the value, so one `toBe` covers both answers and rejections.
  expect(await writeOrFind(write, find).catch((error: Error) => error)).toBe(end);
  expect(find).toHaveBeenCalledTimes(looks);
});

test('a write without an answer fails only when the backend does not show it', async () => {
  await expect(writeOrFind(fail(lost), async () => false)).rejects.toBe(lost);
  // The line is not back at once.
  const find = jest.fn(async () => 'found').mockRejectedValueOnce(lost);
  expect(await writeOrFind(fail(lost), find, 20_000)).toBe('found');
  // This reading never settles. Only the limit of 50 ms ends it, and the caller still gets the
  // error of the write, not that of the timeout.
  await expect(writeOrFind(fail(lost), () => new Promise(() => {}), 50)).rejects.toBe(lost);
});

test('nothing of the next member tells what became of a write', async () => {
  // The sign-out happens during the reading, so even its truthy result must be dropped.
  const find = async () => (markSignOut(), true);
  await expect(writeOrFind(fail(lost), find)).rejects.toBe(lost);
});

import { renderHook, waitFor } from '@testing-library/react-native';

import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { syncLogs } from '@/data/logs/syncLogs';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { useLinkedEntry } from './useLinkedEntry';

const standIn = withStandIn();

/** What a page shows of the log, from its opening on. */
async function follow(id: string) {
  const seen: string[] = [];
  renderHook(() => {
    const { isLoading, onTryAgain, value } = useLinkedEntry(id);
    // With neither a value nor a way to try again, the log counts as missing.
    seen.push(isLoading ? 'loading' : (value?.id ?? (onTryAgain ? 'unknown' : 'missing')));
  });
  await waitFor(() => expect(seen.at(-1)).not.toBe('loading'), { timeout: 10_000 });
  // Repeated renders collapse into one entry each, in the order first seen.
  return [...new Set(seen)];
}

test('a log that the phone lacks is missing only when the backend does not have it either', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  await syncLogs(false); // early in the day only the past has logs
  const [log] = await database.query(LogsSchema).fetch();
  // The log's id is already in hand; emptying the database means that the hook has to get the log
  // from the backend.
  await database.write((writer) => writer.reset());
  expect(await follow(log!.pubId)).toEqual(['loading', log!.pubId]);
  standIn().fail({ on: 'PaginatedLogsInRange', status: 502, times: 9 });
  expect(await follow('log-of-somebody')).toEqual(['loading', 'unknown']);
  standIn().heal();
  expect(await follow('log-of-nobody')).toEqual(['loading', 'missing']);
});
